/*
 * Ties the puzzle into the common scene of the mini games: the input carries the chosen stage, the
 * lifetime scope adds the PuzzleModel that reads it, and the tester starts the scene with a stage
 * from the factory.
 */
using Hidamari.Client.Domain.MiniGames.Puzzle;
using Hidamari.Game.MiniGames.Frame;
using Hidamari.Client.Screens.Testers;

namespace Hidamari.Game.MiniGames.Puzzle;

/// <summary>A picture to put together from its pieces.</summary>
public sealed class PuzzleScene : MiniGameScene
{
    public new sealed record Input(int MiniGameId, Stage Stage) : MiniGameScene.Input(MiniGameId);

    /// <summary>
    /// Stops the round while the player is elsewhere, since the seconds played count towards the
    /// score.
    /// </summary>
    protected override void OnFocusLost() => Pause();
}

public sealed class PuzzleLifetimeScope : MiniGameLifetimeScope
{
    protected override void Configure(ContainerBuilder builder)
    {
        base.Configure(builder);
        builder.RegisterType<PuzzleModel>().InstancePerLifetimeScope();
    }
}

sealed class PuzzleSceneTester : AppSceneTester
{
    public override string SceneName => Client.Screens.Navigation.SceneName.Puzzle;
    public override Task<object?> PrepareSceneData(ILifetimeScope services) => Task.FromResult<object?>(new PuzzleScene.Input(1, services.Resolve<PuzzleFactory>().CreateStageInfo(2)));
}
