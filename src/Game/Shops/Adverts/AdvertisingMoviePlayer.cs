/*
 * Plays a rewarded film through the shared client and reports the outcome as an event.
 * StartPlayMovieWithLoad asks for a film, waits until it is ready, the attempt has failed or the
 * time is up, and then plays it or fails. What the client reports is posted to the world's tasks
 * and handled there. While isAttempting is true a result is still due; the first outcome clears
 * it, and later ones are ignored. Initialize has to run before the first attempt.
 */
namespace Hidamari.Game.Shops.Adverts;

/// <summary>Plays rewarded films for one screen or dialog. Each attempt ends in exactly one of the two events, in the frame loop.</summary>
public interface IAdvertisingMoviePlayer
{
    Observable<Unit> OnPlayMovieCompleted { get; }
    Observable<AdvertisingFailedType> OnPlayMovieFailed { get; }

    /// <summary>Once, while the screen prepares.</summary>
    void Initialize();

    /// <param name="timeout">Seconds to wait for a film.</param>
    Task StartPlayMovieWithLoad(float timeout);
}

public sealed class AdvertisingMoviePlayer(IRewardedVideoClient client) : IAdvertisingMoviePlayer, IDisposable
{
    /// <summary>
    /// Fail gets a bare number, so the codes of both platforms and the local ones share one set:
    /// 203 is reported as NoAdInStock, 500 as Failure.
    /// </summary>
    static readonly HashSet<int> noAdErrorIds =
    [
        (int)AdvertisingErrorCodeAndroid.NoAd, (int)AdvertisingErrorCodeAndroid.NoNetwork, (int)AdvertisingErrorCodeAndroid.Loading,
        (int)AdvertisingErrorCodeIos.OutOfStock, (int)AdvertisingErrorCodeIos.NoAdNetwork, (int)AdvertisingErrorCodeIos.AlreadyLoading,
        (int)AdvertisingFailedType.NoAdInStock, (int)AdvertisingFailedType.TimeoutPrepare,
    ];

    readonly Subject<Unit> onPlayMovieCompleted = new();
    readonly Subject<AdvertisingFailedType> onPlayMovieFailed = new();
    readonly World world = World.Current;

    /// <summary>The client is shared: films that other screens asked for bring this one nothing.</summary>
    bool isAttempting;
    bool isWatched;

    public Observable<Unit> OnPlayMovieCompleted => onPlayMovieCompleted;
    public Observable<AdvertisingFailedType> OnPlayMovieFailed => onPlayMovieFailed;

    public void Initialize()
    {
        client.PrepareFailed += OnPrepareFailed;
        client.PlayingFailed += OnPlayingFailed;
        client.PlayingFinished += OnPlayingFinished;
        client.Closed += OnClosed;
    }

    public async Task StartPlayMovieWithLoad(float timeout)
    {
        (isAttempting, isWatched) = (true, false);
        client.Load(timeout);
        // With a timeout of 10 at clock time 50, the wait gives up at the first check from 60 on.
        var end = world.Clock.Time + timeout;
        await Wait.Until(() => client.IsPrepared || !isAttempting || world.Clock.Time >= end);
        // The attempt failed or the player was disposed during the wait.
        if (!isAttempting) return;
        // The task ends here, not with the film; the outcome follows through the events.
        if (client.IsPrepared) client.Play();
        else Fail((int)AdvertisingFailedType.TimeoutPrepare);
    }

    void OnPrepareFailed(int code) => InLoop(() => Fail(code));
    void OnPlayingFailed() => InLoop(() => Fail((int)AdvertisingFailedType.Failure));
    void OnPlayingFinished() => InLoop(() => isWatched = isAttempting);

    void OnClosed() => InLoop(() =>
    {
        if (!isWatched) Fail((int)AdvertisingFailedType.StopPlayingMovie);
        else if (isAttempting)
        {
            // Cleared before the event, so that a subscriber can start a new attempt from it.
            isAttempting = false;
            onPlayMovieCompleted.OnNext(Unit.Default);
        }
    });

    void Fail(int code)
    {
        if (!isAttempting) return;
        isAttempting = false;
        onPlayMovieFailed.OnNext(noAdErrorIds.Contains(code) ? AdvertisingFailedType.NoAdInStock : AdvertisingFailedType.Failure);
    }

    void InLoop(Action action) => world.Tasks.Post(_ => action(), null);

    public void Dispose()
    {
        // Ends a running wait and keeps actions that are already posted from using the disposed
        // subjects.
        isAttempting = false;
        client.PrepareFailed -= OnPrepareFailed;
        client.PlayingFailed -= OnPlayingFailed;
        client.PlayingFinished -= OnPlayingFinished;
        client.Closed -= OnClosed;
        onPlayMovieCompleted.Dispose();
        onPlayMovieFailed.Dispose();
    }
}
