namespace Hidamari.Client.Screens.Dialogs;

/// <summary>Asks before a large download.</summary>
public sealed class DownloadSizeDialog : DialogBase
{
    public sealed class Input : IDialogInput<Output>
    {
        /// <summary>Bytes above which the game always asks.</summary>
        public long ConfirmThreshold { get; set; }
        public long DownloadSize { get; set; }
        public bool ShouldConfirm { get; set; }
    }

    /// <param name="ShouldConfirm">Whether the game is to ask next time, whatever the size.</param>
    public sealed record Output(bool IsAgreed, bool ShouldConfirm);
}
