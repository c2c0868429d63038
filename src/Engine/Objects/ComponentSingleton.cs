using System.Runtime.CompilerServices;
using Hidamari.Engine.Frames;

namespace Hidamari.Engine.Objects;

/// <summary>A component of which there is one, whichever scenes come and go. Another of its kind that wakes destroys its own object.</summary>
public abstract class ComponentSingleton<T> : Component where T : ComponentSingleton<T>, new()
{
    static readonly ConditionalWeakTable<World, T> instances = [];

    /// <summary>Found in the open scenes, or else made.</summary>
    public static T Instance
    {
        get
        {
            var world = World.Current;
            if (instances.TryGetValue(world, out var known) && known.Exists()) return known;
            if (world.Scenes.Find<T>() is { } found)
            {
                instances.AddOrUpdate(world, found);
                return found;
            }
            var made = new T();
            world.Scenes.Kept.Add(new SceneObject($"{typeof(T).FullName} (Singleton)") { made });
            return made;
        }
    }

    protected bool IsInstance => instances.TryGetValue(World, out var first) && first == this;

    protected override void OnWake()
    {
        if (IsInstance) return;
        if (instances.TryGetValue(World, out var first) && first.Exists())
        {
            Object.Destroy();
            return;
        }
        instances.AddOrUpdate(World, (T)this);
        OnInstantiate();
        if (Object.Parent == null && Object.Scene != World.Scenes.Kept) World.Scenes.Kept.Add(Object);
    }

    /// <summary>Once, on the one that stays.</summary>
    protected virtual void OnInstantiate() { }
}
