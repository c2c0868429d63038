using Hidamari.Engine.Frames;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Logging;
using Hidamari.Engine.Objects;
using Hidamari.Engine.Rendering;
using Hidamari.Engine.Skeletons;

namespace Hidamari.Engine.Containers;

/// <summary>
/// All containers that are open in one frame loop. What one of them needs from the others is found here by name. Belongs to the
/// loop's thread; decoding happens on workers.
/// </summary>
public sealed class ContentLibrary
{
    readonly World world;
    readonly Dictionary<string, List<(Container From, string Path)>> places = [];
    readonly List<(Container From, SpriteAtlas Atlas)> atlases = [];
    readonly Dictionary<(Container, string), SceneObject> templates = [];

    internal ContentLibrary(World world) => this.world = world;

    /// <summary>The names of all that is open.</summary>
    public IReadOnlyCollection<string> Open => places.Keys;

    /// <summary>Added to a name to find its variant in the language of the player; where there is none, the plain name serves.</summary>
    public string LanguageSuffix { get; set; } = "";

    /// <summary>How templates come to be that consist of code, or of code around other content.</summary>
    public TemplateBuilders Templates { get; } = new();

    /// <summary>None when the file is damaged. Whoever opens the container disposes it, and the stream after it.</summary>
    public async Task<Container?> OpenAsync(Stream stream, uint crc)
    {
        if (await world.Tasks.Outside(Container.OpenAsync(stream, crc)) is not { } container) return null;
        foreach (var entry in container.Entries)
        {
            if (!places.TryGetValue(entry.Name, out var list)) places[entry.Name] = list = [];
            list.Add((container, entry.Path));
        }
        container.Closed += () => Forget(container);
        return container;
    }

    void Forget(Container container)
    {
        foreach (var entry in container.Entries)
        {
            var list = places[entry.Name];
            list.RemoveAll(place => place.From == container);
            if (list.Count == 0) places.Remove(entry.Name);
            if (templates.Remove((container, entry.Path), out var template)) template.DestroyNow();
        }
        atlases.RemoveAll(known => known.From == container);
    }

    /// <summary>
    /// The object at a path of an open container, or none. A component, or a scene object, comes from the template at that path: it
    /// is built at the first request and lives as long as the container.
    /// </summary>
    public async Task<object?> TakeAsync(Container from, string path, Type type)
    {
        if (from.DecodeAsync(path) is not { } decoding) return null;
        var parts = await world.Tasks.Outside(decoding);
        Note(from, parts);
        if (Array.Find(parts, type.IsInstanceOfType) is { } found) return found;
        if (type != typeof(SceneObject) && !type.IsSubclassOf(typeof(Component))) return null;

        foreach (var needs in parts.OfType<Needs>()) await PrepareAsync(needs.Names);
        if (!templates.TryGetValue((from, path), out var template))
        {
            var name = from.Entries.First(entry => entry.Path == path).Name;
            if (Templates.Build(name, type, parts) is not { } built) return null;
            templates[(from, path)] = template = built;
        }
        return type == typeof(SceneObject) ? template : template.Components.FirstOrDefault(type.IsInstanceOfType);
    }

    /// <summary>The same by name, in whichever open container it is.</summary>
    public async Task<object?> TakeAsync(string name, Type type) => Place(name) is { } place ? await TakeAsync(place.From, place.Path, type) : null;

    /// <summary>Decodes what will be asked for without waiting. A missing name is only logged: a gap in a picture is better than no screen.</summary>
    public async Task PrepareAsync(IEnumerable<string> names)
    {
        var running = new List<(Container From, Task<object[]> Decoding)>();
        foreach (var name in names)
        {
            if (Place(name) is not { } place) Log.Warning($"No open content is named {name}.");
            else if (place.From.DecodeAsync(place.Path) is { } decoding) running.Add((place.From, decoding));
        }
        var faint = new List<Task>();
        foreach (var (from, decoding) in running)
        {
            var parts = await world.Tasks.Outside(decoding);
            Note(from, parts);
            // Out of sight for long: they are fetched again now, so that nobody sees it happen.
            faint.AddRange(parts.OfType<Texture>().Where(texture => texture.IsFaint).Select(DrawingAhead.Of(world).PrepareAsync));
        }
        await Task.WhenAll(faint);
    }

    /// <summary>For what is open and will be seen, but not at once: its first picture then takes no longer than others.</summary>
    public void PrepareDrawing(string name)
    {
        if (Place(name) is { } place && place.From.Ready(place.Path) is { } parts) PrepareDrawing(parts);
    }

    void PrepareDrawing(object[] parts)
    {
        foreach (var texture in parts.OfType<Texture>()) DrawingAhead.Of(world).PrepareAsync(texture).Forget();
    }

    void Note(Container from, object[] parts)
    {
        // Whoever is loaded comes soon, while a picture may hang in a room that nobody sees now.
        if (parts is [SkeletonData, ..]) PrepareDrawing(parts);
        foreach (var atlas in parts.OfType<SpriteAtlas>())
            if (!atlases.Exists(known => known.Atlas == atlas)) atlases.Add((from, atlas));
    }

    (Container From, string Path)? Place(string name) =>
        places.TryGetValue(name + LanguageSuffix, out var list) || places.TryGetValue(name, out list) ? list[^1] : null;

    /// <summary>What is open and decoded under that name, or none.</summary>
    public T? Find<T>(string name) where T : class =>
        Place(name) is { } place ? place.From.Ready(place.Path)?.OfType<T>().FirstOrDefault() : null;

    /// <summary>A picture of its own, or one of any open atlas; none when nothing of that name is ready.</summary>
    public Sprite? Sprite(string name)
    {
        if (Find<Sprite>(name) is { } single) return single;
        for (var i = atlases.Count - 1; i >= 0; i--)
            if ((atlases[i].Atlas.Find(name + LanguageSuffix) ?? atlases[i].Atlas.Find(name)) is { } sprite) return sprite;
        return null;
    }

    /// <summary>Gets a scene's pictures ready and builds it. The path is that of its entry in an open container.</summary>
    public async Task<Scene> LoadSceneAsync(string path, bool alone = false)
    {
        foreach (var list in places.Values)
        {
            foreach (var (from, at) in list)
            {
                if (at != path) continue;
                if (await world.Tasks.Outside(from.DecodeAsync(path)!) is [Needs needs]) await PrepareAsync(needs.Names);
                return await world.Scenes.LoadAsync(from.Entries.First(entry => entry.Path == path).Name, alone);
            }
        }
        throw new ArgumentException($"No open container holds the scene {path}.", nameof(path));
    }
}
