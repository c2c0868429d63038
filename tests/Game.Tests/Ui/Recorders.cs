/*
 * Stand in for scene changes and dialogs, so that tests can run the code that asks for them and
 * then read what it asked for.
 */
using Hidamari.Client.Screens.Dialogs;
using Hidamari.Client.Screens.Navigation;

namespace Hidamari.Game.Tests.Ui;

/// <summary>Notes where a part of the interface leads the player.</summary>
sealed class Journey : ISceneController
{
    /// <summary>
    /// Runs parallel to Histories: each GoNext adds one entry to both, so equal indexes belong to
    /// the same move.
    /// </summary>
    public List<(string Scene, object? Input)> Moves { get; } = [];
    public List<SceneHistoryBehaviour> Histories { get; } = [];
    /// <summary>
    /// Moves do not change this; a test that needs another scene sets it.
    /// </summary>
    public string CurrentSceneName { get; set; } = SceneName.MainFieldScene;
    public bool CanBack => false;

    public void GoNext(SceneHistoryBehaviour behaviour, string sceneName, object? data, SceneLoadType sceneLoadType, TransitionFadeType fadeType)
    {
        Histories.Add(behaviour);
        Moves.Add((sceneName, data));
    }

    public Task GoNextAsync(SceneHistoryBehaviour behaviour, string sceneName, object? data, SceneLoadType sceneLoadType, TransitionFadeType fadeType)
    {
        GoNext(behaviour, sceneName, data, sceneLoadType, fadeType);
        return Task.CompletedTask;
    }

    public void Back() { }
    public void GoFirst() { }
    public void Reload() { }
}

/// <summary>A player who answers every dialog at once.</summary>
sealed class Answering(params object[] answers) : IDialogManager
{
    public List<Type> Asked { get; } = [];

    public Task<TOutput> ShowAsync<TOutput>(IDialogInput<TOutput> input, bool enabledTouchBlockerButton = true)
    {
        // The outer type is noted, since a dialog's input is nested in the dialog's own class.
        Asked.Add(input.GetType().DeclaringType!);
        // Answers are picked by type and not used up: the same dialog asked twice gets the same
        // answer, and a missing one throws.
        return Task.FromResult(answers.OfType<TOutput>().First());
    }
}
