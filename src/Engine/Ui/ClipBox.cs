using System.Numerics;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Objects;

namespace Hidamari.Engine.Ui;

/// <summary>Shows the children, and lets them be touched, only within the element's box.</summary>
public sealed class ClipBox : Component, IChildMask, ITouchFilter
{
    RectTransform Place => (RectTransform)Transform;

    public bool LetsThrough(Vector2 canvasPoint) => Place.Contains(canvasPoint);
    public void Begin(DrawList list) => list.PushClip(Place.Rect);
    public void End(DrawList list) => list.PopClip();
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
