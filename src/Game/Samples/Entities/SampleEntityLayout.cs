/*
 * Lays out a card with a label that starts empty; the view holds the same label, and its
 * PrepareAsync writes the item and the old and new numbers into it.
 */
using Hidamari.Engine.Containers;

namespace Hidamari.Game.Samples.Entities;

sealed class SampleEntityLayout : ISceneLayout
{
    public string Name => "SampleEntity";
    public IEnumerable<string> Needs => [];

    public void Build(Scene scene)
    {
        var view = new SampleEntityView { Text = new("", TextLook.Title()) };
        scene.Add(new SceneObject("SampleEntity", new RectTransform())
        {
            new SampleEntityLifetimeScope(), new SampleEntityScene(), new Canvas { Order = CanvasOrder.Screen }, view, SampleGround.Of(SceneText.Sample.Entity),
            new SceneObject("Card", Place.Top(0, 700, 760, 240)) { new Skin(Sprites.Card), new SceneObject("Text", Place.Fill(40, 0, 40)) { view.Text } },
        });
    }
}
