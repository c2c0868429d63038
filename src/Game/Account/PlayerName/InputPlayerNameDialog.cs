namespace Hidamari.Game.Account.PlayerName;

/// <summary>Lets the player choose the name by which the restaurant is known.</summary>
public sealed class InputPlayerNameDialog : DialogBase
{
    /// <param name="UserNameDefault">Proposed, and the result of the back key.</param>
    public sealed record Input(string UserNameDefault) : IDialogInput<Output>;
    public sealed record Output(string PlayerNameInputString);
}
