namespace Hidamari.Game.Menus.Belongings;

/// <summary>What the player carries.</summary>
public sealed class ItemBelongingsScene : SceneBase<ItemBelongingsView>
{
    protected override void OnBackKey() => View.Model.OnBack();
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
