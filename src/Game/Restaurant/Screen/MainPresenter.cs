/*
 * Loads the day and night music of the restaurant and picks one by the model's time cycle. Both
 * cues are set by callbacks while PrepareAsync runs, so CurrentTimeCycleBgm has something to give
 * only after it.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Domain.Clock;

namespace Hidamari.Game.Restaurant.Screen;

public sealed class MainPresenter(MainModel model, IAssetManager assetManager)
{
    public MainModel Model => model;
    public CueSoundData DayBgm { get; private set; } = null!;
    public CueSoundData NightBgm { get; private set; } = null!;
    public CueSoundData CurrentTimeCycleBgm => model.CurrentTimeCycle == TimeCycle.Night ? NightBgm : DayBgm;

    public async Task PrepareAsync()
    {
        await model.PrepareAsync();
        assetManager.LoadBgm(model.DayBgmCueSheetName, model.DayBgmCueName, sound => DayBgm = sound);
        assetManager.LoadBgm(Bgm.Main.CueSheetName, Bgm.Main.NightBgmCueName, sound => NightBgm = sound);
        await assetManager.WaitAsync();
    }
}
