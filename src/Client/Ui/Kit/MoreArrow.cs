namespace Hidamari.Client.Ui.Kit;

/// <summary>At the right end of a row that scrolls, as long as more of it lies beyond. A click moves the row on.</summary>
public sealed class MoreArrow : Component, ICompound
{
    /// <summary>Of the row's width, so that something seen before stays in sight.</summary>
    const float Step = .6f;

    readonly ScrollArea area;
    readonly RoundButton arrow;

    /// <param name="place">Of the row's right end.</param>
    public MoreArrow(ScrollArea area, RectTransform place)
    {
        this.area = area;
        arrow = new(Sprites.Next, Place.Fill(), () => area.GlideTo(area.Offset with { X = area.Offset.X + area.View.Size.X * Step })) { Name = "More" };
        _ = new SceneObject("MoreArrow", place) { this, arrow };
    }

    protected override void OnLateUpdate() => arrow.Object.Active = area.Room.X - area.Offset.X > 1;
}
