/*
 * Shows the title and turns its clock into picture and sound. PrepareAsync connects buttons and
 * texts, RunAsync plays the splash, starts film and music and hands over to the presenter, and
 * OnUpdate lets the logo come whenever the film passes its moment. The current voice is shared
 * between the call with the logo and the greeting on a tap, so both come from the same cat.
 */
using Hidamari.Client.Ui.Splash;
using Hidamari.Engine.Hosting;

namespace Hidamari.Game.Startup.Title;

public sealed class TitleView : Component, ISceneView
{
    /// <summary>Seconds into each round of the film.</summary>
    const double LogoStartTime = 27.75;

    public required AppButton StartButton { get; init; }
    public required AppButton TermsButton { get; init; }
    public required AppButton DataTransferButton { get; init; }
    public required AppButton CacheClearButton { get; init; }
    public required AppButton ContactUsButton { get; init; }
    public required Label VersionText { get; init; }
    public required Label UserIdText { get; init; }
    public required SceneObject Splash { get; init; }
    public required SplashScreenAnimator SplashScreenAnimator { get; init; }
    public required TitleFilm Film { get; init; }
    public required Animator LogoAnimator { get; init; }

    TitlePresenter presenter = null!;
    ISoundPlayer soundPlayer = null!;
    DialogEffector blur = null!;
    CharacterVoice currentVoice = null!;
    double previousMovieTime;

    /// <summary>
    /// Must have run before PrepareAsync, which uses the presenter and the sound player at once.
    /// </summary>
    void Constructor(TitlePresenter presenter, ISoundPlayer soundPlayer, DialogEffector dialogEffector) =>
        (this.presenter, this.soundPlayer, blur) = (presenter, soundPlayer, dialogEffector);

    public async Task PrepareAsync()
    {
        await presenter.PrepareAsync();
        await soundPlayer.StopBgmAsync();
        // Needs the voices that the presenter has just prepared, and comes before the buttons are
        // connected, so a tap finds a voice.
        SetNextVoice();
        StartButton.OnClickAsObservable.Subscribe(_ => Start()).AddTo(this);
        TermsButton.OnClickAsObservable.Subscribe(_ => presenter.OnClickTermsButton()).AddTo(this);
        DataTransferButton.OnClickAsObservable.Subscribe(_ => presenter.OnClickDataTransferButton()).AddTo(this);
        CacheClearButton.OnClickAsObservable.Subscribe(_ => presenter.OnClickCacheClearButton()).AddTo(this);
        ContactUsButton.OnClickAsObservable.Subscribe(_ => presenter.OnClickContactUsButton()).AddTo(this);
        SplashScreenAnimator.OnCompleted.Subscribe(_ => Splash.Active = false).AddTo(this);
        AppLife.Of(World).Title = SceneText.MainScreen.StoreName.ToText();
        VersionText.Text = "Ver:" + AppFacts.Version;
        UserIdText.Text = presenter.UserId is { Length: > 0 } id ? "ID:" + id : "";
    }

    void Start()
    {
        // Cuts the call off, or the cat would speak over its own greeting.
        soundPlayer.Stop(currentVoice.TitleCall);
        soundPlayer.Play(currentVoice.GameStart);
        presenter.OnTapScreen().Forget();
    }

    public async Task RunAsync()
    {
        // Has to be read before presenter.RunAsync, which clears it.
        Splash.Active = !presenter.HasReloadByLanguageChanged;
        if (Splash.Active) await SplashScreenAnimator.StartSplash();
        // Only after the splash, so the logo does not come and call behind it.
        Film.Play();
        soundPlayer.PlayBgmAsync(Bgm.Title.BuiltinBgm).Forget();
        await presenter.RunAsync();
    }

    public Task OnClickAndroidBackKeyAsync() => presenter.OnAndroidBackKey();

    protected override void OnUpdate()
    {
        // While a dialog blurs the screen the film's time stands still, and with it the logo.
        Film.IsHeld = blur.IsBlurred;
        var time = Film.Time % Film.Duration;
        // Looks for the step across the mark, since a frame seldom hits 27.75 exactly. The film
        // begins at 27.3, so the logo comes about .45 seconds later; at 70 it falls back to 27.3,
        // which hides the logo and readies the next round, 42.7 seconds long.
        if (previousMovieTime < LogoStartTime && time >= LogoStartTime)
        {
            // Drawn at random before the call, so a tap in this round is answered by the cat that
            // called.
            SetNextVoice();
            LogoAnimator.Object.Active = true;
            LogoAnimator.Play("TitleLogoIn");
            soundPlayer.Play(currentVoice.TitleCall);
        }
        else if (time < LogoStartTime) LogoAnimator.Object.Active = false;
        previousMovieTime = time;
    }

    /// <summary>Each round another cat calls, and the same one wishes a good start.</summary>
    void SetNextVoice() => currentVoice = presenter.Voices[Random.Shared.Next(presenter.Voices.Count)];
}
