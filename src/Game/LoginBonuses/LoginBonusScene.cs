using Hidamari.Client.Domain.LoginBonuses;

namespace Hidamari.Game.LoginBonuses;

/// <summary>A cat stamps the card of each day. Several bonuses come one after the other, each on a screen of its own.</summary>
public sealed class LoginBonusScene : SceneBase<LoginBonusView>
{
    /// <param name="LoginBonuses">Those that are still to be shown. Without any, the server hands out what waits today.</param>
    public sealed record Input(IReadOnlyList<LoginBonusData> LoginBonuses) : ISceneInput
    {
        string ISceneInput.Scene => SceneName.LoginBonus;
    }

    public override async Task FromPreviousAsync()
    {
        await base.FromPreviousAsync();
        await View.RunAsync();
    }

    protected override Task OnClickAndroidBackKeyAsync() => View.OnAndroidBackKeyAsync();
}

public sealed class LoginBonusLifetimeScope : LifetimeScopeBase<LoginBonusModel>
{
    protected override void Configure(ContainerBuilder builder)
    {
        base.Configure(builder);
        builder.RegisterInstance(Input as LoginBonusScene.Input ?? new([]));
        builder.RegisterType<LoginBonusPresenter>().InstancePerLifetimeScope();
        builder.RegisterType<LoginBonusRepository>().As<ILoginBonusRepository>().InstancePerLifetimeScope();
    }
}
