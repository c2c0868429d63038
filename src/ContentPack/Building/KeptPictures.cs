using System.Collections.Concurrent;
using System.IO.Hashing;
using Hidamari.Engine.Containers;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Skeletons;

namespace Hidamari.ContentPack.Building;

/// <summary>Keeps pictures of atlases and films, so that one with a new picture paints and packs only that one.</summary>
sealed class KeptPictures(string folder, CodeFingerprint code) : FilmPacker
{
    readonly string packing = code.Of(typeof(FilmPacker)), storing = $"{code.Of(typeof(Painted))} {code.Of(typeof(PixelBlock))}", figures = code.Of(typeof(SkeletonFormat));

    /// <summary>Films share pictures: one makes them, the others take them from there. Windows lets nobody replace a file that another reads.</summary>
    readonly ConcurrentDictionary<string, Lock> places = [];

    /// <summary>The picture as it is stored in containers.</summary>
    public Texture Get(string name, Painting picture)
    {
        var bytes = Get($"{storing} {code.Of(picture)}", () =>
        {
            var drawn = Painted.Paint(name, picture);
            var stored = new MemoryStream();
            using (var to = new BinaryWriter(stored)) PixelBlock.Write(to, drawn.Width, drawn.Height, drawn.Pixels);
            return stored.ToArray();
        });
        return PixelBlock.Read(new BinaryReader(new MemoryStream(bytes)), name);
    }

    /// <summary>As any program reads it.</summary>
    public byte[] Png(Painting picture) => Get($"png {code.Of(picture)}", () =>
    {
        using var painted = picture.Paint();
        using var file = painted.Encode(SKEncodedImageFormat.Png, 100);
        return file.ToArray();
    });

    public override byte[] Pack(Painting picture) => Get($"{packing} {code.Of(picture)}", () => base.Pack(picture));

    /// <summary>Under two names: for the next film, and for the day when the code is another but the figure looks the same.</summary>
    public override byte[] Pack(FigureRecipe figure) => Get($"{packing} {code.Of(figure)}", () =>
    {
        var (data, pixels) = figure.Bake();
        return Get($"{packing} {SkeletonFormat.Describe(data, pixels)}", () => Pack(data, pixels));
    });

    public byte[] Store(FigureRecipe figure) => Get($"{figures} {code.Of(figure)}", figure.BakeAndStore);

    byte[] Get(string ingredients, Func<byte[]> make)
    {
        var path = Path.Combine(folder, Painting.Describe(ingredients).ToString("x32"));
        using var alone = places.GetOrAdd(path, _ => new()).EnterScope();
        if (File.Exists(path) && Read(path) is { } kept)
        {
            File.SetLastWriteTimeUtc(path, DateTime.UtcNow);
            return kept;
        }
        var bytes = make();
        PackFolder.WriteWhole(path, [.. XxHash3.Hash(bytes), .. bytes]);
        return bytes;
    }

    /// <summary>The hash of the bytes stands before them, so that nothing damaged gets into an atlas.</summary>
    static byte[]? Read(string path)
    {
        const int hash = sizeof(ulong);
        var file = File.ReadAllBytes(path).AsSpan();
        return file.Length >= hash && XxHash3.Hash(file[hash..]).AsSpan().SequenceEqual(file[..hash]) ? file[hash..].ToArray() : null;
    }
}
