/*
 * Draws a debug overlay in the object's own space: while the shared settings switch is on, each
 * frame asks the player where the outline of each touch area lies and joins its points into a
 * loop.
 */
using System.Numerics;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Rendering;
using Hidamari.Engine.Skeletons;

namespace Hidamari.Client.Presentation.Rigs.Brushing;

/// <summary>Green lines around the places of a figure that can be touched.</summary>
sealed class TouchAreaOutlines : Renderer
{
    const float Width = .05f;

    readonly SkeletonPlayer player;
    readonly float scale;
    Vector2[] outline = [];

    public TouchAreaOutlines(SkeletonPlayer player, float scale)
    {
        (this.player, this.scale) = (player, scale);
        Order = 999;
    }

    public override Rect Bounds => WorldBox.Of(player.BoundsIn(Matrix3x2.CreateScale(scale)), Transform.Flat);

    protected override void Draw(DrawList list)
    {
        if (!BrushingDebugSettings.Instance.IsVisibleBoundingBox) return;
        list.Transform = Matrix3x2.CreateScale(scale) * list.Transform;
        foreach (var area in player.Areas)
        {
            // The whole array is drawn, so its length must match this area exactly; it is kept
            // while lengths agree.
            if (outline.Length != area.Outline.Length) outline = new Vector2[area.Outline.Length];
            player.OutlineOf(area, outline);
            // Dividing undoes the scaling above: at scale .01 the width is 5 skeleton units, drawn
            // as .05.
            list.Line(outline, Width / scale, new Color(0, 1, 0), isLoop: true);
        }
    }
}
