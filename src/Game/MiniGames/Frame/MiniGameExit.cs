using Hidamari.Client.Domain.MiniGames;
using Hidamari.Game.Events.Main;

namespace Hidamari.Game.MiniGames.Frame;

/// <summary>The way out of a mini-game: to its event, or to the list of games.</summary>
public sealed class MiniGameExit(MiniGameScene.Input input, MiniGameFactory miniGameFactory, ISceneController sceneController)
{
    /// <summary>The game starts anew from its title, whatever happens here.</summary>
    public bool IsOver => sceneController.CurrentSceneName.Length == 0;

    public void Leave()
    {
        if (IsOver) return;
        if (miniGameFactory.CreateMiniGame(input.MiniGameId).EventId is > 0 and var eventId)
            sceneController.GoNext(SceneHistoryBehaviour.Clear, new EventMainScene.Input { EventId = eventId });
        else sceneController.GoNext(SceneHistoryBehaviour.Clear, SceneName.MiniGameSelect);
    }

    /// <summary>In the middle of a run.</summary>
    public void Quit()
    {
        if (sceneController.CanBack) sceneController.Back();
        else Leave();
    }
}
