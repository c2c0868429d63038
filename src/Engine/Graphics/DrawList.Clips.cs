using System.Numerics;

namespace Hidamari.Engine.Graphics;

partial class DrawList
{
    readonly Stack<PixelBox> outerClips = new();
    PixelBox clip = PixelBox.Everything;

    /// <summary>What is drawn until <see cref="PopClip"/> shows only within the box, given in units of <see cref="Transform"/>, and within outer clips.</summary>
    public void PushClip(Rect box)
    {
        outerClips.Push(clip);
        SetClip(clip.Intersect(PixelBox.Around(Bounds(box))));
    }

    public void PopClip() => SetClip(outerClips.Pop());

    void SetClip(PixelBox wanted)
    {
        if (wanted != clip) open = false;
        clip = wanted;
    }

    /// <summary>Nothing between these corners can be seen: long lists have thousands of such things.</summary>
    bool IsOutside(Vector2 low, Vector2 high) => clip.IsEmpty || high.X <= clip.Left || high.Y <= clip.Bottom || low.X >= clip.Right || low.Y >= clip.Top;

    bool IsOutside(ReadOnlySpan<Vertex> mesh)
    {
        if (mesh.IsEmpty || clip.IsEmpty) return true;
        Vector2 low = new(float.MaxValue), high = new(float.MinValue);
        foreach (ref readonly var vertex in mesh)
        {
            var at = Vector2.Transform(vertex.Position, Transform);
            (low, high) = (Vector2.Min(low, at), Vector2.Max(high, at));
        }
        return IsOutside(low, high);
    }

    void ResetClip()
    {
        outerClips.Clear();
        masks.Clear();
        clip = PixelBox.Everything;
    }

    Rect Bounds(Rect box)
    {
        Vector2 x = new Vector2(Transform.M11, Transform.M12) * box.Width, y = new Vector2(Transform.M21, Transform.M22) * box.Height;
        var corner = Vector2.Transform(box.Position, Transform);
        return Rect.Between(corner + Vector2.Min(x, Vector2.Zero) + Vector2.Min(y, Vector2.Zero), corner + Vector2.Max(x, Vector2.Zero) + Vector2.Max(y, Vector2.Zero));
    }
}
