using Hidamari.Engine.Graphics;
using Hidamari.Engine.Objects;
using Hidamari.Engine.Text;
using Hidamari.Engine.Ui;
using Hidamari.Game.Core.Builtins;
using Hidamari.Game.Startup.Settings;
using Hidamari.Game.Ui;
using Hidamari.Game.Ui.Kit;

namespace Hidamari.Game.Startup.Boot;

/// <summary>Tells that the game could not start, without any of the services that failed to come up.</summary>
public sealed class StartUpFailureNotice : Component, IPointerClick
{
    static readonly Color ink = Color.Hex("#5b3a36");

    readonly TaskCompletionSource closed = new();

    /// <summary>Ends with a tap.</summary>
    public static Task ShowAsync(Scene scene)
    {
        var text = BuiltinSettings.Load().GetBuiltinText(GlobalSettings.Instance.AssetSettings.Language);
        var notice = new StartUpFailureNotice();
        scene.Add(new SceneObject("StartUpFailure", new RectTransform())
        {
            new Canvas { Order = CanvasOrder.SystemDialogs },
            new SceneObject("Card", Place.Center(980, 600))
            {
                new SceneObject("Ground", Place.Fill(-56, -56, -56, -56)) { Pictures.Of(Sprites.Dialog) },
                new SceneObject("Title", Place.Top(0, 96, 800, 80)) { new Label(text.ErrorDialogTitle, new() { Size = 48, Paint = new(ink) }) },
                new SceneObject("Body", Place.Center(0, -10, 800, 240)) { new Label(text.NetworkErrorDialogBody, new() { Size = 36, Paint = new(ink) }) },
                new SceneObject("Button", Place.Bottom(0, 110, 420, 108))
                {
                    new SceneObject("Ground", Place.Fill(-32, -32, -32, -32)) { Pictures.Of(Sprites.LargeTeal) },
                    new SceneObject("Caption", Place.Fill()) { new Label(text.CloseButton, new() { Size = 40 }) },
                },
            },
            new SceneObject("Touches", Place.Fill()) { new TouchArea(), notice },
        });
        return notice.closed.Task;
    }

    public void OnPointerClick(PointerEvent e) => closed.TrySetResult();
}
