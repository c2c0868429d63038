namespace Hidamari.Engine.Text;

/// <summary>Cuts a shaped text into lines of at most a width.</summary>
static class LineBuilder
{
    /// <summary>Sums of widths differ in their last digits from the width that was measured before.</summary>
    const float Tolerance = .01f;

    /// <summary>Lines rather end between two phrases, unless that would leave them shorter than this part of the width.</summary>
    const float ShortestPhrase = .3f;

    /// <param name="size">Of letters without a size of their own.</param>
    /// <param name="scale">Of all sizes that the text itself names.</param>
    public static void Build(StyledText text, ShapedText shaped, float size, float scale, float width, List<TextLine> lines)
    {
        lines.Clear();
        float indent = 0;
        for (var start = 0; start < text.Plain.Length;)
        {
            var line = BuildLine(text, shaped, size, scale, width + Tolerance, start, ref indent);
            lines.Add(line);
            start = line.Next;
        }
    }

    static TextLine BuildLine(StyledText text, ShapedText shaped, float size, float scale, float width, int start, ref float indent)
    {
        var plain = text.Plain;
        var pen = new Pen(text, start, size, scale, indent);
        var first = pen.X;
        Cut lastBreak = default, lastPhrase = default, lastVisible = new(start, pen.X, 0, indent);
        for (var i = start; i < plain.Length; i++)
        {
            if (shaped.Breaks[i] && i > start)
            {
                lastBreak = lastVisible with { Next = i, Indent = pen.Indent };
                if (LineRules.EndsPhrase(plain[i - 1])) lastPhrase = lastBreak;
            }
            pen.MoveTo(i);
            if (plain[i] == '\n') return Finish(lastVisible, i + 1, ref indent, pen.Indent);
            var step = shaped.Widths[i] * pen.Size;
            if (LineRules.IsSpace(plain[i]))
            {
                pen.X += step;
                continue;
            }
            if (pen.X + step > width && step > 0 && lastVisible.End > start)
            {
                var cut = lastPhrase.Next > start && lastPhrase.Width >= width * ShortestPhrase ? lastPhrase : lastBreak;
                return cut.Next > start ? Finish(cut, cut.Next, ref indent, cut.Indent) : Finish(lastVisible, i, ref indent, pen.Indent, isWordCut: true);
            }
            pen.X += step;
            lastVisible = new(i + 1, pen.X, Math.Max(lastVisible.Size, pen.Size), pen.Indent);
        }
        return Finish(lastVisible, plain.Length, ref indent, pen.Indent);

        TextLine Finish(Cut cut, int next, ref float indent, float nextIndent, bool isWordCut = false)
        {
            indent = nextIndent;
            return new(start, cut.End, next, cut.Width, cut.Size > 0 ? cut.Size : new Pen(text, start, size, scale, 0).Size, first, isWordCut);
        }
    }

    readonly record struct Cut(int End, float Width, float Size, float Indent)
    {
        public int Next { get; init; }
    }
}
