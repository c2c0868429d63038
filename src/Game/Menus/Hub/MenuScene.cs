namespace Hidamari.Game.Menus.Hub;

/// <summary>The board from which everything is found.</summary>
public sealed class MenuScene : SceneBase
{
    MenuView view = null!;

    void Constructor(MenuView view) => this.view = view;

    public override async Task PrepareFromPreviousAsync()
    {
        await base.PrepareFromPreviousAsync();
        await view.PrepareAsync();
    }

    public override async Task PrepareFromNextAsync()
    {
        await base.PrepareFromNextAsync();
        view.CheckBadge();
    }

    protected override Task OnClickAndroidBackKeyAsync()
    {
        view.Model.OnBack();
        return Task.CompletedTask;
    }
}

public sealed class MenuLifetimeScope : LifetimeScopeBase
{
    public required MenuView View { get; init; }

    protected override void Configure(ContainerBuilder builder)
    {
        base.Configure(builder);
        builder.RegisterType<MenuModel>().InstancePerLifetimeScope();
        builder.RegisterExisting(View);
    }
}
