/*
 * Builds small packs in a temporary folder and checks them as the client would read them. The
 * nested recipes are found by PackBuilder through this assembly and take their content from static
 * lists, which the constructor refills before each test and a test edits between two builds. Each
 * piece made is noted in a bag, which tells what a build made anew and what it took from earlier
 * work. The tests cover reading, rebuilding, mending, other cultures and mistakes.
 */
using Hidamari.Client.Assets;
using Hidamari.Client.Assets.Sevrane.Catalogs;
using Hidamari.Client.Assets.Sevrane.Streams;
using Hidamari.ContentPack.Building;
using Hidamari.ContentPack.Recipes;
using Hidamari.Engine.Containers;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Objects;
using Hidamari.Game.Startup.Content;
using SkiaSharp;
using System.Collections.Concurrent;
using System.Globalization;
using System.Security.Cryptography;
using System.Text;

namespace Hidamari.ContentPack.Tests.Building;

public sealed class PackBuilderTests : IDisposable
{
    /// <summary>What the recipes below make; a test changes it between two runs as a developer changes code.</summary>
    static readonly List<(string Path, string? Atlas, string Version, string Shows)> pictures = [];
    /// <summary>
    /// Static, since the builder creates the recipes and a test can't hand them anything. This
    /// works because xUnit runs the tests of one class one after another.
    /// </summary>
    static readonly List<(string Path, string Version)> files = [];
    static readonly List<(string Name, string[] Needs)> scenes = [];
    /// <summary>
    /// Takes additions from several threads at once but keeps no order, so tests count or sort it.
    /// </summary>
    static readonly ConcurrentBag<string> made = [];

    sealed class TestPictures : IPictures
    {
        /// <summary>
        /// Works in two stages: the description comes from path and Shows, and only the inner
        /// function draws and notes the path. A new Version with the same Shows thus gives the same
        /// description, and the builder can keep the old drawing.
        /// </summary>
        public IEnumerable<Picture> Pictures => pictures.Select(one => new Picture(one.Path, () => new(Painting.Describe(one.Path + one.Shows), () =>
        {
            made.Add(one.Path);
            if (one.Shows == "nothing") throw new InvalidOperationException("no paper");
            var bitmap = new SKBitmap(new SKImageInfo(8, 4, SKColorType.Rgba8888, SKAlphaType.Premul));
            // The colour follows from the lengths alone: "ok" gives 140,000, and with Shows "more"
            // 140,032. Texts of equal length would look alike.
            bitmap.Erase(new SKColor((uint)(0xff000000 | (one.Path.Length * 70_000 + one.Shows.Length * 8))));
            return bitmap;
        })) { Atlas = one.Atlas, Version = one.Version, PixelsPerUnit = 2 });
    }

    sealed class TestFiles : IFiles
    {
        public IEnumerable<PackFile> Files => files.Select(one => new PackFile(one.Path, () =>
        {
            made.Add(one.Path);
            // The leading 1 lets a test recognise an unscrambled file. The number is formatted by
            // the current culture on purpose: "-0.5" would become "-0,5" in German unless the
            // builder sets the culture itself.
            return [1, .. Encoding.UTF8.GetBytes($"{-.5f - one.Version.Length}")];
        }) { Version = one.Version });
    }

    /// <summary>
    /// Reads just the first entry of the list, so tests replace that entry instead of adding
    /// others.
    /// </summary>
    sealed class TestScene : ISceneLayout
    {
        public string Name => scenes[0].Name;
        public IEnumerable<string> Needs => scenes[0].Needs;
        public void Build(Scene scene) { }
    }

    readonly string folder = Directory.CreateTempSubdirectory("pack").FullName;
    readonly World world = new();

    /// <summary>
    /// Order matters: tests reach "ok" as pictures[3] and Terms.txt as files[1].
    /// </summary>
    public PackBuilderTests()
    {
        pictures.Clear();
        pictures.AddRange([("Images/Fields/soup", null, "", ""), ("Images/title", null, "", ""), ("Images/title__en", null, "", "words"), ("ok", "Images/Marks", "", ""), ("no", "Images/Marks", "", "")]);
        files.Clear();
        files.AddRange([("Sounds/Se/se_main.acb", ""), ("Terms.txt", "")]);
        scenes.Clear();
        scenes.Add(("GardenScene", ["Images/title", "ok"]));
        made.Clear();
    }

