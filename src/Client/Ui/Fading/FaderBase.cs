using System.ComponentModel;
using Component = Hidamari.Engine.Objects.Component;

namespace Hidamari.Client.Ui.Fading;

public enum FadeState { Visible = 1, Hidden }

/// <summary>Shows and hides a cover or a panel, at once or before the player's eyes. A newer wish stops an older one where it stands.</summary>
public abstract class FaderBase : Component
{
    CancellationTokenSource? fade;
    FadeState state;

    public Task ShowAsync(CancellationToken token = default) => FadeAsync(FadeState.Visible, immediately: false, token);
    public Task HideAsync(CancellationToken token = default) => FadeAsync(FadeState.Hidden, immediately: false, token);
    public void ShowImmediately() => FadeAsync(FadeState.Visible, immediately: true).Forget();
    public void HideImmediately() => FadeAsync(FadeState.Hidden, immediately: true).Forget();

    /// <summary>Shown until the end of the block: <c>await using var cover = await fader.CreateTransitionScopeAsync();</c></summary>
    public async Task<IAsyncDisposable> CreateTransitionScopeAsync(CancellationToken token = default)
    {
        await ShowAsync(token);
        return new TransitionScope(this, token);
    }

    public async Task FadeAsync(FadeState targetState, bool immediately, CancellationToken token = default)
    {
        token.ThrowIfCancellationRequested();
        if (!Enum.IsDefined(targetState)) throw new InvalidEnumArgumentException(nameof(targetState), (int)targetState, typeof(FadeState));
        if (state == targetState && !(fade != null && immediately)) return;
        fade?.Cancel();
        using var mine = fade = CancellationTokenSource.CreateLinkedTokenSource(token, DestroyToken);
        state = targetState;
        try { await FadeCoreAsync(targetState, immediately, mine.Token); }
        finally
        {
            if (fade == mine)
            {
                fade = null;
                // Half-way is no state: the same wish must count once more.
                if (mine.IsCancellationRequested) state = default;
            }
        }
    }

    protected abstract Task FadeCoreAsync(FadeState state, bool immediately, CancellationToken stoppingToken);

    sealed class TransitionScope(FaderBase fader, CancellationToken token) : IAsyncDisposable
    {
        public ValueTask DisposeAsync() => new(fader.HideAsync(token));
    }
}
