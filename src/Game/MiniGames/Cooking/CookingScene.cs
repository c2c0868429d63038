/*
 * Keeps the state of one round of cooking and registers what the round needs. The model creates
 * the stage from the mini game's id, adds up the phase results and turns the sum into a medal,
 * while the view adds the seconds played. Model and kitchen live once per lifetime scope, so both
 * work on the same stage.
 */
using Hidamari.Client.Domain.MiniGames.Cooking;
using Hidamari.Client.Screens.Testers;
using Hidamari.Game.Field;
using Hidamari.Game.MiniGames.Frame;

namespace Hidamari.Game.MiniGames.Cooking;

public sealed class CookingScene : MiniGameScene;

public sealed class CookingModel(MiniGameScene.Input input, CookingFactory factory)
{
    readonly ReactiveProperty<int> score = new(0);
    readonly int maxScore = factory.CreateSetting().MaxScore;

    public Stage Stage { get; } = factory.CreateStage(input.MiniGameId);
    public double PlaySeconds { get; set; }
    public ReadOnlyReactiveProperty<int> Score => score;

    public MedalType Medal => factory.GetMedalTypeByScore(input.MiniGameId, Score.CurrentValue);

    /// <summary>
    /// Keeps the sum between 0 and the setting's maximum: with a maximum of 100, a score of 90 and
    /// a result of 20 give 100.
    /// </summary>
    public void Add(PhaseResult result) => score.Value = Math.Clamp(score.Value + result.Score, 0, maxScore);
}

public sealed class CookingLifetimeScope : MiniGameLifetimeScope
{
    public required FieldStage Field { get; init; }

    protected override void Configure(ContainerBuilder builder)
    {
        base.Configure(builder);
        // Comes before the repository below, because the container hands out the last registration
        // of a service.
        Field.Register(builder);
        // The same kitchen for every player, whatever stands in his own.
        builder.RegisterType<MiniGameFieldRepository>().As<IFieldRepository>().SingleInstance();
        builder.RegisterType<CookingKitchen>().InstancePerLifetimeScope();
        builder.RegisterType<CookingModel>().InstancePerLifetimeScope();
    }
}

sealed class CookingSceneTester : AppSceneTester
{
    public override string SceneName => Client.Screens.Navigation.SceneName.Cooking;
    public override Task<object?> PrepareSceneData(ILifetimeScope services) => Task.FromResult<object?>(new MiniGameScene.Input(4));
}
