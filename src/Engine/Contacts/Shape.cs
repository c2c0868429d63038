using System.Numerics;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Objects;

namespace Hidamari.Engine.Contacts;

/// <summary>
/// An outline on the picture plane that can be touched: by a point (a finger), or by other shapes whose groups it meets. Bodies are
/// moved by the game only; contacts are told, never solved.
/// </summary>
public abstract class Shape : Component
{
    Vector2[] outline = [];
    int version = -1;

    /// <summary>Bits of the groups to which the shape belongs.</summary>
    public int Group { get; set; } = 1;

    /// <summary>Bits of the groups whose contacts it wants to hear of; 0 only answers to points.</summary>
    public int Meets { get; set; }

    /// <summary>Corners in the object's own units, against the clock.</summary>
    protected abstract ReadOnlySpan<Vector2> LocalOutline { get; }

    /// <summary>Call after a change of the outline.</summary>
    protected void OutlineChanged() => version = -1;

    /// <summary>Corners in the world.</summary>
    public ReadOnlySpan<Vector2> Outline
    {
        get
        {
            var flat = Transform.Flat;   // also brings the version up to date
            if (version == Transform.Version) return outline;
            version = Transform.Version;
            var local = LocalOutline;
            if (outline.Length != local.Length) outline = new Vector2[local.Length];
            for (var i = 0; i < local.Length; i++) outline[i] = Vector2.Transform(local[i], flat);
            return outline;
        }
    }

    public Rect Bounds
    {
        get
        {
            Vector2 low = new(float.MaxValue), high = new(float.MinValue);
            foreach (var corner in Outline) (low, high) = (Vector2.Min(low, corner), Vector2.Max(high, corner));
            return Rect.Between(low, high);
        }
    }

    public bool Contains(Vector2 point) => IsInside(Outline, point);

    /// <summary>By the even-odd rule, so that the outline may also be hollow or cross itself.</summary>
    public static bool IsInside(ReadOnlySpan<Vector2> corners, Vector2 point)
    {
        var inside = false;
        for (int i = 0, j = corners.Length - 1; i < corners.Length; j = i++)
        {
            Vector2 a = corners[i], b = corners[j];
            if (a.Y > point.Y != b.Y > point.Y && point.X < (b.X - a.X) * (point.Y - a.Y) / (b.Y - a.Y) + a.X) inside = !inside;
        }
        return inside;
    }

    /// <summary>The point of the outline that is nearest to another.</summary>
    public Vector2 Nearest(Vector2 point)
    {
        var corners = Outline;
        var (best, bestDistance) = (point, float.MaxValue);
        for (int i = 0, j = corners.Length - 1; i < corners.Length; j = i++)
        {
            Vector2 a = corners[j], way = corners[i] - a;
            var t = way.LengthSquared() > 0 ? Math.Clamp(Vector2.Dot(point - a, way) / way.LengthSquared(), 0, 1) : 0;
            var distance = Vector2.DistanceSquared(a + way * t, point);
            if (distance < bestDistance) (best, bestDistance) = (a + way * t, distance);
        }
        return best;
    }

    protected override void OnEnable() => ContactWorld.Of(World).Add(this);
    protected override void OnDisable() => ContactWorld.Of(World).Remove(this);
}

/// <summary>A box about a point of the object.</summary>
public sealed class BoxShape : Shape
{
    readonly Vector2[] corners = new Vector2[4];
    Vector2 size = Vector2.One, center;

    public Vector2 Size { get => size; set { size = value; OutlineChanged(); } }
    public Vector2 Center { get => center; set { center = value; OutlineChanged(); } }

    protected override ReadOnlySpan<Vector2> LocalOutline
    {
        get
        {
            var half = size / 2;
            (corners[0], corners[1], corners[2], corners[3]) =
                (center - half, center + new Vector2(half.X, -half.Y), center + half, center + new Vector2(-half.X, half.Y));
            return corners;
        }
    }
}

/// <summary>Any outline. Contacts with other shapes need a convex one.</summary>
public sealed class PolygonShape : Shape
{
    Vector2[] points = [];

    public Vector2[] Points { get => points; set { points = value; OutlineChanged(); } }

    protected override ReadOnlySpan<Vector2> LocalOutline => points;
}
