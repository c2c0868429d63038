namespace Hidamari.ContentPack.Recipes;

/// <summary>A file that the game reads as it is: a sheet of sounds, a movie, master data, a text.</summary>
/// <param name="Path">What the game asks for, with an extension that it leaves out, such as "Sounds/Bgm/bgm_main.acb".</param>
/// <param name="Make">Called on a worker thread; must give the same bytes each time.</param>
public sealed record PackFile(string Path, Func<FilmPacker, byte[]> Make)
{
    public PackFile(string path, Func<byte[]> make) : this(path, _ => make()) { }

    /// <summary>Comes with the program instead of the catalog, for what is heard or read before there is any content.</summary>
    public bool Shipped { get; init; }

    /// <summary>Scenes written in code name it among their needs and find its bytes ready when they are built.</summary>
    public bool IsPartOfScenes { get; init; }

    /// <summary>Names inside that rows of the game use, such as the cues of a sheet; the builder checks the rows against them.</summary>
    public IReadOnlyList<string> Names { get; init; } = [];

    /// <summary>Anything the bytes depend on besides the code and the embedded files beside it, so that the builder knows when to make them anew.</summary>
    public string Version { get; init; } = "";
}

/// <summary>A family of files, found by the pack builder like <see cref="IPictures"/>.</summary>
public interface IFiles
{
    IEnumerable<PackFile> Files { get; }
}
