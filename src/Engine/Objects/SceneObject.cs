using System.Collections;
using Hidamari.Engine.Frames;

namespace Hidamari.Engine.Objects;

/// <summary>
/// A node of a scene with its components and children. A new object is loose: a template, or a tree under construction, written as
/// one nested expression. It comes to life when it is placed in a scene or below an object that is in one.
/// </summary>
public sealed partial class SceneObject : EngineObject, IEnumerable
{
    readonly List<Component> components = [];
    readonly List<SceneObject> children = [];
    bool active = true;
    int layer;

    public SceneObject(string name, Transform? transform = null)
    {
        Name = name;
        Transform = transform ?? new Transform();
        Attach(Transform);
    }

    public override string Name { get; set; }
    public Transform Transform { get; }
    public SceneObject? Parent { get; private set; }
    public IReadOnlyList<SceneObject> Children => children;
    public IReadOnlyList<Component> Components => components;

    /// <summary>None while the object is loose.</summary>
    public Scene? Scene { get; private set; }

    /// <summary>The object's own switch; see <see cref="IsActiveInTree"/>.</summary>
    public bool Active
    {
        get => active;
        set
        {
            if (active == value || IsDestroyed) return;
            active = value;
            Transform.ChildrenChanged(Parent);
            Refresh();
        }
    }

    /// <summary>In a scene and switched on with all its parents.</summary>
    public bool IsActiveInTree { get; private set; }

    /// <summary>A number by which cameras choose what they see. Children do not follow by themselves.</summary>
    public int Layer { get => layer; set => layer = value; }

    /// <summary>The place among the siblings; later ones are drawn above.</summary>
    public int SiblingIndex
    {
        get => Siblings?.IndexOf(this) ?? 0;
        set
        {
            if (Siblings is not { } siblings || !siblings.Remove(this)) return;
            siblings.Insert(Math.Clamp(value, 0, siblings.Count), this);
            Transform.ChildrenChanged(Parent);
        }
    }

    List<SceneObject>? Siblings => Parent?.children ?? Scene?.RootList;

    public T Add<T>(T component) where T : Component
    {
        if (component is ICompound && component.Object is { } own && own != this)
        {
            own.Place(this);
            return component;
        }
        Attach(component);
        if (IsActiveInTree) component.Sync();
        return component;
    }

    public T Add<T>() where T : Component, new() => Add(new T());

    /// <summary>For nested expressions: makes the other object the last child.</summary>
    public void Add(SceneObject child) => child.Place(this);

    public void Add(IEnumerable<SceneObject> more)
    {
        foreach (var child in more) Add(child);
    }

    void Attach(Component component)
    {
        if (component.Object != null) throw new InvalidOperationException($"{component} already belongs to an object.");
        component.Object = this;
        components.Add(component);
    }

    /// <summary>Below another object as its last child, or on top of a scene with none; keeps local values unless told otherwise.</summary>
    public SceneObject Place(SceneObject? parent, bool keepWorld = false)
    {
        if (parent?.IsWithin(this) == true) throw new InvalidOperationException($"{Name} cannot be placed below itself.");
        var world = keepWorld ? Transform.WorldMatrix : default;
        var old = Parent;
        Siblings?.Remove(this);
        Parent = parent;
        parent?.children.Add(this);
        if (parent == null) World.Current.Scenes.Active.RootList.Add(this);
        SetScene(parent != null ? parent.Scene : World.Current.Scenes.Active);
        Transform.Moved();
        if (keepWorld) Transform.WorldMatrix = world;
        Transform.ChildrenChanged(old);
        Transform.ChildrenChanged(parent);
        Refresh();
        return this;
    }

    /// <summary>Below another object, exactly where that one is.</summary>
    public SceneObject AddParentLocalReset(SceneObject? parent)
    {
        Place(parent);
        Transform.Reset();
        return this;
    }

    internal void PlaceIn(Scene scene)
    {
        Siblings?.Remove(this);
        Parent = null;
        scene.RootList.Add(this);
        SetScene(scene);
        Transform.Moved();
        Refresh();
    }

    void SetScene(Scene? scene)
    {
        if (Scene == scene) return;
        Scene = scene;
        foreach (var child in children) child.SetScene(scene);
    }

    /// <summary>Carries a change of the switches into the tree; callbacks may change them again meanwhile.</summary>
    internal void Refresh()
    {
        var now = active && !IsDestroyed && (Parent?.IsActiveInTree ?? Scene != null);
        if (now == IsActiveInTree) return;
        IsActiveInTree = now;
        for (var i = 0; i < components.Count && IsActiveInTree == now; i++) components[i].Sync();
        for (var i = 0; i < children.Count && IsActiveInTree == now; i++) children[i].Refresh();
    }

    /// <summary>A loose copy of the whole tree, "(Clone)" on its name; it comes to life when it is placed.</summary>
    public SceneObject Copy() => Cloning.Copy(this);

    /// <summary>A copy as the last child of a parent, alive at once.</summary>
    public SceneObject CopyInto(SceneObject? parent) => Copy().Place(parent);

    /// <summary>Goes at the end of the frame, with all below it.</summary>
    public void Destroy()
    {
        if (IsDestroyed) return;
        if (World.CurrentOrNone is { } world) world.Destruction.Add(DestroyNow);
        else DestroyNow();
    }

    public void DestroyNow()
    {
        if (IsDestroyed) return;
        var parent = Parent;
        Siblings?.Remove(this);
        MarkDestroyed();
        Transform.ChildrenChanged(parent);
    }

    /// <summary>The object or one above it is just being destroyed: its components are switched off for good.</summary>
    public bool IsEnding => ending || Parent is { IsEnding: true };

    bool ending;

    void MarkDestroyed()
    {
        ending = true;
        active = false;
        Refresh();
        while (children.Count > 0)
        {
            var child = children[^1];
            children.RemoveAt(children.Count - 1);
            child.MarkDestroyed();
        }
        for (var i = components.Count - 1; i >= 0; i--) components[i].MarkDestroyed();
        IsDestroyed = true;
    }

    internal void DestroyComponent(Component component)
    {
        if (component == Transform) throw new InvalidOperationException("The transform stays as long as its object.");
        World.Current.Destruction.Add(() =>
        {
            if (!components.Remove(component)) return;
            component.Enabled = false;
            component.MarkDestroyed();
        });
    }

    IEnumerator IEnumerable.GetEnumerator() => children.GetEnumerator();
}
