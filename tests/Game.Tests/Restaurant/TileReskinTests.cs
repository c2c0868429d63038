/*
 * Checks that tiles are swapped by the name of their sprite and that one replacer reuses its new
 * tiles.
 */
using Hidamari.Client.Ui.Tiles;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Rendering;

namespace Hidamari.Game.Tests.Restaurant;

public sealed class TileReskinTests
{
    /// <summary>
    /// Gives a new sprite on each call, so two of them share nothing but the name to be matched by.
    /// </summary>
    static Sprite Picture(string name) => new(name, new Texture(name, 1, 1, new byte[4]), new(0, 0, 1, 1), new(.5f, .5f), default, 1);

    [Fact]
    public void Tiles_take_the_look_of_their_namesakes_and_others_stay()
    {
        var replacer = new SpriteAtlasTileReplacer(new("snow", [Picture("road"), Picture("lamp")]));
        Tile road = new(Picture("road")), cart = new(Picture("cart"));
        TileMap first = new() { [0, 0] = road, [1, 0] = cart, [2, 0] = road }, second = new() { [0, 0] = new(Picture("road")) };
        replacer.ReplaceTiles(first);
        replacer.ReplaceTiles(second);
        Assert.NotSame(road, first[0, 0]);
        Assert.Same(first[0, 0], first[2, 0]);
        // One replacement serves both maps, even though their old tiles were different objects.
        Assert.Same(first[0, 0], second[0, 0]);
        Assert.Same(cart, first[1, 0]);
    }
}
