using Hidamari.Client.Assets;

namespace Hidamari.Client.Screens.Dialogs;

/// <summary>Lets the player choose the language of the game.</summary>
public sealed class LanguageSelectionDialog : DialogBase
{
    public sealed class Input : IDialogInput<Output>
    {
        /// <summary>Proposed first.</summary>
        public AssetLanguage Language { get; set; }
    }

    /// <param name="Language">The choice; the proposal when the player cancelled.</param>
    public sealed record Output(bool HasCanceled, AssetLanguage Language);
}
