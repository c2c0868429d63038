using Hidamari.Engine.Frames;

namespace Hidamari.Engine.Objects;

/// <summary>
/// The scenes that are open, side by side, and how each is built. A new scene is the last of the list; objects placed without a
/// parent land in the active one.
/// </summary>
public sealed class Scenes
{
    readonly World world;
    readonly List<Scene> open = [];
    readonly Dictionary<string, Action<Scene>> builders = [];
    Scene? active;

    internal Scenes(World world)
    {
        this.world = world;
        Kept = new Scene(world, "Kept");
    }

    public IReadOnlyList<Scene> Open => open;

    /// <summary>Objects here outlive every scene.</summary>
    public Scene Kept { get; }

    public Scene Active
    {
        get => active is { IsValid: true } ? active : open.Count > 0 ? open[^1] : Kept;
        set => active = value.IsValid ? value : throw new InvalidOperationException($"Scene {value.Name} is unloaded.");
    }

    /// <summary>Says how a scene of that name is built. The builder adds its root objects.</summary>
    public void Register(string name, Action<Scene> build) => builders[name] = build;

    public bool IsRegistered(string name) => builders.ContainsKey(name);

    public Scene? Find(string name) => open.Find(scene => scene.Name == name);

    /// <summary>Builds a scene beside the others, or alone: then all others go first. Its objects wake within the call's frame.</summary>
    public async Task<Scene> LoadAsync(string name, bool alone = false, CancellationToken token = default)
    {
        if (!builders.TryGetValue(name, out var build)) throw new ArgumentException($"There is no scene named {name}.", nameof(name));
        await world.Tasks.Until(static () => true, token);
        if (alone) DestroyOpen();
        var scene = new Scene(world, name);
        open.Add(scene);
        var before = active;
        active = scene;
        try { build(scene); }
        catch
        {
            Close(scene);
            throw;
        }
        finally { active = alone ? scene : before; }
        return scene;
    }

    /// <summary>Destroys a scene with all its objects at the end of the frame.</summary>
    public Task UnloadAsync(Scene scene)
    {
        var source = new TaskCompletionSource();
        world.Destruction.Add(() =>
        {
            Close(scene);
            source.SetResult();
        });
        return source.Task;
    }

    void Close(Scene scene)
    {
        scene.DestroyRoots();
        open.Remove(scene);
        if (active == scene) active = null;
    }

    void DestroyOpen()
    {
        while (open.Count > 0) Close(open[^1]);
    }

    internal void DestroyAll()
    {
        DestroyOpen();
        Kept.DestroyRoots();
    }

    /// <summary>The first component of the type in all open scenes, kept objects included.</summary>
    public T? Find<T>(bool includeInactive = false) where T : class
    {
        foreach (var scene in open)
            if (scene.Find<T>(includeInactive) is { } found) return found;
        return Kept.Find<T>(includeInactive);
    }

    public List<T> All<T>(bool includeInactive = false) where T : class
    {
        var found = new List<T>();
        foreach (var scene in open)
            foreach (var root in scene.RootList) root.Collect(found, includeInactive);
        foreach (var root in Kept.RootList) root.Collect(found, includeInactive);
        return found;
    }
}
