/*
 * Builds the screen with a row of fruits. The row starts empty and the template stays outside the
 * scene; the view later puts the copies in.
 */
using Hidamari.Engine.Containers;
using Hidamari.Game.Samples.Fruits;

namespace Hidamari.Game.Samples.Templates;

sealed class SimpleTemplateSampleLayout : ISceneLayout
{
    public string Name => "SimpleTemplateSample";
    public IEnumerable<string> Needs => [];

    public void Build(Scene scene)
    {
        // Three fruits of 300 with two gaps of 30 take 960 of the 1000; a fourth would need 1290.
        var view = new SimpleTemplateSampleView
        {
            FruitTemplate = FruitView.Template(), FruitsRoot = new("Fruits", Place.Top(0, 700, 1000, 340)) { new Row { Gap = 30, Align = new(.5f, .5f), KeepSizes = true } },
        };
        scene.Add(new SceneObject("SimpleTemplateSample", new RectTransform())
        {
            new SimpleTemplateSampleLifetimeScope(), new SimpleTemplateSampleScene(), new Canvas { Order = CanvasOrder.Screen }, view,
            SampleGround.Of(SceneText.Sample.SimpleTemplate), view.FruitsRoot,
        });
    }
}
