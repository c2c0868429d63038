using System.Numerics;
using Hidamari.Engine.Graphics;

namespace Hidamari.Engine.Text;

// Questions about sizes and places.
public sealed partial class TextLayout
{
    readonly List<TextLine> measured = [];
    (float Size, float Width)? preferredWidth;

    /// <summary>Of the longest line at <see cref="TextStyle.Size"/> when only line feeds end lines.</summary>
    public float PreferredWidth
    {
        get
        {
            UpdateText();
            if (preferredWidth is { } known && known.Size == Style.Size) return known.Width;
            LineBuilder.Build(styled, shaped, Style.Size, 1, float.PositiveInfinity, measured);
            float width = 0;
            foreach (var line in measured) width = Math.Max(width, line.Width);
            preferredWidth = (Style.Size, width);
            return width;
        }
    }

    /// <summary>What the text needs at <see cref="TextStyle.Size"/> in an area of this width.</summary>
    public float PreferredHeight(float width)
    {
        UpdateText();
        LineBuilder.Build(styled, shaped, Style.Size, 1, Style.Wraps ? width : float.PositiveInfinity, measured);
        if (measured.Count > Style.MostLines) measured.RemoveRange(Style.MostLines, measured.Count - Style.MostLines);
        return HeightOf(measured);
    }

    /// <summary>The box of a character of <see cref="PlainText"/>: as wide as its step, as high as its line.</summary>
    public Rect CharacterBox(int index)
    {
        var line = Lines[LineOf(index)];
        return new(lefts[index], line.Baseline - line.Size * Descent, shaped.Widths[index] * SizeOf(index), line.Size * (Ascent + Descent));
    }

    /// <summary>A caret before this character: its lower end and its height. The text's length stands for its end.</summary>
    public (Vector2 Foot, float Height) CaretAt(int index)
    {
        var lines = Lines;
        if (lines.Length == 0 || index == styled.Plain.Length && styled.Plain[^1] == '\n') return CaretWithoutLetters(lines);
        var line = lines[LineOf(index)];
        return (new(lefts[index], line.Baseline - line.Size * Descent), line.Size * (Ascent + Descent));
    }

    /// <summary>The place between characters that is nearest to a point.</summary>
    public int CaretNear(Vector2 point)
    {
        var lines = Lines;
        if (lines.Length == 0) return 0;
        var number = 0;
        while (number < lines.Length - 1 && point.Y < lines[number].Baseline - lines[number].Size * Descent) number++;
        var line = lines[number];
        var end = line.Next == styled.Plain.Length ? line.Next : line.Next - 1;
        for (var i = line.Start; i < end; i++)
            if (shaped.Widths[i] is > 0 and var width && point.X < lefts[i] + width * SizeOf(i) / 2) return i;
        return end;
    }

    /// <summary>What the link under a point names, or nothing.</summary>
    public string? LinkAt(Vector2 point)
    {
        var lines = Lines;
        if (styled.Links.Count == 0) return null;
        foreach (var line in lines)
            for (var i = line.Start; i < line.End; i++)
                if (styled.Runs[styled.RunAt(i)].Link is >= 0 and var link && CharacterBox(i).Contains(point)) return styled.Links[link];
        return null;
    }

    (Vector2, float) CaretWithoutLetters(ReadOnlySpan<TextLine> lines)
    {
        var x = Style.Horizontal switch { HorizontalAlignment.Left => 0, HorizontalAlignment.Center => Area.X / 2, _ => Area.X };
        var height = ActualSize * (Ascent + Descent);
        var foot = lines.Length > 0 ? lines[^1].Baseline - ActualSize * (Style.LineSpacing + Descent) : Style.Vertical switch
        {
            VerticalAlignment.Top => -height,
            VerticalAlignment.Middle => -(Area.Y + height) / 2,
            _ => -Area.Y,
        };
        return (new(x, foot), height);
    }

    internal float LeftOf(int index) => lefts[index];

    internal float SizeOf(int index) => styled.Runs[styled.RunAt(index)].Size is > 0 and var own ? own * Scale(ActualSize) : ActualSize;

    int LineOf(int index)
    {
        var lines = Lines;
        for (var i = 0; i < lines.Length; i++) if (index < lines[i].Next) return i;
        return lines.Length - 1;
    }
}
