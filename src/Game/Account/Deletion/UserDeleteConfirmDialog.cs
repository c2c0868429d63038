/*
 * Defines what the dialog for deleting the account takes and returns, and the model behind it. The
 * view passes both ticks to the model, which joins them into CanExecute; DeleteUserAsync or Cancel
 * then ends the dialog with a result.
 */
using Hidamari.Client.Screens.Loading;

namespace Hidamari.Game.Account.Deletion;

/// <summary>Deletes the player's account once two boxes are ticked. After a success the game must start anew.</summary>
public sealed class UserDeleteConfirmDialog : DialogBase
{
    public sealed record Input : IDialogInput<Output>;

    public sealed record Output(bool IsDeleted);
}

public sealed class UserDeleteConfirmDialogModel(UserDeletion deletion, ILoader loader) : DialogModelBase
{
    readonly ReactiveProperty<bool> isConfirmed = new(), isAgreed = new();
    bool isBusy;

    public Observable<bool> CanExecute => isConfirmed.CombineLatest(isAgreed, (first, second) => first && second);

    public void OnChangeSelectConfirmDataDeletion(bool isOn) => isConfirmed.Value = isOn;
    public void OnChangeSelectAgreeToDeletion(bool isOn) => isAgreed.Value = isOn;

    public async Task DeleteUserAsync()
    {
        // A second press while the request runs ends here, so the account is deleted by one
        // request at a time.
        if (isBusy) return;
        isBusy = true;
        try
        {
            // The result is set only once this returns. If it throws, the dialog stays open and
            // the finally block lets the player press again.
            using (loader.ShowConnection()) await deletion.DeleteAsync();
            ResultCompletionSource.TrySetResult(new UserDeleteConfirmDialog.Output(IsDeleted: true));
        }
        finally { isBusy = false; }
    }

    public void Cancel() => ResultCompletionSource.TrySetResult(new UserDeleteConfirmDialog.Output(IsDeleted: false));
}
