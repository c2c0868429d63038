using Hidamari.Client.Screens.Loading;
using Hidamari.Client.Screens.Navigation;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Input;

namespace Hidamari.Game.Tests.Startup;

public sealed class MoveWalks : IDisposable
{
    readonly TestGame game = new();

    public MoveWalks()
    {
        game.Enter();
        // Entering has already written steps of its own; without this the expected lists and
        // indices below would be shifted.
        StandInScreen.Calls.Clear();
    }

    public void Dispose() => game.Dispose();

    void Until(string scene) => game.Until(() => game.CurrentScene == scene, $"at {scene}");

    /// <summary>Nothing covers the picture, and the player can touch it.</summary>
    void AssertUncovered()
    {
        game.Player.Pass(2);
        Assert.Equal(0, game.Find<Curtain>()!.Closed, 3);
        Assert.False(game.Find<TransitionController>()!.Object.Find("Blocker")!.Active);
        Assert.False(game.Find<LoaderView>()!.RaycastBlocker.TakesTouches);
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void One_move_runs_at_a_time_and_the_back_key_reaches_the_newest_screen()
    {
        var controller = game.Screen.Controller;
        // Keeps the first move busy for a second, so that the second move and the back key arrive
        // in the middle of it.
        StandInScreen.Preparing[SceneName.Menu] = _ => Wait.Seconds(1);
        controller.GoNext(SceneHistoryBehaviour.Keep, SceneName.Menu);
        controller.GoNext(SceneHistoryBehaviour.Keep, SceneName.Shop);
        game.Player.Press(KeyCode.Escape);
        Until(SceneName.Menu);
        AssertUncovered();
        // Neither Shop nor a back key appears: both came during the move and were dropped, not
        // queued.
        Assert.Equal(["prepare Menu", "leave MainFieldScene", "enter Menu"], StandInScreen.Calls);

        game.Player.Press(KeyCode.Escape);
        game.Screen.Controller.Back();
        Until(SceneName.MainFieldScene);
        AssertUncovered();
        game.Player.Press(KeyCode.Escape);
        Assert.Equal(["back key on Menu", "return to MainFieldScene", "back key on MainFieldScene"], StandInScreen.Calls[3..]);
    }

    /// <summary>A screen whose server call is answered by "enter this screen anew" asks for it while it still prepares, behind a closed curtain.</summary>
    [Theory]
    [InlineData(SceneName.MainFieldScene)]
    [InlineData(SceneName.Shop)]
    public void A_reload_during_a_move_leaves_no_cover_closed(string next)
    {
        var controller = game.Screen.Controller;
        controller.GoNext(SceneHistoryBehaviour.Keep, SceneName.Menu);
        Until(SceneName.Menu);
        game.Player.Pass(1);
        // The hook is taken out of the dictionary when it runs, so the later move to the same
        // screen prepares undisturbed.
        StandInScreen.Preparing[next] = screen =>
        {
            screen.Controller.Reload();
            throw new OperationCanceledException();
        };
        controller.GoNext(SceneHistoryBehaviour.Clear, next);
        // Menu is still the current scene when the move begins, so the wait below would succeed
        // before anything had happened.
        game.Player.Pass(3);
        Until(SceneName.Menu);
        AssertUncovered();
        // The reload applies to the screen the player was on, as the next one had not been
        // entered.
        Assert.Equal("enter Menu", StandInScreen.Calls[^1]);
        controller.GoNext(SceneHistoryBehaviour.Clear, SceneName.MainFieldScene);
        Until(SceneName.MainFieldScene);
        AssertUncovered();
    }

    /// <summary>The screen that was on its way may find that its services are gone.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_restart_during_a_move_leaves_nothing_of_it_behind(bool fails)
    {
        // Holds the preparation open until the test ends it, well after the restart has reached
        // the title.
        var preparing = new TaskCompletionSource();
        StandInScreen.Preparing[SceneName.MainFieldScene] = _ => preparing.Task;
        var controller = game.Screen.Controller;
        controller.GoNext(SceneHistoryBehaviour.Clear, SceneName.MainFieldScene);
        game.Player.Pass(2);
        controller.GoFirst();
        game.Until(() => game.CurrentScene == SceneName.Title, "at the title");
        if (fails) preparing.SetException(new ObjectDisposedException("a service"));
        else preparing.SetResult();
        game.Player.Pass(6);
        // The restaurant must not turn up among the open scenes, whether its late preparation
        // succeeded or failed.
        Assert.Equal([SceneName.System, SceneName.Title], game.World.Scenes.Open.Select(scene => scene.Name));
        AssertUncovered();
        Until(SceneName.Title);
    }
}
