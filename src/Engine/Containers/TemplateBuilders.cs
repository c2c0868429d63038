using Hidamari.Engine.Objects;

namespace Hidamari.Engine.Containers;

/// <summary>The code behind templates: either a whole tree by name, or a component around other content, such as a figure's rig.</summary>
public sealed class TemplateBuilders
{
    readonly Dictionary<string, Func<SceneObject>> byName = [];
    readonly Dictionary<Type, Func<IReadOnlyList<object>, SceneObject>> byComponent = [];

    /// <summary>The template of that name is this tree. Its pictures are ready when it is built.</summary>
    public void Register(string name, Func<SceneObject> build) => byName[name] = build;

    /// <summary>
    /// Whoever asks for this component at a path gets it from a tree that is made around what the path holds: for a skeleton its data
    /// and textures.
    /// </summary>
    public void Register<T>(Func<IReadOnlyList<object>, SceneObject> build) where T : Component => byComponent[typeof(T)] = build;

    internal SceneObject? Build(string name, Type component, IReadOnlyList<object> parts)
    {
        if (byName.TryGetValue(name, out var whole)) return whole();
        return byComponent.TryGetValue(component, out var around) ? around(parts) : null;
    }
}
