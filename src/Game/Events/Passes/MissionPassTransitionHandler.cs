using Hidamari.Client.Domain.Missions;
using Hidamari.Game.Events.Main;
using Hidamari.Game.Events.Street;
using Hidamari.Game.Items.Missions;

namespace Hidamari.Game.Events.Passes;

/// <summary>Only the event's own games count for its missions, so these lead back to it.</summary>
public sealed class MissionPassTransitionHandler(ShownEvent shown, IMissionTransitionHandler others, ISceneController sceneController)
{
    public void GoNext(Mission mission)
    {
        if (mission.AchieveType is >= MissionAchieveType.MiniGame and <= MissionAchieveType.MiniGameBronze)
            sceneController.GoNext(SceneHistoryBehaviour.Clear, new EventMainScene.Input { EventId = shown.EventId });
        else others.GoNext(mission);
    }
}
