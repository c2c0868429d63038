/*
 * Checks that a texture held at reduced size on the device is brought back to the size that
 * drawing needs. Halvings tells how often it is halved at the moment, 0 being full size. Open
 * sends generated pixels through a container in memory, so the sprites come by way of the content
 * loader, and each test compares what its Draw reads back.
 */
using System.Numerics;
using Hidamari.Engine.Containers;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Hosting;
using Hidamari.Engine.Rendering;
using Hidamari.Engine.Windows;

namespace Hidamari.Engine.Tests.Graphics;

/// <summary>The device may hold less of a picture than there is. Nobody must see that.</summary>
[Collection("window")]
public sealed class PictureSizeTests
{
    const int Side = 256;

    [Fact]
    public void A_picture_that_was_small_is_sharp_when_it_is_seen_large()
    {
        using var host = new GameHost(Window.Open(new("test", 90, 160, IsHidden: true)));
        // Columns one pixel wide, black and white in turn, blur to an even grey as soon as the
        // texture is halved.
        var stripes = Open(host, Side, Side, (x, _) => x % 2 * 255);
        var device = host.Window!.Graphics;
        using var target = device.NewTarget("test", Side, Side);

        // At a quarter of the size black and white average to about .5.
        Assert.InRange(Draw(Side / 4)[10, 10].R, .45f, .55f);
        DrawUnborn();
        Draw(Side);
        // Drawing it large only asks for the full size. The frames here give it time to arrive,
        // but no more than 100, so a failure can't hang the test.
        for (var i = 0; i < 100 && stripes.Texture.Halvings > 0; i++) host.Skip(1 / 30.0);
        var large = Draw(Side);
        Assert.Equal([0, 1, 0, 1], Enumerable.Range(100, 4).Select(x => large[x, 100].R));

        Snapshot Draw(int size)
        {
            var list = new DrawList();
            list.Sprite(stripes, new(0, 0, size, size), Color.White);
            device.Draw(list, target);
            return device.Read(target);
        }

        // All of it is border, and it has no size yet: nobody can say how many pixels of it are seen.
        void DrawUnborn() => new DrawList { Transform = default }.Sliced(new("button", stripes.Texture, stripes.Source, default, new(Side / 2)), new(0, 0, 2 * Side, 2 * Side), Color.White);
    }

    [Fact]
    public void A_picture_that_was_long_out_of_sight_is_there_again_before_it_is_seen()
    {
        // Odd sides can't be halved evenly, which puts the rounding to the test as well.
        const int width = 701, height = 603, halfMinute = 2000;
        using var host = new GameHost(Window.Open(new("test", 90, 160, IsHidden: true)));
        // The waves stay between 8 and 248, so the cast to a byte in Open can't wrap around.
        var (device, waves) = (host.Window!.Graphics, Open(host, width, height, (x, y) => (int)(128 + 80 * MathF.Sin(x * .3f) + 40 * MathF.Cos(y * .2f))));
        using var target = device.NewTarget("test", width / 2, height / 2);
        // The rest applies only to a device that paints on the processor. On others the test ends
        // here without a check.
        if (!device.IsProcessor) return;

        var before = Draw();
        // Frames begin but none draws the picture, so it counts as out of sight and shrinks to a
        // quarter of each side.
        for (var i = 0; i < halfMinute; i++) device.BeginFrame();
        Assert.Equal(2, waves.Texture.Halvings);
        host.World.RunUntil(DrawingAhead.Of(host.World).PrepareAsync(waves.Texture));
        // One halving is enough, because the target is half as large as the picture.
        Assert.Equal(1, waves.Texture.Halvings);
        var after = Draw();
        // Shrinking and restoring may cost at most 2.5 steps of 255 in each pixel.
        for (var y = 0; y < height / 2; y++)
            for (var x = 0; x < width / 2; x++) Assert.Equal(before[x, y].R, after[x, y].R, 2.5f / 255);

        Snapshot Draw()
        {
            var list = new DrawList { IsForProcessor = true };
            list.Sprite(waves, new(0, 0, width / 2, height / 2), Color.White);
            device.Draw(list, target);
            return device.Read(target);
        }
    }

    static Sprite Open(GameHost host, int width, int height, Func<int, int, int> grey)
    {
        var pixels = new byte[width * height * 4];
        for (var i = 0; i < width * height; i++)
        {
            // The same value goes into red, green and blue, with i % width as the column and i /
            // width as the row.
            pixels.AsSpan(i * 4, 3).Fill((byte)grey(i % width, i / width));
            pixels[i * 4 + 3] = 255;
        }
        var file = new ContainerWriter().AddPicture("picture", "picture", width, height, pixels, new(new(0, 0, width, height), Vector2.Zero, default, 1)).ToArray();
        // Opening and taking are asynchronous, so the world has to run until each is done, and the
        // container must be open before the sprite is taken.
        var container = host.World.RunUntil(host.World.Content.OpenAsync(new MemoryStream(file), ContainerWriter.Crc(file)))!;
        return (Sprite)host.World.RunUntil(host.World.Content.TakeAsync(container, "picture", typeof(Sprite)))!;
    }
}
