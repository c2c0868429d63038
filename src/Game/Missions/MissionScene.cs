using Hidamari.Game.MiniGames.Entry;

namespace Hidamari.Game.Missions;

/// <summary>What there is to do today, this week and in the long run, and what it brings.</summary>
public sealed class MissionScene : SceneBase
{
    MissionView view = null!;

    void Constructor(MissionView view) => this.view = view;

    public override async Task PrepareFromPreviousAsync()
    {
        await base.PrepareFromPreviousAsync();
        view.Prepare();
    }

    public override async Task FromPreviousAsync()
    {
        await base.FromPreviousAsync();
        await view.RunAsync();
    }

    protected override Task OnClickAndroidBackKeyAsync()
    {
        view.OnAndroidBackKey();
        return Task.CompletedTask;
    }
}

public sealed class MissionLifetimeScope : LifetimeScopeBase
{
    public required MissionView View { get; init; }

    protected override void Configure(ContainerBuilder builder)
    {
        base.Configure(builder);
        builder.RegisterType<MissionModel>().InstancePerLifetimeScope();
        builder.RegisterType<MissionRepository>().As<IMissionRepository>().InstancePerLifetimeScope();
        builder.RegisterType<MiniGameTransitionModel>().InstancePerLifetimeScope();
        builder.RegisterType<MissionTransitionHandler>().As<IMissionTransitionHandler>().InstancePerLifetimeScope();
        builder.RegisterExisting(View);
    }
}
