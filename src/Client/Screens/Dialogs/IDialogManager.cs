using Hidamari.Client.Ui.Kit;

namespace Hidamari.Client.Screens.Dialogs;

/// <summary>What a dialog is opened with: a record nested in the dialog, which by that knows which one it opens and what that answers.</summary>
public interface IDialogInput<out TOutput>;

/// <summary>Opens dialogs above everything else of a screen.</summary>
public interface IDialogManager
{
    /// <summary>Ends when the dialog closes, with its output.</summary>
    /// <param name="enabledTouchBlockerButton">A tap beside the dialog reaches it.</param>
    Task<TOutput> ShowAsync<TOutput>(IDialogInput<TOutput> input, bool enabledTouchBlockerButton = true);
}

public static class Messages
{
    /// <summary>Says something and waits until the player has closed it.</summary>
    public static Task TellAsync(this IDialogManager dialogs, Caption title, Caption body) => dialogs.ShowAsync(new CommonButtonDialog.Input(title.Text, body.Text));

    /// <summary>Whether the player agreed, and did not just close the question.</summary>
    /// <param name="yes">"OK" when it is left out.</param>
    /// <param name="no">"Close" when it is left out.</param>
    public static async Task<bool> AskAsync(
        this IDialogManager dialogs, Caption title, Caption body, Caption? yes = null, PositiveButtonType look = PositiveButtonType.Normal, Caption? no = null)
    {
        const DialogButtonType buttons = DialogButtonType.Close | DialogButtonType.Positive;
        var question = new CommonButtonDialog.Input(title.Text, body.Text, buttons, look, yes?.Text, CloseButtonName: no?.Text);
        return (await dialogs.ShowAsync(question)).Result == DialogButtonType.Positive;
    }
}
