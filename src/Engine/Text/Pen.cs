/*
 * Follows the x position along one line: the caller calls MoveTo for a character, reads Size and
 * then adds the width to X itself, with characters in ascending order because the places in runs
 * and marks only move forwards.
 */
namespace Hidamari.Engine.Text;

/// <summary>Walks along the characters of a line and knows their size and what moves them.</summary>
struct Pen
{
    readonly StyledText text;
    readonly float size, scale;
    int run, mark;

    /// <summary>
    /// Marks before the start are passed over without effect, so the indent they left must be
    /// handed in.
    /// </summary>
    public Pen(StyledText text, int start, float size, float scale, float indent)
    {
        (this.text, this.size, this.scale) = (text, size, scale);
        run = text.RunAt(start);
        while (mark < text.Marks.Count && text.Marks[mark].At < start) mark++;
        X = Indent = indent;
    }

    public float X;
    public float Indent { get; private set; }
    public readonly TextRun Run => text.Runs[run];
    public readonly float Size => Run.Size > 0 ? Run.Size * scale : size;

    public void MoveTo(int character)
    {
        while (run + 1 < text.Runs.Count && text.Runs[run + 1].Start <= character) run++;
        for (; mark < text.Marks.Count && text.Marks[mark].At <= character; mark++)
        {
            var (_, move, value) = text.Marks[mark];
            if (move == PenMove.Space) X += value * scale;
            else if (move == PenMove.Indent) X = Indent = value * scale;
            else Indent = 0;
        }
    }
}
