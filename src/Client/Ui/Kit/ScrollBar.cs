namespace Hidamari.Client.Ui.Kit;

/// <summary>Shows beside a scrolling area where its content stands; gone while there is nothing to scroll.</summary>
public sealed class ScrollBar : Component, ICompound
{
    const float LeastLength = 60;

    readonly ScrollArea area;
    readonly RectTransform handle = Place.Top(0, 30, 10, LeastLength);
    readonly CanvasGroup group = new();

    /// <param name="inset">From the right edge of the area to the middle of the bar; less than 0 lies outside.</param>
    public ScrollBar(ScrollArea area, float inset = 0)
    {
        this.area = area;
        _ = new SceneObject("Bar", new RectTransform { AnchorMin = new(1, 0), AnchorMax = new(1, 1), StoredSize = new(10, -16), AnchoredPosition = new(-inset, 0) })
        {
            this, group, new Skin(Sprites.ScrollTrack) { TakesTouches = false }, new SceneObject("Handle", handle) { new Skin(Sprites.ScrollHandle) { TakesTouches = false } },
        };
    }

    protected override void OnLateUpdate()
    {
        group.Alpha = area.Room.Y > 1 ? 1 : 0;
        if (area.Room.Y <= 1) return;
        var height = ((RectTransform)Transform).Size.Y;
        var length = Math.Max(LeastLength, height * area.View.Size.Y / area.Content!.Size.Y);
        handle.StoredSize = new(10, length);
        handle.AnchoredPosition = new(0, -length / 2 - (height - length) * Math.Clamp(1 - area.VerticalPosition, 0, 1));
    }
}
