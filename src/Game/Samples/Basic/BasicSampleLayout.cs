/*
 * Lays out a screen with two buttons, whose presses go through the view to its model.
 */
using Hidamari.Engine.Containers;

namespace Hidamari.Game.Samples.Basic;

sealed class BasicSampleLayout : ISceneLayout
{
    public string Name => SceneName.BasicSample;
    public IEnumerable<string> Needs => [];

    public void Build(Scene scene)
    {
        // The buttons below reach Model through lambdas because it is still null here; passing
        // view.Model.GoNextScene itself would read it during Build and throw.
        var view = new BasicSampleView();
        scene.Add(new SceneObject("BasicSample", new RectTransform())
        {
            new BasicSampleLifetimeScope(), new BasicSampleScene(), new Canvas { Order = CanvasOrder.Screen }, view, SampleGround.Of(SceneText.Sample.Basic),
            new TextButton(SceneText.Sample.OpenDialog, ButtonLook.Teal, Place.Top(0, 700, 640, 108), () => view.Model.ShowSampleDialog()),
            new TextButton(SceneText.Sample.NextScene, ButtonLook.Coral, Place.Top(0, 860, 640, 108), () => view.Model.GoNextScene()),
        });
    }
}
