using Hidamari.Client.Core.Builtins;
using Hidamari.Client.Screens.Loading;
using Hidamari.Engine.Text;

namespace Hidamari.Game.Startup.Boot;

/// <summary>Tells that the game could not start, without any of the services that failed to come up.</summary>
public sealed class StartUpFailureNotice : Component, IPointerClick
{
    readonly TaskCompletionSource closed = new();

    /// <summary>Ends with a tap.</summary>
    public static Task ShowAsync(Scene scene)
    {
        var text = BuiltinSettings.Load().GetBuiltinText(GlobalSettings.Instance.AssetSettings.Language);
        var notice = new StartUpFailureNotice();
        var frame = new DialogFrame(980, 600, text.ErrorDialogTitle)
        {
            new SceneObject("Body", Place.Center(0, -30, 840, 260)) { new Label(text.NetworkErrorDialogBody, TextLook.Text(41) with { SmallestSize = 30, Horizontal = HorizontalAlignment.Center }) },
            // A real button would want to sound, and there may be no sound.
            new SceneObject("Button", Place.Bottom(0, 116, 480, 108))
            {
                new Skin(Sprites.LargeTeal), new SceneObject("Caption", Place.Fill(30, 0, 30, 6)) { new Label(text.CloseButton, TextLook.Title(44, TextLook.Cream)) },
            },
        };
        frame.Guest = DinerCat.Sora;
        scene.Add(new SceneObject("StartUpFailure", new RectTransform())
        {
            new Canvas { Order = CanvasOrder.SystemDialogs },
            LoaderLayout.Ground(),
            frame,
            new SceneObject("Touches", Place.Fill()) { new TouchArea(), notice },
        });
        return notice.closed.Task;
    }

    public void OnPointerClick(PointerEvent e) => closed.TrySetResult();
}
