using Hidamari.Client.Domain.Items;

namespace Hidamari.Game.Samples.Entities;

/// <summary>Makes an item from its id and keeps a number on the device; the bubble tells the last one and the new one.</summary>
public sealed class SampleEntityScene : SampleScene<SampleEntityView>;

public sealed class SampleEntityLifetimeScope : LifetimeScopeBase<SampleEntityModel>;

public sealed class SampleEntityModel(ItemFactory itemFactory, SampleCompositeLocalSaveData sampleCompositeLocalSaveData)
{
    public IItem Item { get; } = itemFactory.CreateItemData(ItemConstants.COIN_ID, 1);
    public int Before { get; } = sampleCompositeLocalSaveData.GetIntData();
    public int Now { get; private set; }

    public void Prepare()
    {
        Now = Random.Shared.Next(100);
        sampleCompositeLocalSaveData.SaveIntData(Now);
    }
}

public sealed class SampleEntityView : Component, ISceneView
{
    public required Label Text { get; init; }

    SampleEntityModel model = null!;

    void Constructor(SampleEntityModel model) => this.model = model;

    public Task PrepareAsync()
    {
        model.Prepare();
        Text.Text = $"{model.Item.Name} ×{model.Item.Qty}\n{model.Before} → {model.Now}";
        return Task.CompletedTask;
    }
}
