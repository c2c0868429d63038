/*
 * Plays one movie at a time on Target through a Projector and turns its status events into tasks
 * that can be awaited. LoadMovieAsync must come first: it creates the projector, ties its volume
 * to the music and waits until the file is ready. Each status passes through
 * OnCuePlayerStatusChange into the flags and the status property, on which play, stop and seek
 * wait. Another load replaces the projector. Destruction ends open waits without an error, so the
 * methods check with ThrowIfOver before they touch the projector again.
 */
using Hidamari.Client.Assets;
using Hidamari.Client.Presentation.Sounds;
using Hidamari.Engine.Movies;

namespace Hidamari.Client.Presentation.Movies;

public sealed class MoviePlayer : Component, IMoviePlayer
{
    /// <summary>
    /// Set by Constructor, which must have run before the first load.
    /// </summary>
    AppCueSoundPlayer soundPlayer = null!;
    Projector? controller;
    /// <summary>
    /// Created once and kept when the projector is replaced, so a wait that is under way survives
    /// another load.
    /// </summary>
    ReactiveProperty<MovieStatus>? status;
    bool isInitialized, hadMovie;
    string? filePath;

    /// <summary>Shows the movie.</summary>
    public required MovieScreen Target { get; init; }

    public bool IsLoaded { get; private set; }
    public bool IsPlayed { get; private set; }
    public bool IsPlayEnded { get; private set; }
    public bool IsStopped { get; private set; }
    public bool IsPaused => controller is { IsPaused: true };

    void Constructor(AppCueSoundPlayer soundPlayer) => this.soundPlayer = soundPlayer;

    public TimeSpan Duration
    {
        get
        {
            CheckLoaded();
            return TimeSpan.FromSeconds(controller!.Info?.Seconds ?? 0);
        }
    }

    /// <summary>
    /// The end needs its own case, since IsPlayed is false by then and the time would fall back to
    /// zero. While playing, frame 90 at a rate of 30 gives 3 seconds.
    /// </summary>
    public TimeSpan Time
    {
        get
        {
            CheckLoaded();
            if (IsPlayEnded) return Duration;
            return IsPlayed && controller!.Info is { } info ? TimeSpan.FromSeconds(controller.Frame / info.Rate) : TimeSpan.Zero;
        }
    }

    /// <summary>
    /// A value set here lasts until the music volume changes next, which overwrites it.
    /// </summary>
    public float Volume
    {
        get
        {
            CheckInitialized();
            return controller!.Volume;
        }
        set
        {
            CheckInitialized();
            controller!.Volume = value;
        }
    }

    /// <summary>
    /// Applies to the present projector. Another load carries over only the volume, so set this
    /// again afterwards.
    /// </summary>
    public void SetLoop(bool loops)
    {
        CheckInitialized();
        controller!.Loops = loops;
    }

    public async Task LoadMovieAsync(string usmFilePath, CancellationToken cancellationToken = default)
    {
        ThrowIfOver(cancellationToken);
        if (!isInitialized)
        {
            await CreateControllerAsync(cancellationToken);
            // Must precede the subscription, which delivers the current volume at once through the
            // Volume setter, and that setter insists on it.
            isInitialized = true;
            Own(soundPlayer.GetCategoryVolumeAsReactiveProperty(CueSoundCategory.Bgm).Subscribe(volume => Volume = SoundVolume.Gain(volume)));
        }
        if (hadMovie)
        {
            // Read before the projector goes, because the new one knows nothing of it and the
            // music reports only changes.
            var volume = Volume;
            DestroyController();
            await CreateControllerAsync(cancellationToken);
            Volume = volume;
        }
        (IsLoaded, hadMovie) = (false, true);
        // Remembered so that an error status can name the file to DamagedFiles.
        filePath = CueUtility.ConvertFilePathIfAndroid(usmFilePath)!;
        controller!.SetFile(filePath);
        controller.Prepare();
        await WaitUntilStateMatchesAsync(MovieStatus.Ready, cancellationToken);
        // The wait also ends when the player is destroyed, and then the movie must not count as
        // loaded.
        ThrowIfOver(cancellationToken);
        IsLoaded = true;
    }

    public async Task PlayAsync(CancellationToken cancellationToken = default)
    {
        CheckLoaded();
        ThrowIfOver(cancellationToken);
        // Pause is asked about first, so a paused movie goes on even if its status still says
        // Playing.
        if (IsPaused) controller!.IsPaused = false;
        else if (IsPlayed) return;
        else controller!.Start();
        await WaitUntilStateMatchesAsync(MovieStatus.Playing, cancellationToken);
    }

    /// <summary>
    /// A stop does not end this wait; besides the end of the movie only an error, cancellation or
    /// destruction does.
    /// </summary>
    public Task WaitUntilPlayEndAsync(CancellationToken cancellationToken = default) => WaitUntilStateMatchesAsync(MovieStatus.PlayEnd, cancellationToken);

