/*
 * Puts together the debug menu's first page and registers the services behind it. Open hands the
 * sheet a FirstPage with pairs of a name and a factory, and FirstPage makes a link of each pair.
 * The services come in through the controller's constructor and are captured by the factories, so
 * a page that needs another service has to get it from here.
 */
using Hidamari.Client.Core.Platforms;
using Hidamari.Game.Debugging.Pages;
using Hidamari.Game.Debugging.Reports;
using Hidamari.Game.Debugging.Sheet;
using Hidamari.Game.Field.Map;
using Hidamari.Game.Restaurant.Snapshots;
using Hidamari.Game.Shops.Adverts;
using Hidamari.Game.Shops.Attribution;

namespace Hidamari.Game.Debugging;

/// <summary>Opens the pages with what they need. Nothing that players can do leads here; the gallery does.</summary>
public sealed class DebugMenuController(
    DebugSheet sheet, GlobalSettings globalSettings, IGlobalSettingsRepository globalSettingsRepository, UserDataLocalSaveData userSaveData, MainRestaurantLocalSaveData restaurantSaveData,
    AppPlatformSdk appPlatformSdk, ISceneController sceneController, MainMapCameraDataRepository mainMapCameraDataRepository, IAttribution attribution, IAdvertisingMoviePlayer player)
{
    public void Open()
    {
        // Without an instance nothing is assigned and no provider is made. Otherwise each opening
        // sets a new one.
        SlackReportManager.Instance?.Settings.AdditionalLogProvider = new ProjectLogProvider(globalSettings, userSaveData);
        // The entries are factories, so making this list makes none of the pages in it.
        sheet.Open(new FirstPage(
        [
            (DebugMainGame.PageName, () => new DebugMainGame(restaurantSaveData, mainMapCameraDataRepository)),
            (BrushingDebugPage.PageName, () => new BrushingDebugPage()),
            (FieldsDebugPage.PageName, () => new FieldsDebugPage()),
            (DebugSystemGame.PageName, () => new DebugSystemGame(player)),
            (GlobalSettingsDebugPage.PageName, () => new GlobalSettingsDebugPage(globalSettingsRepository, appPlatformSdk, sceneController)),
            (AttributionDebugPage.PageName, () => new AttributionDebugPage(attribution)),
            (CrashReportDebugPage.PageName, () => new CrashReportDebugPage()),
            (SlackReportPage.PageName, () => new SlackReportPage()),
        ]));
    }

    sealed class FirstPage((string Name, Func<DebugPage> Open)[] pages) : DebugPage
    {
        public override string Title => "デバッグ";

        protected internal override void Fill()
        {
            // The links stand in the order of the array given in Open.
            foreach (var (name, open) in pages) AddLink(name, open);
        }
    }
}

sealed class DebugServices : SystemModule
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.RegisterType<DebugMenuController>().SingleInstance();
        // Known to the container by its interface only, whereas the map camera's repository below
        // is registered as the class, which is what DebugMenuController asks for.
        builder.RegisterType<DebugSettingRepository>().As<IDebugSettingRepository>().SingleInstance();
        builder.RegisterType<MainMapCameraDataRepository>().SingleInstance();
    }
}
