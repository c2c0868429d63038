using Hidamari.Engine.Skeletons;

namespace Hidamari.Engine.Containers;

/// <summary>
/// Turns the bytes of an entry into the objects that it can be asked for, such as a sprite and its texture. Runs on a worker
/// thread; whatever is disposable among the objects is disposed with the container.
/// </summary>
public delegate object[] Decoder(Entry entry, EntryReader from);

/// <summary>All kinds of entries and their readers. A new kind of content needs a line here and a writer in the pack builder.</summary>
static class Decoders
{
    static readonly Dictionary<string, Decoder> all = new()
    {
        [EntryKinds.Picture] = PictureFormat.Read,
        [EntryKinds.Atlas] = AtlasFormat.Read,
        [EntryKinds.Bytes] = (entry, from) => [from.ReadBytes(entry.Length)],
        [EntryKinds.Skeleton] = ReadSkeleton,
        [EntryKinds.Scene] = NeedsFormat.Read,
        [EntryKinds.Template] = NeedsFormat.Read,
    };

    static object[] ReadSkeleton(Entry entry, EntryReader from)
    {
        var skeleton = SkeletonFormat.Read(from);
        return [skeleton, skeleton.Texture];
    }

    public static object[] Decode(Entry entry, EntryReader from) => all.TryGetValue(entry.Kind, out var decoder)
        ? decoder(entry, from)
        : throw new InvalidDataException($"Nothing reads content of the kind {entry.Kind} ({entry.Path}).");
}
