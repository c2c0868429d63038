/*
 * Searches depth first, last child first and children before their parent, the reverse of the
 * order in which Painting draws, so the topmost hit wins.
 */
using Hidamari.Engine.Objects;
using Hidamari.Engine.Ui.Pointers;
using System.Numerics;

namespace Hidamari.Engine.Ui;

/// <summary>Finds the element under a point, from above to below.</summary>
static class Picking
{
    public static SceneObject? Pick(SceneObject element, Vector2 point, bool blocks)
    {
        if (!element.Active) return null;
        foreach (var component in element.Components)
        {
            if (!component.Enabled) continue;
            // A group cannot reopen touches that one further up has closed, unless it ignores its
            // parents.
            if (component is CanvasGroup group) blocks = group.BlocksTouches && (blocks || group.IgnoreParents);
            else if (component is ITouchFilter filter && !filter.LetsThrough(point)) return null;
        }
        for (var i = element.Children.Count - 1; i >= 0; i--)
            if (Pick(element.Children[i], point, blocks) is { } found) return found;
        // Checked only after the children, since a group among them may have turned blocking on
        // again.
        if (!blocks) return null;
        foreach (var component in element.Components)
            if (component is ITouchTarget { TakesTouches: true } target && component.Enabled && target.Hits(point)) return element;
        return null;
    }
}
