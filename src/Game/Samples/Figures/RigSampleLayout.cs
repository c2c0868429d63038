/*
 * Lays out a stage on a card and three buttons, each of which asks the view for a dialog with one
 * kind of figure. The view gets the stage when it is made, and the same stage joins the scene
 * object.
 */
using Hidamari.Engine.Containers;

namespace Hidamari.Game.Samples.Figures;

sealed class RigSampleLayout : ISceneLayout
{
    /// <summary>
    /// The scene's Input and its tester name the scene by this constant too, so all three change
    /// together.
    /// </summary>
    public const string SceneName = "RigSample";

    public string Name => SceneName;
    public IEnumerable<string> Needs => [];

    public void Build(Scene scene)
    {
        var view = new RigSampleView { Stage = new(Place.Top(0, 700, 900, 900)) };
        scene.Add(new SceneObject(SceneName, new RectTransform())
        {
            new RigSampleLifetimeScope(), new RigSampleScene(), new Canvas { Order = CanvasOrder.Screen }, view, SampleGround.Of(SceneText.Sample.Figures),
            new SceneObject("Card", Place.Top(0, 700, 1000, 1040)) { new Skin(Sprites.Card) }, view.Stage,
            new TextButton(SceneText.Sample.MainFigure, ButtonLook.Teal, Place.Top(-342, 1300, 316, 108), () => view.ShowDialog(RigTemplateType.MainRig)),
            new TextButton(SceneText.Sample.BrushingFigure, ButtonLook.Teal, Place.Top(0, 1300, 316, 108), () => view.ShowDialog(RigTemplateType.BrushingRig)),
            new TextButton(SceneText.Sample.FrontFigure, ButtonLook.Teal, Place.Top(342, 1300, 316, 108), () => view.ShowDialog(RigTemplateType.FrontRig)),
        });
    }
}
