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
        foreach (var component in element.Components)
        {
            if (component is not CanvasGroup { Enabled: true } group) continue;
            alpha = group.IgnoreParents ? group.Alpha : alpha * group.Alpha;
        }
        if (alpha <= 0) return;
        var own = element.Transform.Flat * toWindow;
        foreach (var component in element.Components)
        {
            if (!component.Enabled) continue;
            if (component is IPainted painted)
            {
                list.Transform = own;
                try { painted.Paint(list, alpha); }
                catch (Exception e) { Unobserved.Report(e); }
            }
            if (component is IChildMask childMask) mask = childMask;
        }
        if (element.Children.Count == 0) return;
        if (mask != null)
        {
            list.Transform = own;
            mask.Begin(list);
        }
        foreach (var child in element.Children) Paint(child, list, toWindow, alpha);
        if (mask == null) return;
        list.Transform = own;
        mask.End(list);
    }
}
