/*
 * Collects from the recipes found by reflection the list of parts that make up a pack, each with a
 * key and a way to make it. Find walks the assemblies and the Add methods turn recipes into parts;
 * pictures of an atlas wait in a list until AddAtlases groups them. Keys come in two steps: the
 * first needs no drawing, the second describes what was drawn, so a changed recipe with an
 * unchanged result need not be stored again. The lists only grow, so one finder serves one call of
 * Find.
 */
using System.Reflection;
using Hidamari.Client.Assets;
using Hidamari.Client.Ui.Kit;
using Hidamari.Engine.Containers;
using Hidamari.Engine.Skeletons;

namespace Hidamari.ContentPack.Building;

/// <summary>Finds every recipe of the given assemblies and says which files they make. Mistakes are collected, not thrown.</summary>
sealed class PartFinder
{
    /// <summary>What is seen before there is any content from the server: the title, the buttons and frames of the first dialogs.</summary>
    static readonly HashSet<string> shippedAtlases = [Sprites.Atlas, TitleSprites.Atlas, TitleSprites.LoadingAtlas];

    readonly Action<string> mistake;
    readonly CodeFingerprint code = new();
    readonly KeptPictures kept;

    public KeptPictures Kept => kept;

    /// <summary>With another way to store things, all that is stored is made anew.</summary>
    readonly string storing;

    readonly List<PackPart> parts = [];
    readonly List<(Picture Picture, string Key)> atlasPictures = [];

