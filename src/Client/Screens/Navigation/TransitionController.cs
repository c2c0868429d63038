using Hidamari.Engine.Animation;
using Hidamari.Engine.Rendering;

namespace Hidamari.Client.Screens.Navigation;

/// <summary>
/// Covers and uncovers the whole picture around a move. Nothing can be touched from the start of the covering to the end of the
/// uncovering.
/// </summary>
/// <param name="blocker">Catches touches while it is active.</param>
/// <param name="mainTransition">The curtain before the restaurant: the first "Play" closes it, the second opens it.</param>
public sealed class TransitionController(SceneObject blocker, Animator transition, Animator mainTransition) : Component, ISharedComponent
{
    bool isEndFadeOut, isEndFadeIn;

    /// <summary>The player does not see the whole picture yet.</summary>
    public bool IsCovering => blocker.Active;

    protected override void OnStart()
    {
        blocker.Active = false;
        mainTransition.Object.Get<TransitionAnimationObserver>()!.OnFadeEnd.Subscribe(OnFadeEnd).AddTo(this);
    }

    public async Task PlayFadeOut(TransitionFadeType fadeType)
    {
        isEndFadeOut = false;
        blocker.Active = true;
        if (fadeType == TransitionFadeType.MainCurtain) mainTransition.SetTrigger("Play");
        else transition.SetTrigger("Out");
        await Wait.Until(() => isEndFadeOut, DestroyToken);
        Object.Get<Canvas>()!.CoversAll = true;
    }

    /// <summary>Ends when what lies below can be shown without a long frame.</summary>
    public async Task PrepareFadeIn()
    {
        await DrawingAhead.Of(World).PrepareCoveredAsync();
        Object.Get<Canvas>()!.CoversAll = false;
        // The first painting of a whole screen takes long: it is over before the cover moves.
        await Wait.Frames(2, DestroyToken);
    }

    public async Task PlayFadeIn(TransitionFadeType fadeType)
    {
        isEndFadeIn = false;
        if (fadeType == TransitionFadeType.MainCurtain) mainTransition.SetTrigger("Play");
        else transition.SetTrigger("In");
        await Wait.Until(() => isEndFadeIn, DestroyToken);
        blocker.Active = false;
    }

    /// <summary>Called by the ends of the fade's clips.</summary>
    void OnEndFadeOut() => isEndFadeOut = true;
    void OnEndFadeIn() => isEndFadeIn = true;

    void OnFadeEnd(bool isFadeOut)
    {
        if (isFadeOut) OnEndFadeOut();
        else OnEndFadeIn();
    }
}

/// <summary>Tells when the curtain is closed (true) and when it is open again.</summary>
public sealed class TransitionAnimationObserver : Component
{
    readonly Subject<bool> onFadeEnd = new();

    public Observable<bool> OnFadeEnd => onFadeEnd;

    void OnEndFadeOut() => onFadeEnd.OnNext(true);
    void OnEndFadeIn() => onFadeEnd.OnNext(false);
}
