/*
 * Builds a world with a camera that the finger moves and an empty field, over which a screen
 * canvas shows the title.
 */
using Hidamari.Engine.Containers;
using Hidamari.Engine.Rendering;

namespace Hidamari.Game.Samples.Fading;

sealed class FadeSampleLayout : ISceneLayout
{
    static readonly Color meadow = Color.Hex("#cfe3d2");

    public string Name => "FadeSample";
    public IEnumerable<string> Needs => [];

    public void Build(Scene scene)
    {
        // Made before the view, which hands this camera's Transform on to each fruit so that it
        // can fade by distance.
        var camera = new SceneObject("Camera") { new Camera { Size = 10, Background = meadow }, new ObjectMove { Value = 1.25f } };
        var view = new FadeSampleView { CameraTransform = camera.Transform, Field = new("Field") };
        scene.Add(new SceneObject("FadeSample")
        {
            new FadeSampleLifetimeScope(), new FadeSampleScene(), view, camera, view.Field,
            new SceneObject("Screen", new RectTransform()) { new Canvas { Order = CanvasOrder.Screen }, Tag.TitleOf(SceneText.Sample.FadeAndMove) },
        });
    }
}
