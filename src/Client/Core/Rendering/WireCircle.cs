/*
 * Draws a closed line through points on a circle and keeps those points between frames. Draw has
 * Measure rebuild them when the radius or segment count has changed; width and colour are read
 * anew at each draw.
 */
using System.Numerics;
using Hidamari.Client.Core.Values;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Rendering;

namespace Hidamari.Client.Core.Rendering;

/// <summary>A circle as a line in the world.</summary>
public sealed class WireCircle : Renderer
{
    Vector2[] points = [];
    float lastRadius;
    int lastSegmentCount;

    public float Radius { get; set; } = 1;
    public int SegmentCount { get; set; } = 64;
    public float LineWidth { get; set; } = .1f;
    public Color Color { get; set; } = Color.White;

    public override Rect Bounds => WorldBox.Of(new Rect(0, 0, 0, 0).Grow(Radius + LineWidth), Transform.Flat);

    protected override void Draw(DrawList list)
    {
        // Both remembered values start at 0, so the default radius 1 with 64 segments is measured
        // at the first draw.
        if (!AppMath.NearlyEqual(Radius, lastRadius) || SegmentCount != lastSegmentCount) Measure();
        list.Line(points, LineWidth, Color, isLoop: true);
    }

    void Measure()
    {
        (lastRadius, lastSegmentCount) = (Radius, SegmentCount);
        // Four segments give the angles 0, 90, 180 and 270 degrees; the loop flag closes the gap,
        // so the first point isn't repeated.
        points = [.. Enumerable.Range(0, SegmentCount).Select(i => MathF.SinCos(MathF.Tau * i / SegmentCount)).Select(way => new Vector2(way.Cos, way.Sin) * Radius)];
    }
}
