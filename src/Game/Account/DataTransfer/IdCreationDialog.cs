/*
 * Asks whether the player wants an id and password for leaving this device, or has a pair to enter
 * on it. The layout makes the view and its buttons, the view turns taps and the back key into a
 * result, and the model completes the dialog with it. DataTransferModel waits for that result and
 * opens the dialog that fits, so nothing is created or moved here.
 */
namespace Hidamari.Game.Account.DataTransfer;

/// <summary>
/// Cancel is what the back key gives; the caller has no step for it and simply returns to the
/// screen.
/// </summary>
public enum IdCreationDialogResult { Cancel, Creation, DataTransfer }

/// <summary>Asks whether the player leaves this device or arrives on it.</summary>
public sealed class IdCreationDialog : DialogBase
{
    /// <param name="HasUserCreated">Without a diner on this device there is nothing to take along.</param>
    public sealed record Input(bool HasUserCreated) : IDialogInput<Output>;

    public sealed record Output(IdCreationDialogResult Result);
}

public sealed class IdCreationDialogModel(IdCreationDialog.Input input) : DialogModelBase
{
    public bool HasUserCreated => input.HasUserCreated;
    /// <summary>
    /// The first result counts. A second tap while the dialog closes is ignored and does not throw.
    /// </summary>
    public void SetResult(IdCreationDialogResult result) => ResultCompletionSource.TrySetResult(new IdCreationDialog.Output(result));
}

public sealed class IdCreationDialogView : DialogViewBase
{
    public required TextButton CreationButton { get; init; }
    public required TextButton DataTransferButton { get; init; }

    IdCreationDialogModel model = null!;

    /// <summary>
    /// Has to be called before PrepareAsync, which reads the model.
    /// </summary>
    void Constructor(IdCreationDialogModel model) => this.model = model;

    public override Task PrepareAsync()
    {
        // Without a player on this device no pair can be made, but entering one stays possible:
        // that is the case of a new phone.
        CreationButton.IsEnable = model.HasUserCreated;
        CreationButton.OnClickAsObservable.Subscribe(_ => model.SetResult(IdCreationDialogResult.Creation)).AddTo(this);
        DataTransferButton.OnClickAsObservable.Subscribe(_ => model.SetResult(IdCreationDialogResult.DataTransfer)).AddTo(this);
        return Task.CompletedTask;
    }

    /// <summary>
    /// Answers like a choice, for the caller's await would not end without a result.
    /// </summary>
    protected override void OnAndroidBackKeyCore() => model.SetResult(IdCreationDialogResult.Cancel);
}

sealed class IdCreationDialogLayout : DialogLayout<IdCreationDialog, IdCreationDialogModel>
{
    protected override (DialogViewBase, SceneObject) Build()
    {
        // The buttons are made once and then put into the frame, so that the view listens to the
        // very ones that the player sees.
        var view = new IdCreationDialogView
        {
            CreationButton = new(SceneText.DataTransferDialog.IdCreationButton, ButtonLook.Teal, Place.Top(0, 170, 648, 116)),
            DataTransferButton = new(SceneText.DataTransferDialog.DataTransferExecuteButton, ButtonLook.Paper, Place.Top(0, 394, 648, 108)),
        };
        // The line at 282 lies midway between the buttons at 170 and 394. Whoever moves one of
        // them has to move the line too.
        var frame = new DialogFrame(928, 640, SceneText.DataTransfer.IdPasswordButton)
        {
            view.CreationButton, TransferParts.Line(282), view.DataTransferButton,
            TransferParts.Caution(522, SceneText.DataTransferDialog.DataTransferCaution), view.ClosedBy(RoundButton.Close()),
        };
        frame.Guest = DinerCat.Kuro;
        return (view, frame.Object);
    }
}
