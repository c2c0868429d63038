/*
 * Offers a slider, bounded by MaxLogCount, that sets how many log lines are held and resizes the
 * manager's buffer at each change.
 */
using Hidamari.Game.Debugging.Sheet;

namespace Hidamari.Game.Debugging.Reports;

/// <summary>How much of the log is kept and sent.</summary>
public sealed class SlackReportSettingsPage(SlackReportManager manager) : DebugPage
{
    public const string PageName = "Settings";

    public override string Title => PageName;

    protected internal override void Fill() => AddSlider("ログの最大数", manager.Settings.LogCount, manager.Settings.MaxLogCount, SetLogCount, isWhole: true);

    void SetLogCount(float count)
    {
        // Set first, because UpdateSettings compares this number with the buffer's capacity.
        manager.Settings.LogCount = (int)count;
        manager.UpdateSettings();
    }
}
