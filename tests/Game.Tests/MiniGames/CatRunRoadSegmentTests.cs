/*
 * Lines up two copies of a road template and checks the points, the end and the bounds that they
 * work out from their tiles.
 */
using System.Numerics;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Objects;
using Hidamari.Engine.Rendering;
using Hidamari.Game.MiniGames.Delivery;

namespace Hidamari.Game.Tests.MiniGames;

public sealed class CatRunRoadSegmentTests
{
    [Fact]
    public void Copies_follow_each_other_without_a_gap_and_know_what_they_cover()
    {
        var stone = new Tile(new Sprite("stone", new Texture("stone", 2, 2, new byte[16]), new(0, 0, 2, 2), new(.5f, .5f)));
        // The two maps hold cells 0 and 3, so the road's length comes from both together.
        TileMap ground = new() { [0, 0] = stone }, far = new() { [3, 0] = stone };
        var template = new SceneObject("road") { ground, far, new CatRunRoadSegment { TileMaps = [ground, far], CellSize = new(4, -2) } };

        var first = template.Copy().Get<CatRunRoadSegment>()!;
        var second = template.Copy().Get<CatRunRoadSegment>()!;
        first.AlignStartPointTo(new(10, 5));
        second.AlignStartPointTo(first.EndPoint);
        // Each cell moves by half the cell size, (2, -1). Three cells make (6, -3), from (10, 5)
        // to (16, 2).
        Assert.Equal(new Vector2(10 + 6, 5 - 3), second.StartPoint);
        Assert.Equal(new Vector2(14, 3), first.CalculatePointByDistance(2));
        // A distance beyond the road stops at its end.
        Assert.Equal(first.EndPoint, first.CalculatePointByDistance(99));
        // Three cells from the middle of one stone to the other, and half a stone at each end.
        Assert.Equal(5, first.CalculateBounds().Width);
    }
}
