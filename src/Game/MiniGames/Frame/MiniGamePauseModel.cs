namespace Hidamari.Game.MiniGames.Frame;

/// <summary>The break that a player can take during a run. It leaves the engine's time alone: games stand still by themselves while it lasts.</summary>
public sealed class MiniGamePauseModel(IDialogManager dialogManager) : IDisposable
{
    readonly ReactiveProperty<bool> isPaused = new(false);
    readonly CancellationTokenSource quit = new();
    int processCount;

    /// <summary>Stays on when the player leaves the game.</summary>
    public ReadOnlyReactiveProperty<bool> IsPaused => isPaused;

    /// <summary>Cancelled when the player leaves the game.</summary>
    public CancellationToken QuitToken => quit.Token;

    /// <summary>Only while somebody holds one of these there is anything to pause.</summary>
    public IDisposable CreatePauseActivationScope()
    {
        processCount++;
        return Disposable.Create(() => processCount--);
    }

    public void OnPause() => OnPauseAsync().Forget();

    async Task OnPauseAsync()
    {
        if (processCount < 1 || isPaused.Value) return;
        isPaused.Value = true;
        if (await dialogManager.AskAsync(SceneText.MiniGamePauseDialog.Title, SceneText.MiniGamePauseDialog.Body,
            SceneText.MiniGamePauseDialog.QuitButton, PositiveButtonType.Transition, SceneText.MiniGamePauseDialog.ContinueButton)) quit.Cancel();
        else isPaused.Value = false;
    }

    public void Dispose() => isPaused.Dispose();
}
