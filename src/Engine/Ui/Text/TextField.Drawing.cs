using Hidamari.Engine.Graphics;
using Hidamari.Engine.Input;
using Hidamari.Engine.Text;
using Hidamari.Engine.Ui.Text;
using System.Numerics;

namespace Hidamari.Engine.Ui;

// How the line looks and where things are in it.
public sealed partial class TextField
{
    const float CaretWidth = 4;
    const double BlinkSeconds = 1.06;

    readonly TextLayout layout = new() { HasTags = false };
    double blinkStart;

    /// <summary>Wrapping and overflow do not count: the line scrolls with the caret.</summary>
    public TextStyle Style { get; set => field = value with { Wraps = false, Overflow = TextOverflow.Clip }; } =
        new() { Wraps = false, Overflow = TextOverflow.Clip, Horizontal = HorizontalAlignment.Left };

    /// <summary>Shown while there is no text.</summary>
    public string Placeholder { get; set; } = "";

    public Color PlaceholderColor { get; set; } = Color.Hex("#9a7a7099");
    public Color CaretColor { get; set; } = Color.Hex("#5fb0a4");
    public Color SelectionColor { get; set; } = Color.Hex("#5fb0a455");

    /// <summary>The line as it lies in the box now, with the composition.</summary>
    public TextLayout Layout
    {
        get
        {
            if (!IsFocused) edited.Replace(text);
            layout.Text = edited.Shown;
            layout.Style = Style;
            layout.Area = ((RectTransform)Transform).Size;
            Scroll();
            return layout;
        }
    }

    /// <summary>Moves a line that is too long just as far as the caret needs it.</summary>
    void Scroll()
    {
        var room = layout.Area.X - CaretWidth;
        if (layout.PreferredWidth <= room)
        {
            layout.Shift = 0;
            return;
        }
        if (!IsFocused)
        {
            layout.Shift -= layout.CaretAt(0).Foot.X;
            return;
        }
        var (first, caret, last) = (layout.CaretAt(0).Foot.X, layout.CaretAt(edited.ShownCaret).Foot.X, layout.CaretAt(edited.Shown.Length).Foot.X);
        if (caret < 0) layout.Shift -= caret;
        else if (caret > room) layout.Shift -= caret - room;
        else if (first > 0) layout.Shift -= first;
        else if (last < room) layout.Shift += Math.Min(room - last, -first);
    }

    void RestartBlinking() => blinkStart = World.Clock.RealTime;

    Vector2 CanvasPoint(Vector2 windowPixel) => Object.GetAbove<Canvas>()?.FromWindow(windowPixel) ?? windowPixel;

    int CharacterAt(Vector2 windowPixel) => TextPlace.ToText(Transform, CanvasPoint(windowPixel)) is { } point ? Layout.CaretNear(point) : 0;

    /// <summary>After the events of a frame: tells the window where the caret is now.</summary>
    internal void EndRun(ITextEntry? window)
    {
        composedInThisRun = false;
        if (window == null || Object.GetAbove<Canvas>() is not { } canvas) return;
        var (foot, height) = Layout.CaretAt(edited.ShownCaret);
        var corner = TextPlace.Corner(Transform) + foot;
        Vector2 low = canvas.ToWindow(Vector2.Transform(corner, Transform.Flat)), high = canvas.ToWindow(Vector2.Transform(corner + new Vector2(CaretWidth, height), Transform.Flat));
        window.Area = Rect.Between(low, high);
    }
}
