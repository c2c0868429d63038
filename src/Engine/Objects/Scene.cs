using Hidamari.Engine.Frames;

namespace Hidamari.Engine.Objects;

/// <summary>A named set of root objects that come and go together.</summary>
public sealed class Scene
{
    internal Scene(World world, string name) => (World, Name) = (world, name);

    public World World { get; }
    public string Name { get; }

    /// <summary>False once the scene was unloaded.</summary>
    public bool IsValid { get; internal set; } = true;

    public IReadOnlyList<SceneObject> Roots => RootList;
    internal List<SceneObject> RootList { get; } = [];

    public void Add(SceneObject root) => root.PlaceIn(this);

    /// <summary>The first component of the type in all trees, inactive ones included on wish.</summary>
    public T? Find<T>(bool includeInactive = false) where T : class
    {
        foreach (var root in RootList)
            if (root.GetBelow<T>(includeInactive) is { } found) return found;
        return null;
    }

    internal void DestroyRoots()
    {
        while (RootList.Count > 0) RootList[^1].DestroyNow();
        IsValid = false;
    }
}
