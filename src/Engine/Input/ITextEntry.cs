using Hidamari.Engine.Graphics;

namespace Hidamari.Engine.Input;

/// <summary>What the window does for a player who writes.</summary>
public interface ITextEntry
{
    /// <summary>
    /// Where text is entered, in pixels from the lower left corner of the window; input methods open their list of candidates
    /// beside it. While there is none, keys make no text.
    /// </summary>
    Rect? Area { set; }

    string Clipboard { get; set; }
}
