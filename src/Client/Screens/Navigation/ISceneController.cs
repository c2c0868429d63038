namespace Hidamari.Client.Screens.Navigation;

/// <summary>What a move does with the scenes before it.</summary>
public enum SceneHistoryBehaviour
{
    /// <summary>The old scene rests below the new one; the player can go back to it.</summary>
    Keep,
    /// <summary>The new scene takes the old one's place.</summary>
    KeepAndDestroyCurrentScene,
    /// <summary>All old scenes go once the new one is ready.</summary>
    Clear,
    /// <summary>All old scenes go first, for a scene that needs the room.</summary>
    PreResourceUnload,
}

public enum SceneLoadType { NotFade, Fade }

public enum TransitionFadeType { Normal, MainCurtain }

/// <summary>What a scene is opened with. It names its scene, so that none is given what belongs to another.</summary>
public interface ISceneInput
{
    string Scene { get; }
}

/// <summary>The way from screen to screen. One move runs at a time; what is asked for meanwhile is dropped.</summary>
public interface ISceneController
{
    /// <summary>Empty before the first screen.</summary>
    string CurrentSceneName { get; }
    bool CanBack { get; }

    /// <summary>On the way to another screen.</summary>
    bool IsMoving => false;

    /// <param name="data">The input of the new scene, by custom its nested Input record.</param>
    void GoNext(
        SceneHistoryBehaviour behaviour, string sceneName, object? data = null, SceneLoadType sceneLoadType = SceneLoadType.NotFade,
        TransitionFadeType fadeType = TransitionFadeType.Normal);

    /// <summary>Ends with the move, which is before the new screen has finished its own entrance; at once when it was dropped.</summary>
    Task GoNextAsync(
        SceneHistoryBehaviour behaviour, string sceneName, object? data = null, SceneLoadType sceneLoadType = SceneLoadType.NotFade,
        TransitionFadeType fadeType = TransitionFadeType.Normal);

    void GoNext(SceneHistoryBehaviour behaviour, ISceneInput input) => GoNext(behaviour, input.Scene, input);

    Task GoNextAsync(SceneHistoryBehaviour behaviour, ISceneInput input) => GoNextAsync(behaviour, input.Scene, input);

    void Back();

    /// <summary>To the screen before this one, or to another when this one was opened first.</summary>
    void BackOr(string sceneName, object? data = null)
    {
        if (CanBack) Back();
        else GoNext(SceneHistoryBehaviour.Clear, sceneName, data);
    }

    void BackOr(ISceneInput input) => BackOr(input.Scene, input);

    /// <summary>Starts the game anew from its first scene, whatever runs.</summary>
    void GoFirst();

    /// <summary>Enters the current scene again with the same input.</summary>
    void Reload();
}
