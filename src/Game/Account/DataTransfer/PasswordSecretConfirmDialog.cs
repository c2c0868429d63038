/*
 * Shows a freshly made id and password so that the player can copy them. The pair arrives with the
 * input, as DataTransferModel has fetched it before the dialog opens; no request is sent here. The
 * layout makes two empty labels, the view fills them with the signs in groups, and closing
 * completes the dialog with an empty output.
 */
namespace Hidamari.Game.Account.DataTransfer;

/// <summary>Shows a new id and password, to be written down.</summary>
public sealed class PasswordSecretConfirmDialog : DialogBase
{
    public sealed record Input(DataTransferPasswordSecret Secret) : IDialogInput<Output>;

    /// <summary>
    /// Carries nothing: the caller waits for the closing alone.
    /// </summary>
    public sealed record Output;
}

public sealed class PasswordSecretConfirmDialogModel(PasswordSecretConfirmDialog.Input input) : DialogModelBase
{
    public DataTransferPasswordSecret Secret => input.Secret;
    /// <summary>
    /// May be called more than once; the calls after the first have no effect.
    /// </summary>
    public void Close() => ResultCompletionSource.TrySetResult(new PasswordSecretConfirmDialog.Output());
}

public sealed class PasswordSecretConfirmDialogView : DialogViewBase
{
    public required Label Code { get; init; }
    public required Label Password { get; init; }

    PasswordSecretConfirmDialogModel model = null!;

    /// <summary>
    /// Has to be called before PrepareAsync, which reads the pair from the model.
    /// </summary>
    void Constructor(PasswordSecretConfirmDialogModel model) => this.model = model;

    /// <summary>
    /// Groups the signs for display alone; the pair in the model stays as the server sent it.
    /// ABCDEFGHIJ is shown as ABCD EFGH IJ: the last group may be shorter, and no space follows it.
    /// </summary>
    public override Task PrepareAsync()
    {
        (Code.Text, Password.Text) = (InGroups(model.Secret.Id), InGroups(model.Secret.Password));
        return Task.CompletedTask;
    }

    /// <summary>Four signs at a time are copied without a slip. The spaces may be typed in or left out.</summary>
    static string InGroups(string signs) => string.Join(' ', signs.Chunk(4).Select(group => new string(group)));

    /// <summary>
    /// Closes like the button, so that the caller's await ends on this way too.
    /// </summary>
    protected override void OnAndroidBackKeyCore() => model.Close();
}

sealed class PasswordSecretConfirmDialogLayout : DialogLayout<PasswordSecretConfirmDialog, PasswordSecretConfirmDialogModel>
{
    protected override (DialogViewBase, SceneObject) Build()
    {
        // The labels are empty because the layout does not know the pair. PrepareAsync fills these
        // same objects later.
        var view = new PasswordSecretConfirmDialogView
        {
            Code = new("", TextLook.Title(58)), Password = new("", TextLook.Title(58)),
        };
        // The height of 880 has to hold both panels, the caution below them and the button at the
        // foot.
        var frame = new DialogFrame(928, 880, SceneText.DataTransfer.IdCreation)
        {
            TransferParts.Text(118, SceneText.DataTransferDialog.IdCreationCompletedBody, 35, TextLook.Ink),
            Shown(196, SceneText.DataTransferDialog.IdCreationId, view.Code), Shown(392, SceneText.DataTransferDialog.IdCreationPassword, view.Password),
            TransferParts.Caution(638, SceneText.DataTransferDialog.IdCreationCompletedCaution),
            view.ClosedBy(new TextButton(SceneText.Common.CloseButton, ButtonLook.Paper, Place.Bottom(0, 108, 480, 108))),
        };
        frame.Guest = DinerCat.Kuro;
        return (view, frame.Object);
    }

    /// <summary>
    /// Adds half the panel's height of 172, so that y names the upper edge. The id's panel reaches
    /// from 196 to 368 and the password's from 392 to 564, which leaves 24 between them. A change
    /// of the height needs a change of the 86 as well.
    /// </summary>
    static SceneObject Shown(float y, SceneTextId caption, Label value) => new(caption.Id, Place.Top(0, y + 86, 784, 172))
    {
        new Skin(Sprites.RowPlain), new SceneObject("Caption", Place.Top(0, 40, 700, 44)) { new Label(caption.ToText(), TextLook.Title(29, TextLook.SoftInk)) },
        new SceneObject("Value", Place.Top(0, 106, 740, 80)) { value },
    };
}
