/*
 * Checks in which order figures and furniture are drawn over each other, with a real grid and
 * ContentDrawOrder in an otherwise empty world. Add places a Thing and registers it, a step of the
 * world sorts, and Thing keeps the number it was given. A higher number means nearer to the
 * viewer.
 */
using Hidamari.Client.Domain.Restaurant;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Objects;
using Hidamari.Game.Field;
using System.Numerics;

namespace Hidamari.Game.Tests.Restaurant;

public sealed class DrawOrderTests
{
    readonly World world = new();
    readonly GridController grid = new();
    readonly ContentDrawOrder order = new();

    public DrawOrderTests()
    {
        world.Scenes.Kept.Add(new SceneObject("Field") { grid, order });
        order.Initialize();
    }

    [Fact]
    public void Who_walks_side_by_side_keeps_the_order_until_one_is_clearly_nearer()
    {
        Thing one = Add(new(20, 20)), other = Add(new(22, 18));
        world.Step();
        // Whichever comes first after the first step is the one that has to stay so.
        var isFirstNearer = one.Order > other.Order;
        for (var i = 0; i < 20; i++)
        {
            // The height goes through -.1, 0 and .1 around the other's, so who stands lower keeps
            // changing while the order must not.
            one.Transform.Position = one.Transform.Position with { Y = other.Transform.Position.Y + .1f * (i % 3 - 1) };
            world.Step();
            Assert.Equal(isFirstNearer, one.Order > other.Order);
        }
        // At .6 the difference is clear: whoever stands lower is nearer, in both directions.
        foreach (var lower in new[] { .6f, -.6f })
        {
            one.Transform.Position = one.Transform.Position with { Y = other.Transform.Position.Y - lower };
            world.Step();
            Assert.Equal(lower > 0, one.Order > other.Order);
        }
    }

    [Fact]
    public void A_bench_between_two_figures_says_who_is_nearer()
    {
        var bench = Add(new(10, 10), new ContentSize(20, 3, 1));
        Thing behind = Add(new(11, 11)), before = Add(new(16, 9));
        world.Step();
        // By their feet alone the two figures would be ordered the other way round, so the next
        // check passes only if the bench decides.
        Assert.True(behind.Feet!.Value.Y < before.Feet!.Value.Y);
        // The things are handed over in reverse. Sorting keeps equals as they came, so equal
        // numbers would fail here.
        Assert.Equal([behind, bench, before], new[] { before, bench, behind }.OrderBy(thing => thing.Order));
    }

    /// <summary>
    /// Without a piece this makes a figure with feet, otherwise furniture covering its cells: 20 by
    /// 3 at (10, 10) reaches from 10 to 29 and from 10 to 12. It is registered last, when place and
    /// extent are set.
    /// </summary>
    Thing Add(Cell cell, ContentSize? piece = null)
    {
        var thing = new Thing(piece == null);
        new SceneObject("Thing") { thing }.Place(order.Object);
        thing.Transform.Position = grid.Cell2World(cell);
        var size = piece ?? new(2, 2, 2);
        thing.InitializeContentBase(cell, size, default, piece == null ? ContentRect.Of(cell) : ContentRect.Set(cell.X, cell.X + size.Width - 1, cell.Y, cell.Y + size.Depth - 1));
        order.Register(thing);
        return thing;
    }

    sealed class Thing(bool isFigure) : ContentBase
    {
        /// <summary>
        /// Read from the transform at each call, so a moved figure is sorted by where it stands
        /// now. Furniture has no feet.
        /// </summary>
        public override Vector2? Feet => isFigure ? new(Transform.Position.X, Transform.Position.Y) : null;

        public override void SetDrawOrder(int baseOrder) => Order = baseOrder;
    }
}
