using Hidamari.Engine.Animation;

namespace Hidamari.Client.Ui.Splash;

/// <summary>Shows the first pictures of the program one after the other; a tap goes on to the next.</summary>
public sealed class SplashScreenAnimator(params CanvasGroup[] splashScreens) : Component, IPointerClick
{
    readonly Subject<Unit> onCompleted = new();
    CancellationTokenSource? skipping;

    /// <summary>Seconds in which a picture comes, and in which it goes.</summary>
    public float FadeDuration { get; init; } = 1;

    /// <summary>Seconds between them.</summary>
    public float DisplayDuration { get; init; } = 2;

    public Observable<Unit> OnCompleted => onCompleted;

    public async Task StartSplash()
    {
        foreach (var screen in splashScreens) (screen.Alpha, screen.Object.Active) = (0, false);
        foreach (var screen in splashScreens)
        {
            skipping = new();
            await ShowAsync(screen, skipping.Token);
        }
        onCompleted.OnNext(Unit.Default);
    }

    public void Skip() => skipping?.Cancel();

    public void OnPointerClick(PointerEvent e) => Skip();

    async Task ShowAsync(CanvasGroup screen, CancellationToken token)
    {
        if (!screen.Exists()) return;
        screen.Object.Active = true;
        try
        {
            await FadeAsync(screen, 0, 1, token);
            await Wait.Seconds(DisplayDuration, token);
            await FadeAsync(screen, 1, 0, token);
        }
        catch (OperationCanceledException) { /* A skipped picture goes at once. */ }
        if (screen.Exists()) screen.Object.Active = false;
    }

    Task FadeAsync(CanvasGroup screen, float from, float to, CancellationToken token) =>
        Tween.Value(screen, from, to, FadeDuration, alpha => screen.Alpha = alpha).WaitAsync(token);
}
