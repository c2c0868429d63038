using Hidamari.Client.Screens.Loading;
using Hidamari.Client.Server.Users;

namespace Hidamari.Game.Account.DataTransfer;

public sealed class DataTransferModel(
    DataTransferScene.Input input, UserRepository users, DataTransferRepository transfers, IDialogManager dialogs, ILoader loader, IFooterController footer,
    ISceneController sceneController, ITimeCycleObserver timeCycle)
{
    readonly ReactiveProperty<bool> hasSecret = new();
    bool isBusy;

    public bool IsBackButtonVisible => input.IsBackButtonVisible;

    /// <summary>An id and password wait to be used on another device.</summary>
    public ReadOnlyReactiveProperty<bool> HasSecret => hasSecret;

    public async Task PrepareAsync()
    {
        if (!users.HasUserData()) return;
        await users.LogInIfNeededAsync();
        hasSecret.Value = await transfers.HasPasswordSecretAsync();
    }

    public void Run()
    {
        timeCycle.EnableObserve = input.EnableTimeCycleObserve;
        if (input.IsBackButtonVisible) footer.Hide();
        else footer.Show(FooterButtonType.Menu);
    }

    /// <summary>A mission leads here without any way behind it.</summary>
    public void GoBack() => sceneController.BackOr(SceneName.Menu);

    public async Task ShowPasswordDialogAsync()
    {
        if (isBusy) return;
        isBusy = true;
        try
        {
            var choice = (await dialogs.ShowAsync(new IdCreationDialog.Input(users.HasUserData()))).Result;
            if (choice == IdCreationDialogResult.Creation) await CreateSecretAsync();
            if (choice == IdCreationDialogResult.DataTransfer) await MoveHereAsync();
        }
        finally { isBusy = false; }
    }

    async Task CreateSecretAsync()
    {
        DataTransferPasswordSecret secret;
        using (loader.ShowConnection()) secret = await transfers.GetPasswordSecretAsync();
        hasSecret.Value = true;
        await dialogs.ShowAsync(new PasswordSecretConfirmDialog.Input(secret));
    }

    async Task MoveHereAsync()
    {
        if (!(await dialogs.ShowAsync(new PasswordSecretInputDialog.Input())).HasDataTransferred) return;
        await dialogs.TellAsync(SceneText.DataTransfer.DataTransferName.ToText(), SceneText.DataTransferDialog.DataTransferCompletedBody.ToText());
        sceneController.GoFirst();
    }
}
