namespace Hidamari.Game.Startup.Title;

/// <summary>Covers the screen before the title appears, and while the game changes its language.</summary>
public interface ITitleAnimation
{
    Task FadeOutForLanguageChange();
    Task FadeIn();
}
