namespace Hidamari.Engine.Text;

/// <summary>A line after layout; sizes are in units of the interface.</summary>
/// <param name="End">After its last visible character.</param>
/// <param name="Next">Where the next line starts: spaces and a line feed lie between.</param>
/// <param name="Size">Of its largest letters.</param>
/// <param name="Indent">Where its first character stands.</param>
/// <param name="IsWordCut">It ends within a word that is longer than a line.</param>
public readonly record struct TextLine(int Start, int End, int Next, float Width, float Size, float Indent, bool IsWordCut)
{
    public float Left { get; init; }

    /// <summary>Height of the line that letters stand on; 0 is the upper edge of the area, so it is negative.</summary>
    public float Baseline { get; init; }

    /// <summary>The text goes on, but there is no room for it.</summary>
    public bool EndsWithEllipsis { get; init; }
}
