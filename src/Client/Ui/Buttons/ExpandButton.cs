using Hidamari.Engine.Animation;

namespace Hidamari.Client.Ui.Buttons;

/// <summary>
/// The base of every button. Its usual click is silent while the button is grey; whoever wants to say why nothing happens listens to
/// <see cref="OnAnyClickAsObservable"/>. All other events carry whether the button is enabled. One that is not available hears nothing at all. How it looks is up to the animator beside
/// it, which gets the triggers Press, Exit, Click, Hold and HoldPass and the bools Enable and Selected.
/// </summary>
public class ExpandButton : Component, IPointerDown, IPointerUp, IPointerClick, IPointerEnter, IPointerExit
{
    /// <summary>As <see cref="HoldPassTime"/>: a hold lasts as long as the finger.</summary>
    public const float NoHoldPass = -1;

    readonly Subject<bool> onClick = new(), onUp = new(), onDown = new(), onEnableChanged = new(), onHoldExit = new(), onHoldPass = new(), onHoldStart = new();
    bool isEnable = true, isDown, isHold, isHoldStart, isHoldPass, looksPressed;
    float holdTimeCount;

    public Observable<bool> OnClickAsObservable => onClick.Where(isEnable => isEnable);

    /// <summary>Also clicks on a greyed button, which carry false.</summary>
    public Observable<bool> OnAnyClickAsObservable => onClick;
    public Observable<bool> OnUpAsObservable => onUp;
    public Observable<bool> OnDownAsObservable => onDown;
    public Observable<bool> OnEnableChangedAsObservable => onEnableChanged;
    public Observable<bool> OnHoldStartAsObservable => onHoldStart;

    /// <summary>The finger stayed for the whole <see cref="HoldPassTime"/>; no click follows.</summary>
    public Observable<bool> OnHoldPassAsObservable => onHoldPass;

    /// <summary>A hold that had started ended before it passed.</summary>
    public Observable<bool> OnHoldExitAsObservable => onHoldExit;

    /// <summary>Takes part in groups of which only one button can be used at a time.</summary>
    public bool IsExclusion { get; set; } = true;
    public bool IsHoldable { get; set; }

    /// <summary>Real seconds from the press to the start of a hold.</summary>
    public float HoldStartTime { get; set; } = .5f;

    /// <summary>Real seconds from the start of a hold until it passes, or <see cref="NoHoldPass"/>.</summary>
    public float HoldPassTime { get; set; } = 1;

    public bool IsAvailable { get; set; } = true;

    /// <summary>A finger came down on it and is still there.</summary>
    internal bool IsPressed => isDown;

    public bool IsEnable { get => isEnable; set => SetEnable(value); }

    bool TakesInput => IsAvailable && CanvasGroup.LetsInteract(Object);

    /// <summary>Shows the button: that beside it, unless it is given another.</summary>
    public Animator? Animator { get => field ?? Object?.Get<Animator>(); set; }

    public void SetEnable(bool value)
    {
        if (value == isEnable) return;
        isEnable = value;
        ResetAnimatorParameter();
        onEnableChanged.OnNext(value);
    }

    public void SetSelected(bool isSelected) => Animator?.SetBool("Selected", isSelected);

    public void ResetAnimatorParameter()
    {
        if (Animator is not { } animator) return;
        animator.SetBool("Enable", isEnable);
        foreach (var trigger in (ReadOnlySpan<string>)["Press", "Exit", "Click", "Hold", "HoldPass"]) animator.ResetTrigger(trigger);
        animator.SetBool("Selected", false);
    }

    protected override void OnWake() => Animator?.SetBool("Enable", isEnable);

    public void OnPointerDown(PointerEvent e)
    {
        if (!TakesInput) return;
        onDown.OnNext(isEnable);
        ShowPress();
        (isDown, isHold, isHoldStart, isHoldPass) = (true, true, false, false);
    }

    public void OnPointerUp(PointerEvent e)
    {
        if (TakesInput && (isDown || isHoldPass)) onUp.OnNext(isEnable);
        // Also while nothing is taken: a press that stayed open would count as a hold without a finger.
        (isDown, isHold, holdTimeCount) = (false, false, 0);
    }

    public void OnPointerClick(PointerEvent e) => Click();

    /// <summary>As a finger does it.</summary>
    public void Click()
    {
        if (!TakesInput || isHoldPass) return;
        if (isHoldStart)
        {
            isHoldStart = false;
            ShowExit();
            onHoldExit.OnNext(isEnable);
            return;
        }
        looksPressed = false;
        onClick.OnNext(isEnable);
        Animator?.SetTrigger("Click");
    }

    public void OnPointerEnter(PointerEvent e)
    {
        if (isDown) ShowPress();
    }

    public void OnPointerExit(PointerEvent e)
    {
        ShowExit();
        if (isHoldStart) onHoldExit.OnNext(isEnable);
        (isHold, isHoldStart) = (false, false);
    }

    void ShowPress()
    {
        looksPressed = true;
        // What the last press left over must not end this one.
        Animator?.ResetTrigger("Exit");
        Animator?.SetTrigger("Press");
    }

    void ShowExit()
    {
        if (looksPressed) Animator?.SetTrigger("Exit");
        looksPressed = false;
    }

    protected override void OnUpdate()
    {
        if (!isHold || !IsHoldable || !IsAvailable) return;
        holdTimeCount += World.Clock.RealDelta;
        if (!isHoldStart && holdTimeCount > HoldStartTime)
        {
            isHoldStart = true;
            Animator?.SetTrigger("Hold");
            onHoldStart.OnNext(isEnable);
        }
        if (HoldPassTime == NoHoldPass || holdTimeCount <= HoldPassTime + HoldStartTime) return;
        looksPressed = false;
        Animator?.SetTrigger("HoldPass");
        onHoldPass.OnNext(isEnable);
        (isDown, isHold, isHoldStart, isHoldPass, holdTimeCount) = (false, false, false, true, 0);
    }

    /// <summary>The finger's end never reaches a hidden button.</summary>
    protected override void OnDisable() => (isDown, isHold, isHoldStart, looksPressed, holdTimeCount) = (false, false, false, false, 0);
}
