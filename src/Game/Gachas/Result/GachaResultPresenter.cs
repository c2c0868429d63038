/*
 * Gathers the pictures and sounds of the result before the view builds anything from them.
 * PrepareAsync asks for all of them, then waits once.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Game.Reveals;

namespace Hidamari.Game.Gachas.Result;

public sealed class GachaResultPresenter(GachaResultModel model, IDecorationRepository decorations, IAssetManager assetManager)
{
    public GachaResultModel Model => model;

    /// <summary>In the order of the draw.</summary>
    public IReadOnlyList<GachaResultIconPresenter> ResultIconPresenters { get; private set; } = [];
    /// <summary>
    /// Filled by callbacks, like the properties below, so null until PrepareAsync is through.
    /// </summary>
    public CueSoundData? BgmData { get; private set; }
    public CueSoundData? IconSoundData { get; private set; }
    public Sprite? GachaPointIconSprite { get; private set; }

    public async Task PrepareAsync()
    {
        // Made into a list once, because the loaded sprites are kept in these very presenters and
        // the view must read the same ones.
        ResultIconPresenters = [.. model.Result.DropDecorationData.Select(drop => new GachaResultIconPresenter(drop, decorations))];
        foreach (var icon in ResultIconPresenters) icon.Load(assetManager);
        // Null and empty paths are both passed over, and the point row then has no picture.
        if (model.Result.ExecuteGachaInfo.GachaPointIconPath is { Length: > 0 } path) assetManager.Load<Sprite>(path, sprite => GachaPointIconSprite = sprite);
        assetManager.LoadBgm(Bgm.Gacha.CueSheetName, sound => BgmData = sound);
        assetManager.LoadSe(Se.Gacha.CueSheetName, Se.Gacha.ResultDecorationDisplayCueName, sound => IconSoundData = sound);
        await assetManager.WaitAsync();
    }
}
