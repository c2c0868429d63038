using System.Numerics;
using System.Runtime.InteropServices;

namespace Hidamari.Engine.Text;

/// <summary>
/// Puts a text with tags into lines within an area. Works without a window, and only when something was changed and somebody
/// asks. All points are relative to the upper left corner of the area, with y growing upwards.
/// </summary>
public sealed partial class TextLayout
{
    /// <summary>What letters need above and below the line that they stand on, in units of their size.</summary>
    internal const float Ascent = .97f, Descent = .23f;

    enum Stale { Nothing, Lines, Text }

    readonly Markup markup = new();
    readonly StyledText styled = new();
    readonly ShapedText shaped = new();
    readonly List<TextLine> lines = [];
    float[] lefts = [];
    Stale stale;

    /// <summary>With tags. A line feed starts a new line.</summary>
    public string Text { get; set => Set(ref field, value, Stale.Text); } = "";

    /// <summary>Off: the text is shown as it is written, as in a text field.</summary>
    public bool HasTags { get; set => Set(ref field, value, Stale.Text); } = true;

    public FontFamily Font { get; set => Set(ref field, value, Stale.Text); } = FontFamilies.Bold;
    public InlinePictures? Pictures { get; set => Set(ref field, value, Stale.Text); }
    public float Size { get; set => Set(ref field, value, Stale.Lines); } = 29;

    /// <summary>When given, the text takes the largest size between this and <see cref="Size"/> at which it fits.</summary>
    public float? SmallestSize { get; set => Set(ref field, value, Stale.Lines); }

    /// <summary>From one line to the next, in units of the font size.</summary>
    public float LineSpacing { get; set => Set(ref field, value, Stale.Lines); } = 1.5f;

    public Vector2 Area { get; set => Set(ref field, value, Stale.Lines); }
    public bool Wraps { get; set => Set(ref field, value, Stale.Lines); } = true;
    public TextOverflow Overflow { get; set => Set(ref field, value, Stale.Lines); }
    public int MostLines { get; set => Set(ref field, value, Stale.Lines); } = int.MaxValue;
    public HorizontalAlignment Horizontal { get; set => Set(ref field, value, Stale.Lines); }
    public VerticalAlignment Vertical { get; set => Set(ref field, value, Stale.Lines); }

    /// <summary>Grows whenever the layout was made anew.</summary>
    public int Version { get; private set; }

    /// <summary>Without its tags; U+FFFC stands for a picture.</summary>
    public string PlainText
    {
        get
        {
            Update();
            return styled.Plain;
        }
    }

    /// <summary>The size in which the text is shown.</summary>
    public float ActualSize
    {
        get
        {
            Update();
            return field;
        }
        private set;
    }

    /// <summary>The lines that the text needs in its area, also those without room. A line feed at the end starts none.</summary>
    public int LineCount
    {
        get
        {
            Update();
            return field;
        }
        private set;
    }

    /// <summary>The lines that are shown.</summary>
    public ReadOnlySpan<TextLine> Lines
    {
        get
        {
            Update();
            return CollectionsMarshal.AsSpan(lines);
        }
    }

    internal StyledText Styled => styled;
    internal ShapedText Shaped => shaped;

    void Set<T>(ref T field, T value, Stale change)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        if (stale < change) stale = change;
    }

    void UpdateText()
    {
        if (stale < Stale.Text) return;
        if (HasTags) markup.Read(Text, styled); else styled.SetPlain(Text);
        shaped.Shape(styled, Font, Pictures);
        stale = Stale.Lines;
        preferredWidth = null;
    }

    /// <summary>Makes the layout now if something was changed.</summary>
    public void Update()
    {
        if (stale == Stale.Nothing) return;
        UpdateText();
        stale = Stale.Nothing;
        Version++;
        var size = SmallestSize is { } smallest && smallest < Size ? FindSize(smallest) : Size;
        BuildLines(size, lines);
        ActualSize = size;
        LineCount = lines.Count;
        DropLines();
        PlaceLines();
        PlaceCharacters();
    }
}
