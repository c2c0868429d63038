using Hidamari.Engine.Graphics;
using Hidamari.Engine.Objects;
using Hidamari.Engine.Ui.Layout;
using System.Numerics;

namespace Hidamari.Engine.Ui;

/// <summary>
/// The place of an interface element: tied to two anchors in its parent's box, with a size of its own on top. Where the anchors lie
/// apart the element stretches with its parent. Everything is computed when it is asked for, so it also holds in loose trees.
/// </summary>
public sealed class RectTransform : Transform
{
    Vector2 anchorMin = new(.5f), anchorMax = new(.5f), pivot = new(.5f), anchoredPosition, storedSize = new(100), size;
    bool sizeKnown;

    /// <summary>Fractions of the parent's box from its lower left corner.</summary>
    public Vector2 AnchorMin { get => anchorMin; set => Set(ref anchorMin, value); }
    public Vector2 AnchorMax { get => anchorMax; set => Set(ref anchorMax, value); }

    /// <summary>The point of the element that is placed and about which it turns, as fractions of its own size.</summary>
    public Vector2 Pivot { get => pivot; set => Set(ref pivot, value); }

    /// <summary>From the anchor to the pivot.</summary>
    public Vector2 AnchoredPosition { get => anchoredPosition; set => Set(ref anchoredPosition, value); }

    /// <summary>The size relative to the anchors: the size itself where they coincide, zero or less where the element stretches.</summary>
    public Vector2 StoredSize { get => storedSize; set => Set(ref storedSize, value); }

    void Set(ref Vector2 field, Vector2 value)
    {
        if (field == value) return;
        field = value;
        Moved();
    }

    Vector2 ParentSize => Parent is RectTransform parent ? parent.Size : Vector2.Zero;

    /// <summary>The laid-out size.</summary>
    public Vector2 Size
    {
        get
        {
            if (sizeKnown) return size;
            size = storedSize + (anchorMax - anchorMin) * ParentSize;
            sizeKnown = true;
            return size;
        }
    }

    public float Width { get => Size.X; set => SetSize(0, value); }
    public float Height { get => Size.Y; set => SetSize(1, value); }

    /// <summary>Changes the stored size so that the laid-out one comes out as given; 0 is across, 1 is up.</summary>
    public void SetSize(int axis, float value)
    {
        var stored = storedSize;
        stored[axis] = value - (anchorMax[axis] - anchorMin[axis]) * ParentSize[axis];
        StoredSize = stored;
    }

    /// <summary>The box around the pivot, in the element's own units.</summary>
    public Rect Rect => new(-pivot.X * Size.X, -pivot.Y * Size.Y, Size.X, Size.Y);

    public override Vector3 LocalPosition
    {
        get => new(AnchorPoint + anchoredPosition, base.LocalPosition.Z);
        set
        {
            base.LocalPosition = new(0, 0, value.Z);
            AnchoredPosition = value.AsVector2() - AnchorPoint;
        }
    }

    Vector2 AnchorPoint => Parent is RectTransform parent
        ? (anchorMin + (anchorMax - anchorMin) * pivot - parent.pivot) * parent.Size
        : Vector2.Zero;

    private protected override bool IsAsked => sizeKnown || base.IsAsked;

    private protected override void OnMoved() => sizeKnown = false;

    private protected override void OnChildrenChanged() => Layouts.Renew(Object);

    /// <summary>True when a point of the world lies inside.</summary>
    /// <param name="beside">How far it may lie to the left or right of the box.</param>
    public bool Contains(Vector2 worldPoint, float beside = 0)
    {
        if (!Matrix3x2.Invert(Flat, out var inverse)) return false;
        var box = Rect;
        return new Rect(box.X - beside, box.Y, box.Width + 2 * beside, box.Height).Contains(Vector2.Transform(worldPoint, inverse));
    }

    /// <summary>The upright box around the element in the world.</summary>
    public Rect WorldRect
    {
        get
        {
            var (rect, flat) = (Rect, Flat);
            Vector2 a = Vector2.Transform(new(rect.X, rect.Y), flat), b = Vector2.Transform(new(rect.Right, rect.Y), flat),
                c = Vector2.Transform(new(rect.X, rect.Top), flat), d = Vector2.Transform(new(rect.Right, rect.Top), flat);
            return Rect.Between(Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d)), Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d)));
        }
    }
}
