namespace Hidamari.Game.Shops.Adverts;

/// <summary>Stands in for a network on a desktop that acts as a phone. There is a film unless <see cref="DebugAdvertisingSettings"/> says otherwise.</summary>
public sealed class DesktopFilms(IDialogManager dialogManager) : IRewardedVideoClient
{
    public bool IsPrepared { get; private set; }

    public event Action<int>? PrepareFailed;
    public event Action? PlayingFailed;
    public event Action? PlayingFinished;
    public event Action? Closed;

    public void Load(float timeout)
    {
        IsPrepared = !DebugAdvertisingSettings.Instance.FailurePlayMovieInDummy;
        if (!IsPrepared) PrepareFailed?.Invoke((int)AdvertisingErrorCodeAndroid.NoAd);
    }

    public void Play()
    {
        if (!IsPrepared) PlayingFailed?.Invoke();
        else ShowAsync().Forget();
    }

    async Task ShowAsync()
    {
        IsPrepared = false;
        var film = await dialogManager.ShowAsync(new DesktopFilmDialog.Input());
        if (film.IsWatched) PlayingFinished?.Invoke();
        Closed?.Invoke();
    }
}
