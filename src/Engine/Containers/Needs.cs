namespace Hidamari.Engine.Containers;

/// <summary>What a scene or a template written in code shows: the names of pictures and atlases in other containers.</summary>
public sealed record Needs(IReadOnlyList<string> Names);

static class NeedsFormat
{
    public static byte[] Write(IReadOnlyCollection<string> names)
    {
        var bytes = new MemoryStream();
        using var to = new BinaryWriter(bytes);
        to.Write(names.Count);
        foreach (var name in names) to.Write(name);
        return bytes.ToArray();
    }

    public static object[] Read(Entry entry, EntryReader from)
    {
        var names = new string[from.ReadInt32()];
        for (var i = 0; i < names.Length; i++) names[i] = from.ReadString();
        return [new Needs(names)];
    }
}
