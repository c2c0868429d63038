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
    public static Task TellAsync(this IDialogManager dialogs, string title, string body) => dialogs.ShowAsync(new CommonButtonDialog.Input(title, body));

    /// <summary>Whether the player agreed. Captions that are left out take their usual words.</summary>
    public static async Task<bool> AskAsync(this IDialogManager dialogs, string title, string body, string? yes = null, string? no = null)
    {
        var question = new CommonButtonDialog.Input(title, body, DialogButtonType.Positive | DialogButtonType.Negative, PositiveButtonName: yes, NegativeButtonName: no);
        return (await dialogs.ShowAsync(question)).Result == DialogButtonType.Positive;
    }
}
