using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Domain.Clock;
using Hidamari.Client.Screens.BackKey;

namespace Hidamari.Game.Restaurant.Screen.TurnChange;

/// <summary>
/// Closes the day and opens the morning over the whole screen. The opening part starts before the clock turns; then the picture waits
/// until the screen has done its work for the change. Lies on one object with its animator.
/// </summary>
public sealed class TurnChangeAnimator : Component
{
    /// <param name="CurrentTimeCycleData">The half of the day that is about to end.</param>
    /// <param name="IsLoopWait">Holds the picture until <see cref="ContinueCurrentAnimation"/>.</param>
    /// <param name="OnEndIn">The opening part is over.</param>
    /// <param name="OnStartOut">The closing part begins.</param>
    public sealed record TurnChangeAnimationContext(
        TimeCycleData CurrentTimeCycleData, bool IsBlur, bool IsLoopWait, Action<TimeCycleData>? OnEndIn = null, Action<TimeCycleData>? OnStartOut = null,
        Action<TimeCycleData>? OnEndAnimation = null);

    public const string Morning = "Morning", Night = "Night";
    const float BlurInAnimationDuration = .25f, BlurOutAnimationDuration = 1 / 3f;

    ISoundPlayer soundPlayer = null!;
    IAssetManager assetManager = null!;
    DialogEffector dialogEffector = null!;
    AndroidBackKeyController backKey = null!;
    CueSoundData? opening, closing;
    TimeCycleData? latestAnimated;
    TurnChangeAnimationContext? context;
    string currentTrigger = "";

    /// <summary>The screen stays soft until this is given back, whatever else becomes of the picture.</summary>
    bool holdsBlur;

    void Construct(ISoundPlayer soundPlayer, IAssetManager assetManager, DialogEffector dialogEffector, AndroidBackKeyController androidBackKeyController) =>
        (this.soundPlayer, this.assetManager, this.dialogEffector, backKey) = (soundPlayer, assetManager, dialogEffector, androidBackKeyController);

    /// <summary>Seconds before the change at which the animation starts: as long as its opening part.</summary>
    public int TimeOffset { get; init; } = 4;

    public bool IsPlaying { get; private set; }

    Animator Animator => Object.Get<Animator>()!;

    public void Prepare()
    {
        assetManager.LoadSe(Se.Main.CueSheetName, Se.Main.OpenCueName, sound => opening = sound);
        assetManager.LoadSe(Se.Main.CueSheetName, Se.Main.CloseCueName, sound => closing = sound);
    }

    /// <summary>Call it as often as you like: each half of the day is animated once. None forgets which one was.</summary>
    public void WillChangeCycle(TurnChangeAnimationContext? next)
    {
        if (!Enabled) return;
        if (next == null) latestAnimated = null;
        if (next == null || latestAnimated?.CycleId == next.CurrentTimeCycleData.CycleId) return;
        latestAnimated = next.CurrentTimeCycleData;
        if (latestAnimated.TimeCycle == TimeCycle.Night) PlayMorning(next);
        else PlayNight(next);
    }

    public void PlayNight(TurnChangeAnimationContext next) => Play(next, Night, closing);
    public void PlayMorning(TurnChangeAnimationContext next) => Play(next, Morning, opening);

    void Play(TurnChangeAnimationContext next, string trigger, CueSoundData? sound)
    {
        (context, currentTrigger, IsPlaying) = (next, trigger, true);
        if (sound != null) soundPlayer.Play(sound);
        Animator.SetTrigger(trigger);
    }

    public void ContinueCurrentAnimation()
    {
        if (IsPlaying) Animator.SetTrigger(currentTrigger);
    }

    void OnStartBlurIn()
    {
        if (context is not { IsBlur: true } || holdsBlur) return;
        holdsBlur = true;
        dialogEffector.SetBlurAsync(BlurInAnimationDuration).Forget();
    }

    void OnStartBlurOut() => GiveBlurBack();

    void GiveBlurBack()
    {
        if (!holdsBlur) return;
        holdsBlur = false;
        dialogEffector.ResetBlurAsync(BlurOutAnimationDuration).Forget();
    }

    void OnEndIn() => context?.OnEndIn?.Invoke(context.CurrentTimeCycleData);

    void OnStartLoop()
    {
        if (context is not { IsLoopWait: true }) ContinueCurrentAnimation();
    }

    void OnStartOut() => context?.OnStartOut?.Invoke(context.CurrentTimeCycleData);

    void OnEndPlayAnimation()
    {
        IsPlaying = false;
        backKey.TellClosed();
        context?.OnEndAnimation?.Invoke(context.CurrentTimeCycleData);
    }

    protected override void OnDestroy() => GiveBlurBack();
}