    public PartFinder(PackFolder folder, Action<string> mistake)
    {
        this.mistake = mistake;
        kept = new(folder.Drawn, code);
        FigureRecipe.Keeper.Value = kept.Store;
        // Fingerprints of the four types that shape the stored bytes; Key puts them in front of
        // its texts, so a change in one of them alters the keys of all parts.
        storing = string.Join(' ', new[] { typeof(ContainerWriter), typeof(SkeletonFormat), typeof(Painted), typeof(AtlasPacker) }.Select(code.Of));
    }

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
        // Comes after the last recipe, since an atlas needs all its pictures, and before the
        // search for duplicates, since atlases are parts too.
        AddAtlases();
        foreach (var twice in parts.GroupBy(part => part.ProjectPath).Where(group => group.Count() > 1))
            mistake($"{twice.Key} has {twice.Count()} recipes.");
        // Of several recipes for one path the first found stays; ordinal order does not depend on
        // the culture of the machine.
        return [.. parts.DistinctBy(part => part.ProjectPath).OrderBy(part => part.ProjectPath, StringComparer.Ordinal)];
    }

    void Each<T>(object family, Func<IEnumerable<T>> list, Action<T, string> add)
    {
        try
        {
            // The fingerprint of the family goes into the keys of its recipes. A list that fails
            // halfway keeps the recipes before the failure, because they are added while it is
            // read.
            var key = code.Of(family.GetType());
            foreach (var recipe in list()) add(recipe, key);
        }
        catch (Exception e) { mistake($"{family.GetType().Name} cannot list its recipes: {e}"); }
    }

    /// <summary>
    /// Joins the texts by line breaks, hashes them and writes 32 hexadecimal digits; the order of
    /// the texts counts, so callers must pass them in a stable one.
    /// </summary>
    string Key(params IEnumerable<string> texts) => Painting.Describe(string.Join('\n', texts.Prepend(storing))).ToString("x32");

    /// <summary>
    /// What changes the entry of a picture even when its drawing stays the same, such as the pivot;
    /// therefore it is in both keys.
    /// </summary>
    static string Place(Picture picture) => $"{picture.Path} {picture.Pivot} {picture.Border} {picture.PixelsPerUnit} {picture.IsTile}";

    void Add(Picture picture, string code)
    {
        var key = Key(code, Place(picture), picture.Version);
        if (picture.Atlas != null)
        {
            atlasPictures.Add((picture, key));
            return;
        }
        var path = $"{AssetTargetFactory.AssetDirectory}/{picture.Path}.png";
        parts.Add(new(path, key, name =>
        {
            var painting = picture.Draw();
            // This key holds the painting itself: if new code still draws the same, whoever keeps
            // the file compares it and skips the second function, which paints and packs.
            return new(Key(name, Place(picture), this.code.Of(painting)), () => PackPart.Container(to =>
            {
                var texture = Painted.Paint(picture.Path, painting);
                to.AddPicture(path, name, texture.Width, texture.Height, texture.Pixels, AtlasPacker.Place(picture, new(0, 0, texture.Width, texture.Height)), picture.IsTile ? PixelPacking.Exact : Painted.Packing(texture));
            }));
        }));
    }

    void AddAtlases()
    {
        foreach (var atlas in atlasPictures.GroupBy(one => one.Picture.Atlas!))
        {
            foreach (var twice in atlas.GroupBy(one => one.Picture.Path).Where(group => group.Count() > 1))
                mistake($"{atlas.Key} has {twice.Count()} sprites named {twice.Key}.");
            // Sorted so that the order of discovery alone changes neither the key nor the atlas.
            var sorted = atlas.DistinctBy(one => one.Picture.Path).OrderBy(one => one.Picture.Path, StringComparer.Ordinal).ToArray();
            Picture[] pictures = [.. sorted.Select(one => one.Picture)];
            var path = $"{AssetTargetFactory.AssetDirectory}/{atlas.Key}{AssetTargetFactory.AtlasExtension}";
            parts.Add(new(path, Key(sorted.Select(one => one.Key)), name =>
            {
                var paintings = OfAll(pictures, i => pictures[i].Draw());
                return new(Key(pictures.Select((picture, i) => $"{Place(picture)} {code.Of(paintings[i])}").Prepend(name)), () => PackPart.Container(to =>
                    to.AddAtlas(path, name, AtlasPacker.Pack(OfAll(pictures, i => (pictures[i], kept.Get(pictures[i].Path, paintings[i])))))));
            })
            {
                Sprites = [.. pictures.Select(picture => picture.Path)], Shipped = shippedAtlases.Contains(atlas.Key),
            });
        }
    }

    /// <summary>On all cores; what goes wrong names its picture.</summary>
    static T[] OfAll<T>(Picture[] pictures, Func<int, T> make)
    {
        // Each turn writes only its own slot, so no lock is needed, and a failure does not stop
        // the others: the exception at the end holds all of them in picture order.
        var results = new T[pictures.Length];
        var failures = new Exception?[pictures.Length];
        Parallel.For(0, pictures.Length, i =>
        {
            try { results[i] = make(i); }
            catch (Exception e) { failures[i] = new InvalidDataException($"{pictures[i].Path}: {e.Message}", e); }
        });
        return failures.OfType<Exception>().ToArray() is { Length: > 0 } failed ? throw new AggregateException(failed) : results;
    }

    void Add(Doll doll, string _)
    {
        var path = $"{AssetTargetFactory.AssetDirectory}/{doll.Path}{AssetTargetFactory.TemplateExtension}";
        // The key follows the figure and not the family, so the key passed in is ignored. Baking
        // happens already for the second key, which describes the baked data.
        parts.Add(new(path, Key(code.Of(doll.Figure), doll.Path, $"{doll.Packing}"), name =>
        {
            var (data, pixels) = doll.Figure.Bake();
            return new(Key(name, $"{doll.Packing} {SkeletonFormat.Describe(data, pixels)}"), () => PackPart.Container(to =>
                to.Add(path, name, EntryKinds.Skeleton, SkeletonFormat.Write(data, pixels, doll.Packing))) with
                {
                    Names = [.. data.Motions.Select(motion => motion.Name), .. data.Borrowed.Keys],
                });
        }) { Shipped = doll.Shipped });
    }

    /// <summary>
    /// Raw files give null as their second key, so a changed first key always makes them again.
    /// </summary>
    void Add(PackFile file, string code) =>
        parts.Add(file.IsPartOfScenes ? Content(file, code) : new PackPart($"{BundleConstant.RawAssetDirectoryPath}/{file.Path}", Key(code, file.Path, file.Version), _ => new(null, () => new(file.Make(kept), file.Names))) { Shipped = file.Shipped });

    PackPart Content(PackFile file, string code)
    {
        var path = $"{AssetTargetFactory.AssetDirectory}/{file.Path}";
        return PackPart.Container(path, Key(code, file.Path, file.Version), (to, name) => to.Add(path, name, EntryKinds.Bytes, file.Make(kept)));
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
