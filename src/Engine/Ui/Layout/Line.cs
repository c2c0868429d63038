using System.Numerics;
using Hidamari.Engine.Objects;

namespace Hidamari.Engine.Ui.Layout;

/// <summary>Places the children side by side or one below the other.</summary>
public abstract class Line(int along) : Component, IArranger, ISizeWish
{
    public float Gap { get; set; }
    /// <summary>Left, bottom, right, top.</summary>
    public Vector4 Padding { get; set; }
    /// <summary>Where the row lies when room is left: fractions from the left and from the top.</summary>
    public Vector2 Align { get; set; } = new(0, 0);
    /// <summary>Children get the whole width of a column or height of a row.</summary>
    public bool Stretch { get; set; }
    /// <summary>Children keep the sizes that they were given by hand.</summary>
    public bool KeepSizes { get; set; }

    readonly int along = along;

    float PaddingBefore(int axis) => axis == 0 ? Padding.X : Padding.W;
    float PaddingBoth(int axis) => axis == 0 ? Padding.X + Padding.Z : Padding.Y + Padding.W;

    /// <summary>While it was hidden it may have got another size.</summary>
    protected override void OnEnable() => Layouts.Renew(Object);

    static bool Counts(SceneObject child) => child.Active && child.Transform is RectTransform && child.Get<LayoutSize>() is not { Ignored: true };

    SizeWish WishOf(SceneObject child, int axis) =>
        KeepSizes ? new(0, ((RectTransform)child.Transform).Size[axis]) : Layouts.WishOf(child, axis);

    public SizeWish Wish(int axis)
    {
        float least = 0, preferred = 0, greed = 0;
        var count = 0;
        foreach (var child in Object.Children)
        {
            if (!Counts(child)) continue;
            var one = WishOf(child, axis);
            if (axis == along)
            {
                least += one.Least;
                preferred += one.Preferred;
                greed += one.Greed;
                count++;
            }
            else
            {
                least = Math.Max(least, one.Least);
                preferred = Math.Max(preferred, one.Preferred);
                greed = Math.Max(greed, one.Greed);
            }
        }
        var extra = PaddingBoth(axis) + Math.Max(0, count - 1) * Gap;
        return new(least + extra, preferred + extra, greed);
    }

    public void Arrange(int axis)
    {
        var room = ((RectTransform)Transform).Size[axis] - PaddingBoth(axis);
        if (axis == along) ArrangeAlong(axis, room);
        else ArrangeAcross(axis, room);
    }

    void ArrangeAlong(int axis, float room)
    {
        float preferred = 0, greed = 0;
        var count = 0;
        foreach (var child in Object.Children)
        {
            if (!Counts(child)) continue;
            var wish = WishOf(child, axis);
            preferred += wish.Preferred;
            greed += wish.Greed;
            count++;
        }
        var left = room - preferred - Math.Max(0, count - 1) * Gap;
        var at = PaddingBefore(axis) + (greed > 0 && left > 0 ? 0 : left * Align[axis]);
        foreach (var child in Object.Children)
        {
            if (!Counts(child)) continue;
            var wish = WishOf(child, axis);
            var size = wish.Preferred + (greed > 0 && left > 0 ? left * wish.Greed / greed : 0);
            Put(child, axis, at, size);
            at += size + Gap;
        }
    }

    void ArrangeAcross(int axis, float room)
    {
        foreach (var child in Object.Children)
        {
            if (!Counts(child)) continue;
            var wish = WishOf(child, axis);
            var size = Stretch || wish.Greed > 0 ? room : Math.Min(wish.Preferred, KeepSizes ? float.MaxValue : Math.Max(room, wish.Least));
            Put(child, axis, PaddingBefore(axis) + (room - size) * Align[axis], size);
        }
    }

    void Put(SceneObject child, int axis, float from, float size) => LayoutPlacing.Put((RectTransform)child.Transform, axis, from, size);
}

/// <summary>Children from left to right.</summary>
public sealed class Row() : Line(0);

/// <summary>Children from top to bottom.</summary>
public sealed class Column() : Line(1);
