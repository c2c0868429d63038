/*
 * Brings the parts of the restaurant's screen to life and plays its music. MainScene awaits
 * PrepareAsync, BeforeRunAsync, RunAsync and AfterRunAsync in this order, and FadeOutAsync when it
 * leaves. Preparing loads the sounds and readies each part, while running starts the parts and
 * follows the time cycle. The other steps go straight to the model, which the view reaches through
 * the presenter. The back key closes what is on top, or else leaves.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Screens.BackKey;
using Hidamari.Game.Events.Entry;
using Hidamari.Game.Field.Plan;
using Hidamari.Game.Restaurant.Screen.Balloons;
using Hidamari.Game.Restaurant.Screen.Banners;
using Hidamari.Game.MiniGames.Entry;
using Hidamari.Game.Restaurant.Screen.Indicator;
using Hidamari.Game.Restaurant.Screen.StoreLevelUp;
using Hidamari.Game.Restaurant.Screen.TableLocks;
using Hidamari.Game.Restaurant.Screen.TurnChange;

namespace Hidamari.Game.Restaurant.Screen;

public sealed class MainView : Component
{
    public required MiniGameTransitionView MiniGameTransitionView { get; init; }
    public required EventTransitionView EventTransitionView { get; init; }

    MainPresenter presenter = null!;
    IndicatorView indicatorView = null!;
    IndicatorAnimator indicatorAnimator = null!;
    TurnChangeAnimator turnChangeAnimator = null!;
    MainAreaLockView lockView = null!;
    MainBannerView bannerView = null!;
    NextMissionBalloonView nextMissionView = null!;
    MiniGameTransitionModel miniGames = null!;
    EventTransitionModel events = null!;
    ISoundPlayer soundPlayer = null!;
    IAssetManager assetManager = null!;
    AndroidBackKeyController backKey = null!;
    /// <summary>
    /// True when the floor plan has a street. PrepareAsync then stops the music that is playing and
    /// does not start the presenter's.
    /// </summary>
    bool isOnStreet;

    void Constructor(
        MainPresenter presenter, IndicatorView indicatorView, IndicatorAnimator indicatorAnimator, TurnChangeAnimator turnChangeAnimator, MainAreaLockView lockView,
        MainBannerView bannerView, NextMissionBalloonView nextMissionView, MiniGameTransitionModel miniGames, EventTransitionModel events,
        FloorPlan plan, ISoundPlayer soundPlayer, IAssetManager assetManager, AndroidBackKeyController androidBackKeyController)
    {
        backKey = androidBackKeyController;
        isOnStreet = plan.Street != null;
        (this.miniGames, this.events) = (miniGames, events);
        (this.presenter, this.indicatorView, this.indicatorAnimator) = (presenter, indicatorView, indicatorAnimator);
        (this.bannerView, this.nextMissionView) = (bannerView, nextMissionView);
        (this.turnChangeAnimator, this.lockView, this.soundPlayer, this.assetManager) = (turnChangeAnimator, lockView, soundPlayer, assetManager);
    }

    public async Task PrepareAsync()
    {
        // The street has only its own sounds.
        if (isOnStreet) await soundPlayer.StopBgmAsync();
        indicatorAnimator.Prepare();
        turnChangeAnimator.Prepare();
        lockView.Prepare();
        // Has to be finished before the music starts at the end of this method, since it loads the
        // cues from which CurrentTimeCycleBgm chooses.
        await presenter.PrepareAsync();
        await indicatorView.PrepareAsync();
        await bannerView.PrepareAsync();
        MiniGameTransitionView.Prepare(miniGames);
        EventTransitionView.Prepare(events);
        await nextMissionView.PrepareAsync();
        // Filled by the callback below. If no sound was handed over by the end of the waiting, it
        // is still null and nothing is registered.
        CueSoundData? till = null;
        assetManager.LoadSe(Se.Main.CueSheetName, Se.Main.PaymentCueName, sound => till = sound);
        await assetManager.WaitAsync();
        // Else the first ring of the till comes late.
        if (till != null) await soundPlayer.RegisterCueSheetAsync(till);
        if (!isOnStreet) await soundPlayer.PlayBgmAsync(presenter.CurrentTimeCycleBgm);
    }

    public Task BeforeRunAsync() => presenter.Model.BeforeRunAsync();

    public async Task RunAsync()
    {
        // The parts start only when the model has finished its run, and IsTutorial is not asked
        // before that either.
        await presenter.Model.RunAsync();
        indicatorView.Run();
        bannerView.Run();
        if (presenter.Model.IsTutorial) HideWhatComesLater();
        else nextMissionView.Show();
        // Dialogs and the end of the day show what was on no screen before.
        World.Content.PrepareDrawing(Sprites.Atlas);
        World.Content.PrepareDrawing(PropSprites.Atlas);
        // The cue is chosen anew at each change: Night gives NightBgm, every other value DayBgm.
        // The subscription needs both loaded, hence its place after PrepareAsync, and it ends with
        // this view.
        presenter.Model.OnTimeCycleChanged.Subscribe(_ => soundPlayer.PlayBgmAsync(presenter.CurrentTimeCycleBgm).Forget()).AddTo(this);
    }

    /// <summary>
    /// Used in the tutorial only. The balloon of the next mission is not among these, because
    /// RunAsync simply does not show it then.
    /// </summary>
    void HideWhatComesLater()
    {
        bannerView.Object.Active = false;
        MiniGameTransitionView.TransitionButton.Object.Active = false;
        EventTransitionView.TransitionButton.Object.Active = false;
    }

    public Task AfterRunAsync() => presenter.Model.AfterRunAsync();
    public Task FadeOutAsync() => presenter.Model.FadeOutAsync();

    /// <summary>A celebration tells what is new, and nobody shall miss that by a key.</summary>
    public void OnClickAndroidBackKey()
    {
        if (indicatorAnimator.IsPlaying || turnChangeAnimator.IsPlaying) return;
        // True means that something was closed, and this press has done its work. Only when
        // nothing was closed, the tutorial is over and no closing has just happened does the key
        // leave the restaurant.
        if (presenter.Model.TryCloseTop())
        {
            soundPlayer.Play(Se.Common.BuiltinCancelButton);
            backKey.TellClosed();
        }
        // On the first evening the key means a film or a speech that is just coming or gone.
        else if (!presenter.Model.IsTutorial && !backKey.HasJustClosed) presenter.Model.Leave();
    }
}
