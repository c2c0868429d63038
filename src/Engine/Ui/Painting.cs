using System.Numerics;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Objects;

namespace Hidamari.Engine.Ui;

/// <summary>A component that draws its element. The list's transform is set to the element's own units.</summary>
public interface IPainted
{
    /// <param name="alpha">The opacity that the groups around the element leave.</param>
    void Paint(DrawList list, float alpha);
}

/// <summary>A component that narrows what is seen of its element's children.</summary>
public interface IChildMask
{
    void Begin(DrawList list);
    void End(DrawList list);
}

/// <summary>Draws a tree of elements: each before its children, children in their order.</summary>
public static class Painting
{
    public static void Paint(SceneObject element, DrawList list, in Matrix3x2 toWindow, float alpha)
    {
        if (!element.Active) return;
        IChildMask? mask = null;
        // By index: the enumerators of so many elements would be rubbish in every frame.
        var (components, children) = (element.Components, element.Children);
        for (var i = 0; i < components.Count; i++)
        {
            if (components[i] is not CanvasGroup { Enabled: true } group) continue;
            alpha = group.IgnoreParents ? group.Alpha : alpha * group.Alpha;
        }
        if (alpha <= 0) return;
        var own = element.Transform.Flat * toWindow;
        for (var i = 0; i < components.Count; i++)
        {
            var component = components[i];
            if (!component.Enabled) continue;
            if (component is IPainted painted)
            {
                list.Transform = own;
                try { painted.Paint(list, alpha); }
                catch (Exception e) { Unobserved.Report(e); }
            }
            if (component is IChildMask childMask) mask = childMask;
        }
        if (children.Count == 0) return;
        if (mask != null)
        {
            list.Transform = own;
            mask.Begin(list);
        }
        for (var i = 0; i < children.Count; i++) Paint(children[i], list, toWindow, alpha);
        if (mask == null) return;
        list.Transform = own;
        mask.End(list);
    }
}
