namespace Hidamari.Game.Helps;

/// <summary>Explains the game, page by page.</summary>
public sealed partial class HelpScene
{
    /// <param name="FirstViewHelpId">The page that is open at first.</param>
    public sealed record Input(int FirstViewHelpId);
}
