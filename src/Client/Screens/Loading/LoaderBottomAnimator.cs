using Hidamari.Engine.Animation;

namespace Hidamari.Client.Screens.Loading;

/// <summary>Lets the small indicator come up from the lower edge and sink again. Lies on one object with its animator.</summary>
public sealed class LoaderBottomAnimator(SceneObject bottom) : Component
{
    public const string In = "Loader_Bottom_In", Out = "Loader_Bottom_Out";

    /// <summary>Seconds of waiting before anything is seen: a new screen or a quick answer needs no sign.</summary>
    public const float Patience = .4f;

    /// <summary>Seconds from then on until all of it is seen.</summary>
    public const float Rising = .15f;

    /// <summary>Seconds until it is out of sight.</summary>
    public const float Sinking = .15f;

    bool isEndFadeOut;

    Animator Animator => Object.Get<Animator>()!;

    public void PlayIn()
    {
        bottom.Active = true;
        Animator.Play(In, 0);
    }

    public async Task PlayOut()
    {
        var seen = Animator.State == In ? Math.Clamp((float)(Animator.Time - Patience) / Rising, 0, 1) : 1;
        if (!bottom.Active || seen == 0) return;
        isEndFadeOut = false;
        Animator.Play(Out, 1 - seen);
        await Wait.Until(() => isEndFadeOut, DestroyToken);
    }

    /// <summary>Called by the end of the clip.</summary>
    void CompleteOutAnimation() => isEndFadeOut = true;
}
