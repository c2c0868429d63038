namespace Hidamari.Game.Startup.Title;

/// <summary>Covers the screen while the game changes its language.</summary>
public interface ITitleAnimation
{
    Task FadeOutForLanguageChange();
    Task FadeInForLanguageChange();
}
