/*
 * Queues lines as they are appended, drops the oldest once the count passes MaxLine, and joins
 * them oldest first.
 */
namespace Hidamari.Game.Debugging;

/// <summary>The newest lines of a running text.</summary>
public sealed class StringHolder
{
    readonly Queue<string> lines = new();

    public int MaxLine { get; set; } = 20;

    public void AppendString(string newLine)
    {
        lines.Enqueue(newLine);
        if (lines.Count > MaxLine) lines.Dequeue();
    }

    public override string ToString() => string.Join("\r\n", lines);
}
