namespace Hidamari.Game.MiniGames.Entry;

/// <summary>The list of all games that can be played now.</summary>
public sealed class MiniGameSelectScene : SceneBase
{
    MiniGameSelectView view = null!;

    void Constructor(MiniGameSelectView view) => this.view = view;

    public override async Task PrepareFromPreviousAsync()
    {
        await base.PrepareFromPreviousAsync();
        await view.PrepareAsync();
    }

    protected override Task OnClickAndroidBackKeyAsync()
    {
        view.GoBack();
        return Task.CompletedTask;
    }
}

public sealed class MiniGameSelectLifetimeScope : LifetimeScopeBase
{
    public required MiniGameSelectView View { get; init; }

    protected override void Configure(ContainerBuilder builder)
    {
        base.Configure(builder);
        builder.RegisterExisting(View);
        builder.RegisterType<MiniGameSelectModel>().InstancePerLifetimeScope();
    }
}
