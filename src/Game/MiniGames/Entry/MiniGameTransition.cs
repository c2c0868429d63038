using Hidamari.Client.Domain.MiniGames;

namespace Hidamari.Game.MiniGames.Entry;

/// <summary>The way to the mini-games, from the restaurant and from missions.</summary>
public sealed class MiniGameTransitionModel(ISceneController sceneController, MiniGameOpener opener, MiniGameFactory miniGameFactory, AppDateTime dateTime)
{
    public bool CanPlayMiniGame => miniGameFactory.CreateMiniGameAll(dateTime.Now).Length > 0;

    public void OnTransitionButton()
    {
        if (CanPlayMiniGame) sceneController.GoNext(SceneHistoryBehaviour.Clear, SceneName.MiniGameSelect);
        else opener.TellNotOpenAsync().Forget();
    }
}

/// <summary>Whether the button is there is decided once, when the screen prepares.</summary>
public sealed class MiniGameTransitionView
{
    MiniGameTransitionModel? model;

    public MiniGameTransitionView(RectTransform place) =>
        TransitionButton = new RingButton(SceneText.MiniGameSelect.Title, Sprites.RingSky, Sprites.Cup, place, () => model?.OnTransitionButton());

    public RingButton TransitionButton { get; }

    public void Prepare(MiniGameTransitionModel model)
    {
        this.model = model;
        TransitionButton.Object.Active = model.CanPlayMiniGame;
    }
}
