using Hidamari.Client.Assets.Sevrane;

namespace Hidamari.Game.Gachas.Select;

/// <summary>Loads the pages and the music of the screen.</summary>
public sealed class GachaSelectPresenter(GachaSelectModel model, IAssetManager assetManager)
{
    public GachaSelectModel Model => model;

    /// <summary>One for each gacha of the model, in its order.</summary>
    public IReadOnlyList<GachaSelectContentPresenter> ContentPresenters { get; private set; } = [];
    public CueSoundData? BgmData { get; private set; }

    public async Task PrepareAsync()
    {
        await model.PrepareAsync();
        ContentPresenters = [.. model.Gachas.Select(gacha => new GachaSelectContentPresenter(gacha, assetManager))];
        foreach (var page in ContentPresenters) page.Prepare();
        assetManager.LoadBgm(Bgm.GachaMenu.CueSheetName, sound => BgmData = sound);
        await assetManager.WaitAsync();
    }
}
