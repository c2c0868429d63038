/*
 * Supplies fixed inputs with which the selection scene and the brushing scene can be opened
 * directly, both for character 1 and with the daily right.
 */
using Hidamari.Client.Domain.Brushing;
using Hidamari.Client.Screens.Testers;
using Hidamari.Game.Brushing.Play;

namespace Hidamari.Game.Brushing;

sealed class BrushingSelectSceneTester : AppSceneTester
{
    /// <summary>
    /// Written out at length because SceneName alone would mean this property itself.
    /// </summary>
    public override string SceneName => Client.Screens.Navigation.SceneName.BrushingSelectScene;
    public override Task<object?> PrepareSceneData(ILifetimeScope services) =>
        Task.FromResult<object?>(new BrushingSelectScene.Input { PlayableCharacterId = 1, ConsumeType = ConsumeType.Daily });
}

sealed class BrushingSceneTester : AppSceneTester
{
    public override string SceneName => Client.Screens.Navigation.SceneName.BrushingScene;
    public override Task<object?> PrepareSceneData(ILifetimeScope services) =>
        Task.FromResult<object?>(new BrushingScene.Input(PlayableCharacterId: 1, PostureId: 11, BrushId: 1, ConsumeType.Daily));
}
