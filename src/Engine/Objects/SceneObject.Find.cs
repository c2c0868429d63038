using System.Diagnostics.CodeAnalysis;

namespace Hidamari.Engine.Objects;

public sealed partial class SceneObject
{
    /// <summary>The first component of the type or interface, or none.</summary>
    public T? Get<T>() where T : class
    {
        foreach (var component in components)
            if (component is T found) return found;
        return null;
    }

    public bool TryGet<T>([NotNullWhen(true)] out T? found) where T : class => (found = Get<T>()) != null;

    public T GetOrAdd<T>() where T : Component, new() => Get<T>() ?? Add<T>();

    /// <summary>On the object itself or below it, depth first.</summary>
    public T? GetBelow<T>(bool includeInactive = false) where T : class
    {
        if (!includeInactive && Scene != null && !IsActiveInTree) return null;
        if (Get<T>() is { } own) return own;
        foreach (var child in children)
            if (child.GetBelow<T>(includeInactive) is { } found) return found;
        return null;
    }

    /// <summary>On the object itself and above it.</summary>
    public T? GetAbove<T>() where T : class
    {
        for (var at = this; at != null; at = at.Parent)
            if (at.Get<T>() is { } found) return found;
        return null;
    }

    /// <summary>It is the other object, or lies somewhere below it.</summary>
    public bool IsWithin(SceneObject other)
    {
        for (var at = this; at != null; at = at.Parent)
            if (at == other) return true;
        return false;
    }

    /// <summary>All on the object itself and below it, depth first.</summary>
    public List<T> AllBelow<T>(bool includeInactive = false) where T : class
    {
        var found = new List<T>();
        Collect(found, includeInactive);
        return found;
    }

    /// <summary>All below it, without its own.</summary>
    public List<T> AllInChildren<T>(bool includeInactive = false) where T : class
    {
        var found = new List<T>();
        foreach (var child in children) child.Collect(found, includeInactive);
        return found;
    }

    /// <summary>All on its children themselves.</summary>
    public List<T> AllOnChildren<T>(bool includeInactive = false) where T : class =>
        [.. children.Where(child => includeInactive || child.Scene == null || child.IsActiveInTree).SelectMany(child => child.components).OfType<T>()];

    internal void Collect<T>(List<T> found, bool includeInactive) where T : class
    {
        if (!includeInactive && Scene != null && !IsActiveInTree) return;
        foreach (var component in components)
            if (component is T match) found.Add(match);
        foreach (var child in children) child.Collect(found, includeInactive);
    }

    /// <summary>The object at a path of names such as "Window/Title", or none.</summary>
    public SceneObject? Find(string path)
    {
        var at = this;
        foreach (var name in path.Split('/'))
        {
            at = at.children.Find(child => child.Name == name);
            if (at == null) return null;
        }
        return at;
    }
}
