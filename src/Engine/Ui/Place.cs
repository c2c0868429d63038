using System.Numerics;

namespace Hidamari.Engine.Ui;

/// <summary>
/// Short ways to say where an element lies. x and y name its centre as on a drawing of the screen: from the left and from the top,
/// or from the named edge inwards.
/// </summary>
public static class Place
{
    /// <summary>As large as the parent, less the margins.</summary>
    public static RectTransform Fill(float left = 0, float top = 0, float right = 0, float bottom = 0) => new()
    {
        AnchorMin = Vector2.Zero,
        AnchorMax = Vector2.One,
        StoredSize = new(-left - right, -top - bottom),
        AnchoredPosition = new((left - right) / 2, (bottom - top) / 2),
    };

    /// <summary>From the parent's centre: x to the right, y downwards.</summary>
    public static RectTransform Center(float x, float y, float width, float height) => At(new(.5f, .5f), x, -y, width, height);

    public static RectTransform Center(float width, float height) => Center(0, 0, width, height);

    public static RectTransform TopLeft(float x, float y, float width, float height) => At(new(0, 1), x, -y, width, height);
    public static RectTransform Top(float x, float y, float width, float height) => At(new(.5f, 1), x, -y, width, height);
    public static RectTransform TopRight(float x, float y, float width, float height) => At(new(1, 1), -x, -y, width, height);
    public static RectTransform Left(float x, float y, float width, float height) => At(new(0, .5f), x, -y, width, height);
    public static RectTransform Right(float x, float y, float width, float height) => At(new(1, .5f), -x, -y, width, height);
    public static RectTransform BottomLeft(float x, float y, float width, float height) => At(new(0, 0), x, y, width, height);
    public static RectTransform Bottom(float x, float y, float width, float height) => At(new(.5f, 0), x, y, width, height);
    public static RectTransform BottomRight(float x, float y, float width, float height) => At(new(1, 0), -x, y, width, height);

    /// <summary>As wide as the parent, at its upper edge.</summary>
    public static RectTransform TopBar(float height, float top = 0, float left = 0, float right = 0) => new()
    {
        AnchorMin = new(0, 1),
        AnchorMax = new(1, 1),
        Pivot = new(.5f, 1),
        StoredSize = new(-left - right, height),
        AnchoredPosition = new((left - right) / 2, -top),
    };

    /// <summary>As wide as the parent, at its lower edge.</summary>
    public static RectTransform BottomBar(float height, float bottom = 0, float left = 0, float right = 0) => new()
    {
        AnchorMin = Vector2.Zero,
        AnchorMax = new(1, 0),
        Pivot = new(.5f, 0),
        StoredSize = new(-left - right, height),
        AnchoredPosition = new((left - right) / 2, bottom),
    };

    /// <summary>For children of a layout, which places them itself.</summary>
    public static RectTransform Sized(float width, float height) => At(new(0, 1), 0, 0, width, height);

    static RectTransform At(Vector2 anchor, float x, float y, float width, float height) => new()
    {
        AnchorMin = anchor,
        AnchorMax = anchor,
        AnchoredPosition = new(x, y),
        StoredSize = new(width, height),
    };

    /// <summary>The same place, held at another point of the element.</summary>
    public static RectTransform WithPivot(this RectTransform place, float x, float y)
    {
        var shift = (new Vector2(x, y) - place.Pivot) * place.StoredSize;
        place.Pivot = new(x, y);
        place.AnchoredPosition += shift;
        return place;
    }
}
