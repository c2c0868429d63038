using Hidamari.Client.Domain.Tutorials;
using Hidamari.Client.Screens.Loading;
using Hidamari.Game.Account.PlayerName;
using Hidamari.Game.Field.Map;
using Hidamari.Game.Films;
using Hidamari.Game.Restaurant.Screen.StoreLevelUp;

namespace Hidamari.Game.Tutorial.Steps;

/// <summary>Asks for the player's name until the server takes it. The proposal stays the same.</summary>
public sealed class MainTutorialStepInputPlayerName(MainTutorialStepData data) : MainTutorialStepBase(data)
{
    IMainTutorialRepository repository = null!;
    IDialogManager dialogs = null!;
    ILoader loader = null!;
    string defaultUserName = "";

    public override Task PrepareAsync(ILifetimeScope container)
    {
        (repository, dialogs, loader) = (container.Resolve<IMainTutorialRepository>(), container.Resolve<IDialogManager>(), container.Resolve<ILoader>());
        defaultUserName = repository.GetRandomPlayerName();
        return Task.CompletedTask;
    }

    public override async Task RunAsync()
    {
        while (!await TryAsync((await dialogs.ShowAsync(new InputPlayerNameDialog.Input(defaultUserName))).PlayerNameInputString))
            await dialogs.TellAsync(SceneText.Common.Error, SceneText.Common.NgWordErrorBody);
        CompleteStep();
    }

    async Task<bool> TryAsync(string name)
    {
        using var cover = loader.ShowConnection();
        return await repository.RequestChangeUserNameApiAsync(name);
    }
}

/// <summary>Leaves the player a moment to look, or less when they tap.</summary>
public sealed class MainTutorialStepWaitForClickOrTime(MainTutorialStepData data, int seconds) : MainTutorialStepBase(data)
{
    IMainMapInput input = null!;

    public override Task PrepareAsync(ILifetimeScope container)
    {
        input = container.Resolve<IMainMapInput>();
        return Task.CompletedTask;
    }

    public override async Task RunAsync()
    {
        var end = World.Current.Clock.Time + seconds;
        await Wait.Until(() => IsCompleted || input.MainClick || World.Current.Clock.Time >= end);
        CompleteStep();
    }
}

/// <summary>The opening film. Music comes back with the next scene that has some.</summary>
public sealed class MainTutorialStepPlayMotionComicMovie(MainTutorialStepData data, int tutorialMovieId) : MainTutorialStepBase(data)
{
    IDialogManager dialogs = null!;
    ITutorialRepository repository = null!;
    ISoundPlayer sounds = null!;
    TransitionController transition = null!;

    public override Task PrepareAsync(ILifetimeScope container)
    {
        (dialogs, repository, sounds) = (container.Resolve<IDialogManager>(), container.Resolve<ITutorialRepository>(), container.Resolve<ISoundPlayer>());
        transition = container.Resolve<TransitionController>();
        return Task.CompletedTask;
    }

    public override async Task RunAsync()
    {
        sounds.StopBgmAsync().Forget();
        // The fade from the title would take the film's first second.
        await Wait.Until(() => !transition.IsCovering);
        await dialogs.ShowAsync(new TutorialSkipMovieDialog.Input { MovieAssetName = repository.GetTutorialMovie(tutorialMovieId)?.MoviePath });
        CompleteStep();
    }
}

/// <summary>Something about the restaurant's level plays over the whole screen.</summary>
public sealed class MainTutorialStepCelebrate(MainTutorialStepData data, Action<IndicatorAnimator, Action> play) : MainTutorialStepBase(data)
{
    IndicatorAnimator animator = null!;

    public override Task PrepareAsync(ILifetimeScope container)
    {
        animator = container.Resolve<IndicatorAnimator>();
        return Task.CompletedTask;
    }

    public override Task RunAsync()
    {
        play(animator, CompleteStep);
        return Task.CompletedTask;
    }
}

/// <summary>From the stall into the new restaurant: the screen opens anew, on the floor that the saved step names.</summary>
public sealed class MainTutorialStepMoveToRestaurant(MainTutorialStepData data) : MainTutorialStepBase(data)
{
    ISceneController scenes = null!;
    IMainTutorialRepository repository = null!;

    public override Task PrepareAsync(ILifetimeScope container)
    {
        (scenes, repository) = (container.Resolve<ISceneController>(), container.Resolve<IMainTutorialRepository>());
        return Task.CompletedTask;
    }

    /// <summary>Never over: the area that runs it goes with its screen. Saved first, or the new screen would show the old floor.</summary>
    public override async Task RunAsync()
    {
        await repository.TutorialStepUpdateAsync(MainTutorialStepData);
        // Whoever comes back at this step is still on the way in from the title, and a second move would be dropped.
        await Wait.Until(() => !scenes.IsMoving);
        await scenes.GoNextAsync(SceneHistoryBehaviour.Clear, SceneName.MainFieldScene);
    }
}