    public void Dispose()
    {
        // Goes first, since a file that the world may still hold open can't be deleted on some
        // systems.
        world.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    string Build(string? into = null)
    {
        // Afterwards the bag speaks of this one build only.
        made.Clear();
        // GetResult throws the builder's own exception rather than an AggregateException, which
        // Assert.Throws wouldn't accept for PackMistakesException.
        return new PackBuilder(into ?? folder) { Assemblies = [typeof(PackBuilderTests).Assembly], Week = new(2026, 12, 21) }.RunAsync().GetAwaiter().GetResult().Version;
    }

    /// <summary>
    /// Relative paths in a fixed order make two folders comparable, and a file too many or too few
    /// shows as well as a changed one.
    /// </summary>
    static IEnumerable<(string Path, string Hash)> Contents(string folder) => Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories).Order(StringComparer.Ordinal)
        .Select(file => (Path.GetRelativePath(folder, file), Convert.ToHexString(SHA256.HashData(File.ReadAllBytes(file)))));

    string Assets(string version) => Path.Combine(folder, version, "iOS", "Assets");

    Catalog ReadCatalog(string version)
    {
        using var stream = new AssetEncodeStreamFactory().CreateCatalogStream(File.OpenRead(Path.Combine(Assets(version), "catalog.asset")));
        var plain = new MemoryStream();
        stream.CopyTo(plain);
        return Catalog.FromJson(plain.ToArray())!;
    }

    Stream Open(string version, CatalogItem item) => new AssetEncodeStreamFactory().CreateAssetStream(
        File.OpenRead(Path.Combine(Assets(version), item.IsBundle ? "AssetBundles" : "RawAssets", item.FileName)), EncryptionInfo.Of(item));

    [Fact]
    public void The_client_reads_what_the_builder_publishes()
    {
        var version = Build();
        Assert.Equal(version, File.ReadAllText(Path.Combine(folder, "current")));
        var items = ReadCatalog(version).Items.ToDictionary(item => item.LoadPath);
        Assert.Equal(
            ["GardenScene", "GardenScene__en", "Images/Fields/soup", "Images/Marks", "Images/title", "Images/title__en", "MasterData", "MasterData__en", "Sounds/Se/se_main", "Terms"],
            items.Keys.Order(StringComparer.Ordinal));
        // The scene asks for "ok", but a picture in an atlas is no item of its own, so the atlas
        // is what it depends on.
        Assert.Equal(["Images/title", "Images/Marks"], items["GardenScene"].Dependencies!);
        // The English scene takes the English title where there is one and shares the atlas, which
        // has no variant.
        Assert.Equal(["Images/title__en", "Images/Marks"], items["GardenScene__en"].Dependencies!);
        Assert.Equal(["GardenScene", "GardenScene__en", "Images/Fields/soup", "Images/Marks", "Sounds/Se/se_main"],
            items.Values.Where(item => item.DownloadStep == 1).Select(item => item.LoadPath).Order(StringComparer.Ordinal));

        using var atlasFile = Open(version, items["Images/Marks"]);
        var container = world.RunUntil(world.Content.OpenAsync(atlasFile, items["Images/Marks"].Crc))!;
        var atlas = (SpriteAtlas)world.RunUntil(world.Content.TakeAsync(container, items["Images/Marks"].AssetPath, typeof(SpriteAtlas)))!;
        var no = atlas.Find("no")!;
        Assert.Equal((8f, 4f, 2f), (no.Source.Width, no.Source.Height, no.PixelsPerUnit));
        // Looks at the alpha of the sprite's first pixel, four bytes to a pixel. At (10, 2) in a
        // texture 64 wide that is (2 * 64 + 10) * 4 + 3 = 555.
        Assert.Equal(255, no.Texture.CopyPixels()![((int)no.Source.Y * no.Texture.Width + (int)no.Source.X) * 4 + 3]);

        // Read without the decoding stream: sounds must lie in the pack as they are.
        using var sound = File.OpenRead(Path.Combine(Assets(version), "RawAssets", items["Sounds/Se/se_main"].FileName));
        Assert.Equal(1, sound.ReadByte());
    }

