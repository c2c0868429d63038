namespace Hidamari.Client.Domain.Decorating;

public static class BreakLimitFormatter
{
    /// <summary>How often a decoration was raised by further copies, or that it cannot be raised any more.</summary>
    public static string FormatToDisplay(int breakLimit, int maxBreakLimit) =>
        breakLimit >= maxBreakLimit ? SceneText.Gacha.MaxBreakLimit.ToText() : SceneText.Gacha.BreakLimitFormat.ToText(breakLimit);
}
