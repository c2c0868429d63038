using System.Text.Json;
using Hidamari.Engine.Containers;
using Hidamari.Game.Assets;

namespace Hidamari.ContentPack.Building;

/// <summary>Writes what comes with the program: raw files under their own paths, containers as <see cref="BuiltInContent"/> opens them.</summary>
sealed class ShippedFiles(PackFolder folder)
{
    sealed record Entry(string Key, string File);

    public static string LoadPath(PackPart part)
    {
        var root = part.IsRaw ? BundleConstant.RawAssetDirectoryPath : AssetTargetFactory.AssetDirectory;
        return Path.ChangeExtension(part.ProjectPath[(root.Length + 1)..], null);
    }

    public void Write(IEnumerable<PackPart> parts, Action<string> mistake)
    {
        Directory.CreateDirectory(folder.Shipped);
        var index = Path.Combine(folder.Shipped, "index.json");
        var known = File.Exists(index) ? JsonSerializer.Deserialize<Dictionary<string, Entry>>(File.ReadAllBytes(index))! : [];
        var written = new SortedDictionary<string, Entry>(StringComparer.Ordinal);
        foreach (var part in parts.Where(part => part.Shipped))
        {
            try
            {
                written[part.ProjectPath] = known.TryGetValue(part.ProjectPath, out var old) && old.Key == part.Key && File.Exists(Path.Combine(folder.Shipped, old.File))
                    ? old : Write(part);
            }
            catch (Exception e) { mistake($"{part.ProjectPath}: {e.Message}"); }
        }
        foreach (var gone in known.Values.Select(entry => entry.File).Except(written.Values.Select(entry => entry.File)))
            File.Delete(Path.Combine(folder.Shipped, gone));
        PackFolder.WriteWhole(index, JsonSerializer.SerializeToUtf8Bytes(written));
    }

    Entry Write(PackPart part)
    {
        var bytes = part.Make(LoadPath(part)).Bytes;
        var file = part.IsRaw ? part.ProjectPath[(BundleConstant.RawAssetDirectoryPath.Length + 1)..] : BuiltInContent.FileName(LoadPath(part), ContainerWriter.Crc(bytes));
        PackFolder.WriteWhole(Path.Combine(folder.Shipped, file), bytes);
        return new(part.Key, file);
    }
}
