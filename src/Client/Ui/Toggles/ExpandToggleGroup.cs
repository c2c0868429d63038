namespace Hidamari.Client.Ui.Toggles;

/// <summary>
/// Toggles of which at most one is on, and always one unless <see cref="EnableAllToggleOff"/> is set. Hidden members keep their place.
/// </summary>
public sealed class ExpandToggleGroup : Component
{
    public bool EnableAllToggleOff { get; set; }
    public List<ExpandToggle> Toggles { get; set; } = [];

    public ExpandToggle? GetFirstActiveToggle() => Toggles.Find(toggle => toggle.IsOn);
    public bool AnyTogglesOn() => GetFirstActiveToggle() != null;
    public IEnumerable<ExpandToggle> GetTogglesIsOnTrue() => Toggles.Where(toggle => toggle.IsOn);

    /// <summary>Takes the active toggles of the own object and below it as members.</summary>
    public void RegisterToggles() => Toggles = Object.AllBelow<ExpandToggle>();

    public void RegisterToggle(ExpandToggle toggle)
    {
        if (!Toggles.Contains(toggle)) Toggles.Add(toggle);
    }

    public void UnregisterToggle(ExpandToggle toggle) => Toggles.Remove(toggle);

    public void SetToggleListAllOffExceptTarget(ExpandToggle toggle)
    {
        if (!Toggles.Contains(toggle)) throw new ArgumentException($"Toggle {toggle} is not part of ToggleGroup {this}");
        foreach (var other in Toggles.ToArray())
            if (other != toggle) other.IsOn = false;
    }

    public void SetAllTogglesOff()
    {
        var allowed = EnableAllToggleOff;
        EnableAllToggleOff = true;
        foreach (var toggle in Toggles.ToArray()) toggle.IsOn = false;
        EnableAllToggleOff = allowed;
    }

    /// <summary>The state that a toggle keeps after it was switched.</summary>
    internal bool ToggleSetting(ExpandToggle target)
    {
        if (!target.IsOn) return !EnableAllToggleOff && !AnyTogglesOn();
        SetToggleListAllOffExceptTarget(target);
        return true;
    }

    /// <summary>Hands the on state of a greyed member to one that can be used.</summary>
    internal void CheckToggleDisable(ExpandToggle target)
    {
        if (!target.IsOn || EnableAllToggleOff) return;
        var enabled = Toggles.FindAll(toggle => toggle.IsEnable);
        if (enabled.Count == 0) target.SetEnable(true);
        else if (!enabled.Exists(toggle => toggle.IsOn)) enabled[0].IsOn = true;
    }

    public void EnsureValidState()
    {
        if (Toggles.Count == 0) return;
        if (!EnableAllToggleOff && !AnyTogglesOn()) Toggles[0].IsOn = true;
        if (GetFirstActiveToggle() is { } first) SetToggleListAllOffExceptTarget(first);
    }

    protected override void OnEnable() => EnsureValidState();
}
