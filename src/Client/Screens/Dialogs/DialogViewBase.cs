using Hidamari.Client.Presentation.Sounds;
using Hidamari.Client.Screens.BackKey;
using Hidamari.Client.Ui.Kit;
using Hidamari.Engine.Animation;

namespace Hidamari.Client.Screens.Dialogs;

/// <summary>What all dialogs do alike: they open and close with an animation, blur the screen behind them and take the back key.</summary>
public abstract class DialogViewBase : Component, IAndroidBackKeyEventListener
{
    /// <summary>Seconds in which the blur comes and goes.</summary>
    internal const float OpenAnimationDuration = .2f, CloseAnimationDuration = 7 / 60f;

    readonly TaskCompletionSource openAnimation = new(), closeAnimation = new();
    AndroidBackKeyController androidBackKeyController = null!;
    DialogEffector dialogEffector = null!;
    ISoundPlayer soundPlayer = null!;
    int blurs;

    public bool IsEnableBlur { get; init; } = true;

    /// <summary>Darkens what lies below when that is not the plain screen: usually another dialog.</summary>
    public bool DarkensBelow { get; init; } = true;

    CanvasGroup Group => Object.Get<CanvasGroup>()!;

    void Constructor(AndroidBackKeyController androidBackKeyController, DialogEffector dialogEffector, ISoundPlayer soundPlayer) =>
        (this.androidBackKeyController, this.dialogEffector, this.soundPlayer) = (androidBackKeyController, dialogEffector, soundPlayer);

    /// <summary>Fills in what the dialog shows and listens to its buttons, while it is hidden.</summary>
    public virtual Task PrepareAsync() => Task.CompletedTask;

    /// <summary>The back key, while the dialog is open and on top.</summary>
    protected abstract void OnAndroidBackKeyCore();

    /// <summary>Lets a button of the dialog do what the back key does.</summary>
    public T ClosedBy<T>(T button) where T : SurfaceButton
    {
        button.OnClickAsObservable.Subscribe(_ => OnAndroidBackKeyCore()).AddTo(this);
        return button;
    }

    public virtual Task OpenAnimationAsync()
    {
        androidBackKeyController.AddListener(this);
        Object.Find(DialogMotion.ShadeName)!.Active = DarkensBelow && dialogEffector.IsBlurred;
        return PlayAsync("Open", openAnimation, isVisible: true);
    }

    public virtual Task CloseAnimationAsync() => PlayAsync("Close", closeAnimation, isVisible: false);

    async Task PlayAsync(string state, TaskCompletionSource end, bool isVisible)
    {
        Group.Interactable = false;
        Object.Get<Animator>()!.Play(state);
        ForceVisibleBlur(isVisible);
        await end.Task;
        Group.Interactable = isVisible;
    }

    public void Anim_OpenAnimationFinish() => openAnimation.TrySetResult();
    public void Anim_CloseAnimationFinish() => closeAnimation.TrySetResult();

    public Task OnClickAndroidBackKey()
    {
        if (!Group.Interactable) return Task.CompletedTask;
        OnAndroidBackKeyCore();
        // Some dialogs ignore the key or ask first.
        if (!Group.Interactable) soundPlayer.Play(Se.Common.BuiltinCancelButton);
        return Task.CompletedTask;
    }

    /// <summary>Takes or gives back one share of the blur, for a dialog that steps aside for a while.</summary>
    public void ForceVisibleBlur(bool isVisible)
    {
        if (!IsEnableBlur || !isVisible && blurs == 0) return;
        blurs += isVisible ? 1 : -1;
        (isVisible ? dialogEffector.SetBlurAsync(OpenAnimationDuration, DestroyToken) : dialogEffector.ResetBlurAsync(CloseAnimationDuration)).Forget();
    }

    protected override void OnDestroy()
    {
        androidBackKeyController?.RemoveListener(this);
        // A dialog can go with its screen while it is open. Whoever waits for it ends quietly, and the blur does not stay behind.
        while (blurs > 0) ForceVisibleBlur(false);
        openAnimation.TrySetCanceled();
        closeAnimation.TrySetCanceled();
    }
}
