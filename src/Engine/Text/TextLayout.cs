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
    Stale stale = Stale.Text;

    /// <summary>With tags. A line feed starts a new line.</summary>
    public string Text { get; set => Set(ref field, value, Stale.Text); } = "";

    /// <summary>Off: the text is shown as it is written, as in a text field.</summary>
    public bool HasTags { get; set => Set(ref field, value, Stale.Text); } = true;

    public TextStyle Style
    {
        get;
        set => Set(ref field, value, value.Font == field.Font && value.Pictures == field.Pictures ? Stale.Lines : Stale.Text);
    } = TextStyle.Plain;

    public Vector2 Area { get; set => Set(ref field, value, Stale.Lines); }

    /// <summary>Moves all lines to the right, as far as a text field has scrolled.</summary>
    public float Shift { get; set => Set(ref field, value, Stale.Lines); }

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
        shaped.Shape(styled, Style.Font, Style.Pictures);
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
        var size = Style.SmallestSize is { } smallest && smallest < Style.Size ? FindSize(smallest) : Style.Size;
        BuildLines(size, lines);
        ActualSize = size;
        LineCount = lines.Count;
        DropLines();
        PlaceLines();
        PlaceCharacters();
    }
}
