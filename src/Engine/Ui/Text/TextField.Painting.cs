/*
 * Paints back to front, so that the letters lie over the selection box and the caret over the
 * letters. One read of Layout brings text, size and scrolling up to date, and the boxes are then
 * measured on that same layout, shifted by the element's upper left corner.
 */
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Text;
using Hidamari.Engine.Ui.Text;
using System.Numerics;

namespace Hidamari.Engine.Ui;

// What the player sees: the selection, the line or the placeholder, the composition's underline and the caret.
public sealed partial class TextField : IPainted
{
    readonly TextPainter painter = new(), placeholderPainter = new();
    readonly TextLayout placeholderLayout = new() { HasTags = false };

    void IPainted.Paint(DrawList list, float alpha)
    {
        var line = Layout;
        var corner = TextPlace.Corner(Transform);
        // These places count in Text while the layout holds Shown; they agree because Compose
        // deletes a selection before a composition goes in.
        if (IsFocused && edited.SelectionStart != edited.SelectionEnd)
            list.Box(Span(line, corner, edited.SelectionStart, edited.SelectionEnd, 0), Faded(SelectionColor, alpha));
        if (edited.Shown.Length > 0) painter.Paint(list, this, line, null, alpha);
        else PaintPlaceholder(list, alpha);

        if (edited.Composition.Length > 0)
            list.Box(Span(line, corner, edited.Caret, edited.Caret + edited.Composition.Length, 3), Faded(CaretColor, alpha));
        // Lit for the first half of each 1.06 seconds: 0.2 after a restart it shows, 0.6 after it
        // does not.
        if (IsFocused && (World.Clock.RealTime - blinkStart) % BlinkSeconds < BlinkSeconds / 2)
        {
            var (foot, height) = line.CaretAt(edited.ShownCaret);
            list.Box(new(corner.X + foot.X, corner.Y + foot.Y, CaretWidth, height), Faded(CaretColor, alpha));
        }
    }

    void PaintPlaceholder(DrawList list, float alpha)
    {
        if (Placeholder.Length == 0) return;
        placeholderLayout.Text = Placeholder;
        placeholderLayout.Style = Style;
        placeholderLayout.Area = ((RectTransform)Transform).Size;
        placeholderPainter.Paint(list, this, placeholderLayout, PlaceholderColor, alpha);
    }

    /// <summary>The box behind some characters, or a line of the given height under them.</summary>
    Rect Span(TextLayout line, Vector2 corner, int start, int end, float height)
    {
        var (from, full) = line.CaretAt(start);
        var to = line.CaretAt(end).Foot;
        // In a scrolled line either end can lie outside the field, so the box is cut to the
        // element afterwards.
        var box = new Rect(corner.X + from.X, corner.Y + from.Y, to.X - from.X, height > 0 ? height : full);
        return box.Intersect(((RectTransform)Transform).Rect);
    }

    static Color Faded(Color color, float alpha) => color.WithAlpha(color.A * alpha);
}
