using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Domain.Items;
using Voice = Hidamari.Client.Domain.Items.Voice;

namespace Hidamari.Game.Characters;

/// <summary>The lines that the player has of one character. One is heard at a time.</summary>
public sealed class VoiceListModel(CharacterInfoScene.Input input, VoiceFactory voiceFactory, IAssetManager assetManager, ISoundPlayer soundPlayer) : IDisposable
{
    readonly ReactiveProperty<VoiceLine?> playing = new(null);
    CancellationTokenSource latest = new();

    /// <summary>None in silence.</summary>
    public ReadOnlyReactiveProperty<VoiceLine?> Playing => playing;

    public VoiceLine[] Lines { get; private set; } = [];

    /// <summary>The sounds are there when the asset manager has finished.</summary>
    public void Load()
    {
        Lines = [.. voiceFactory.GetUserVoiceByPlayableCharacterId(input.CharacterId).Select(voice => new VoiceLine(voice, this))];
        foreach (var line in Lines) assetManager.LoadVoice(line.Voice.CueSheetName, line.Voice.CueName, sound => line.Sound = sound);
    }

    /// <summary>Whatever else is being said ends.</summary>
    public async Task PlayAsync(VoiceLine line)
    {
        latest.Cancel();
        latest = new();
        var token = latest.Token;
        playing.Value = line;
        try { await soundPlayer.PlayAsync(line.Sound!, token); }
        finally { if (!token.IsCancellationRequested) playing.Value = null; }
    }

    public void Dispose() => latest.Cancel();
}

public sealed class VoiceLine(Voice voice, VoiceListModel list)
{
    public Voice Voice => voice;
    public CueSoundData? Sound { get; set; }
    public Observable<bool> IsPlaying => list.Playing.Select(playing => playing == this);

    public void Play() => list.PlayAsync(this).Forget();
}
