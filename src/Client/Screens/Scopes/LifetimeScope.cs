using Autofac;

namespace Hidamari.Client.Screens.Scopes;

/// <summary>
/// The services of a part of the game, as a component of that part. It is built on demand, never by waking, and finds its parent at
/// that moment. Everything that it made ends with the component.
/// </summary>
public abstract class LifetimeScope : Component
{
    ILifetimeScope? container;

    public ILifetimeScope Container => container ?? throw new InvalidOperationException($"The scope of {Name} is not built yet.");

    public bool IsBuilt => container != null;

    /// <summary>The kind of scope above this one; none stands for the root of the program.</summary>
    protected virtual Type? ParentScope => null;

    /// <summary>The trees whose components receive services.</summary>
    protected virtual IEnumerable<SceneObject> InjectedObjects => [Object];

    protected virtual void Configure(ContainerBuilder builder) { }

    public void Build() => Build(ParentScope is { } kind ? Find(kind).Container : ProjectLifetimeScope.Container);

    /// <summary>Below a scope that the caller knows.</summary>
    public void Build(ILifetimeScope parent)
    {
        if (container != null) throw new InvalidOperationException($"The scope of {Name} is already built.");
        container = parent.BeginLifetimeScope(Configure);
        Own(container);
        foreach (var root in InjectedObjects.ToArray()) container.InjectTree(root, this);
    }

    LifetimeScope Find(Type kind) =>
        World.Scenes.All<LifetimeScope>(includeInactive: true).Find(scope => scope != this && scope.IsBuilt && kind.IsInstanceOfType(scope))
        ?? throw new InvalidOperationException($"{Name} needs a {kind.Name}, which is not there.");
}
