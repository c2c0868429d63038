namespace Hidamari.Game.Items.Icons;

/// <summary>An entry of the menu. Its badge says that something new waits there.</summary>
public sealed class MenuIcon : Component, ICompound
{
    readonly TileButton button;

    /// <param name="icon">One of <see cref="Sprites"/>.</param>
    public MenuIcon(Caption caption, string icon, RectTransform place)
    {
        button = new(caption, icon, place);
        button.Object.Add(this);
    }

    public Observable<bool> OnClickAsObservable => button.OnClickAsObservable;
    public void EnableBadgeIcon() => button.Badge.IsShown = true;
    public void DisableBadgeIcon() => button.Badge.IsShown = false;
}
