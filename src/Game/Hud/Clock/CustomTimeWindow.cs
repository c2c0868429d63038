/*
 * Shows a fixed title and the running time as two tags at the bottom of the screen, each switched
 * on by itself. Build makes the window with both hidden, Initialize hands it the clock, and from
 * then on each frame writes the time anew while its tag is active.
 */
using Hidamari.Client.Domain.Clock;
using System.Globalization;

namespace Hidamari.Game.Hud.Clock;

/// <summary>The restaurant's clock to the hundredth of a second, for developers who move it. Nobody sees it until it gets the clock.</summary>
public sealed class CustomTimeWindow : Component, ISharedComponent
{
    readonly Label time = new("", TextLook.Title(34, TextLook.Cream));
    readonly SceneObject titleWindow, timeWindow;
    ITimeCycleRepository? clock;

    CustomTimeWindow()
    {
        titleWindow = new("Title", Place.Bottom(0, 330, 360, 52)) { new Skin(Sprites.TagCoral), new SceneObject("Text", Place.Fill()) { new Label("Custom time", TextLook.Title(30, TextLook.Cream)) } };
        timeWindow = new("Time", Place.Bottom(0, 270, 360, 60)) { new Skin(Sprites.TagInk), new SceneObject("Text", Place.Fill()) { time } };
        (titleWindow.Active, timeWindow.Active) = (false, false);
    }

    public static SceneObject Build()
    {
        var window = new CustomTimeWindow();
        // The canvas lies one step below the tap effect and takes no touches, so the tags block no
        // button beneath them.
        return new("CustomTime", new RectTransform()) { new Canvas { Order = CanvasOrder.TapEffect - 1, TakesTouches = false }, window, window.titleWindow, window.timeWindow };
    }

    public void Initialize(ITimeCycleRepository clock) => this.clock = clock;
    public void SetActiveTitle(bool isActive) => titleWindow.Active = isActive;
    public void SetActiveTime(bool isActive) => timeWindow.Active = isActive;

    protected override void OnUpdate()
    {
        // Hundredths are cut off, not rounded: 12.349 s shows as 12.34. The invariant culture
        // keeps the colons on every device.
        if (timeWindow.Active && clock != null) time.Text = clock.CurrentTime.ToString("HH:mm:ss.ff", CultureInfo.InvariantCulture);
    }
}
