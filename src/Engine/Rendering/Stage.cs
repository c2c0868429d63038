using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Objects;

namespace Hidamari.Engine.Rendering;

/// <summary>
/// The portrait picture that the game plays on: its place in the window and the layers that make it up. Without a window it has a
/// size all the same, so that layouts and touches work.
/// </summary>
public sealed class Stage
{
    /// <summary>Every screen is composed for this shape; windows of another one show it whole, with room beside it.</summary>
    const float Shape = 9 / 16f;

    static readonly ConditionalWeakTable<World, Stage> stages = [];

    readonly List<IStageLayer> layers = [];
    readonly List<IStageLayer> sorted = [];

    public static Stage Of(World world) => stages.GetValue(world, static _ => new());

    /// <summary>Pixels of the window, from its lower left corner.</summary>
    public Rect Area { get; private set; } = new(0, 0, 540, 960);

    /// <summary>The part of it that no notch, rounded corner or bar of the system covers.</summary>
    public Rect SafeArea { get; private set; } = new(0, 0, 540, 960);

    /// <summary>Also when only the safe part changed.</summary>
    public event Action? Resized;

    /// <summary>Pixels that are drawn for each pixel of the window's edge: fewer are quicker on weak machines and look softer.</summary>
    public float Detail { get; set; } = 1;

    /// <summary>Frames in a second at most.</summary>
    public int FrameRate { get; set; } = 60;

    /// <summary>Pixels of the whole window, however many of them are drawn.</summary>
    public Vector2 WindowSize { get; set; } = new(540, 960);

    /// <summary>Finds the largest place for the stage in a window.</summary>
    /// <param name="safe">What can be seen of the window; none = all.</param>
    public void Fit(Vector2 window, Rect? safe = null)
    {
        var width = Whole(Math.Min(window.X, window.Y * Shape), window.X);
        var height = Whole(Math.Min(window.Y, width / Shape), window.Y);
        var area = new Rect(MathF.Floor((window.X - width) / 2), MathF.Floor((window.Y - height) / 2), width, height);
        var safeArea = area.Intersect(safe ?? area);
        if ((area, safeArea) == (Area, SafeArea)) return;
        (Area, SafeArea) = (area, safeArea);
        Resized?.Invoke();
    }

    /// <summary>A pixel that rounding leaves over belongs to the stage: beside it, it would be a dark line.</summary>
    static float Whole(float size, float most) => most - size < 2 ? most : MathF.Round(size);

    public void Add(IStageLayer layer) => layers.Add(layer);
    public void Remove(IStageLayer layer) => layers.Remove(layer);

    /// <summary>All layers from below to above that can be seen, clipped to the stage.</summary>
    public void Draw(DrawList list)
    {
        Sort();
        Draw(list, Covered..);
    }

    /// <summary>What lies below a closed cover, if there is one.</summary>
    internal void DrawCovered(DrawList list)
    {
        Sort();
        Draw(list, ..Covered);
    }

    internal bool IsCovered => layers.Exists(layer => layer.CoversAll);

    /// <summary>Sorted layers below a closed cover.</summary>
    int Covered => Math.Max(0, sorted.FindLastIndex(static layer => layer.CoversAll));

    void Draw(DrawList list, Range part)
    {
        list.Transform = Matrix3x2.Identity;
        list.PushClip(Area);
        var shown = CollectionsMarshal.AsSpan(sorted)[part];
        foreach (var layer in shown) list.KeepsMarks |= layer.ReadsMarks;
        foreach (var layer in shown)
        {
            try { layer.Draw(list, this); }
            catch (Exception e) { Unobserved.Report(e); }
        }
        list.Transform = Matrix3x2.Identity;
        list.PopClip();
    }

    public SceneObject? Pick(Vector2 pixel)
    {
        if (!Area.Contains(pixel)) return null;
        Sort();
        for (var i = sorted.Count - 1; i >= 0; i--)
            if (sorted[i].Pick(pixel) is { } found) return found;
        return null;
    }

    /// <summary>By insertion, since the order hardly ever changes; keeps equal ones as they came.</summary>
    void Sort()
    {
        sorted.Clear();
        foreach (var layer in layers)
        {
            var at = sorted.Count;
            while (at > 0 && sorted[at - 1].Order > layer.Order) at--;
            sorted.Insert(at, layer);
        }
    }
}
