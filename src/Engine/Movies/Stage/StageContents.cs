/*
 * Packs pictures for a staged movie and turns its stored items back into objects that can be
 * drawn. Read gives one object for each entry of Contents, at the same index: SkeletonData for a
 * figure, otherwise a Texture. Release takes that array and frees the textures, those of the
 * figures included.
 */
using Hidamari.Engine.Containers;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Skeletons;

namespace Hidamari.Engine.Movies.Stage;

/// <summary>What a staged movie brings along: the bytes of figures, and pictures as pixel blocks.</summary>
static class StageContents
{
    public static byte[] Write(int width, int height, ReadOnlySpan<byte> pixels)
    {
        var bytes = new MemoryStream();
        using var to = new BinaryWriter(bytes);
        PixelBlock.Write(to, width, height, pixels, PixelPacking.Small);
        return bytes.ToArray();
    }

    public static object[] Read(string name, MovieFile file)
    {
        var contents = file.Text.Stage!.Contents;
        var read = new object[contents.Length];
        var buffer = Array.Empty<byte>();
        for (var i = 0; i < read.Length; i++)
        {
            // ReadFrame returns a view of the buffer, which the next round overwrites, so the item
            // gets its own copy.
            var bytes = file.ReadFrame(i, ref buffer).ToArray();
            if (contents[i].IsFigure) read[i] = SkeletonFormat.Read(bytes);
            else
            {
                using var from = new BinaryReader(new MemoryStream(bytes));
                read[i] = PixelBlock.Read(from, $"{name} {i}");
            }
        }
        return read;
    }

    public static void Release(object[] contents)
    {
        foreach (var one in contents) ((one as SkeletonData)?.Texture ?? (Texture)one).Dispose();
    }
}
