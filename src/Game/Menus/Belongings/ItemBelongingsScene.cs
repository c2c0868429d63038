namespace Hidamari.Game.Menus.Belongings;

/// <summary>What the player carries.</summary>
public sealed class ItemBelongingsScene : SceneBase
{
    ItemBelongingsView view = null!;

    void Constructor(ItemBelongingsView view) => this.view = view;

    public override async Task PrepareFromPreviousAsync()
    {
        await base.PrepareFromPreviousAsync();
        await view.PrepareAsync();
    }

    protected override Task OnClickAndroidBackKeyAsync()
    {
        view.Model.OnBack();
        return Task.CompletedTask;
    }
}

public sealed class ItemBelongingsLifetimeScope : LifetimeScopeBase
{
    public required ItemBelongingsView View { get; init; }

    protected override void Configure(ContainerBuilder builder)
    {
        base.Configure(builder);
        builder.RegisterType<ItemBelongingsModel>().InstancePerLifetimeScope();
        builder.RegisterExisting(View);
    }
}
