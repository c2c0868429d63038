/*
 * Shows pages of the debug menu over the running restaurant. The base class does the work: it
 * opens the main field, sets up the reports, opens the menu and then presses the rows named in its
 * links one after the other. A derived exhibit only gives its name and its path through the menu,
 * and an empty path stays on the first page.
 */
using Hidamari.Engine.Driving;
using Hidamari.Engine.Input;
using Hidamari.Game.Debugging;
using Hidamari.Game.Debugging.Pages;
using Hidamari.Game.Debugging.Reports;
using Hidamari.Game.Debugging.Sheet;

namespace Hidamari.Desktop.Gallery;

/// <summary>A page of the debug menu over the running restaurant. Live, F1 brings the menu back after it was closed.</summary>
/// <param name="links">The rows that lead there.</param>
abstract class DebugExhibit(string name, params string[] links) : IExhibit
{
    public string Name => $"debug-{name}";
    public virtual bool IsWordless => true;

    /// <summary>
    /// Takes the report settings from the environment; a caller within the assembly can pass others
    /// to OpenAsync.
    /// </summary>
    public Task BuildAsync(GameHost host) => OpenAsync(host, SlackReportSettings.FromEnvironment(), links);

    internal static async Task OpenAsync(GameHost host, SlackReportSettings reports, params string[] links)
    {
        await RunningGame.OpenAsync(host.World, SceneName.MainFieldScene);
        SlackReportManager.Initialize(reports);
        Open(host.World);
        // The order is the way down from the first page, as a row can be pressed only while its
        // page shows it. For the camera this means the main game's page first, then the row カメラ on
        // it.
        foreach (var link in links) await PressAsync(host.World, link);
        // Looks at the input at the start of each frame. Down is checked too, so that letting go
        // of the key does not open the menu again.
        host.World.Every(FramePhase.Begin, () => { if (host.Input.Events.Any(e => e is InputEvent.Key { Code: KeyCode.F1, Down: true })) Open(host.World); });
    }

    static void Open(World world) => RunningGame.Services(world).Resolve<DebugMenuController>().Open();

    static async Task PressAsync(World world, string link)
    {
        // The label must match exactly, and First throws when no row bears it. The click comes
        // from no pointer, so the row's handler gets null for its event and must not read it.
        world.Scenes.All<RowButton>().First(row => row.Text == link).OnPointerClick(null!);
        // Leaves a frame for the new page before the next link is looked up.
        await Wait.NextFrame();
    }
}

sealed class DebugMenuExhibit() : DebugExhibit("menu")
{
    public override bool IsWordless => false;
}

sealed class DebugReportExhibit() : DebugExhibit("report", SlackReportPage.PageName)
{
    public override bool IsWordless => false;
}

sealed class DebugReportSettingsExhibit() : DebugExhibit("report-settings", SlackReportPage.PageName, SlackReportSettingsPage.PageName);
sealed class DebugMainGameExhibit() : DebugExhibit("menu-game", DebugMainGame.PageName);
sealed class DebugCameraExhibit() : DebugExhibit("menu-camera", DebugMainGame.PageName, "カメラ");
sealed class DebugStoreExhibit() : DebugExhibit("menu-store", DebugMainGame.PageName, "店舗");
sealed class DebugTutorialExhibit() : DebugExhibit("menu-tutorial", DebugMainGame.PageName, "チュートリアル");
sealed class DebugBrushingExhibit() : DebugExhibit("menu-brushing", BrushingDebugPage.PageName);
sealed class DebugFieldsExhibit() : DebugExhibit("menu-fields", FieldsDebugPage.PageName);
sealed class DebugSystemExhibit() : DebugExhibit("menu-system", DebugSystemGame.PageName);
sealed class DebugAdvertisingExhibit() : DebugExhibit("menu-adverts", DebugSystemGame.PageName, "広告関連");
sealed class DebugGraphicsExhibit() : DebugExhibit("menu-graphics", DebugSystemGame.PageName, "グラフィック");
sealed class DebugGlobalSettingsExhibit() : DebugExhibit("menu-global", GlobalSettingsDebugPage.PageName);
sealed class DebugAttributionExhibit() : DebugExhibit("menu-attribution", AttributionDebugPage.PageName);
sealed class DebugCrashExhibit() : DebugExhibit("menu-crash", CrashReportDebugPage.PageName);