    public Task PauseAsync(CancellationToken cancellationToken = default)
    {
        CheckInitialized();
        // Who watched to the end may hear of it only when the player goes.
        if (controller != null) controller.IsPaused = true;
        return Task.CompletedTask;
    }

    public async Task StopAsync(CancellationToken cancellationToken = default)
    {
        CheckInitialized();
        ThrowIfOver(cancellationToken);
        // Without this, a movie that is merely ready or has ended would be stopped as well.
        if (!IsPlayed) return;
        controller!.Stop();
        await WaitUntilStateMatchesAsync(MovieStatus.Stop, cancellationToken);
    }

    public async Task SetTimeAsync(TimeSpan time, CancellationToken cancellationToken = default)
    {
        CheckInitialized();
        ThrowIfOver(cancellationToken);
        // Must be read before Stop, which clears IsPlayed.
        var wasPlaying = IsPlayed;
        controller!.Stop();
        await WaitUntilStateMatchesAsync(MovieStatus.Stop, cancellationToken);
        ThrowIfOver(cancellationToken);
        // The frame is cut, not rounded: 2.5 seconds at a rate of 30 give frame 75, 1.99 seconds
        // give 59. Without movie information it is frame 0.
        controller.Seek((int)((controller.Info?.Rate ?? 0) * time.TotalSeconds));
        await Wait.NextFrame(cancellationToken);
        ThrowIfOver(cancellationToken);
        if (!wasPlaying) return;
        controller.Start();
        await WaitUntilStateMatchesAsync(MovieStatus.Playing, cancellationToken);
    }

    /// <summary>Ends without an error when the player is destroyed.</summary>
    async Task WaitUntilStateMatchesAsync(MovieStatus target, CancellationToken cancellationToken)
    {
        CheckInitialized();
        cancellationToken.ThrowIfCancellationRequested();
        var source = new TaskCompletionSource();
        using var cancelling = cancellationToken.Register(() => source.TrySetCanceled(cancellationToken));
        // The subscription delivers the current status first, so a target already reached ends the
        // wait at once. The last callback runs when OnDestroy disposes the status. Whichever
        // outcome comes first wins, as TrySet ignores the later ones.
        using var watching = status!.Subscribe(value =>
        {
            if (value == target) source.TrySetResult();
            else if (value == MovieStatus.Error) source.TrySetException(new InvalidOperationException(
                $"動画再生状態'{target}'の待機中にCueの動画プレイヤーでエラーが発生しました。\nCueErrorHandlerがシーンに配置されているとエラーメッセージを確認できます。"));
        }, _ => source.TrySetResult());
        await source.Task;
    }

    async Task CreateControllerAsync(CancellationToken cancellationToken)
    {
        if (controller != null) throw new InvalidOperationException("既にコントローラーが存在しています。");
        controller = new Projector(Cinema.Of(World));
        Target.Projector = controller;
        status ??= new ReactiveProperty<MovieStatus>();
        using var linked = CancellationTokenSource.CreateLinkedTokenSource(cancellationToken, DestroyToken);
        await Wait.NextFrame(linked.Token);
        // The event tells only of later changes, so the present status is taken over by hand.
        OnCuePlayerStatusChange(controller.Status);
        controller.StatusChanged += OnCuePlayerStatusChange;
    }

    void DestroyController()
    {
        if (controller == null) throw new InvalidOperationException("コントローラーが存在しません。");
        // Detached before disposal so that the old projector can no longer change the flags; Stop
        // is then reported by hand, or they would keep its last state.
        controller.StatusChanged -= OnCuePlayerStatusChange;
        controller.Dispose();
        (controller, Target.Projector) = (null, null);
        OnCuePlayerStatusChange(MovieStatus.Stop);
    }

    void OnCuePlayerStatusChange(MovieStatus value)
    {
        (IsPlayed, IsPlayEnded, IsStopped) = (value == MovieStatus.Playing, value == MovieStatus.PlayEnd, value == MovieStatus.Stop);
        if (value == MovieStatus.Error) DamagedFiles.Forget(filePath);
        status!.Value = value;
    }

    /// <summary>A screen that is left while its movie loads must not go on to play it.</summary>
    void ThrowIfOver(CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        // Before the first load a missing projector is normal; after it, it means destruction.
        if (isInitialized && controller == null) throw new OperationCanceledException("The movie player is gone.");
    }

    void CheckInitialized()
    {
        if (!isInitialized) throw new InvalidOperationException("初期化が行われていません。");
    }

    void CheckLoaded()
    {
        CheckInitialized();
        if (!IsLoaded) throw new InvalidOperationException("動画が読み込み済みの場合のみ呼び出しが可能です。");
    }

    protected override void OnDestroy()
    {
        // Comes before the disposal of the status, because it still reports Stop through it.
        if (controller != null) DestroyController();
        status?.Dispose();
    }
}
