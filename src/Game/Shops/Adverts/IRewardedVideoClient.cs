namespace Hidamari.Game.Shops.Adverts;

/// <summary>A network that shows films for which the player gets something. Its events may come on any thread.</summary>
public interface IRewardedVideoClient
{
    bool IsPrepared { get; }

    /// <param name="timeout">Seconds; 0 waits as long as it takes.</param>
    void Load(float timeout);
    void Play();

    /// <summary>With the network's own number of the failure.</summary>
    event Action<int>? PrepareFailed;
    event Action? PlayingFailed;

    /// <summary>The film was watched to its end; it is still open.</summary>
    event Action? PlayingFinished;
    event Action? Closed;
}

/// <summary>No network pays for this version of the game, so there never is a film.</summary>
public sealed class NoRewardedVideos : IRewardedVideoClient
{
    public bool IsPrepared => false;
    public void Load(float timeout) => PrepareFailed?.Invoke((int)AdvertisingErrorCodeAndroid.NoAd);
    public void Play() => PlayingFailed?.Invoke();

    public event Action<int>? PrepareFailed;
    public event Action? PlayingFailed;
    public event Action? PlayingFinished { add { } remove { } }
    public event Action? Closed { add { } remove { } }
}
