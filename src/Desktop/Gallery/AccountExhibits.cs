using Autofac;
using Hidamari.Client.Screens.Dialogs;
using Hidamari.Client.Screens.Navigation;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Hosting;
using Hidamari.Game.Account.DataTransfer;
using Hidamari.Game.Account.Deletion;

namespace Hidamari.Desktop.Gallery;

sealed class DataTransferExhibit : IExhibit
{
    public string Name => "data-transfer";
    public double Seconds => 2;

    public async Task BuildAsync(GameHost host)
    {
        await RunningGame.OpenAsync(host.World, SceneName.DataTransfer);
        await Wait.Seconds(6);
    }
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
