using System.IO.Hashing;
using System.Reflection;
using System.Text;
using Hidamari.ContentPack.Recipes;
using Hidamari.Engine.Containers;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Skeletons;
using Hidamari.Game.Assets;
using Hidamari.Game.Ui.Kit;

namespace Hidamari.ContentPack.Building;

/// <summary>Finds every recipe of the given assemblies and says which files they make. Mistakes are collected, not thrown.</summary>
sealed class PartFinder(DrawnPictures drawn, Action<string> mistake)
{
    /// <summary>What is seen before there is any content from the server: the title, the buttons and frames of the first dialogs.</summary>
    static readonly HashSet<string> shippedAtlases = [Sprites.Atlas, TitleSprites.Atlas];

    const int SmallestScene = 300_000;

    readonly CodeFingerprint code = new();
    readonly List<PackPart> parts = [];
    readonly List<(Picture Picture, string Key)> atlasPictures = [];

    /// <param name="more">Recipes that cannot be made without an argument.</param>
    public List<PackPart> Find(IEnumerable<Assembly> assemblies, IEnumerable<IFiles> more)
    {
        foreach (var assembly in assemblies)
        {
            foreach (var family in SceneLayouts.Find<IPictures>(assembly)) Each(family, () => family.Pictures, Add);
            foreach (var family in SceneLayouts.Find<IDolls>(assembly)) Each(family, () => family.Dolls, Add);
            foreach (var family in SceneLayouts.Find<IFiles>(assembly)) Each(family, () => family.Files, Add);
            foreach (var scene in SceneLayouts.Find<ISceneLayout>(assembly)) AddLayout(scene.Name, scene.Needs, isScene: true);
            foreach (var template in SceneLayouts.Find<ITemplateLayout>(assembly)) AddLayout(template.Name, template.Needs, isScene: false);
        }
        foreach (var family in more) Each(family, () => family.Files, Add);
        AddAtlases();
        foreach (var twice in parts.GroupBy(part => part.ProjectPath).Where(group => group.Count() > 1))
            mistake($"{twice.Key} has {twice.Count()} recipes.");
        return [.. parts.DistinctBy(part => part.ProjectPath).OrderBy(part => part.ProjectPath, StringComparer.Ordinal)];
    }

    void Each<T>(object family, Func<IEnumerable<T>> list, Action<T, string> add)
    {
        try
        {
            var key = code.Of(family.GetType());
            foreach (var recipe in list()) add(recipe, key);
        }
        catch (Exception e) { mistake($"{family.GetType().Name} cannot list its recipes: {e}"); }
    }

    /// <summary>With another way to store pictures, all that is stored is made anew.</summary>
    string Key(params string[] texts) => Convert.ToHexStringLower(XxHash128.Hash(Encoding.UTF8.GetBytes(string.Join('\n', [code.Of(typeof(ContainerWriter)), .. texts]))));

    void Add(Picture picture, string code)
    {
        var key = Key(code, picture.Path, picture.Version, $"{picture.Pivot} {picture.Border} {picture.PixelsPerUnit}");
        if (picture.Atlas != null)
        {
            atlasPictures.Add((picture, key));
            return;
        }
        var path = $"{AssetTargetFactory.AssetDirectory}/{picture.Path}.png";
        parts.Add(PackPart.Container(path, key, (to, name) =>
        {
            var texture = DrawnPictures.Draw(picture);
            to.AddPicture(path, name, texture.Width, texture.Height, texture.Pixels, AtlasPacker.Place(picture, new(0, 0, texture.Width, texture.Height)), picture.IsTile ? PixelPacking.Exact : Packing(texture));
        }));
    }

    /// <summary>Large pictures without holes are painted scenes, which pack well.</summary>
    static PixelPacking Packing(Texture picture)
    {
        if (picture.Width * picture.Height < SmallestScene) return PixelPacking.Exact;
        for (var i = 3; i < picture.Pixels!.Length; i += 4)
            if (picture.Pixels[i] < 255) return PixelPacking.Exact;
        return PixelPacking.Small;
    }

    void AddAtlases()
    {
        foreach (var atlas in atlasPictures.GroupBy(one => one.Picture.Atlas!))
        {
            foreach (var twice in atlas.GroupBy(one => one.Picture.Path).Where(group => group.Count() > 1))
                mistake($"{atlas.Key} has {twice.Count()} sprites named {twice.Key}.");
            (Picture Picture, string Key)[] pictures = [.. atlas.DistinctBy(one => one.Picture.Path).OrderBy(one => one.Picture.Path, StringComparer.Ordinal)];
            var path = $"{AssetTargetFactory.AssetDirectory}/{atlas.Key}{AssetTargetFactory.AtlasExtension}";
            parts.Add(PackPart.Container(path, Key([.. pictures.Select(one => one.Key)]), (to, name) =>
                to.AddAtlas(path, name, AtlasPacker.Pack(DrawAll(pictures)))) with
            {
                Sprites = [.. pictures.Select(one => one.Picture.Path)], Shipped = shippedAtlases.Contains(atlas.Key),
            });
        }
    }

    (Picture, Texture)[] DrawAll((Picture Picture, string Key)[] pictures)
    {
        var textures = new (Picture, Texture)[pictures.Length];
        var failures = new Exception?[pictures.Length];
        Parallel.For(0, pictures.Length, i =>
        {
            try { textures[i] = (pictures[i].Picture, drawn.Get(pictures[i].Picture, pictures[i].Key)); }
            catch (Exception e) { failures[i] = new InvalidDataException($"{pictures[i].Picture.Path}: {e.Message}", e); }
        });
        return failures.OfType<Exception>().ToArray() is { Length: > 0 } failed ? throw new AggregateException(failed) : textures;
    }

    void Add(Doll doll, string code)
    {
        var path = $"{AssetTargetFactory.AssetDirectory}/{doll.Path}{AssetTargetFactory.TemplateExtension}";
        parts.Add(new(path, Key(code, doll.Path, doll.Version), name =>
        {
            var bytes = doll.Bake();
            var skeleton = SkeletonFormat.Read(bytes);
            return new(new ContainerWriter().Add(path, name, EntryKinds.Skeleton, bytes).ToArray(), [.. skeleton.Motions.Select(motion => motion.Name), .. skeleton.Borrowed.Keys]);
        }) { Shipped = doll.Shipped });
    }

    void Add(PackFile file, string code) =>
        parts.Add(file.IsPartOfScenes ? Content(file, code) : new PackPart($"{BundleConstant.RawAssetDirectoryPath}/{file.Path}", Key(code, file.Path, file.Version), _ => new(file.Make(), file.Names)) { Shipped = file.Shipped });

    PackPart Content(PackFile file, string code)
    {
        var path = $"{AssetTargetFactory.AssetDirectory}/{file.Path}";
        return PackPart.Container(path, Key(code, file.Path, file.Version), (to, name) => to.Add(path, name, EntryKinds.Bytes, file.Make()));
    }

    void AddLayout(string layout, IEnumerable<string> needs, bool isScene)
    {
        string[] names = [.. needs];
        var path = isScene ? $"{AssetTargetFactory.SceneDirectory}/{layout}{AssetTargetFactory.SceneExtension}"
            : $"{AssetTargetFactory.AssetDirectory}/{layout}{AssetTargetFactory.TemplateExtension}";
        parts.Add(PackPart.Container(path, Key([layout, .. names]), (to, name) =>
        {
            if (isScene) to.AddScene(path, name, names);
            else to.AddTemplate(path, name, names);
        }) with { Needs = names });
    }
}
