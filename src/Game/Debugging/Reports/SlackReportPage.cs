/*
 * Lays out the report page: a link to the log settings, a field for the message, the send button
 * and a red status row. A click starts PostAsync, which uses the message, button and status kept
 * here.
 */
using Hidamari.Game.Debugging.Sheet;

namespace Hidamari.Game.Debugging.Reports;

/// <summary>Sends a picture of the game and its log to those who work on it.</summary>
public sealed partial class SlackReportPage : DebugPage
{
    public const string PageName = "Slack";

    const string ReportButtonText = "レポートを送信", ReportButtonTextWhileSending = "レポートを送信（送信中）";

    /// <summary>
    /// SlackReportManager.Initialize must have run before a page is made, or the constructor
    /// throws.
    /// </summary>
    readonly SlackReportManager manager = SlackReportManager.Instance ?? throw new InvalidOperationException("必ず事前にSlackExtensionManagerの初期化を行ってください");
    RowButton postButton = null!;
    RowWords status = null!;
    string message = "";

    public override string Title => PageName;

    protected internal override void Fill()
    {
        AddLink(SlackReportSettingsPage.PageName, () => new SlackReportSettingsPage(manager));
        AddInput("メッセージ", "", text => message = text, "必要に応じてここに入力");
        AddLabel("");
        postButton = AddButton(ReportButtonText, () => PostAsync().Forget());
        status = AddLabel("", TextLook.Red, lines: 3);
        // An assignment, not a comparison: incomplete settings disable the button, and the status
        // row then says why.
        if (postButton.IsEnable = manager.Settings.IsComplete) return;
        status.Text = SceneText.DebugReport.NotSetUp.ToText();
    }
}
