using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Domain.Items;
using Hidamari.Client.Screens.BackKey;
using Hidamari.Game.Restaurant.Screen.Indicator;
using Hidamari.Game.Restaurant.Service.Tables;
using Voice = Hidamari.Client.Presentation.Sounds.Voice;

namespace Hidamari.Game.Restaurant.Screen.StoreLevelUp;

/// <summary>Celebrates a new level of the restaurant over the whole screen, and shows what it brought. Lies on one object with its animator.</summary>
public sealed class IndicatorAnimator : Component
{
    /// <param name="Items">Rewards, in the order in which they are shown.</param>
    /// <param name="Tables">What the new level opened.</param>
    /// <param name="OnComplete">Comes in every case, also when the screen ends meanwhile.</param>
    /// <param name="OnReceiveReword">After the last reward was shown.</param>
    public sealed record IndicatorAnimationContext(
        int NextLevel, bool DisableBlur, IReadOnlyList<IItem>? Items, IReadOnlyList<MainMapTable>? Tables, Action? OnComplete = null, Action? OnReceiveReword = null);

    const float BlurAnimationDuration = 2 / 3f;
    const string PlayTrigger = "Play", PlayTutorialTrigger = "PlayTutorial";
    const int LastVoice = 6;

    /// <summary>The level in the star; it turns over from the old to the new one.</summary>
    public required Label LevelText { get; init; }

    IndicatorModel indicator = null!;
    RewardPresentation rewards = null!;
    DialogEffector dialogEffector = null!;
    AndroidBackKeyController backKey = null!;
    ISoundPlayer soundPlayer = null!;
    IAssetManager assetManager = null!;
    CueSoundData? storeLevelUpMe, facilityLevelUpMe, levelUpVoice;
    IndicatorAnimationContext? context;
    bool isBlurred;

    void Construct(
        IndicatorModel indicator, RewardPresentation rewards, DialogEffector dialogEffector, ISoundPlayer soundPlayer, IAssetManager assetManager,
        AndroidBackKeyController androidBackKeyController)
    {
        backKey = androidBackKeyController;
        (this.indicator, this.rewards, this.dialogEffector) = (indicator, rewards, dialogEffector);
        (this.soundPlayer, this.assetManager) = (soundPlayer, assetManager);
    }

    public bool IsPlaying { get; private set; }

    Animator Animator => Object.Get<Animator>()!;

    public void Prepare()
    {
        assetManager.LoadMe(Me.Main.CueSheetName, Me.Main.StoreLevelUpCueName, sound => storeLevelUpMe = sound);
        assetManager.LoadMe(Me.Main.CueSheetName, Me.Main.FacilityLevelUpCueName, sound => facilityLevelUpMe = sound);
        var cat = Random.Shared.Next(1, LastVoice + 1);
        assetManager.LoadVoice(Voice.Main.GetCueSheetName(cat), Voice.Main.StoreLevelUpCueName, sound => levelUpVoice = sound);
    }

    public void Play(IndicatorAnimationContext next) => Play(next, PlayTrigger);

    /// <summary>Without rewards and without stopping.</summary>
    public void PlayTutorial(IndicatorAnimationContext next) => Play(next, PlayTutorialTrigger);

    void Play(IndicatorAnimationContext next, string trigger)
    {
        (context, IsPlaying) = (next, true);
        LevelText.Text = $"{indicator.Level.CurrentValue}";
        Animator.SetTrigger(trigger);
    }

    void OnStartAnimation()
    {
        if (context is not { DisableBlur: false }) return;
        // Its own share keeps the screen soft from the first card to the last.
        isBlurred = true;
        dialogEffector.SetBlurAsync(BlurAnimationDuration).Forget();
    }

    void OnLevelTextChange()
    {
        if (context is not { } now) return;
        // The facility that brought the new level still plays a jingle of its own.
        if (facilityLevelUpMe != null) soundPlayer.Stop(facilityLevelUpMe);
        if (storeLevelUpMe != null) soundPlayer.Play(storeLevelUpMe);
        LevelText.Text = $"{now.NextLevel}";
        indicator.SetStoreLevel(now.NextLevel);
        if (levelUpVoice != null) soundPlayer.Play(levelUpVoice);
    }

    void OnPlayLoopAnimation()
    {
        if (context is { Items.Count: > 0 } or { Tables.Count: > 0 }) ShowRewardsAsync(context).Forget();
        else Animator.SetTrigger(PlayTrigger);
    }

    async Task ShowRewardsAsync(IndicatorAnimationContext now)
    {
        await rewards.ShowAsync(now.Items ?? [], now.Tables ?? []);
        if (!this.Exists()) return;
        Animator.SetTrigger(PlayTrigger);
        now.OnReceiveReword?.Invoke();
    }

    void OnEndPlayAnimation()
    {
        ResetBlur();
        End();
        backKey.TellClosed();
    }

    void ResetBlur()
    {
        if (isBlurred) dialogEffector.ResetBlurAsync(BlurAnimationDuration).Forget();
        isBlurred = false;
    }

    void End()
    {
        var over = context;
        (context, IsPlaying) = (null, false);
        over?.OnComplete?.Invoke();
    }

    protected override void OnDestroy()
    {
        if (!IsPlaying) return;
        ResetBlur();
        End();
    }
}
