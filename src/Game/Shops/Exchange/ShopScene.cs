using Hidamari.Game.Decorating.Drops;

namespace Hidamari.Game.Shops.Exchange;

/// <summary>The shops in which things are traded for things.</summary>
public sealed class ShopScene : SceneBase
{
    /// <param name="EventId">Whose stalls are shown; 0 for the everyday shops.</param>
    /// <param name="ShopId">The shop that is open first. 0, or one that is closed, opens the first.</param>
    public sealed record Input(int EventId, int ShopId);

    ShopView view = null!;

    void Constructor(ShopView view) => this.view = view;

    public override async Task PrepareFromPreviousAsync()
    {
        await base.PrepareFromPreviousAsync();
        await view.PrepareAsync();
    }

    protected override Task OnClickAndroidBackKeyAsync()
    {
        view.OnBack();
        return Task.CompletedTask;
    }
}

public sealed class ShopLifetimeScope : LifetimeScopeBase
{
    public required ShopView View { get; init; }
    public required DropDecorationPerformanceView DecorationPerformanceView { get; init; }

    protected override void Configure(ContainerBuilder builder)
    {
        base.Configure(builder);
        // A link in the news can't say which shop it means.
        builder.RegisterInstance(Input as ShopScene.Input ?? new ShopScene.Input(0, 0)).ExternallyOwned();
        builder.RegisterType<ShopModel>().InstancePerLifetimeScope();
        builder.RegisterType<ShopPresenter>().InstancePerLifetimeScope();
        builder.RegisterType<DropDecorationPerformanceModel>().InstancePerLifetimeScope();
        builder.RegisterType<DropDecorationPerformancePresenter>().InstancePerLifetimeScope();
        builder.RegisterExisting(View);
        builder.RegisterExisting(DecorationPerformanceView);
    }
}
