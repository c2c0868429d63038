/*
 * Opens sample dialogs from the buttons and line counts that a DialogSampleFamily holds. A press
 * hands the view a family and one of its counts; the view makes a text from the count and the
 * dialog's input from both. Nothing waits for the answer.
 */
namespace Hidamari.Game.Samples.Dialogs;

public sealed class DialogSampleView : Component, ISceneView
{
    IDialogManager dialogManager = null!;

    void Constructor(IDialogManager dialogManager) => this.dialogManager = dialogManager;

    public Task PrepareAsync() => Task.CompletedTask;

    /// <summary>
    /// A count of 4 gives a first line that names the number, then three filler lines. The size
    /// stays Auto unless the caller fixes one, as the layout does with M.
    /// </summary>
    public void ShowMessage(DialogSampleFamily family, int lines, DialogSize size = DialogSize.Auto) => dialogManager.ShowAsync(new CommonButtonDialog.Input(
        DialogSampleTexts.Title, DialogSampleTexts.MessageForLine(lines), family.Buttons, family.PositiveButtonType, family.PositiveButtonName, Size: size)).Forget();

    public void ShowScrollText() => dialogManager.ShowAsync(new ScrollTextDialog.Input(DialogSampleTexts.Title, DialogSampleTexts.ScrollText)).Forget();
}

/// <summary>Messages with the same buttons.</summary>
/// <param name="Lines">Of the texts that just need the sizes S, M, L and XL, and of one that is too long for all.</param>
public sealed record DialogSampleFamily(
    SceneTextId Name, DialogButtonType Buttons, int[] Lines, PositiveButtonType PositiveButtonType = PositiveButtonType.Normal, string? PositiveButtonName = null)
{
    /// <summary>
    /// These must stand above OkClose and All: static initializers run in the order of the text, so
    /// further down the arrays would still be null when read.
    /// </summary>
    static readonly int[] closing = [4, 10, 17, 24, 30], answering = [4, 11, 18, 25, 30], both = [2, 8, 15, 21, 30];

    /// <summary>
    /// Has to come before All, which holds this same instance and reads its Buttons.
    /// </summary>
    public static DialogSampleFamily OkClose { get; } = new(SceneText.Sample.DialogOkClose, DialogButtonType.Close | DialogButtonType.Positive, both);

    public static DialogSampleFamily[] All { get; } =
    [
        new(SceneText.Sample.DialogClose, DialogButtonType.Close, closing), new(SceneText.Sample.DialogOk, DialogButtonType.Positive, answering),
        new(SceneText.Sample.DialogOkNg, DialogButtonType.Positive | DialogButtonType.Negative, answering), OkClose, new(SceneText.Sample.DialogAll, DialogButtonType.All, both),
        new(SceneText.Sample.DialogTransition, OkClose.Buttons, both, PositiveButtonType.Transition, "ガシャ画面へ"),
    ];
}
