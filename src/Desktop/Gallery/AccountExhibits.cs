/*
 * Stages the screens and dialogs with which a player links, moves or deletes an account. The
 * screen exhibits open a scene in a world, while the dialog exhibits override Show and pass the
 * dialog manager an input, whose arguments choose the state on view. The phone exhibit also
 * changes a platform setting that the whole program shares, and puts it back once its scene is
 * open.
 */
using Hidamari.Client.Core.Platforms;
using Hidamari.Client.Screens.Dialogs;
using Hidamari.Game.Account.DataTransfer;
using Hidamari.Game.Account.Deletion;
using Hidamari.Game.Account.SignIn;

namespace Hidamari.Desktop.Gallery;

class DataTransferExhibit(string name) : ScreenExhibit(name, SceneName.DataTransfer)
{
    public DataTransferExhibit() : this("data-transfer") { }
}

/// <summary>As the menu opens it, with the footer.</summary>
sealed class PhoneTransferExhibit() : DataTransferExhibit("phone-transfer")
{
    protected override async Task OpenAsync(World world)
    {
        // Set before the base opens anything, so that whatever asks for the platform on the way to
        // the second scene is told Android. The setting is static, which is why it is cleared even
        // when opening fails.
        PlatformUtility.ActsAs = PlatformType.Android;
        try
        {
            await base.OpenAsync(world);
            // The base was given just the name of the scene; this goes there with an input of its
            // own.
            await RunningGame.GoAsync(world, new DataTransferScene.Input());
        }
        finally { PlatformUtility.ActsAs = null; }
    }
}

sealed class AccountLinkageExhibit() : DialogExhibit("account-choice")
{
    internal override Task Show(IDialogManager dialogs, ILifetimeScope services) =>
        dialogs.ShowAsync(new AccountLinkageDialog.Input(DataTransferType.SignInWithGoogle, HasLinked: false, HasUserCreated: true));
}

/// <summary>
/// Differs from the exhibit before it in HasLinked alone, so the two show both sides of the same
/// choice.
/// </summary>
sealed class LinkedAccountExhibit() : DialogExhibit("account-linked")
{
    internal override Task Show(IDialogManager dialogs, ILifetimeScope services) =>
        dialogs.ShowAsync(new AccountLinkageDialog.Input(DataTransferType.SignInWithGoogle, HasLinked: true, HasUserCreated: true));
}

sealed class FoundDinerExhibit() : DialogExhibit("account-found")
{
    internal override Task Show(IDialogManager dialogs, ILifetimeScope services) =>
        dialogs.ShowAsync(new AccountUserConfirmDialog.Input(new(AppFacts.IsJapanese ? "ひなた食堂" : "Sunny Corner", 24)));
}

/// <summary>What a desktop that acts as a phone shows in place of real accounts.</summary>
sealed class DesktopAccountsExhibit() : DialogExhibit("desktop-accounts")
{
    internal override Task Show(IDialogManager dialogs, ILifetimeScope services) => dialogs.ShowAsync(new DesktopAccountsDialog.Input());
}

sealed class IdCreationExhibit() : DialogExhibit("transfer")
{
    internal override Task Show(IDialogManager dialogs, ILifetimeScope services) => dialogs.ShowAsync(new IdCreationDialog.Input(HasUserCreated: true));
}

sealed class SecretExhibit() : DialogExhibit("transfer-secret")
{
    internal override Task Show(IDialogManager dialogs, ILifetimeScope services) => dialogs.ShowAsync(new PasswordSecretConfirmDialog.Input(new("WMHKQ7RD", "NQWM8GHKX4BD")));
}

sealed class SecretInputExhibit() : DialogExhibit("transfer-input")
{
    internal override Task Show(IDialogManager dialogs, ILifetimeScope services) => dialogs.ShowAsync(new PasswordSecretInputDialog.Input());
}

sealed class DeletionExhibit() : DialogExhibit("account-deletion")
{
    internal override Task Show(IDialogManager dialogs, ILifetimeScope services) => dialogs.ShowAsync(new UserDeleteConfirmDialog.Input());
}
