namespace Hidamari.Engine.Text;

/// <summary>A font and those that stand in for it where it lacks a character, in this order.</summary>
public sealed class FontFamily(FontFace main, FontFace[] fallbacks, FontFamily? heavier = null)
{
    public FontFace Main { get; } = main;

    /// <summary>What bold parts of a text are written in.</summary>
    public FontFamily Heavier => heavier ?? this;

    public bool Has(int codePoint, bool orFallback = true) => Main.Has(codePoint) || orFallback && FindFallback(codePoint) != null;

    /// <summary>The first font that has the character, or the main one.</summary>
    internal FontFace FaceFor(int codePoint) => Main.Has(codePoint) ? Main : FindFallback(codePoint) ?? Main;

    FontFace? FindFallback(int codePoint)
    {
        foreach (var face in fallbacks) if (face.Has(codePoint)) return face;
        return null;
    }
}
