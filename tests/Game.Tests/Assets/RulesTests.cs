/*
 * Holds the rules that content files and their names follow, without a host or client: how stored
 * bytes are scrambled and which stay plain, how project files become load paths with a download
 * step, and how built-in content is served. The first three tests call one class directly with
 * made-up input. The last one builds a small shipped folder and runs a manager on it inside its
 * own world.
 */
using Hidamari.Client.Assets;
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Assets.Sevrane.Catalogs;
using Hidamari.Client.Assets.Sevrane.Embedded;
using Hidamari.Client.Assets.Sevrane.Managers;
using Hidamari.Engine.Containers;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Graphics;

namespace Hidamari.Game.Tests.Assets;

public sealed class RulesTests
{
    [Fact]
    public async Task Scrambled_files_read_the_same_in_any_way()
    {
        // Long enough to reach past position 66,051, which the table below checks.
        var plain = new byte[70_000];
        new Random(1).NextBytes(plain);
        byte[] key1 = [.. Enumerable.Range(1, 32).Select(i => (byte)(i * 5))], key2 = [.. Enumerable.Range(1, 32).Select(i => (byte)(i * 11))];
        var stored = new MemoryStream();
        // Writes a copy, so that the plain bytes stay what the results are compared with even if
        // the stream changes its buffer.
        new EncryptStream(stored, key1, key2).Write([.. plain], 0, plain.Length);

        // The published files depend on this table: position 66,051 uses its first entry, 258 the third after it.
        foreach (var (position, entry) in ((int, int)[])[(0, 0), (255, 255), (256, 1), (257, 0), (258, 3), (66_051, 0)])
            Assert.Equal(plain[position] ^ key1[entry % 32] ^ key2[entry / 32], stored.GetBuffer()[position]);

        var stream = new EncryptStream(stored, key1, key2);
        var read = new byte[plain.Length];
        // Reads backwards in blocks of 777 bytes, so the key has to follow the position and not
        // the bytes read so far. The block length is odd, so starts alternate: 69,223 is read
        // asynchronously, 68,446 synchronously. The last block holds the remaining 70 bytes.
        for (var at = plain.Length; at > 0;)
        {
            var count = Math.Min(at, 777);
            stream.Position = at -= count;
            if (at % 2 == 0) stream.ReadExactly(read.AsSpan(at, count));
            else await stream.ReadExactlyAsync(read.AsMemory(at, count));
        }
        Assert.Equal(plain, read);
    }

    /// <summary>
    /// The folder name counts with its capital letter, and a bundle is scrambled even below
    /// "Sounds".
    /// </summary>
    [Theory]
    [InlineData("Sounds/x", false, true)]
    [InlineData("Movies/x", false, true)]
    [InlineData("sounds/x", false, false)]
    [InlineData("Sounds/x", true, false)]
    public void Only_sounds_and_movies_are_stored_plain(string loadPath, bool isBundle, bool isPlain)
    {
        var file = new MemoryStream();
        // Getting the very same stream back means that nothing was wrapped around it.
        Assert.Equal(isPlain, new AssetEncodeStreamFactory().CreateAssetStream(file, new("", loadPath, "f", 1, isBundle)) == file);
    }

    [Fact]
    public void Files_of_the_project_get_their_load_paths_and_steps()
    {
        string[] files =
        [
            "Assets/Application/AssetBundle/Images/Items/1.png", "Assets/Application/AssetBundle/Images/Fields/soup.png", "Assets/Application/AssetBundle/Images/x.png.meta",
            "Assets/Application/AssetBundle/Prefab/Spines/Main/103010001.template", "Assets/Application/AssetBundle/Prefab/Spines/Main/103030001.template",
            "Assets/Application/Scenes/AssetBundles/Field/MainFieldScene.scene", "Assets/Application/Scenes/AssetBundles/Samples/Sample1.scene",
            "Assets/Application/Fonts/round.ttf", "Assets/Application/Fonts/licence.txt", "RawAssets/Sounds/Se/se_main.acb", "RawAssets/MasterData.bin",
        ];
        // The list stands in for the disk: the factory asks for a folder and gets the paths below
        // it.
        var factory = new AssetTargetFactory(isBundleBuild: true, folder => files.Where(file => file.StartsWith(folder + "/")));
        // The number is the download step. The .meta file, the sample scene and the licence text
        // are left out; a scene keeps only its name, and a font keeps its extension.
        Assert.Equal(
            ["Images/Items/1 0", "Images/Fields/soup 1", "Prefab/Spines/Main/103010001 1", "Prefab/Spines/Main/103030001 0", "MainFieldScene 1", "round.ttf 1"],
            factory.CreateAssetTargetGroups().Select(group => $"{group.GetJoinedLoadPath()} {group.DownloadStep}"));
        // Raw files lose their top folder and their extension.
        Assert.Equal(["Sounds/Se/se_main 1", "MasterData 0"], factory.CreateRawAssetTargets().Select(target => $"{target.LoadPath} {target.DownloadStep}"));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Built_in_content_is_served_without_a_download(bool isPackaged)
    {
        using var world = new World();
        var folder = Directory.CreateTempSubdirectory("shipped").FullName;
        var file = new ContainerWriter().AddPicture("a", "Images/paw", 1, 1, [1, 2, 3, 4], new(new(0, 0, 1, 1), default, default, 1)).ToArray();
        // The picture's container is opened in the world before the manager exists, and no file
        // for it is put into the folder.
        world.RunUntil(world.Content.OpenAsync(new MemoryStream(file), ContainerWriter.Crc(file)));
        // The hash has to match the single byte written below. The folder "ro" comes from the
        // first two letters of "rows".
        var row = new CatalogItem { LoadPath = "Rows", VersionedFileName = "rows", Hash = RuntimeUtility.GetXxHash64([7]) };
        Directory.CreateDirectory(folder + "/Assets/ro");
        File.WriteAllBytes(folder + "/Assets/ro/rows", [7]);
        // "Images/paw" has only a load path here, since it is found in the open container and not
        // by a file name.
        File.WriteAllBytes(folder + "/EmbedVersion_catalog.asset", new Catalog { Items = [new() { LoadPath = "Images/paw" }, row] }.ToJson());

        using var manager = world.RunUntil(EmbedAssetManager.CreateAsync(new EmbedManagerAssetOperator(new(folder), isPackaged), new AssetReferenceCounter()));
        var loaded = new List<object?>();
        manager.Load<Sprite>("Images/paw", loaded.Add);
        manager.Load<Sprite>("Images/paw", loaded.Add);
        manager.LoadRaw("Rows", withData: true, raw => loaded.Add(raw.Data![0]));
        world.RunUntil(manager.WaitAsync());
        // Two loads of one picture share the same sprite.
        Assert.Same(loaded[0], loaded[1]);
        Assert.Equal((byte)7, loaded[2]);
        // One return more than there were loads must pass without an exception.
        for (var i = 0; i < 3; i++) manager.Unload("Images/paw");
        // An unknown name fails at the order itself, before any wait.
        Assert.Throws<CatalogItemNotFoundException>(() => manager.Load<Sprite>("Images/gone", _ => { }));
        Directory.Delete(folder, recursive: true);
    }
}
