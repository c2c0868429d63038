/*
 * Builds the screen that shows a single picture: a card, and a smaller square for the fruit. The
 * image belongs to the view, which is made first, so that the view can set the sprite after
 * loading.
 */
using Hidamari.Engine.Containers;

namespace Hidamari.Game.Samples.LoadingAssets;

sealed class LoadingAssetSampleLayout : ISceneLayout
{
    public string Name => SceneName.LoadingAssetSample;
    public IEnumerable<string> Needs => [];

    public void Build(Scene scene)
    {
        var view = new LoadingAssetSampleView();
        scene.Add(new SceneObject("LoadingAssetSample", new RectTransform())
        {
            new LoadingAssetSampleLifetimeScope(), new LoadingAssetSampleScene(), new Canvas { Order = CanvasOrder.Screen }, view, SampleGround.Of(SceneText.Sample.LoadingAsset),
            new SceneObject("Card", Place.Top(0, 700, 640, 640)) { new Skin(Sprites.Card) }, new SceneObject("Fruit", Place.Top(0, 700, 440, 440)) { view.FruitImage },
        });
    }
}
