/*
 * Turns a SkeletonData and the pixels of its texture into one run of bytes and back. Writing puts
 * a version first, then the figure field by field, then the pixel block; reading refuses another
 * version and builds the object in that sequence. Arrays pass through a pair of helpers that put a
 * count before the items, and structs of plain numbers are copied whole. Motions that are read go
 * through SharedMotions, so figures with equal motion bytes can hold the same Motion object. A
 * fingerprint is made from the same field bytes without packing the pixels.
 */
using System.IO.Hashing;
using System.Numerics;
using Hidamari.Engine.Containers;
using Hidamari.Engine.Graphics;

namespace Hidamari.Engine.Skeletons;

/// <summary>A skeleton with its atlas as the bytes of a container entry. Both directions list the fields in the same order.</summary>
public static class SkeletonFormat
{
    /// <summary>
    /// Must change whenever a field is added, moved or resized, also inside the structs that go
    /// through Plain, because nothing else in the bytes tells a reader about their layout.
    /// </summary>
    const int Version = 3;

    public static byte[] Write(SkeletonData data, ReadOnlySpan<byte> pixels, PixelPacking packing = PixelPacking.Exact)
    {
        var bytes = new MemoryStream();
        using var to = new BinaryWriter(bytes);
        Write(to, data);
        PixelBlock.Write(to, data.Texture.Width, data.Texture.Height, pixels, packing);
        return bytes.ToArray();
    }

    /// <summary>A fingerprint of all that <see cref="Write(SkeletonData, ReadOnlySpan{byte}, PixelPacking)"/> gets, since packing pixels takes long.</summary>
    public static string Describe(SkeletonData data, ReadOnlySpan<byte> pixels)
    {
        var bytes = new MemoryStream();
        using var to = new BinaryWriter(bytes);
        Write(to, data);
        to.Write(data.Texture.Width);
        // A hash of 16 bytes stands in for the pixels, and the width before it tells apart equal
        // bytes laid out in rows of another length.
        to.Write(XxHash128.Hash(pixels));
        return Convert.ToHexString(XxHash128.Hash(bytes.ToArray()));
    }

    static void Write(BinaryWriter to, SkeletonData data)
    {
        to.Write(Version);
        to.Write(data.Name);
        to.Write(data.UnitsPerWorldUnit);
        to.All(data.FacingNames, to.Write);
        to.All(data.Postures, to.Write);
        to.All(data.Bones, b => { to.Write(b.Name); to.Write(b.Parent); to.Write(b.Follow); });
        to.All(data.Slots, s => { to.Write(s.Name); to.All(s.Looks, to.Write); to.Write(s.Rest); });
        to.All(data.Points, p => { to.Write(p.Name); to.Write(p.Bone); });
        to.All(data.Facings, posture => to.All(posture, f =>
        {
            to.All(f.Places, to.Plain);
            to.All(f.Parts, to.Plain);
            to.All(f.Cuts, to.Write);
            to.All(f.Points, to.Plain);
            to.All(f.Areas, a => { to.Write(a.Name); to.Write(a.Bone); to.All(a.Outline, to.Plain); });
        }));
        to.All(data.Motions, m =>
        {
            to.Write(m.Name);
            to.Write(m.Seconds);
            to.Write(m.Posture);
            to.Write(m.Steps);
            to.All(m.Channels, to.Write);
            // Halves take two bytes instead of four and round: between 64 and 128 their steps are
            // 1/16, so 100.03 comes back as 100.
            to.All(m.Values, v => to.Write((Half)v));
            to.All(m.Slots, to.Write);
            to.All(m.Looks, to.Write);
            to.All(m.Events, e => { to.Write(e.Time); to.Write(e.Name); });
            // A missing list is written with count 0, at both levels, which ReadMotion turns back
            // into null; the player then falls back on the cuts of the facing.
            to.All(m.Cuts ?? [], c => to.All(c ?? [], to.Write));
            to.Write(m.FloorSpeed);
        });
        // Pairs go in the order in which the dictionary yields them, so another order gives other
        // bytes and another fingerprint.
        to.All([.. data.Borrowed], b => { to.Write(b.Key); to.Write(b.Value); });
    }

