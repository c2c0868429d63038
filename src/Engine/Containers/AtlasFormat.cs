/*
 * Packs atlas pages into bytes and turns such bytes back into textures and sprites. The layout is
 * the page count, then for each page its pixels, its sprite count and the name and place of each
 * sprite. Nothing in it labels the fields, so Write and Read must keep the same order and types.
 */
using Hidamari.Engine.Graphics;

namespace Hidamari.Engine.Containers;

/// <summary>One page of an atlas under construction: its premultiplied RGBA bytes and the sprites that lie on it.</summary>
public sealed record AtlasPage(int Width, int Height, byte[] Pixels, IReadOnlyList<(string Name, SpritePlace Place)> Sprites);

static class AtlasFormat
{
    public static byte[] Write(IReadOnlyList<AtlasPage> pages)
    {
        var bytes = new MemoryStream();
        using var to = new BinaryWriter(bytes);
        to.Write(pages.Count);
        foreach (var page in pages)
        {
            PixelBlock.Write(to, page.Width, page.Height, page.Pixels);
            to.Write(page.Sprites.Count);
            foreach (var (name, place) in page.Sprites)
            {
                to.Write(name);
                place.Write(to);
            }
        }
        return bytes.ToArray();
    }

    public static object[] Read(Entry entry, EntryReader from)
    {
        var textures = new Texture[from.ReadInt32()];
        var sprites = new List<Sprite>();
        for (var i = 0; i < textures.Length; i++)
        {
            // The texture is read before its sprites, since each of them is bound to it below.
            textures[i] = PixelBlock.ReadForDrawing(from, $"{entry.Name} {i}");
            for (var count = from.ReadInt32(); count > 0; count--)
            {
                var name = from.ReadString();
                sprites.Add(SpritePlace.Read(from).On(textures[i], name));
            }
        }
        // The atlas comes first, followed by the textures in page order.
        return [new SpriteAtlas(entry.Name, sprites), .. textures];
    }
}
