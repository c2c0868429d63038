using System.Numerics;
using Hidamari.Engine.Objects;

namespace Hidamari.Engine.Ui.Text;

/// <summary>Texts count from the upper left corner of their element.</summary>
static class TextPlace
{
    public static Vector2 Corner(Transform element) => element is RectTransform { Rect: var box } ? new(box.X, box.Top) : Vector2.Zero;

    /// <summary>None when the element is squeezed flat.</summary>
    public static Vector2? ToText(Transform element, Vector2 canvasPoint) =>
        Matrix3x2.Invert(element.Flat, out var inverse) ? Vector2.Transform(canvasPoint, inverse) - Corner(element) : null;
}
