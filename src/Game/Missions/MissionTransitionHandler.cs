/*
 * Leads from a mission that cannot be collected yet to the screen where the player can work on it,
 * chosen by the mission's achieve type. The module at the end registers the handler under its
 * interface for each lifetime scope.
 */
using Hidamari.Client.Domain.Missions;
using Hidamari.Game.Account.DataTransfer;
using Hidamari.Game.Items.Missions;
using Hidamari.Game.MiniGames.Entry;
using Hidamari.Game.Restaurant.Screen;

namespace Hidamari.Game.Missions;

public sealed class MissionTransitionHandler(ISceneController sceneController, MiniGameTransitionModel miniGameTransitionModel) : IMissionTransitionHandler
{
    public void GoNext(Mission mission)
    {
        switch (mission.AchieveType)
        {
            case MissionAchieveType.Gacha or MissionAchieveType.CoinGacha: Go(SceneName.GachaSelect); break;
            case MissionAchieveType.Brushing or MissionAchieveType.BrushingSuccess: Go(new MainScene.Input { IsOpenCharacterPanel = true }); break;
            // A range over the enum's numeric values: whatever lies between MiniGame and
            // MiniGameBronze goes to the mini games, so the order of the enum matters here.
            case >= MissionAchieveType.MiniGame and <= MissionAchieveType.MiniGameBronze: miniGameTransitionModel.OnTransitionButton(); break;
            case MissionAchieveType.Shop: Go(SceneName.Shop); break;
            case MissionAchieveType.Sns: Go(new DataTransferScene.Input()); break;
            case MissionAchieveType.DecoDeck: Go(SceneName.Profile); break;
            // Types without a case of their own lead to the main field, so a new one still goes
            // somewhere.
            default: Go(SceneName.MainFieldScene); break;
        }
    }

    void Go(string scene) => sceneController.GoNext(SceneHistoryBehaviour.Clear, scene);

    /// <summary>
    /// For targets that take an input; the scene is then given by the input instead of by a name.
    /// </summary>
    void Go(ISceneInput input) => sceneController.GoNext(SceneHistoryBehaviour.Clear, input);
}

sealed class MissionServices : SystemModule
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.RegisterType<MissionTransitionHandler>().As<IMissionTransitionHandler>().InstancePerLifetimeScope();
    }
}
