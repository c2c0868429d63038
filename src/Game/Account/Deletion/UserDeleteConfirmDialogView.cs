/*
 * Connects the controls of the deletion dialog to its model. The layout below builds the boxes and
 * the button, gives them to the view and sets them in a frame. PrepareAsync then subscribes to
 * them, so Constructor must have supplied the model by that time.
 */
namespace Hidamari.Game.Account.Deletion;

public sealed class UserDeleteConfirmDialogView : DialogViewBase
{
    public required CheckBox ConfirmBox { get; init; }
    public required CheckBox AgreeBox { get; init; }
    public required TextButton OkButton { get; init; }

    UserDeleteConfirmDialogModel model = null!;

    void Constructor(UserDeleteConfirmDialogModel model) => this.model = model;

    public override Task PrepareAsync()
    {
        ConfirmBox.OnValueChangedAsObservable.Subscribe(model.OnChangeSelectConfirmDataDeletion).AddTo(this);
        AgreeBox.OnValueChangedAsObservable.Subscribe(model.OnChangeSelectAgreeToDeletion).AddTo(this);
        // Both properties hold false from the start and give their value on subscribing, so the
        // button is disabled at once and stays so until both boxes are ticked.
        model.CanExecute.Subscribe(canExecute => OkButton.IsEnable = canExecute).AddTo(this);
        OkButton.OnClickAsObservable.Subscribe(_ => model.DeleteUserAsync().Forget()).AddTo(this);
        return Task.CompletedTask;
    }

    /// <summary>
    /// Leaving by the back key counts as an answer: the caller gets IsDeleted: false.
    /// </summary>
    protected override void OnAndroidBackKeyCore() => model.Cancel();
}

sealed class UserDeleteConfirmDialogLayout : DialogLayout<UserDeleteConfirmDialog, UserDeleteConfirmDialogModel>
{
    protected override (DialogViewBase, SceneObject) Build()
    {
        var view = new UserDeleteConfirmDialogView
        {
            ConfirmBox = new(SceneText.UserDeleteConfirmDialog.ConfirmDataDeletionLabel, Place.Top(0, 190, 780, 90)),
            AgreeBox = new(SceneText.UserDeleteConfirmDialog.AgreeToDeletionLabel, Place.Top(0, 310, 780, 90)),
            OkButton = new(SceneText.UserDeleteConfirmDialog.OkButton, ButtonLook.Coral, Place.Bottom(206, 108, 380, 108)),
        };
        // The two lower buttons sit 206 to either side of the middle. At a width of 380 that
        // leaves a gap of 32 between them.
        return (view, new DialogFrame(928, 660, SceneText.UserDeleteConfirmDialog.Title)
        {
            view.ConfirmBox, view.AgreeBox,
            new SceneObject("Note", Place.Top(0, 416, 780, 50)) { new Label(SceneText.UserDeleteConfirmDialog.ConsentLabel.ToText(), TextLook.Title(29, TextLook.SoftInk)) },
            view.OkButton, view.ClosedBy(TextButton.Close(Place.Bottom(-206, 108, 380, 108))),
        }.Object);
    }
}
