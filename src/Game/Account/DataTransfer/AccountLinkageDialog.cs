/*
 * Offers to link the diner to a phone account, to undo that link, or to transfer data. The input's
 * two flags decide in PrepareAsync which of the link buttons shows and whether it works. Each
 * button passes its own result to the model, which completes the dialog; the dialog itself links
 * and transfers nothing, so acting on the answer is left to the caller.
 */
namespace Hidamari.Game.Account.DataTransfer;

/// <summary>
/// Cancel is what the back key reports; the other three belong to a button each.
/// </summary>
public enum AccountLinkageDialogResult { LinkAccount, CancelLinkAccount, DataTransfer, Cancel }

/// <summary>What the player can do with an account of his phone.</summary>
public sealed class AccountLinkageDialog : DialogBase
{
    /// <param name="HasLinked">The diner on this device belongs to an account of this kind.</param>
    /// <param name="HasUserCreated">Without a diner on this device there is nothing to link.</param>
    public sealed record Input(DataTransferType DataTransferType, bool HasLinked, bool HasUserCreated) : IDialogInput<Output>;

    public sealed record Output(AccountLinkageDialogResult Result);
}

public sealed class AccountLinkageDialogModel(AccountLinkageDialog.Input input) : DialogModelBase
{
    public DataTransferType DataTransferType => input.DataTransferType;
    public bool HasLinked => input.HasLinked;
    public bool HasUserCreated => input.HasUserCreated;
    /// <summary>
    /// The first result counts; a second press before the dialog is gone changes nothing.
    /// </summary>
    public void SetResult(AccountLinkageDialogResult result) => ResultCompletionSource.TrySetResult(new AccountLinkageDialog.Output(result));
}

public sealed class AccountLinkageDialogView : DialogViewBase
{
    public required TextButton LinkButton { get; init; }
    public required TextButton CancelLinkButton { get; init; }
    public required TextButton DataTransferButton { get; init; }

    AccountLinkageDialogModel model = null!;

    void Constructor(AccountLinkageDialogModel model) => this.model = model;

    public override Task PrepareAsync()
    {
        // Undoing needs both a diner and a link. With a diner but no link the link button shows
        // and works; with no diner it shows but is disabled, whatever HasLinked says.
        CancelLinkButton.Object.Active = model is { HasUserCreated: true, HasLinked: true };
        // Derived from the line above, so exactly one of the two is active.
        LinkButton.Object.Active = !CancelLinkButton.Object.Active;
        LinkButton.IsEnable = model.HasUserCreated;
        Bind(LinkButton, AccountLinkageDialogResult.LinkAccount);
        Bind(CancelLinkButton, AccountLinkageDialogResult.CancelLinkAccount);
        Bind(DataTransferButton, AccountLinkageDialogResult.DataTransfer);
        return Task.CompletedTask;
    }

    /// <summary>
    /// The subscription is tied to the view and ends with it.
    /// </summary>
    void Bind(AppButton button, AccountLinkageDialogResult result) => button.OnClickAsObservable.Subscribe(_ => model.SetResult(result)).AddTo(this);

    protected override void OnAndroidBackKeyCore() => model.SetResult(AccountLinkageDialogResult.Cancel);
}

sealed class AccountLinkageDialogLayout : DialogLayout<AccountLinkageDialog, AccountLinkageDialogModel>
{
    protected override (DialogViewBase, SceneObject) Build()
    {
        var view = new AccountLinkageDialogView
        {
            LinkButton = new(SceneText.DataTransferDialog.AccountLinkageExecuteButton, ButtonLook.Teal, Place.Top(0, 170, 648, 116)),
            CancelLinkButton = new(SceneText.DataTransferDialog.AccountLinkageCancelButton, ButtonLook.Paper, Place.Top(0, 170, 648, 108)),
            DataTransferButton = new(SceneText.DataTransferDialog.DataTransferExecuteButton, ButtonLook.Paper, Place.Top(0, 394, 648, 108)),
        };
        // Both link buttons go into the frame at the same position, 170 from the top. They would
        // overlap if PrepareAsync left both active.
        var frame = new DialogFrame(928, 640, SceneText.DataTransfer.AccountLinkage)
        {
            view.LinkButton, view.CancelLinkButton, TransferParts.Line(282), view.DataTransferButton,
            TransferParts.Caution(522, SceneText.DataTransferDialog.DataTransferCaution), view.ClosedBy(RoundButton.Close()),
        };
        frame.Guest = DinerCat.Kuro;
        return (view, frame.Object);
    }
}
