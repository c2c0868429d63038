/*
 * Makes up a finished draw and feeds it to the testers of the performance and result scenes, so
 * both can be opened without drawing. Only the gacha itself comes from the services, through its
 * factory.
 */
using Hidamari.Client.Domain.Decorating;
using Hidamari.Client.Domain.Gachas;
using Hidamari.Client.Screens.Testers;
using Hidamari.Game.Gachas.Performance;
using Hidamari.Game.Gachas.Result;

namespace Hidamari.Game.Gachas;

/// <summary>A draw that never happened, with everything that can come of one, for people who work on what follows it.</summary>
public static class SampleDraw
{
    /// <summary>
    /// The last two numbers are the limit break before and after. The flag is true only where both
    /// are 7, for copies turned into tickets.
    /// </summary>
    static readonly DropDecoration[] drops =
    [
        new(102001083, false, 0, 0), new(102001062, false, 1, 2), new(102001023, false, 6, 7), new(102001063, true, 7, 7), new(102001101, false, 0, 0),
        new(102001102, false, 0, 1), new(102001082, false, 3, 4), new(102001091, true, 7, 7), new(102001103, false, 0, 0), new(102002031, false, 2, 3),
    ];

    /// <summary>
    /// Takes the first drops, so count may be 0 to 10 and a higher one throws. With 1, the points
    /// go from 12 to 13 and the result shows its lone layout.
    /// </summary>
    public static GachaResultInfo Of(ILifetimeScope services, int count = 10) => new()
    {
        DropDecorationData = drops[..count], BeforeGachaPoint = 12, AfterGachaPoint = 12 + count, BeforeDecorationEffect = 1240, AfterDecorationEffect = 1406, ExecuteGachaId = 13,
        ExecutePullCount = count,
        ExecuteGachaInfo = services.Resolve<GachaFactory>().CreateGacha(services.Resolve<AppDateTime>().Now, 1, 12 + count, [new() { GachaId = 12 }, new() { GachaId = 13 }]),
    };
}

sealed class GachaPerformanceSceneTester : AppSceneTester
{
    /// <summary>
    /// Written out in full because the property hides the type of the same name.
    /// </summary>
    public override string SceneName => Client.Screens.Navigation.SceneName.GachaPerformance;
    public override Task<object?> PrepareSceneData(ILifetimeScope services) => Task.FromResult<object?>(new GachaPerformanceScene.Input { GachaResultInfo = SampleDraw.Of(services) });
}

sealed class GachaResultSceneTester : AppSceneTester
{
    public override string SceneName => Client.Screens.Navigation.SceneName.GachaResult;
    public override Task<object?> PrepareSceneData(ILifetimeScope services) => Task.FromResult<object?>(new GachaResultScene.Input { GachaResultInfo = SampleDraw.Of(services) });
}
