/*
 * Builds the screen with one fruit box. The box view gets a fruit template that is not itself
 * placed in the scene; copies of it go into the row when the box is initialized.
 */
using Hidamari.Engine.Containers;
using Hidamari.Game.Samples.Fruits;

namespace Hidamari.Game.Samples.Templates;

sealed class NestedTemplateSampleLayout : ISceneLayout
{
    public string Name => "NestedTemplateSample";
    public IEnumerable<string> Needs => [];

    public void Build(Scene scene)
    {
        // The fruits keep their width of 300: two with a gap of 30 take 630 of the box's 760,
        // while three would take 960.
        var box = new FruitBoxView
        {
            FruitTemplate = FruitView.Template(), FruitBoxName = new("", TextLook.Title()),
            FruitRoot = new("Fruits", Place.Fill(40, 120, 40, 40)) { new Row { Gap = 30, Align = new(.5f, .5f), KeepSizes = true } },
        };
        var view = new NestedTemplateSampleView { FruitBox = box };
        scene.Add(new SceneObject("NestedTemplateSample", new RectTransform())
        {
            new NestedTemplateSampleLifetimeScope(), new NestedTemplateSampleScene(), new Canvas { Order = CanvasOrder.Screen }, view,
            SampleGround.Of(SceneText.Sample.NestedTemplate),
            new SceneObject("Box", Place.Top(0, 700, 760, 540)) { box, new Skin(Sprites.TileYellow), new SceneObject("Name", Place.Top(0, 74, 640, 70)) { box.FruitBoxName }, box.FruitRoot },
        });
    }
}
