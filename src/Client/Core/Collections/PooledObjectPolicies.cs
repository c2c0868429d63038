using Hidamari.Client.Core.Exceptions;

namespace Hidamari.Client.Core.Collections;

/// <summary>What a pool does with its items.</summary>
public interface IPooledObjectPolicy<TObject>
{
    /// <summary>A new item, ready to be stored.</summary>
    TObject Create();
    void Destroy(TObject item);

    /// <summary>Makes a stored item ready for use.</summary>
    void Get(TObject item);

    /// <summary>Makes a used item ready to be stored again.</summary>
    void Return(TObject item);
}

/// <summary>Copies of a template that are shown and hidden instead of made and destroyed.</summary>
public class TemplatePooledObjectPolicy<TObject> : IPooledObjectPolicy<TObject> where TObject : Component
{
    /// <param name="parent">Where the copies lie; with none, on top of the scene that is open.</param>
    public TemplatePooledObjectPolicy(TObject template, SceneObject? parent = null)
    {
        Throw.IfArgumentIsNull(template, nameof(template));
        (Template, Parent) = (template, parent);
    }

    protected TObject Template { get; }
    protected SceneObject? Parent { get; }

    public virtual TObject Create()
    {
        var copy = Template.Object.Copy();
        copy.Active = false;
        copy.Place(Parent);
        return copy.Get<TObject>()!;
    }

    public virtual void Destroy(TObject item) => item.Object.Destroy();
    public virtual void Get(TObject item) => item.Object.Active = true;
    public virtual void Return(TObject item) => item.Object.Active = false;
}
