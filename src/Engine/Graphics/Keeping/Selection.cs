using System.Numerics;

namespace Hidamari.Engine.Graphics.Keeping;

/// <summary>Those triangles of a drawing list that are painted in this frame.</summary>
sealed class Selection
{
    /// <param name="Count">Indices; 0 leaves out the step. Steps of masks count as 1.</param>
    /// <param name="Order">Of the mask that the step belongs to.</param>
    public record struct Chosen(int First, int Count, uint Order);

    uint[] indices = new uint[4096];
    Chosen[] steps = new Chosen[64];
    int count, stepCount;

    public ReadOnlySpan<uint> Indices => indices.AsSpan(0, count);
    public ReadOnlySpan<Chosen> Steps => steps.AsSpan(0, stepCount);

    public void Clear(int stepCount)
    {
        if (steps.Length < stepCount) Array.Resize(ref steps, (int)BitOperations.RoundUpToPowerOf2((uint)stepCount));
        Array.Clear(steps, 0, stepCount);
        (count, this.stepCount) = (0, stepCount);
    }

    public void Add(DrawList list, in Part part)
    {
        var first = part.Steps.Start.Value;
        if (part.IndexCount > 0)
        {
            Add(list, first, part.FirstIndex, part.IndexCount);
            return;
        }
        for (var i = first; i < part.Steps.End.Value; i++)
        {
            ref readonly var step = ref list.Steps[i];
            if (step.Kind == StepKind.Triangles) Add(list, i, step.FirstIndex, step.IndexCount);
            else steps[i] = new(0, 1, part.Order);
        }
    }

    /// <summary>Steps and their triangles come in the order of the list.</summary>
    public void Add(DrawList list, int step, int firstIndex, int indexCount)
    {
        ref var chosen = ref steps[step];
        if (chosen.Count == 0) chosen.First = count;
        chosen.Count += indexCount;
        var end = count + indexCount;
        if (end > indices.Length) Array.Resize(ref indices, (int)BitOperations.RoundUpToPowerOf2((uint)end));
        list.Indices.Slice(firstIndex, indexCount).CopyTo(indices.AsSpan(count));
        count = end;
    }
}
