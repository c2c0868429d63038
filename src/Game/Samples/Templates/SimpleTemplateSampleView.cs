/*
 * Shows all fruits of the factory in a row. The model wraps each fruit, the presenter makes a
 * fruit presenter for each model and waits for their pictures, and the view copies the template
 * once for each presenter.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Game.Samples.Fruits;

namespace Hidamari.Game.Samples.Templates;

public sealed class SimpleTemplateSampleModel(FruitFactory fruitFactory)
{
    public FruitModel[] FruitModels { get; private set; } = [];

    /// <summary>
    /// The models get no click callback, so a click ends in them without effect.
    /// </summary>
    public void Prepare() => FruitModels = [.. fruitFactory.CreateAllFruits().Select(fruit => new FruitModel(fruit))];
}

public sealed class SimpleTemplateSamplePresenter(SimpleTemplateSampleModel model, IAssetManager assetManager)
{
    public FruitPresenter[] FruitPresenters { get; private set; } = [];

    public async Task PrepareAsync()
    {
        model.Prepare();
        FruitPresenters = [.. model.FruitModels.Select(fruit => new FruitPresenter(fruit, assetManager))];
        foreach (var fruit in FruitPresenters) fruit.Prepare();
        await assetManager.WaitAsync();
    }
}

public sealed class SimpleTemplateSampleView : Component, ISceneView
{
    public required FruitView FruitTemplate { get; init; }
    public required SceneObject FruitsRoot { get; init; }

    SimpleTemplateSamplePresenter presenter = null!;

    void Constructor(SimpleTemplateSamplePresenter presenter) => this.presenter = presenter;

    public async Task PrepareAsync()
    {
        await presenter.PrepareAsync();
        // Must follow the wait, because Initialize reads the sprite only once. Copies are added to
        // what the row already holds, so a second run would add three more.
        foreach (var fruit in presenter.FruitPresenters) FruitTemplate.Object.CopyInto(FruitsRoot).Get<FruitView>()!.Initialize(fruit);
    }
}
