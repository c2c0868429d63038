namespace Hidamari.Client.Screens.Dialogs;

/// <summary>Opens dialogs above everything else of a screen.</summary>
public interface IDialogManager
{
    /// <summary>Ends when the dialog closes, with its output.</summary>
    /// <typeparam name="TDialog">Chooses the dialog; its nested Input and Output belong to it.</typeparam>
    /// <param name="enabledTouchBlockerButton">A tap beside the dialog reaches it.</param>
    Task<TOutput> ShowAsync<TDialog, TOutput>(object? input, bool enabledTouchBlockerButton = true);
}
