/*
 * Shows a notice with a checkbox and returns whether the box was ticked. The layout builds the
 * view and its frame, the view reads the checkbox, and the model completes the result.
 * CostumeChangeSceneModel.ConfirmEdit awaits that result and stores the flag.
 */
using Hidamari.Engine.Text;

namespace Hidamari.Game.Costumes.Change;

/// <summary>Tells at night that the new clothes will be seen by day.</summary>
public sealed class CostumeChangeConfirmDialog : DialogBase
{
    public sealed record Input : IDialogInput<Output>;

    /// <param name="IgnoreConfirmDialog">The player wants to hear it no more.</param>
    public sealed record Output(bool IgnoreConfirmDialog);
}

public sealed class CostumeChangeConfirmDialogModel : DialogModelBase
{
    /// <summary>
    /// TrySetResult keeps a result that is already there, so the first close decides.
    /// </summary>
    public void Close(bool ignore) => ResultCompletionSource.TrySetResult(new CostumeChangeConfirmDialog.Output(ignore));
}

public sealed class CostumeChangeConfirmDialogView : DialogViewBase
{
    public required CheckBox Toggle { get; init; }

    /// <summary>
    /// Set by Constructor, which has to run before the back key is handled.
    /// </summary>
    CostumeChangeConfirmDialogModel model = null!;

    void Constructor(CostumeChangeConfirmDialogModel model) => this.model = model;

    /// <summary>
    /// Leaving by the back key counts as an answer too, so a tick made before it is kept.
    /// </summary>
    protected override void OnAndroidBackKeyCore() => model.Close(Toggle.IsOn);
}

sealed class CostumeChangeConfirmDialogLayout : DialogLayout<CostumeChangeConfirmDialog, CostumeChangeConfirmDialogModel>
{
    protected override (DialogViewBase, SceneObject) Build()
    {
        // The same checkbox goes into the view and the frame: what the player ticks is what the
        // view reads.
        var view = new CostumeChangeConfirmDialogView
        {
            Toggle = new(SceneText.CostumeChangeConfirmDialog.Ignore, Place.Top(0, 360, 600, 80)),
        };
        var frame = new DialogFrame(888, 640, SceneText.CostumeChangeConfirmDialog.Title)
        {
            new SceneObject("Body", Place.Top(0, 200, 760, 200)) { new Label(SceneText.CostumeChangeConfirmDialog.Body.ToText(), TextLook.Text(38) with { Horizontal = HorizontalAlignment.Center }) },
            view.Toggle, view.ClosedBy(TextButton.Close(Place.Bottom(0, 116, 480, 108))),
        };
        frame.Guest = DinerCat.Latte;
        return (view, frame.Object);
    }
}
