using Hidamari.Engine.Objects;

namespace Hidamari.Engine.Ui;

/// <summary>Opacity and touch behaviour of an element with all below it.</summary>
public sealed class CanvasGroup : Component
{
    public float Alpha { get; set; } = 1;
    /// <summary>Whether buttons and the like below react.</summary>
    public bool Interactable { get; set; } = true;
    /// <summary>Whether elements below catch touches at all; if not, these fall through to what lies behind.</summary>
    public bool BlocksTouches { get; set; } = true;
    /// <summary>Groups further up no longer count.</summary>
    public bool IgnoreParents { get; set; }

    /// <summary>Seen and usable, or hidden and letting touches through.</summary>
    public void SetStatus(bool isShown) => (Alpha, Interactable, BlocksTouches, IgnoreParents) = (isShown ? 1 : 0, isShown, isShown, false);

    /// <summary>Whether the groups around an element let it react.</summary>
    public static bool LetsInteract(SceneObject element)
    {
        for (var at = element; at != null; at = at.Parent)
        {
            if (at.Get<CanvasGroup>() is not { Enabled: true } group) continue;
            if (!group.Interactable) return false;
            if (group.IgnoreParents) return true;
        }
        return true;
    }
}
