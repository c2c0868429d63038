namespace Hidamari.Client.Screens.Dialogs;

[Flags]
public enum DialogButtonType { None = 0, Close = 1, Positive = 2, Negative = 4, All = -1 }

public enum PositiveButtonType { Normal, Transition }

public enum DialogSize { Auto, S, M, L, Xl }

/// <summary>The game's general message: a title, a text and up to three buttons.</summary>
public sealed class CommonButtonDialog : DialogBase
{
    /// <param name="ButtonType">The buttons that are shown.</param>
    /// <param name="PositiveButtonName">Captions that are none or empty take their usual words, which need the master data.</param>
    /// <param name="OnLink">Gets the id of a tapped link of the body.</param>
    public sealed record Input(
        string Title, string Body, DialogButtonType ButtonType, PositiveButtonType PositiveButtonType = PositiveButtonType.Normal, string? PositiveButtonName = null,
        string? NegativeButtonName = null, string? CloseButtonName = null, DialogSize Size = DialogSize.Auto, Action<string>? OnLink = null) : IDialogInput<Output>
    {
        /// <summary>A message with only the close button.</summary>
        public Input(string title, string body, string? closeButtonName = null, DialogSize size = DialogSize.Auto, Action<string>? onLink = null)
            : this(title, body, DialogButtonType.Close, CloseButtonName: closeButtonName, Size: size, OnLink: onLink) { }
    }

    /// <param name="Result">The button that closed the dialog.</param>
    public sealed record Output(DialogButtonType Result);
}
