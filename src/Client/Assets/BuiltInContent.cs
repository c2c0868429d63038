using System.Globalization;
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Engine.Hosting;

namespace Hidamari.Client.Assets;

/// <summary>Pictures that come with the program, for the first dialogs. Once opened they stay for the whole run and are found like all others.</summary>
public static class BuiltInContent
{
    const string Extension = ".container";

    /// <summary>The check sum is part of the name, since no catalog tells it.</summary>
    public static string FileName(string loadPath, uint crc) => $"{loadPath}.{crc:x8}{Extension}";

    public static Task OpenAsync(World world) => Directory.Exists(AppFacts.ShippedPath)
        ? Together.All([.. Directory.EnumerateFiles(AppFacts.ShippedPath, "*" + Extension, SearchOption.AllDirectories).Select(path => OpenAsync(world, path))])
        : Task.CompletedTask;

    static async Task OpenAsync(World world, string path)
    {
        var crc = uint.Parse(Path.GetExtension(Path.GetFileNameWithoutExtension(path)).AsSpan(1), NumberStyles.HexNumber, CultureInfo.InvariantCulture);
        var stream = new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.Read | FileShare.Delete, RuntimeConstants.Unbuffered);
        var container = await world.Content.OpenAsync(stream, crc) ?? throw new InvalidDataException($"{path} is damaged.");
        await world.Content.PrepareAsync(container.Entries.Select(entry => entry.Name));
    }
}
