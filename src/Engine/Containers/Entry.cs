namespace Hidamari.Engine.Containers;

/// <summary>One object of a container as its table of contents lists it.</summary>
/// <param name="Path">What the container is asked for.</param>
/// <param name="Name">What scenes and templates call it; the same for all that show it.</param>
/// <param name="Kind">Says which decoder reads the bytes, see <see cref="Decoders"/>.</param>
public readonly record struct Entry(string Path, string Name, string Kind, long Offset, int Length);

/// <summary>The kinds that the engine reads.</summary>
public static class EntryKinds
{
    public const string Picture = "picture", Atlas = "atlas", Skeleton = "skeleton", Bytes = "bytes", Scene = "scene", Template = "template";
}
