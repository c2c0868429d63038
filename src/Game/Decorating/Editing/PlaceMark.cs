/*
 * Draws the highlighted rectangle under a chosen place, in cells that a matrix turns into the
 * slanted floor. Show stores the corner, the size and the time, and Hide only switches the object
 * off. Draw works out everything else from the time passed since Show: the mark fades in while it
 * closes in on the place, then its ground goes on pulsing.
 */
using System.Numerics;
using Hidamari.Client.Domain.Restaurant;
using Hidamari.Engine.Rendering;
using Hidamari.Game.Field;

namespace Hidamari.Game.Decorating.Editing;

/// <summary>Marks a place on the floor: a light ground with a dashed edge that breathes.</summary>
public sealed class PlaceMark : Renderer
{
    /// <summary>In cells.</summary>
    const float Dash = .9f, Gap = .6f, Thickness = .12f, Margin = 1.1f;
    const float AppearSeconds = .25f;

    static readonly Color ground = Color.Hex("#7fd6c1"), edge = Color.Hex("#3f9a8c"), light = Color.Hex("#fffcf5");

    /// <summary>Turns cells into units of the world.</summary>
    static readonly Matrix3x2 cells = new(GridController.SIZE_X, GridController.SIZE_Y, -GridController.SIZE_X, GridController.SIZE_Y, 0, 0);

    /// <summary>
    /// In cells: X is the width, Y the depth.
    /// </summary>
    Vector2 size;
    double shownAt;

    public override Rect Bounds => new Rect(Transform.Position.X, Transform.Position.Y, 0, 0).Grow((size.X + size.Y) * GridController.SIZE_X);

    protected override void OnWake() => Order = FieldConstant.DEFAULT_ORDER_BACKGROUND;

    public void Show(Vector3 corner, ContentSize size)
    {
        Transform.Position = corner;
        this.size = new(size.Width, size.Depth);
        // Every call starts the appearance anew, also when the mark was already visible.
        shownAt = World.Clock.Time;
        Object.Active = true;
    }

    public void Hide() => Object.Active = false;

    protected override void Draw(DrawList list)
    {
        var age = (float)(World.Clock.Time - shownAt);
        var alpha = Math.Min(1, age / AppearSeconds);
        // Cells are applied first and the object's own transform after them, so all boxes below
        // are given in cells with the place's corner at 0, 0.
        list.Transform = cells * list.Transform;
        // The box starts 1.1 + 1.5 = 2.6 cells outside the place and reaches its margin of 1.1
        // after .25 s.
        var box = new Rect(0, 0, size.X, size.Y).Grow(Margin + (1 - alpha) * 1.5f);
        // Once faded in, the opacity swings between .30 and .54, about once every 1.6 s.
        list.Box(box, ground.WithAlpha(alpha * (.42f + .12f * MathF.Sin(age * 4))));
        // Without a gap the dashes join into a solid light band, drawn first so that the dashed
        // line lies on it.
        Edge(list, box.Grow(Thickness * .6f), Thickness * 2.2f, light.WithAlpha(alpha * .9f), gap: 0);
        Edge(list, box, Thickness, edge.WithAlpha(alpha), Gap);
    }

    /// <summary>
    /// Lays dashes along the lower and upper sides, then along the two others. Dash + gap is the
    /// step and must stay above zero for the loops to end.
    /// </summary>
    static void Edge(DrawList list, Rect box, float thickness, Color color, float gap)
    {
        for (var at = 0f; at < box.Width; at += Dash + gap)
        {
            // Cuts the last dash at the corner: on a width of 3.5 with a gap of .6 dashes begin at
            // 0, 1.5 and 3, and the third is only .5 long.
            var length = Math.Min(Dash, box.Width - at);
            list.Box(new(box.X + at, box.Y, length, thickness), color);
            list.Box(new(box.X + at, box.Top - thickness, length, thickness), color);
        }
        // Leaves out the strips already painted by the first loop, since a translucent colour
        // painted twice would show as darker corners.
        for (var at = thickness; at < box.Height - thickness; at += Dash + gap)
        {
            var length = Math.Min(Dash, box.Height - thickness - at);
            list.Box(new(box.X, box.Y + at, thickness, length), color);
            list.Box(new(box.Right - thickness, box.Y + at, thickness, length), color);
        }
    }
}
