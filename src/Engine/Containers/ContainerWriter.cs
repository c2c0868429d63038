using System.IO.Hashing;
using System.Text;

namespace Hidamari.Engine.Containers;

/// <summary>
/// Puts a container together. The same additions in the same order give the same bytes.
/// Layout: mark, length of the table of contents, table, then the entries' bytes one after another; offsets count from the file's start.
/// </summary>
public sealed class ContainerWriter
{
    internal static ReadOnlySpan<byte> Mark => "HDC1"u8;

    readonly List<(string Path, string Name, string Kind, byte[] Bytes)> entries = [];

    /// <summary>For kinds whose bytes are made elsewhere, such as <see cref="EntryKinds.Skeleton"/> and <see cref="EntryKinds.Bytes"/>.</summary>
    public ContainerWriter Add(string path, string name, string kind, byte[] bytes)
    {
        if (entries.Exists(entry => entry.Path == path)) throw new ArgumentException($"{path} is in the container already.", nameof(path));
        entries.Add((path, name, kind, bytes));
        return this;
    }

    /// <param name="pixels">Premultiplied RGBA.</param>
    public ContainerWriter AddPicture(string path, string name, int width, int height, ReadOnlySpan<byte> pixels, SpritePlace place, PixelPacking packing = PixelPacking.Exact) =>
        Add(path, name, EntryKinds.Picture, PictureFormat.Write(width, height, pixels, place, packing));

    public ContainerWriter AddAtlas(string path, string name, IReadOnlyList<AtlasPage> pages) =>
        Add(path, name, EntryKinds.Atlas, AtlasFormat.Write(pages));

    public ContainerWriter AddScene(string path, string name, IReadOnlyCollection<string> needs) =>
        Add(path, name, EntryKinds.Scene, NeedsFormat.Write(needs));

    public ContainerWriter AddTemplate(string path, string name, IReadOnlyCollection<string> needs) =>
        Add(path, name, EntryKinds.Template, NeedsFormat.Write(needs));

    public byte[] ToArray()
    {
        var tableLength = Table(0).Length;
        var file = new MemoryStream();
        using var to = new BinaryWriter(file);
        to.Write(Mark);
        to.Write(tableLength);
        to.Write(Table(Mark.Length + sizeof(int) + tableLength));
        foreach (var entry in entries) to.Write(entry.Bytes);
        return file.ToArray();
    }

    byte[] Table(long offset)
    {
        var table = new MemoryStream();
        using var to = new BinaryWriter(table, Encoding.UTF8);
        to.Write(entries.Count);
        foreach (var (path, name, kind, bytes) in entries)
        {
            to.Write(path);
            to.Write(name);
            to.Write(kind);
            to.Write(offset);
            to.Write(bytes.Length);
            offset += bytes.Length;
        }
        return table.ToArray();
    }

    /// <summary>The check sum with which the file is opened.</summary>
    public static uint Crc(ReadOnlySpan<byte> file) => Crc32.HashToUInt32(file);
}