    public static SkeletonData Read(byte[] bytes)
    {
        using var from = EntryReader.Open(bytes.Length, (place, to) => bytes.AsSpan(place, to.Length).CopyTo(to));
        return Read(from);
    }

    public static SkeletonData Read(EntryReader from)
    {
        var version = from.ReadInt32();
        if (version != Version) throw new InvalidDataException($"This is a skeleton of version {version}, not {Version}.");
        var name = from.ReadString();
        // Initialisers and arguments run from top to bottom as written here, and each one moves
        // the reader on; reordering them breaks the reading.
        return new()
        {
            Name = name,
            UnitsPerWorldUnit = from.ReadSingle(),
            FacingNames = from.All(from.ReadString),
            Postures = from.All(from.ReadString),
            Bones = from.All(() => new Bone(from.ReadString(), from.ReadInt32(), from.ReadSingle())),
            Slots = from.All(() => new Slot(from.ReadString(), from.All(from.ReadString), from.ReadByte())),
            Points = from.All(() => new SkeletonPoint(from.ReadString(), from.ReadInt32())),
            Facings = from.All(() => from.All(() => new Facing(
                from.All(from.Plain<BonePlace>),
                from.All(from.Plain<Part>),
                from.All(from.ReadSingle),
                from.All(from.Plain<Vector2>),
                from.All(() => new TouchArea(from.ReadString(), from.ReadInt32(), from.All(from.Plain<Vector2>)))))),
            Motions = from.All(() => ReadMotion(from)),
            Borrowed = from.All(() => KeyValuePair.Create(from.ReadString(), from.ReadString())).ToDictionary(),
            Texture = PixelBlock.ReadForDrawing(from, name)
        };
    }

    static Motion ReadMotion(EntryReader from)
    {
        // Remembered so that the exact bytes of this motion can serve as its key for sharing.
        var start = from.BaseStream.Position;
        var motion = new Motion(
            from.ReadString(), from.ReadSingle(), from.ReadByte(), from.ReadInt32(),
            from.All(from.ReadUInt16), from.All(() => (float)from.ReadHalf()), from.All(from.ReadByte), from.All(from.ReadByte),
            from.All(() => new MotionEvent(from.ReadSingle(), from.ReadString())),
            from.All(() => from.All(from.ReadSingle) is { Length: > 0 } cuts ? cuts : null) is { Length: > 0 } all ? all : null,
            from.ReadSingle());
        // May return an equal motion read earlier and drop the new one, so its arrays must not be
        // changed for one figure alone.
        return SharedMotions.Share(motion, from.Since(start));
    }

    static void All<T>(this BinaryWriter to, T[] items, Action<T> write)
    {
        to.Write(items.Length);
        foreach (var item in items) write(item);
    }

    static T[] All<T>(this BinaryReader from, Func<T> read)
    {
        var count = from.ReadInt32();
        // Each item takes at least one byte, so a count above the stream's length can't be right:
        // 5000 items in 1000 bytes fail here, before an array is allocated for them.
        if (count < 0 || count > from.BaseStream.Length) throw new InvalidDataException("The skeleton is damaged.");
        var items = new T[count];
        for (var i = 0; i < count; i++) items[i] = read();
        return items;
    }

    /// <summary>Plain numbers lie in the file as in memory, so their types have no gaps.</summary>
    static unsafe void Plain<T>(this BinaryWriter to, T value) where T : unmanaged => to.Write(new ReadOnlySpan<byte>(&value, sizeof(T)));

    static unsafe T Plain<T>(this BinaryReader from) where T : unmanaged
    {
        T value;
        if (from.Read(new Span<byte>(&value, sizeof(T))) != sizeof(T)) throw new EndOfStreamException();
        return value;
    }
}
