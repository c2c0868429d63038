/*
 * Pauses the music, loads and starts a film, and learns from the player's events how it went.
 * PrepareAsync has to subscribe before the first Play. Completion and failure both lead to
 * ResumeMusic, and a failure also asks in a dialog whether to go through Play again.
 */
using Hidamari.Client.Screens.Loading;
using Hidamari.Game.Shops.Adverts;

namespace Hidamari.Game.Samples.Adverts;

/// <summary>Plays a film on each press. The music pauses meanwhile, and after a failure the player may try again.</summary>
public sealed class SampleAdvertisingModelUser : Component, ISceneView
{
    const float LoadTimeout = 30;

    IAdvertisingMoviePlayer advertisingMoviePlayer = null!;
    IDialogManager dialogManager = null!;
    ISoundPlayer soundPlayer = null!;
    ILoader loader = null!;

    void Constructor(IAdvertisingMoviePlayer advertisingMoviePlayer, IDialogManager dialogManager, ISoundPlayer soundPlayer, ILoader loader) =>
        (this.advertisingMoviePlayer, this.dialogManager, this.soundPlayer, this.loader) = (advertisingMoviePlayer, dialogManager, soundPlayer, loader);

    public Task PrepareAsync()
    {
        advertisingMoviePlayer.Initialize();
        // AddTo ties both subscriptions to this component, so they end with it.
        advertisingMoviePlayer.OnPlayMovieCompleted.Subscribe(_ => ResumeMusic()).AddTo(this);
        advertisingMoviePlayer.OnPlayMovieFailed.Subscribe(type => OnPlayMovieFailedAsync(type).Forget()).AddTo(this);
        return Task.CompletedTask;
    }

    public void Play() => PlayAsync().Forget();

    /// <summary>Ends when the film begins; how it went comes as an event.</summary>
    async Task PlayAsync()
    {
        soundPlayer.PauseWithCategory(CueSoundCategory.Bgm);
        // The using takes the connection display away once the await ends, also when it throws.
        using (loader.ShowConnection()) await advertisingMoviePlayer.StartPlayMovieWithLoad(LoadTimeout);
    }

    void ResumeMusic() => soundPlayer.ResumeWithCategory(CueSoundCategory.Bgm);

    async Task OnPlayMovieFailedAsync(AdvertisingFailedType type)
    {
        // The music returns before the dialog opens, not after the answer; a retry pauses it anew
        // in PlayAsync.
        ResumeMusic();
        if ((await dialogManager.ShowAsync(AdvertisingUtility.CreateErrorTwoButtonDialogInput(type))).Result == DialogButtonType.Positive) Play();
    }
}
