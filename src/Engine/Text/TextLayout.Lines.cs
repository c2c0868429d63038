/*
 * Makes the lines in steps that Update calls in turn: FindSize if the size is automatic,
 * BuildLines, DropLines, PlaceLines and PlaceCharacters. They share the list of lines, and each
 * relies on the one before: dropping and shortening change the height and widths by which lines
 * are aligned, and characters start from the Left of their placed line. ActualSize and LineCount
 * must be set before DropLines, which reads both.
 */
namespace Hidamari.Engine.Text;

// How the lines are made: size, breaks, what has no room, and where every character stands.
public sealed partial class TextLayout
{
    /// <summary>Steps in which an automatic size is sought.</summary>
    const float SizeStep = .5f;

    /// <summary>Sums of widths differ in their last digits.</summary>
    const float Tolerance = .01f;

    /// <summary>
    /// Sizes and moves from tags shrink along with an automatic size: if the style says 40 and 20
    /// is tried, a tag's 30 becomes 15.
    /// </summary>
    float Scale(float size) => Style.SmallestSize == null ? 1 : size / Style.Size;
    float WrapWidth => Style.Wraps && Area.X > 0 ? Area.X : float.PositiveInfinity;

    void BuildLines(float size, List<TextLine> into) => LineBuilder.Build(styled, shaped, size, Scale(size), WrapWidth, into);

    /// <summary>
    /// Binary search for the largest step that fits. From 12 to 20 there are 16 steps, and the
    /// first try is step 8, size 16. If nothing fits, the smallest size is returned untested. The
    /// lines left behind are those of the last try, so they must be built again.
    /// </summary>
    float FindSize(float smallest)
    {
        int low = 0, high = (int)MathF.Ceiling((Style.Size - smallest) / SizeStep);
        while (low < high)
        {
            var middle = (low + high + 1) / 2;
            BuildLines(SizeAt(middle), lines);
            if (Fits()) low = middle; else high = middle - 1;
        }
        return SizeAt(low);

        float SizeAt(int step) => Math.Min(Style.Size, smallest + step * SizeStep);
    }

    bool Fits()
    {
        if (lines.Count > Style.MostLines || HeightOf(lines) > Area.Y + Tolerance) return false;
        foreach (var line in lines) if (line.IsWordCut || line.Width > Area.X + Tolerance) return false;
        return true;
    }

    /// <summary>
    /// Three lines of size 10 with a spacing of 1.2 need 9.7 + 2.3 + 12 + 12 = 36.
    /// </summary>
    float HeightOf(List<TextLine> lines)
    {
        if (lines.Count == 0) return 0;
        var height = lines[0].Size * Ascent + lines[^1].Size * Descent;
        for (var i = 1; i < lines.Count; i++) height += lines[i].Size * Style.LineSpacing;
        return height;
    }

    void DropLines()
    {
        if (lines.Count > Style.MostLines) lines.RemoveRange(Style.MostLines, lines.Count - Style.MostLines);
        if (Style.Overflow != TextOverflow.Ellipsis) return;
        while (lines.Count > 1 && Area.Y > 0 && HeightOf(lines) > Area.Y + Tolerance) lines.RemoveAt(lines.Count - 1);
        // The last line gets an ellipsis if lines after it were dropped, any other only if it is
        // too wide.
        for (var i = 0; i < lines.Count; i++)
            if (i == lines.Count - 1 && lines.Count < LineCount || Area.X > 0 && lines[i].Width > Area.X + Tolerance) lines[i] = Shorten(lines[i]);
    }

    TextLine Shorten(TextLine line)
    {
        var pen = new Pen(styled, line.Start, ActualSize, Scale(ActualSize), line.Indent);
        var ellipsis = Style.Font.Main.Ellipsis.Width;
        var room = Area.X > 0 ? Area.X : float.PositiveInfinity;
        var (end, width) = (line.Start, line.Indent);
        for (var i = line.Start; i < line.End; i++)
        {
            pen.MoveTo(i);
            pen.X += shaped.Widths[i] * pen.Size;
            if (pen.X + ellipsis * pen.Size > room) break;
            // Only a visible character moves the end, so the ellipsis never follows a space.
            if (!LineRules.IsSpace(styled.Plain[i])) (end, width) = (i + 1, pen.X + ellipsis * pen.Size);
        }
        while (end < line.End && shaped.Widths[end] == 0) end++;
        return line with { End = end, Width = width, EndsWithEllipsis = true };
    }

    void PlaceLines()
    {
        var height = HeightOf(lines);
        // The upper edge is 0 and y falls from line to line. A height of 36 in the middle of 100
        // starts at -32, and a first line of size 10 stands at -41.7.
        var y = Style.Vertical switch
        {
            VerticalAlignment.Top => 0,
            VerticalAlignment.Middle => (height - Area.Y) / 2,
            _ => height - Area.Y,
        };
        for (var i = 0; i < lines.Count; i++)
        {
            var line = lines[i];
            y -= line.Size * (i == 0 ? Ascent : Style.LineSpacing);
            var left = Style.Horizontal switch
            {
                HorizontalAlignment.Left => 0,
                HorizontalAlignment.Center => (Area.X - line.Width) / 2,
                _ => Area.X - line.Width,
            };
            lines[i] = line with { Baseline = y, Left = left + Shift };
        }
    }

    void PlaceCharacters()
    {
        // One place more than there are characters, for the caret behind the last.
        if (lefts.Length <= styled.Plain.Length) lefts = new float[styled.Plain.Length * 3 / 2 + 1];
        foreach (var line in lines)
        {
            var pen = new Pen(styled, line.Start, ActualSize, Scale(ActualSize), line.Indent);
            // Up to Next, not End: spaces at the end and characters hidden by an ellipsis have
            // places too.
            for (var i = line.Start; i < line.Next; i++)
            {
                pen.MoveTo(i);
                lefts[i] = line.Left + pen.X;
                pen.X += shaped.Widths[i] * pen.Size;
            }
            if (line.Next == styled.Plain.Length) lefts[line.Next] = line.Left + pen.X;
        }
    }
}
