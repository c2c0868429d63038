/*
 * Holds what the data transfer screen knows and carries out what the player asks of it.
 * PrepareAsync fetches the linked ways before the view binds to them, and Run then sets the time
 * cycle and the footer. The password dialog here and the account dialog in the other part both go
 * through OneAtATimeAsync, so they never run side by side. Both parts write the server's answers
 * to hasLinkedTypes and end a successful move in GoToTitleAsync.
 */
using Hidamari.Client.Screens.Loading;
using Hidamari.Client.Server.Users;
using Hidamari.Game.Account.SignIn;

namespace Hidamari.Game.Account.DataTransfer;

public sealed partial class DataTransferModel(
    DataTransferScene.Input input, UserRepository users, DataTransferRepository transfers, IDialogManager dialogs, ILoader loader, IFooterController footer,
    ISceneController sceneController, ITimeCycleObserver timeCycle, ISignInWithGoogle google, ISignInWithApple apple)
{
    /// <summary>
    /// Replaced by a new array whenever the server sends one. A change inside the array would reach
    /// no subscriber.
    /// </summary>
    readonly ReactiveProperty<DataTransferType[]> hasLinkedTypes = new([]);
    bool isBusy;

    public bool IsBackButtonVisible => input.IsBackButtonVisible;

    /// <summary>That of this phone, if it is one.</summary>
    public IPlatform? Platform { get; } = new IPlatform[] { new Google(transfers, google), new Apple(transfers, apple) }.FirstOrDefault(platform => platform.IsSupported);

    /// <summary>The ways to another device that stand open.</summary>
    public ReadOnlyReactiveProperty<DataTransferType[]> HasLinkedTypes => hasLinkedTypes;

    public async Task PrepareAsync()
    {
        // Without a player on this device there is nobody to log in, so the list stays empty.
        if (!users.HasUserData()) return;
        // The login has to come first, since the request after it asks about the player's own
        // account.
        await users.LogInIfNeededAsync();
        hasLinkedTypes.Value = await transfers.GetLinkedAccountTypesAsync();
    }

    public void Run()
    {
        timeCycle.EnableObserve = input.EnableTimeCycleObserve;
        if (input.IsBackButtonVisible) footer.Hide();
        else footer.Show(FooterButtonType.Menu);
    }

    /// <summary>A mission leads here without any way behind it.</summary>
    public void GoBack() => sceneController.BackOr(SceneName.Menu);

    public Task ShowPasswordDialogAsync() => OneAtATimeAsync(async () =>
    {
        var choice = (await dialogs.ShowAsync(new IdCreationDialog.Input(users.HasUserData()))).Result;
        if (choice == IdCreationDialogResult.Creation) await CreateSecretAsync();
        // The second dialog opens only after this choice, and the title follows only when it
        // reports a move. Closing it leads back to this screen.
        if (choice == IdCreationDialogResult.DataTransfer && (await dialogs.ShowAsync(new PasswordSecretInputDialog.Input())).HasDataTransferred) await GoToTitleAsync();
    });

    /// <summary>
    /// A call that comes while another runs is dropped, not queued. No await lies between the check
    /// and the setting of the flag. The finally clears it after failures and cancelled sign-ins
    /// too; otherwise the screen would ignore further taps.
    /// </summary>
    async Task OneAtATimeAsync(Func<Task> work)
    {
        if (isBusy) return;
        isBusy = true;
        try { await work(); }
        finally { isBusy = false; }
    }

    async Task CreateSecretAsync()
    {
        DataTransferPasswordSecret secret;
        // Pair and list come from one answer, so the row is marked as ready before the dialog
        // shows the pair.
        using (loader.ShowConnection()) (secret, hasLinkedTypes.Value) = await transfers.GetPasswordSecretAsync();
        await dialogs.ShowAsync(new PasswordSecretConfirmDialog.Input(secret));
    }

    async Task GoToTitleAsync()
    {
        // Awaited, so that the player has read the message before the screen goes away.
        await dialogs.TellAsync(SceneText.DataTransfer.DataTransferName, SceneText.DataTransferDialog.DataTransferCompletedBody);
        sceneController.GoFirst();
    }
}
