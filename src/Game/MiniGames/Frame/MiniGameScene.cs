namespace Hidamari.Game.MiniGames.Frame;

/// <summary>The root of a mini-game's screen. The back key never leaves a run: it asks first.</summary>
public abstract class MiniGameScene : SceneBase
{
    /// <summary>What every mini-game is opened with; some want to know more.</summary>
    public record Input(int MiniGameId);

    MiniGameView view = null!;
    MiniGamePauseModel pause = null!;

    void Constructor(MiniGameView view, MiniGamePauseModel pause) => (this.view, this.pause) = (view, pause);

    public override async Task PrepareFromPreviousAsync()
    {
        await base.PrepareFromPreviousAsync();
        await view.PrepareAsync();
    }

    public override async Task FromPreviousAsync()
    {
        await base.FromPreviousAsync();
        await view.RunAsync();
    }

    protected void Pause() => pause.OnPause();

    protected override Task OnClickAndroidBackKeyAsync()
    {
        Pause();
        return Task.CompletedTask;
    }
}

/// <summary>The services of a mini-game. Derived scopes add what only their game needs.</summary>
public abstract class MiniGameLifetimeScope : LifetimeScopeBase
{
    public required MiniGameView View { get; init; }

    protected override void Configure(ContainerBuilder builder)
    {
        base.Configure(builder);
        builder.RegisterExisting((MiniGameScene.Input)Input!);
        builder.RegisterExisting(View).AsSelf().As<MiniGameView>();
        builder.RegisterType<MiniGamePauseModel>().InstancePerLifetimeScope();
        builder.RegisterType<MiniGameExit>().InstancePerLifetimeScope();
    }
}
