/*
 * Loads the music, the effect and the voice in one chain and waits for them together. Each
 * callback stores its sound, so the three properties are null until then.
 */
using Hidamari.Client.Assets.Sevrane;

namespace Hidamari.Game.Samples.Sounds;

public sealed class CueSoundSamplePresenter(IAssetManager assetManager)
{
    const int CharacterId = 1;

    public CueSoundData Bgm { get; private set; } = null!;
    public CueSoundData Se { get; private set; } = null!;
    public CueSoundData Voice { get; private set; } = null!;

    /// <summary>
    /// The long names are needed because the properties Bgm, Se and Voice hide the classes of the
    /// same names.
    /// </summary>
    public Task PrepareAsync() => assetManager
        .LoadBgm(Client.Presentation.Sounds.Bgm.Main.DayBgmCueName, sound => Bgm = sound)
        .LoadSe(Client.Presentation.Sounds.Se.Main.CueSheetName, Client.Presentation.Sounds.Se.Main.OpenCueName, sound => Se = sound)
        .LoadVoice(Client.Presentation.Sounds.Voice.Main.GetCueSheetName(CharacterId), Client.Presentation.Sounds.Voice.Main.CallCueName, sound => Voice = sound)
        .WaitAsync();
}
