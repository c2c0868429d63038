using Hidamari.Client.Assets;
using Hidamari.Engine.Containers;

namespace Hidamari.ContentPack.Building;

/// <summary>One file of the pack to be.</summary>
/// <param name="ProjectPath">Where the file would lie in the project; the rules of <see cref="AssetTargetFactory"/> start from it.</param>
/// <param name="Key">Changes whenever the file's content may change.</param>
/// <param name="Begin">Gets the name by which scenes and templates know it.</param>
sealed record PackPart(string ProjectPath, string Key, Func<string, PartDraft> Begin)
{
    public bool IsRaw => ProjectPath.StartsWith(BundleConstant.RawAssetDirectoryPath + "/", StringComparison.Ordinal);

    /// <summary>Names of what must be loaded with it.</summary>
    public IReadOnlyList<string> Needs { get; init; } = [];

    /// <summary>Sprites that can be named in place of the atlas.</summary>
    public IReadOnlyList<string> Sprites { get; init; } = [];

    /// <summary>Comes with the program, not through the catalog.</summary>
    public bool Shipped { get; init; }

    public static PackPart Container(string projectPath, string key, Action<ContainerWriter, string> write) => new(projectPath, key, name => new(null, () => Container(to => write(to, name))));

    public static PartFile Container(Action<ContainerWriter> write)
    {
        var writer = new ContainerWriter();
        write(writer);
        return new(writer.ToArray());
    }
}

/// <summary>A file that is known, but not made yet.</summary>
/// <param name="Contents">Changes only when the file does; none if it takes no time to make.</param>
sealed record PartDraft(string? Contents, Func<PartFile> Make);

/// <summary>The plain bytes of a file and the names inside that rows of the game may use: animations of a figure, cues of a sheet.</summary>
sealed record PartFile(byte[] Bytes, params IReadOnlyList<string> Names);
