using Hidamari.Client.Assets;

namespace Hidamari.Client.Core.Builtins;

/// <summary>The texts of one language that must be at hand before any content is loaded. The numbers in braces are filled in.</summary>
public sealed record BuiltinText(AssetLanguage Language)
{
    /// <summary>Of the window, before the game has anything else to say.</summary>
    public required string GameName { get; init; }
    public required string ErrorDialogTitle { get; init; }
    public required string UnexpectedErrorDialogBody { get; init; }
    public required string NetworkErrorDialogBody { get; init; }
    /// <summary>{0}: the status code.</summary>
    public required string NetworkErrorDialogBodyWithErrorCode { get; init; }
    public required string NetworkRetryDialogBody { get; init; }
    public required string AssetLoadErrorDialogBody { get; init; }
    /// <summary>{0}: megabytes of the download, rounded up.</summary>
    public required string StorageShortageDialogBody { get; init; }
    public required string StorageShortageDialogBodyForCatalog { get; init; }
    public required string DownloadSizeConfirmTitle { get; init; }
    /// <summary>{0}: the size with its unit.</summary>
    public required string DownloadSizeConfirmBody { get; init; }
    /// <summary>{0}: the size in megabytes from which the game asks.</summary>
    public required string DownloadSizeConfirmToggleText { get; init; }
    /// <summary>Beside the progress of a download.</summary>
    public required string DownloadingCaption { get; init; }
    /// <summary>While the content of a new day is made.</summary>
    public required string PreparingCaption { get; init; }
    public required string RetryButton { get; init; }
    public required string CloseButton { get; init; }
    public required string MaintenanceDialogTitle { get; init; }
    /// <summary>{0}: the notice of the server.</summary>
    public required string MaintenanceDialogBody { get; init; }
    public required string AppUpdateDialogTitle { get; init; }
    public required string AppUpdateDialogBody { get; init; }
    public required string AppUpdateDialogButtonLabel { get; init; }
    public required string OkButton { get; init; }
    public required string UpdateDataTitle { get; init; }
    public required string UpdateDataBody { get; init; }
}
