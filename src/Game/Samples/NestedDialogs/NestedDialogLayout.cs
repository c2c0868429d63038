/*
 * Builds the screen whose one button opens the first dialog. The view is made before the scene
 * objects because the button takes its ShowDialog method as the click action.
 */
using Hidamari.Engine.Containers;

namespace Hidamari.Game.Samples.NestedDialogs;

sealed class NestedDialogLayout : ISceneLayout
{
    public string Name => "NestedDialogSample";
    public IEnumerable<string> Needs => [];

    public void Build(Scene scene)
    {
        var view = new NestedDialogView();
        scene.Add(new SceneObject("NestedDialogSample", new RectTransform())
        {
            new NestedDialogLifetimeScope(), new NestedDialogScene(), new Canvas { Order = CanvasOrder.Screen }, view, SampleGround.Of(SceneText.Sample.NestedDialogs),
            new TextButton(SceneText.Sample.OpenDialog, ButtonLook.Teal, Place.Center(0, 0, 640, 108), view.ShowDialog),
        });
    }
}
