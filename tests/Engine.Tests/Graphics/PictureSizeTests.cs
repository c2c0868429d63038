using System.Numerics;
using Hidamari.Engine.Containers;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Hosting;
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
        var stripes = Open(host);
        var device = host.Window!.Graphics;
        using var target = device.NewTarget("test", Side, Side);

        Assert.InRange(Draw(Side / 4)[10, 10].R, .45f, .55f);
        DrawUnborn();
        Draw(Side);
        for (var i = 0; i < 100 && stripes.Texture.IsHalved; i++) host.Skip(1 / 30.0);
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

    static Sprite Open(GameHost host)
    {
        var pixels = Enumerable.Range(0, Side * Side).SelectMany(i => i % 2 == 0 ? new byte[] { 0, 0, 0, 255 } : [255, 255, 255, 255]).ToArray();
        var file = new ContainerWriter().AddPicture("stripes", "stripes", Side, Side, pixels, new(new(0, 0, Side, Side), Vector2.Zero, default, 1)).ToArray();
        var container = host.World.RunUntil(host.World.Content.OpenAsync(new MemoryStream(file), ContainerWriter.Crc(file)))!;
        return (Sprite)host.World.RunUntil(host.World.Content.TakeAsync(container, "stripes", typeof(Sprite)))!;
    }
}
