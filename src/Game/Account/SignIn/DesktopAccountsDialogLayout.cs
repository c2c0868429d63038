/*
 * Lays out the dialog for choosing an account: a button for each sample account, two for failures
 * and one to close.
 */
using Hidamari.Engine.Text;

namespace Hidamari.Game.Account.SignIn;

sealed class DesktopAccountsDialogLayout : DialogLayout<DesktopAccountsDialog, DesktopAccountsDialogModel>
{
    static readonly string[] accounts = ["mikan@example.com", "momo@example.com", "kuro@example.com"];

    protected override (DialogViewBase, SceneObject) Build()
    {
        // The account buttons start at 310 and follow every 130, so three stand at 310, 440 and
        // 570. At a height of 108, 22 stays free between them.
        var view = new DesktopAccountsDialogView
        {
            AccountButtons = [.. accounts.Select((account, at) => new TextButton(account, ButtonLook.Paper, Place.Top(0, 310 + 130 * at, 720, 108)))],
            NoServiceButton = new(SceneText.DesktopAccounts.NoService, ButtonLook.Paper, Place.Bottom(-186, 92, 340, 72)),
            ErrorButton = new(SceneText.DesktopAccounts.Error, ButtonLook.Paper, Place.Bottom(186, 92, 340, 72)),
        };
        var frame = new DialogFrame(928, 820, SceneText.DesktopAccounts.Title)
        {
            new SceneObject("Body", Place.Top(0, 166, 820, 110)) { new Label(SceneText.DesktopAccounts.Body.ToText(), TextLook.Text(35) with { SmallestSize = 26, Horizontal = HorizontalAlignment.Center }) },
            view.NoServiceButton, view.ErrorButton, view.ClosedBy(RoundButton.Close()),
        };
        // The number of these buttons follows the list of accounts, so they are added one by one
        // after the fixed children.
        foreach (var button in view.AccountButtons) frame.Add(button);
        return (view, frame.Object);
    }
}
