namespace Hidamari.Game.Events.Rankings.Regular;

/// <summary>The diners that have earned the most coins, whatever is celebrated.</summary>
public sealed class RegularRankingScene : SceneBase<RegularRankingView>
{
    protected override void OnBackKey() => View.Model.OnAndroidBackKey();
}

public sealed class RegularRankingLifetimeScope : LifetimeScopeBase<RegularRankingModel>
{
    protected override void Configure(ContainerBuilder builder)
    {
        base.Configure(builder);
        builder.RegisterType<RegularRankingRepository>().As<IRegularRankingRepository>().InstancePerLifetimeScope();
    }
}
