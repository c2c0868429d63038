using System.Text.RegularExpressions;

namespace Hidamari.Engine.Objects;

public sealed partial class SceneObject
{
    /// <summary>All below it, each before its own children, down to so many steps.</summary>
    public IEnumerable<SceneObject> EnumerateChildrenRecursively(int maxDepth = int.MaxValue)
    {
        ArgumentOutOfRangeException.ThrowIfLessThan(maxDepth, 1);
        return Walk(maxDepth);
    }

    IEnumerable<SceneObject> Walk(int depth)
    {
        if (depth == 0) yield break;
        foreach (var child in children)
        {
            yield return child;
            foreach (var below in child.Walk(depth - 1)) yield return below;
        }
    }

    /// <summary>
    /// The nearest object, itself included, whose name a regular expression fits, or none. "Table/Bowl" looks for the bowl from the
    /// table on.
    /// </summary>
    public SceneObject? DeepFind(string searchString)
    {
        var at = this;
        foreach (var pattern in searchString.Split('/'))
            if (pattern.Length > 0 && (at = at.Nearest(new Regex(pattern))) == null) return null;
        return at;
    }

    SceneObject? Nearest(Regex name)
    {
        var waiting = new Queue<SceneObject>([this]);
        while (waiting.TryDequeue(out var next))
        {
            if (name.IsMatch(next.Name)) return next;
            foreach (var child in next.children) waiting.Enqueue(child);
        }
        return null;
    }

    /// <summary>The last one first, at the end of the frame.</summary>
    public void DestroyChildren()
    {
        for (var i = children.Count - 1; i >= 0; i--) children[i].Destroy();
    }

    /// <summary>The children of its parent in their order; none at the top.</summary>
    public IEnumerable<SceneObject> GetSiblings(bool includeSelf = false) => Parent?.children.Where(child => includeSelf || child != this) ?? [];

    public void SetLayerRecursively(int layer)
    {
        Layer = layer;
        foreach (var child in children) child.SetLayerRecursively(layer);
    }
}
