using System.Globalization;
using Hidamari.Client.Core.Builtins;
using Hidamari.Client.Core.Storage;

namespace Hidamari.Game.Startup.Content;

/// <summary>
/// The dialogs around downloads. They open while a batch holds its stage, so they may load nothing: their texts and templates come with
/// the program, and every visible caption is passed, since the usual ones are master data.
/// </summary>
public sealed class AssetDialogs(IDialogManager dialogManager, BuiltinText text)
{
    public Task<bool> AskForRetryAsync() => AskAsync(text.NetworkRetryDialogBody);

    public Task<bool> AskAfterStorageShortageAsync(long downloadSize) =>
        AskAsync(string.Format(CultureInfo.CurrentCulture, text.StorageShortageDialogBody, (long)MathF.Ceiling((float)downloadSize / StorageConstants.MB)));

    public Task<bool> AskAfterStorageShortageForCatalogAsync() => AskAsync(text.StorageShortageDialogBodyForCatalog);

    public Task TellLoadErrorAsync() => ShowAsync(text.AssetLoadErrorDialogBody, DialogButtonType.Close);

    public Task<DownloadSizeDialog.Output> ConfirmSizeAsync(long downloadSize, long threshold, bool shouldConfirm) =>
        dialogManager.ShowAsync(
            new DownloadSizeDialog.Input { DownloadSize = downloadSize, ConfirmThreshold = threshold, ShouldConfirm = shouldConfirm });

    async Task<bool> AskAsync(string body) =>
        (await ShowAsync(body, DialogButtonType.Positive | DialogButtonType.Close)).Result.HasFlag(DialogButtonType.Positive);

    Task<CommonButtonDialog.Output> ShowAsync(string body, DialogButtonType buttons) => dialogManager.ShowAsync(
        new CommonButtonDialog.Input(text.ErrorDialogTitle, body, buttons, PositiveButtonName: text.RetryButton, CloseButtonName: text.CloseButton));
}
