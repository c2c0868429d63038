/*
 * Brings a fruit box from the factory to the screen. The model picks the box, the presenter wraps
 * it and waits for the pictures, and the view then initializes the box view, which makes a copy of
 * the template for each fruit.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Game.Samples.Fruits;

namespace Hidamari.Game.Samples.Templates;

public sealed class NestedTemplateSampleModel(FruitFactory fruitFactory)
{
    public FruitBoxModel FruitBoxModel { get; private set; } = null!;

    /// <summary>
    /// Box 2 holds the orange and the peach. No click callback is passed, so a click on a fruit
    /// ends in its model.
    /// </summary>
    public void Prepare() => FruitBoxModel = new(fruitFactory.CreateFruitBox(2));
}

public sealed class NestedTemplateSamplePresenter(NestedTemplateSampleModel model, IAssetManager assetManager)
{
    public FruitBoxPresenter FruitBoxPresenter { get; private set; } = null!;

    public async Task PrepareAsync()
    {
        model.Prepare();
        FruitBoxPresenter = new(model.FruitBoxModel, assetManager);
        FruitBoxPresenter.Prepare();
        await assetManager.WaitAsync();
    }
}

public sealed class NestedTemplateSampleView : Component, ISceneView
{
    public required FruitBoxView FruitBox { get; init; }

    NestedTemplateSamplePresenter presenter = null!;

    void Constructor(NestedTemplateSamplePresenter presenter) => this.presenter = presenter;

    public async Task PrepareAsync()
    {
        await presenter.PrepareAsync();
        FruitBox.Initialize(presenter.FruitBoxPresenter);
    }
}
