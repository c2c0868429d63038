/*
 * Supplies the captions of the general message and turns a pressed button or the back key into the
 * Output that ends the wait in DialogBase.RunAsync.
 */
namespace Hidamari.Client.Screens.Dialogs;

public sealed class CommonButtonDialogModel(CommonButtonDialog.Input input) : DialogModelBase
{
    public CommonButtonDialog.Input Input => input;
    public string PositiveButtonName => NameOr(input.PositiveButtonName, SceneText.Common.OkButton);
    public string NegativeButtonName => NameOr(input.NegativeButtonName, SceneText.Common.NgButton);
    public string CloseButtonName => NameOr(input.CloseButtonName, SceneText.Common.CloseButton);

    static string NameOr(string? name, SceneTextId usual) => string.IsNullOrEmpty(name) ? usual.ToText() : name;

    /// <summary>
    /// A second tap or a back key can arrive once a result is set; TrySetResult then returns false
    /// where SetResult would throw.
    /// </summary>
    public void Close(DialogButtonType result) => ResultCompletionSource.TrySetResult(new CommonButtonDialog.Output(result));

    /// <summary>Stands for the mildest button that there is; also a dialog without one can be left.</summary>
    public void OnAndroidBackKey() => Close(
        input.ButtonType.HasFlag(DialogButtonType.Close) ? DialogButtonType.Close
        : input.ButtonType.HasFlag(DialogButtonType.Negative) ? DialogButtonType.Negative
        : DialogButtonType.None);
}
