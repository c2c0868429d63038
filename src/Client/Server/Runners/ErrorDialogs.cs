/*
 * Shows the dialogs for failed calls, all through the same common button dialog. Most methods only
 * need a title, a body and one button, and drop the result; the update dialog alone reads which
 * button was pressed. What follows a dialog is left to the caller.
 */
using System.Globalization;
using Hidamari.Client.Core.Builtins;
using Hidamari.Client.Screens.Dialogs;
using Hidamari.Engine.Hosting;

namespace Hidamari.Client.Server.Runners;

/// <summary>What the player reads when a call fails. The texts come with the program, since the master data may not be there yet.</summary>
public sealed class ErrorDialogs(IDialogManager dialogManager, BuiltinText text)
{
    public Task ShowTransportErrorAsync() => ShowAsync(text.ErrorDialogTitle, text.NetworkErrorDialogBody);

    /// <summary>
    /// The status fills the placeholder of the text, so the player can quote the number.
    /// </summary>
    public Task ShowStatusAsync(int status) =>
        ShowAsync(text.ErrorDialogTitle, string.Format(CultureInfo.InvariantCulture, text.NetworkErrorDialogBodyWithErrorCode, status));

    public Task ShowDataUpdateAsync() => ShowAsync(text.UpdateDataTitle, text.UpdateDataBody);

    /// <summary>
    /// The downloaded message is set into the body, and links in it open in the browser; no other
    /// dialog here handles links.
    /// </summary>
    public Task ShowMaintenanceAsync(string message) =>
        ShowAsync(text.MaintenanceDialogTitle, string.Format(CultureInfo.InvariantCulture, text.MaintenanceDialogBody, message), onLink: WebBrowser.Open);

    /// <summary>
    /// The row brings its own texts; a null Button falls back to the built-in close label.
    /// </summary>
    public Task ShowAsync(ErrorMaster row) => ShowAsync(row.Title, row.Body, row.Button);

    /// <summary>True when the player wants to see the store.</summary>
    public async Task<bool> ShowApplicationUpdateAsync(bool hasStore) => (await ShowAsync(new CommonButtonDialog.Input(
        text.AppUpdateDialogTitle, text.AppUpdateDialogBody, hasStore ? DialogButtonType.Close | DialogButtonType.Positive : DialogButtonType.Close, PositiveButtonType.Transition,
        text.AppUpdateDialogButtonLabel, CloseButtonName: text.CloseButton))).Result == DialogButtonType.Positive;

    Task ShowAsync(string title, string body, string? button = null, Action<string>? onLink = null) =>
        ShowAsync(new CommonButtonDialog.Input(title, body, button ?? text.CloseButton, onLink: onLink));

    Task<CommonButtonDialog.Output> ShowAsync(CommonButtonDialog.Input input) =>
        dialogManager.ShowAsync(input);
}
