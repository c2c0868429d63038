/*
 * Shows a box of fruits by giving each layer one counterpart per fruit: the box model makes fruit
 * models, the box presenter makes fruit presenters, and the view makes copies of a fruit template.
 * Prepare queues the pictures, which must have arrived before Initialize hands the presenters to
 * the copies.
 */
using Hidamari.Client.Assets.Sevrane;

namespace Hidamari.Game.Samples.Fruits;

public sealed class FruitBoxModel(FruitBox fruitBox, Action<FruitModel>? onClickFruit = null)
{
    public FruitBox FruitBox => fruitBox;
    public FruitModel[] FruitModels { get; } = [.. fruitBox.Fruits.Select(fruit => new FruitModel(fruit, onClickFruit))];
}

public sealed class FruitBoxPresenter(FruitBoxModel model, IAssetManager assetManager)
{
    public FruitPresenter[] FruitPresenters { get; } = [.. model.FruitModels.Select(fruit => new FruitPresenter(fruit, assetManager))];
    public string FruitBoxName => model.FruitBox.FruitBoxName;

    public void Prepare()
    {
        foreach (var fruit in FruitPresenters) fruit.Prepare();
    }
}

/// <summary>A template that copies another one for what lies in it.</summary>
public sealed class FruitBoxView : Component
{
    public required FruitView FruitTemplate { get; init; }
    public required SceneObject FruitRoot { get; init; }
    public required Label FruitBoxName { get; init; }

    public void Initialize(FruitBoxPresenter presenter)
    {
        // The copy is initialized, not the template, which stays blank for the next fruit.
        foreach (var fruit in presenter.FruitPresenters) FruitTemplate.Object.CopyInto(FruitRoot).Get<FruitView>()!.Initialize(fruit);
        FruitBoxName.Text = presenter.FruitBoxName;
    }
}
