namespace Hidamari.Game.MiniGames.Frame;

/// <summary>The root of a mini-game's screen. The back key never leaves a run: it asks first.</summary>
public abstract class MiniGameScene : SceneBase<MiniGameView>
{
    /// <summary>What every mini-game is opened with; some want to know more.</summary>
    public record Input(int MiniGameId);

    MiniGamePauseModel pause = null!;

    void Constructor(MiniGamePauseModel pause) => this.pause = pause;

    public override async Task FromPreviousAsync()
    {
        await base.FromPreviousAsync();
        await View.RunAsync();
    }

    protected void Pause() => pause.OnPause();

    protected override void OnBackKey() => Pause();
}

/// <summary>The services of a mini-game. Derived scopes add what only their game needs.</summary>
public abstract class MiniGameLifetimeScope : LifetimeScopeBase
{
    public required MiniGameView View { get; init; }

    protected override void Configure(ContainerBuilder builder)
    {
        base.Configure(builder);
        // One game has an input of its own kind.
        builder.RegisterExisting((MiniGameScene.Input)Input!);
        builder.RegisterExisting(View).AsSelf().As<MiniGameView>();
        builder.RegisterType<MiniGamePauseModel>().InstancePerLifetimeScope();
        builder.RegisterType<MiniGameExit>().InstancePerLifetimeScope();
    }
}
