using Hidamari.Engine.Skeletons;

namespace Hidamari.Engine.Containers;

/// <summary>
/// Turns the bytes of an entry into the objects that it can be asked for, such as a sprite and its texture. Runs on a worker
/// thread; whatever is disposable among the objects is disposed with the container.
/// </summary>
public delegate object[] Decoder(Entry entry, byte[] bytes);

/// <summary>All kinds of entries and their readers. A new kind of content needs a line here and a writer in the pack builder.</summary>
static class Decoders
{
    static readonly Dictionary<string, Decoder> all = new()
    {
        [EntryKinds.Picture] = PictureFormat.Read,
        [EntryKinds.Atlas] = AtlasFormat.Read,
        [EntryKinds.Bytes] = (_, bytes) => [bytes],
        [EntryKinds.Skeleton] = ReadSkeleton,
        [EntryKinds.Scene] = NeedsFormat.Read,
        [EntryKinds.Template] = NeedsFormat.Read,
    };

    static object[] ReadSkeleton(Entry entry, byte[] bytes)
    {
        var skeleton = SkeletonFormat.Read(bytes);
        return [skeleton, skeleton.Texture];
    }

    public static object[] Decode(Entry entry, byte[] bytes) => all.TryGetValue(entry.Kind, out var decoder)
        ? decoder(entry, bytes)
        : throw new InvalidDataException($"Nothing reads content of the kind {entry.Kind} ({entry.Path}).");
}
