using Hidamari.Engine.Graphics;
using Hidamari.Engine.Objects;
using Hidamari.Engine.Ui.Pointers;
using System.Numerics;

namespace Hidamari.Engine.Ui;

/// <summary>Shows the children, and lets them be touched, only within the element's box.</summary>
public sealed class ClipBox : Component, IChildMask, ITouchFilter
{
    bool isSoft;

    RectTransform Place => (RectTransform)Transform;

    /// <summary>Left, bottom, right, top: within these distances from the edges the children fade out.</summary>
    public Vector4 Fade { get; set; }

    public bool LetsThrough(Vector2 canvasPoint) => Place.Contains(canvasPoint);

    public void Begin(DrawList list)
    {
        isSoft = Fade != Vector4.Zero;
        if (!isSoft)
        {
            list.PushClip(Place.Rect);
            return;
        }
        list.BeginMask();
        AddShape(list);
        list.UseMask();
    }

    public void End(DrawList list)
    {
        if (isSoft) list.EndMask(); else list.PopClip();
    }

    /// <summary>A plain middle, with strips around it that lose their opacity towards the edges.</summary>
    void AddShape(DrawList list)
    {
        var box = Place.Rect;
        ReadOnlySpan<float> x = [box.X, box.X + Fade.X, box.Right - Fade.Z, box.Right], y = [box.Y, box.Y + Fade.Y, box.Top - Fade.W, box.Top];
        Span<Vertex> corners = stackalloc Vertex[9 * 4];
        for (var part = 0; part < 9; part++)
            for (var corner = 0; corner < 4; corner++)
            {
                var (column, row) = (part % 3 + (corner is 1 or 2 ? 1 : 0), part / 3 + corner / 2);
                var isSeen = (column is 1 or 2 || Fade[column == 0 ? 0 : 2] == 0) && (row is 1 or 2 || Fade[row == 0 ? 1 : 3] == 0);
                corners[part * 4 + corner] = new(new(x[column], y[row]), default, Color.White.WithAlpha(isSeen ? 1 : 0).Packed);
            }
        list.Quads(null, corners);
    }
}

/// <summary>Shows the children only where a sprite covers the element's box.</summary>
public sealed class SpriteMask(Sprite sprite) : Component, IChildMask
{
    public Sprite Sprite { get; set; } = sprite;

    public void Begin(DrawList list)
    {
        list.BeginMask();
        list.Sliced(Sprite, ((RectTransform)Transform).Rect, Color.White);
        list.UseMask();
    }

    public void End(DrawList list) => list.EndMask();
}
