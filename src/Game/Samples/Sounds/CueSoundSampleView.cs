namespace Hidamari.Game.Samples.Sounds;

public sealed class CueSoundSampleView : Component, ISceneView
{
    CueSoundSamplePresenter presenter = null!;
    ISoundPlayer soundPlayer = null!;

    /// <summary>Of the voice that was started last.</summary>
    CancellationTokenSource? cancellationTokenSource;

    void Constructor(CueSoundSamplePresenter presenter, ISoundPlayer soundPlayer) => (this.presenter, this.soundPlayer) = (presenter, soundPlayer);

    /// <summary>The music plays before the screen is seen.</summary>
    public async Task PrepareAsync()
    {
        await presenter.PrepareAsync();
        await soundPlayer.PlayBgmAsync(presenter.Bgm);
    }

    /// <summary>Several may be heard at once.</summary>
    public void PlaySe() => soundPlayer.Play(presenter.Se);

    /// <summary>Begins anew when it is already heard.</summary>
    public void PlayVoice()
    {
        StopVoice();
        cancellationTokenSource = new();
        soundPlayer.PlayAsync(presenter.Voice, cancellationTokenSource.Token).Forget();
    }

    public void StopVoice() => cancellationTokenSource?.Cancel();
}
