using System.Numerics;

namespace Hidamari.Engine.Graphics;

partial class DrawList
{
    readonly Stack<(int Step, int Corner)> masks = new();

    /// <summary>
    /// What is drawn next is not seen: its opacity forms a mask. <see cref="UseMask"/> ends the shape and narrows all that follows to
    /// it, <see cref="EndMask"/> ends that. Masks may lie in masks.
    /// </summary>
    public void BeginMask()
    {
        masks.Push((stepCount, cornerCount));
        AddStep(StepKind.BeginMask, default);
    }

    public void UseMask()
    {
        var (step, corner) = masks.Peek();
        var box = clip.Intersect(BoxAround(corners.AsSpan(corner..cornerCount)));
        steps[step].Clip = box;
        AddStep(StepKind.UseMask, box);
        outerClips.Push(clip);
        SetClip(box);
    }

    public void EndMask()
    {
        PopClip();
        AddStep(StepKind.EndMask, steps[masks.Pop().Step].Clip);
        DrawCalls++;
    }

    void AddStep(StepKind kind, PixelBox box)
    {
        NewStep() = new() { Kind = kind, Clip = box };
        open = false;
    }

    static PixelBox BoxAround(ReadOnlySpan<Corner> shape)
    {
        if (shape.IsEmpty) return default;
        Vector2 low = shape[0].Position, high = low;
        foreach (ref readonly var corner in shape)
        {
            low = Vector2.Min(low, corner.Position);
            high = Vector2.Max(high, corner.Position);
        }
        return new((int)MathF.Floor(low.X), (int)MathF.Floor(low.Y), (int)MathF.Ceiling(high.X), (int)MathF.Ceiling(high.Y));
    }
}