    [Fact]
    public void Only_what_changed_is_made_again_and_the_old_version_stays()
    {
        var first = Build();
        // Five pictures and two files.
        Assert.Equal(7, made.Count);
        Assert.Equal(first, Build());
        Assert.Empty(made);
        // An empty folder has nothing to reuse, yet gives the same version, so the version follows
        // from content and not from history.
        Assert.Equal(first, Build(Path.Combine(folder, "elsewhere")));

        // Changed code that draws the same as before.
        for (var i = 0; i < pictures.Count; i++) pictures[i] = pictures[i] with { Version = "2" };
        Assert.Equal(first, Build());
        Assert.Empty(made);

        pictures[3] = pictures[3] with { Version = "3", Shows = "more" };
        files[1] = files[1] with { Version = "22" };
        var second = Build();
        // "no" shares the atlas with "ok" but isn't drawn again; its kept picture goes into the
        // new atlas.
        Assert.Equal(["Terms.txt", "ok"], made.Order(StringComparer.Ordinal));
        Assert.NotEqual(first, second);

        // Built step by step or from nothing, each file is the same.
        var fresh = Path.Combine(folder, "fresh");
        Assert.Equal(second, Build(fresh));
        string[] parts = [second, "shipped"];
        Assert.Equal(parts.SelectMany(part => Contents(Path.Combine(fresh, part))), parts.SelectMany(part => Contents(Path.Combine(folder, part))));

        var (old, now) = (ReadCatalog(first).Items, ReadCatalog(second).Items);
        // Compares by versioned file name, so clients fetch only these two again.
        Assert.Equal(["Images/Marks", "Terms"], now.ExceptBy(old.Select(item => item.VersionedFileName), item => item.VersionedFileName).Select(item => item.LoadPath));
        // Opening fails if the second build removed or replaced a file of the first version.
        Assert.All(old, item => Open(first, item).Dispose());
    }

    /// <summary>What a power cut soon after the first start leaves behind, and a disk that loses a bit.</summary>
    [Fact]
    public void A_damaged_pack_mends_itself_and_a_whole_one_needs_no_room()
    {
        Build();
        // Hides the static list of the same name within this test.
        string[] files = [.. Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories).Where(file => Path.GetFileName(file) != "lock")];
        // Kept pictures are mended when they are needed.
        IEnumerable<(string Path, string Hash)> Finished() => Contents(folder).Where(file => !file.Path.Contains("drawn"));
        var whole = Finished().ToArray();
        var written = files.Where(file => !file.Contains("drawn")).Select(file => (file, File.GetLastWriteTimeUtc(file))).ToArray();
        Build();
        // Equal write times show that a build over a whole pack rewrote none of the finished
        // files.
        Assert.Equal(written, written.Select(one => (one.file, File.GetLastWriteTimeUtc(one.file))));

        foreach (var file in files) File.WriteAllBytes(file, []);
        // The game opens all that lies among its own files, so what nobody knows any more must go.
        File.WriteAllBytes(Path.Combine(folder, "shipped", "older.container"), [1]);
        Build();
        Assert.Equal(whole, Finished());

        foreach (var file in files)
        {
            var bytes = File.ReadAllBytes(file);
            // An empty file has no bit to flip; kept pictures that the last build didn't need may
            // still be empty.
            if (bytes.Length == 0 || file.EndsWith("gaps.txt", StringComparison.Ordinal)) continue;
            // The length stays the same, so only a look at the content can find the damage.
            bytes[bytes.Length / 2] ^= 1;
            File.WriteAllBytes(file, bytes);
        }
        Build();
        Assert.Equal(whole, Finished());
    }

    [Fact]
    public void The_version_is_one_whatever_language_the_machine_speaks()
    {
        var version = Build();
        // These write minus signs, digits or decimal commas in their own way, which would show in
        // the text that TestFiles formats.
        foreach (var language in (string[])["sv-SE", "ar-SA", "de-DE"])
        {
            CultureInfo.CurrentCulture = new(language);
            Assert.Equal(version, Build(Path.Combine(folder, language)));
        }
    }

    [Fact]
    public void All_mistakes_are_told_at_once_and_nothing_is_published()
    {
        var good = Build();
        // A second picture for one path, a failure inside an atlas and one outside; with the
        // scene's missing need below, that makes four mistakes.
        pictures.AddRange([("Images/title", null, "", ""), ("torn", "Images/Marks", "", "nothing"), ("Images/Fields/burnt", null, "", "nothing")]);
        scenes[0] = ("GardenScene", ["Images/missing"]);
        var mistakes = Assert.Throws<PackMistakesException>(() => Build()).Mistakes;
        Assert.Equal(4, mistakes.Count);
        foreach (var part in (string[])["title.png has 2", "torn: no paper", "burnt: InvalidOperationException: no paper", "needs Images/missing"])
            Assert.Contains(mistakes, mistake => mistake.Contains(part));
        // The failed build must leave the pointer on the last good version, which clients go on
        // using.
        Assert.Equal(good, File.ReadAllText(Path.Combine(folder, "current")));
    }
}
