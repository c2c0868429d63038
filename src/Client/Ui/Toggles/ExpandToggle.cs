using Hidamari.Engine.Animation;

namespace Hidamari.Client.Ui.Toggles;

/// <summary>
/// A control that is on or off. A greyed one still tells of its taps. How it looks is up to the animator beside it, which gets the bools
/// IsOn and Enable.
/// </summary>
public class ExpandToggle : Component, IPointerDown, IPointerUp, IPointerClick
{
    readonly Subject<bool> onValueChanged = new(), onEnableChanged = new(), onClick = new(), onDown = new(), onUp = new();
    bool isOn = true, isEnable = true;
    ExpandToggleGroup? group;

    /// <summary>The new state.</summary>
    public Observable<bool> OnValueChangedAsObservable => onValueChanged;
    public Observable<bool> OnEnableChangedAsObservable => onEnableChanged;

    /// <summary>These three carry whether the toggle is enabled.</summary>
    public Observable<bool> OnClickAsObservable => onClick;
    public Observable<bool> OnDownAsObservable => onDown;
    public Observable<bool> OnUpAsObservable => onUp;

    /// <summary>Whether presses are told; clicks always count.</summary>
    public bool IsAvailable { get; set; } = true;

    public bool IsOn { get => isOn; set => SetIsOn(value); }
    public bool IsEnable { get => isEnable; set => SetEnable(value); }

    /// <summary>Shows the toggle: that beside it, unless it is given another.</summary>
    public Animator? Animator { get => field ?? Object?.Get<Animator>(); set; }

    ExpandToggleGroup? LiveGroup => group is { Enabled: true, Object.IsActiveInTree: true } ? group : null;

    /// <summary>Joining a group while on switches the others off.</summary>
    public ExpandToggleGroup? ExpandToggleGroup
    {
        get => group;
        set => SetToggleGroup(value);
    }

    /// <param name="setMemberValue">When not, the toggle stands in the group's list, but goes on to heed only its own group.</param>
    public void SetToggleGroup(ExpandToggleGroup? newGroup, bool setMemberValue = true)
    {
        group?.UnregisterToggle(this);
        if (setMemberValue) group = newGroup;
        if (newGroup == null) return;
        newGroup.RegisterToggle(this);
        if (isOn) newGroup.SetToggleListAllOffExceptTarget(this);
    }

    public void SetIsOn(bool value)
    {
        if (value == isOn) return;
        isOn = value;
        if (LiveGroup is { } live) isOn = live.ToggleSetting(this);
        Animator?.SetBool("IsOn", isOn);
        onValueChanged.OnNext(isOn);
    }

    public void ToggleSwitching() => SetIsOn(!isOn);

    public void SetEnable(bool value)
    {
        if (value == isEnable) return;
        isEnable = value;
        LiveGroup?.CheckToggleDisable(this);
        ResetAnimatorParameter();
        onEnableChanged.OnNext(isEnable);
    }

    public void ResetAnimatorParameter()
    {
        Animator?.SetBool("IsOn", isOn);
        Animator?.SetBool("Enable", isEnable);
    }

    protected override void OnWake() => ResetAnimatorParameter();

    protected override void OnDestroy()
    {
        if (group is not { IsDestroyed: false } left) return;
        left.UnregisterToggle(this);
        if (!left.Object.IsEnding) left.EnsureValidState();
    }

    public void OnPointerDown(PointerEvent e)
    {
        if (IsAvailable) onDown.OnNext(isEnable);
    }

    public void OnPointerUp(PointerEvent e)
    {
        if (IsAvailable) onUp.OnNext(isEnable);
    }

    public void OnPointerClick(PointerEvent e)
    {
        if (isOn && group is { Enabled: true, EnableAllToggleOff: false } || !CanvasGroup.LetsInteract(Object)) return;
        onClick.OnNext(isEnable);
        if (isEnable) SetIsOn(!isOn);
    }
}

/// <summary>The game's toggle.</summary>
public class AppToggle : ExpandToggle;
