using Hidamari.Client.Core.Builtins;
using Hidamari.Client.Screens.Loading;

namespace Hidamari.Game.Startup.Boot;

/// <summary>Says what takes so long before the title, when a festival's content is still to be made.</summary>
public static class PreparationNotice
{
    /// <summary>Seconds; on most days there is nothing to do.</summary>
    const double Patience = .5;

    public static async Task ShowWhileAsync(Scene scene, Task work)
    {
        await Task.WhenAny(work, Wait.RealSeconds(Patience));
        if (!work.IsCompleted) scene.Add(Build());
        await work;
    }

    /// <summary>Lies over the ground of the first scene and goes with it.</summary>
    public static SceneObject Build() => new("Preparation", new RectTransform())
    {
        new Canvas { Order = CanvasOrder.Loader },
        Runner.Build(Place.Top(0, 560, 680, 680)),
        new SceneObject("Caption", Place.Top(0, 1120, 900, 80))
        {
            new Label(BuiltinSettings.Load().GetBuiltinText(GlobalSettings.Instance.AssetSettings.Language).PreparingCaption, TextLook.Title(44)),
        },
    };
}
