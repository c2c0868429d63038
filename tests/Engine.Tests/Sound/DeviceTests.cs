/*
 * Plays on a real device with updates of zero seconds, so the clock of the run moves nothing:
 * starting at .8 s, the effect has .2 s left to its end and the music must get past 1 s.
 */
using Hidamari.Engine.Sound;

namespace Hidamari.Engine.Tests.Sound;

/// <summary>Here the real threads run, on whatever device the machine has.</summary>
public class DeviceTests
{
    [Fact]
    public void Sounds_end_by_themselves_on_a_device_also_long_ones()
    {
        using var sounds = new SoundSystem();
        sounds.OpenDevice();
        sounds.Sheets.Add(Tone.Sheet());
        using var player = new CuePlayer(sounds) { StartSeconds = .8 };
        var effect = player.Prepare("tones", "once")!;
        var music = player.Prepare("tones", "music")!;
        effect.Start();
        music.Start();
        Assert.True(SpinWait.SpinUntil(() => { sounds.Update(0); return effect.State == PlaybackState.Over && music.Position > 1; }, 20_000));
    }
}
