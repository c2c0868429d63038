namespace Hidamari.Game.MiniGames.Entry;

/// <summary>The list of all games that can be played now.</summary>
public sealed class MiniGameSelectScene : SceneBase<MiniGameSelectView>
{
    protected override void OnBackKey() => View.GoBack();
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
