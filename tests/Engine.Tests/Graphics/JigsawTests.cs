/*
 * Checks that the jigsaw shader cuts neighbouring pieces along the same line, by adding four
 * half-bright pieces into one target and reading each pixel back. Within the block .5 means
 * exactly one piece, 0 a gap and 1 an overlap.
 */
using System.Numerics;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Windows;

namespace Hidamari.Engine.Tests.Graphics;

[Collection("window")]
public sealed class JigsawTests
{
    const int Cell = 60;

    /// <summary>Two rows of two pieces, each laid on at half strength: a gap would be darker, an overlap brighter.</summary>
    [Fact]
    public void Neighbours_meet_without_gap_or_overlap()
    {
        using var window = Window.Open(new("test", 64, 64, IsHidden: true));
        using var target = window.Graphics.NewTarget("pieces", 4 * Cell, 4 * Cell);
        var white = new Texture("white", 1, 1, [255, 255, 255, 255]);
        var list = new DrawList();
        // The sides go round from greater y over greater x and smaller y to smaller x. Outer sides
        // are 1, and a shared side has 2 on one piece and 0 on the other: (1, 2) has 2 towards (2,
        // 2), which answers with 0.
        foreach (var (x, y, sides) in new (int, int, Vector4)[] { (1, 2, new(1, 2, 0, 1)), (2, 2, new(1, 1, 2, 0)), (1, 1, new(2, 0, 1, 1)), (2, 1, new(0, 1, 1, 2)) })
        {
            list.Material = new(JigsawShaders.Shape) { Blend = Blend.Add };
            list.Material.Set("_ShapeTypes", sides);
            list.Material.Set("_InvScale", .5f);
            // Twice the cell's size around the cell's middle, which leaves half a cell on each
            // side for what sticks out.
            list.Sprite(Sprite.Of(white), new((x - .5f) * Cell, (y - .5f) * Cell, 2 * Cell, 2 * Cell), new(.5f, .5f, .5f));
        }
        window.Graphics.Clear(Color.Black, target);
        window.Graphics.Draw(list, target);

        var seen = window.Graphics.Read(target);
        for (var y = 0; y < 4 * Cell; y++)
            for (var x = 0; x < 4 * Cell; x++)
            {
                // Rows and columns 59, 60, 179 and 180 are neither inside nor outside, so the
                // outer edge itself is not judged.
                var isInside = x is > Cell and < 3 * Cell - 1 && y is > Cell and < 3 * Cell - 1;
                var isOutside = x is < Cell - 1 or > 3 * Cell || y is < Cell - 1 or > 3 * Cell;
                if (isInside || isOutside) Assert.True(MathF.Abs(seen[x, y].R - (isInside ? .5f : 0)) < .08f, $"{x}, {y}: {seen[x, y].R}");
            }
    }
}
