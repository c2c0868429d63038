namespace Hidamari.Game.Missions;

/// <summary>What there is to do today, this week and in the long run, and what it brings.</summary>
public sealed class MissionScene : SceneBase<MissionView>
{
    public override async Task FromPreviousAsync()
    {
        await base.FromPreviousAsync();
        await View.RunAsync();
    }

    protected override void OnBackKey() => View.OnAndroidBackKey();
}

public sealed class MissionLifetimeScope : LifetimeScopeBase<MissionModel>
{
    protected override void Configure(ContainerBuilder builder)
    {
        base.Configure(builder);
        builder.RegisterType<MissionRepository>().As<IMissionRepository>().InstancePerLifetimeScope();
    }
}
