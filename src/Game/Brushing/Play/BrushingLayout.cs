/*
 * Builds the object tree of the brushing scene and registers the services that live as long as it.
 * Build creates the shared parts first, hands them to a BrushingView, and then hangs the same
 * instances into the tree, so the view steers exactly what is on the screen. The drawing order is
 * background, cat camera, interface, and above them the result.
 */
using Hidamari.Engine.Containers;

namespace Hidamari.Game.Brushing.Play;

sealed class BrushingLayout : ISceneLayout
{
    // The camera with the cat stands between the background and the interface.
    const int BehindCat = CanvasOrder.Screen - 2, Cat = CanvasOrder.Screen - 1;

    public string Name => SceneName.BrushingScene;
    public IEnumerable<string> Needs => [PropSprites.Atlas];

    public void Build(Scene scene)
    {
        // One canvas for both the bed and the Interface object, so it has to exist before either
        // is made.
        var canvas = new Canvas { Order = CanvasOrder.Screen };
        var bed = new CatBed { Canvas = canvas };
        // Half the reference height, turned into world units, makes the camera show the full
        // height at the scale of the bed.
        var view = new BrushingView
        {
            Background = new(), Camera = new() { Order = Cat, Size = Canvas.ReferenceSize.Y / 2 / CatBed.UnitsPerWorldUnit }, Bed = bed, Canvas = canvas, Brush = new(),
            Clock = new(Place.TopRight(128, 172, 0, 0)), Gauge = new(Place.TopLeft(436, 227, 800, 118)), StartBanner = new(Place.Center(0, -120, 0, 0)),
            Hint = new(Place.Bottom(0, 108, 560, 92)), Result = new(),
        };
        var eye = new SceneObject("Camera") { view.Camera };
        // Moves the camera back along the depth axis, away from the cat at the origin.
        eye.Transform.LocalPosition = new(0, 0, -100);
        scene.Add(new SceneObject("Brushing")
        {
            new BrushingLifeTimeScope(), new BrushingScene { Option = new SceneOption { EnableTapEffect = false } }, view, eye, new SceneObject("Bed") { bed },
            new SceneObject("Ground", new RectTransform()) { new Canvas { Order = BehindCat, TakesTouches = false }, new SceneObject("Picture", Place.Fill()) { view.Background } },
            new SceneObject("Interface", new RectTransform()) { canvas, view.Brush, Tag.TitleOf(SceneText.Brushing.BrushingTop), view.Gauge, view.Clock, view.Hint, view.StartBanner },
            new SceneObject("Presentation", new RectTransform()) { new Canvas { Order = CanvasOrder.Animation }, view.Result },
        });
    }
}

public sealed class BrushingLifeTimeScope : LifetimeScopeBase<BrushingModel>
{
    /// <summary>
    /// One instance for each scope: the BrushingSounds that BrushingModel loads is the same one
    /// that others in the scope play from.
    /// </summary>
    protected override void Configure(ContainerBuilder builder)
    {
        base.Configure(builder);
        builder.RegisterType<BrushingRepository>().InstancePerLifetimeScope();
        builder.RegisterType<BrushingSounds>().InstancePerLifetimeScope();
    }
}
