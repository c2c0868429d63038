/*
 * Turns a string with tags into a StyledText: the bare characters, and lists of runs, marks,
 * pictures and links that refer to places among them. Read walks the string once and gives what
 * stands between angle brackets to Apply, which changes the stacks or lists and lets StartRun
 * record the style that now holds. The builder, the stacks and the bold count are fields that Read
 * empties, so an instance can read one text after another, but not two at once.
 */
using System.Globalization;
using System.Text;
using Hidamari.Engine.Graphics;

namespace Hidamari.Engine.Text;

/// <summary>
/// Reads the tags of a text: color, size, b, voffset, link and indent last until their closing tag, space and sprite stand
/// alone. What is no tag, or has a value that makes no sense, is shown as it is written.
/// </summary>
sealed class Markup
{
    readonly StringBuilder plain = new();
    readonly Stack<Color> colors = new();
    readonly Stack<float> sizes = new(), raises = new();
    readonly Stack<int> links = new();
    /// <summary>
    /// A count, so that in "&lt;b&gt;&lt;b&gt;x&lt;/b&gt;y" the y is still bold. It stops at 0, or
    /// a stray closing tag would swallow the next opening one.
    /// </summary>
    int bold;
    StyledText into = null!;

    public void Read(string text, StyledText result)
    {
        into = result;
        into.SetPlain(text);
        if (text.AsSpan().IndexOfAny('<', '\r', '\t') < 0) return;
        plain.Clear();
        colors.Clear(); sizes.Clear(); raises.Clear(); links.Clear();
        bold = 0;
        for (var i = 0; i < text.Length; i++)
        {
            var sign = text[i];
            // A refused tag costs only its "<", and reading goes on right behind it. In "a < b
            // <b>c" the first try is " b <b", which is no tag; the real one is found later.
            if (sign == '<' && text.IndexOf('>', i) is var end and > 0 && Apply(text.AsSpan(i + 1, end - i - 1))) i = end;
            else if (sign == '\t') plain.Append(' ');
            else if (sign != '\r') plain.Append(sign);
        }
        into.Plain = plain.ToString();
    }

    bool Apply(ReadOnlySpan<char> tag)
    {
        var equals = tag.IndexOf('=');
        var name = equals < 0 ? tag : tag[..equals];
        var value = equals < 0 ? [] : tag[(equals + 1)..];
        // Values are checked before anything is pushed or added, so a refused tag leaves no trace.
        var known = name switch
        {
            "color" => ReadColor(value, out var color) && Push(colors, color),
            "size" => ReadNumber(value, out var size) && size > 0 && Push(sizes, size),
            "voffset" => ReadNumber(value, out var raise) && Push(raises, raise),
            "link" when equals > 0 => Push(links, AddLink(value)),
            "b" when equals < 0 => ++bold > 0,
            "indent" => ReadNumber(value, out var indent) && Mark(PenMove.Indent, indent),
            "space" => ReadNumber(value, out var space) && Mark(PenMove.Space, space),
            "sprite" => ReadNumber(value, out var index) && index >= 0 && AddPicture((int)index),
            "/color" => Pop(colors),
            "/size" => Pop(sizes),
            "/voffset" => Pop(raises),
            "/link" => Pop(links),
            "/b" => (bold = Math.Max(0, bold - 1)) >= 0,
            "/indent" => Mark(PenMove.EndOfIndent, 0),
            _ => false,
        };
        if (known) StartRun();
        return known;
    }

    void StartRun()
    {
        var run = new TextRun(plain.Length, sizes.TryPeek(out var size) ? size : 0, colors.TryPeek(out var color) ? color : null,
            raises.TryPeek(out var raise) ? raise : 0, bold > 0, links.TryPeek(out var link) ? link : -1);
        // SetPlain has put in a run at 0, so there is always a last one. Tags at the same place
        // overwrite it: starts stay strictly ascending, as the binary search in RunAt needs.
        var last = into.Runs[^1];
        if (last.Start == run.Start) into.Runs[^1] = run;
        else if (last with { Start = run.Start } != run) into.Runs.Add(run);
    }

    static bool Push<T>(Stack<T> stack, T value)
    {
        stack.Push(value);
        return true;
    }

    static bool Pop<T>(Stack<T> stack)
    {
        // A closing tag without an opening one does nothing, but counts as known and is not shown.
        stack.TryPop(out _);
        return true;
    }

    bool Mark(PenMove move, float value)
    {
        into.Marks.Add(new(plain.Length, move, value));
        return true;
    }

    bool AddPicture(int index)
    {
        // Added before the sign, so that the length is the sign's own place, where PictureAt looks
        // for it.
        into.Pictures.Add(new(plain.Length, index));
        plain.Append(StyledText.PictureSign);
        return true;
    }

    /// <summary>Apostrophes belong to the name: whoever opens the link tells addresses by them.</summary>
    int AddLink(ReadOnlySpan<char> value)
    {
        into.Links.Add(value.Trim('"').ToString());
        return into.Links.Count - 1;
    }

    /// <summary>Units after the number ("30pix") are always those of the interface.</summary>
    static bool ReadNumber(ReadOnlySpan<char> value, out float number) =>
        float.TryParse(value.TrimEnd("pix"), NumberStyles.Float, CultureInfo.InvariantCulture, out number);

    static bool ReadColor(ReadOnlySpan<char> value, out Color color)
    {
        color = default;
        // "#fff" has 4 characters and is refused, which leaves the tag visible.
        if (value.Length is not (7 or 9) || value[0] != '#' || value[1..].ContainsAnyExcept(hexadecimal)) return false;
        color = Color.Hex(value);
        return true;
    }

    static readonly System.Buffers.SearchValues<char> hexadecimal = System.Buffers.SearchValues.Create("0123456789abcdefABCDEF");
}
