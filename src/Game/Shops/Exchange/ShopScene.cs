using Hidamari.Game.Reveals.Drops;

namespace Hidamari.Game.Shops.Exchange;

/// <summary>The shops in which things are traded for things.</summary>
public sealed class ShopScene : SceneBase<ShopView>
{
    /// <param name="EventId">Whose stalls are shown; 0 for the everyday shops.</param>
    /// <param name="ShopId">The shop that is open first. 0, or one that is closed, opens the first.</param>
    public sealed record Input(int EventId, int ShopId) : ISceneInput
    {
        string ISceneInput.Scene => SceneName.Shop;
    }

    protected override void OnBackKey() => View.OnBack();
}

public sealed class ShopLifetimeScope : LifetimeScopeBase<ShopModel>
{
    public required DropDecorationPerformanceView DecorationPerformanceView { get; init; }

    protected override void Configure(ContainerBuilder builder)
    {
        base.Configure(builder);
        // A link in the news can't say which shop it means.
        builder.RegisterInstance(Input as ShopScene.Input ?? new ShopScene.Input(0, 0)).ExternallyOwned();
        builder.RegisterType<ShopPresenter>().InstancePerLifetimeScope();
        DecorationPerformanceView.Register(builder);
    }
}
