using Hidamari.Engine.Logging;

namespace Hidamari.Engine.Objects;

/// <summary>Joins a body and a part that brings joints of its own, such as a backpack with swinging straps.</summary>
public static class RigCombiner
{
    /// <summary>
    /// A copy of the body in the active scene. What lies below the part's joints hangs on the body's joints, and what is seen of the part
    /// lies directly below the body; both stay where they were. None when the body has no such joints.
    /// </summary>
    public static SceneObject? Instantiate(SceneObject baseObject, SceneObject addObject, string jointRootName, string meshRootName)
    {
        var body = baseObject.Copy();
        if (GetTargetTransformInChildren(body, jointRootName) is not { } joints) return null;
        var part = addObject.Copy().Place(joints, keepWorld: true);
        foreach (var piece in GetTransformInChildren(part, isChildOnly: false))
        {
            if (piece.Name == jointRootName)
                foreach (var child in GetTransformInChildren(piece)) child.Place(joints, keepWorld: true);
            if (piece.Name == meshRootName) piece.Place(body, keepWorld: true);
        }
        part.Active = false;
        part.Place(body, keepWorld: true);
        return body.Place(null);
    }

    /// <summary>The first object of that name, itself included, or none.</summary>
    public static SceneObject? GetTargetTransformInChildren(SceneObject target, string rootName)
    {
        var found = Array.Find(GetTransformInChildren(target, isChildOnly: false), piece => piece.Name == rootName);
        if (found == null) Log.Error($"指定されたRoot名のオブジェクトはありません。\nRoot名:{rootName}");
        return found;
    }

    /// <summary>The children, or the object itself and all below it. The list stays as it is while they are moved.</summary>
    public static SceneObject[] GetTransformInChildren(SceneObject target, bool isChildOnly = true) =>
        isChildOnly ? [.. target.Children] : [target, .. target.EnumerateChildrenRecursively()];
}
