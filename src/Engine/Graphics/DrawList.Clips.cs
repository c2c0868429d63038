using System.Numerics;

namespace Hidamari.Engine.Graphics;

partial class DrawList
{
    readonly Stack<PixelBox> outerClips = new();
    readonly Stack<int> maskStarts = new();
    PixelBox clip = PixelBox.Everything;
    int masks;
    MaskUse maskUse;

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

    void ResetClip()
    {
        outerClips.Clear();
        clip = PixelBox.Everything;
    }

    Rect Bounds(Rect box)
    {
        Vector2 x = new Vector2(Transform.M11, Transform.M12) * box.Width, y = new Vector2(Transform.M21, Transform.M22) * box.Height;
        var corner = Vector2.Transform(box.Position, Transform);
        return Rect.Between(corner + Vector2.Min(x, Vector2.Zero) + Vector2.Min(y, Vector2.Zero), corner + Vector2.Max(x, Vector2.Zero) + Vector2.Max(y, Vector2.Zero));
    }

    /// <summary>
    /// What is drawn next is not seen: wherever it is at least half opaque it forms a mask. <see cref="UseMask"/> ends the shape and
    /// narrows all that follows to it, <see cref="EndMask"/> forgets it. Masks may lie in masks.
    /// </summary>
    public void BeginMask()
    {
        if (maskUse == MaskUse.Mark) throw new InvalidOperationException("A mask's shape can't have a mask of its own.");
        maskStarts.Push(cornerCount);
        maskUse = MaskUse.Mark;
        open = false;
    }

    public void UseMask()
    {
        masks++;
        maskUse = MaskUse.Draw;
        open = false;
    }

    public void EndMask()
    {
        var (blend, ownMaterial, transform) = (Blend, material, Transform);
        (Blend, Material, Transform) = (Blend.Normal, null, Matrix3x2.Identity);
        maskUse = MaskUse.Unmark;
        open = false;
        // The shape lies at the start of what was drawn since; a box around all of it surely covers it.
        var box = BoxAround(corners.AsSpan(maskStarts.Pop()..cornerCount));
        Quad(null, default, new(box.Width, 0, 0, box.Height, box.X, box.Y), uint.MaxValue);
        masks--;
        (Blend, Material, Transform) = (blend, ownMaterial, transform);
        maskUse = MaskUse.Draw;
        open = false;
    }

    static Rect BoxAround(ReadOnlySpan<Corner> shape)
    {
        if (shape.IsEmpty) return default;
        Vector2 low = shape[0].Position, high = low;
        foreach (ref readonly var corner in shape)
        {
            low = Vector2.Min(low, corner.Position);
            high = Vector2.Max(high, corner.Position);
        }
        return Rect.Between(low, high).Grow(1);
    }

    void ResetMasks()
    {
        maskStarts.Clear();
        (masks, maskUse) = (0, MaskUse.Draw);
    }
}
