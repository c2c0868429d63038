using Hidamari.Engine.Animation;

namespace Hidamari.Client.Screens.Loading;

/// <summary>Lets the small indicator come up from the lower edge and sink again. Lies on one object with its animator.</summary>
public sealed class LoaderBottomAnimator(SceneObject bottom) : Component
{
    public const string In = "Loader_Bottom_In", Out = "Loader_Bottom_Out";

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
        if (!bottom.Active) return;
        isEndFadeOut = false;
        Animator.Play(Out, 0);
        await Wait.Until(() => isEndFadeOut, DestroyToken);
    }

    /// <summary>Called by the end of the clip.</summary>
    void CompleteOutAnimation() => isEndFadeOut = true;
}
