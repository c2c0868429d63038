/*
 * Loads one picture and shows it. The presenter looks up the fruit, queues its sprite and returns
 * the wait for the assets; the view awaits that before it copies the sprite into its image.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Core.AssetPaths;
using Hidamari.Game.Samples.Fruits;

namespace Hidamari.Game.Samples.LoadingAssets;

public sealed class LoadingAssetSamplePresenter(LoadingAssetSampleScene.Input input, FruitFactory fruitFactory, IAssetManager assetManager)
{
    /// <summary>
    /// Null until the callback given to Load has run.
    /// </summary>
    public Sprite? FruitSprite { get; private set; }

    public Task PrepareAsync()
    {
        // Throws for an id outside 1 to 3, before anything is queued.
        var fruit = fruitFactory.CreateFruit(input.FruitId);
        assetManager.Load<Sprite>(AssetPath.Fruit.GetIconImagePath(fruit.FruitId), sprite => FruitSprite = sprite);
        return assetManager.WaitAsync();
    }
}

public sealed class LoadingAssetSampleView : Component, ISceneView
{
    public Image FruitImage { get; } = new() { TakesTouches = false, KeepsShape = true };

    LoadingAssetSamplePresenter presenter = null!;

    void Constructor(LoadingAssetSamplePresenter presenter) => this.presenter = presenter;

    public async Task PrepareAsync()
    {
        await presenter.PrepareAsync();
        FruitImage.Sprite = presenter.FruitSprite;
    }
}
