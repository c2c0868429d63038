namespace Hidamari.Client.Ui.Toggles;

/// <summary>Lets several toggles of a group be on at once, tells which are, and keeps their looping animations in step.</summary>
public sealed class ExpandToggleManager(ExpandToggleGroup group) : Component
{
    readonly List<int> onIndexes = [];
    bool enableMultipleToggles;

    public bool IsAnimSync { get; set; } = true;

    /// <summary>The group's rules rest meanwhile.</summary>
    public bool EnableMultipleToggles
    {
        get => enableMultipleToggles;
        set => group.Enabled = !(enableMultipleToggles = value);
    }

    protected override void OnWake()
    {
        foreach (var toggle in group.Toggles)
        {
            toggle.OnValueChangedAsObservable.Where(_ => IsAnimSync).Subscribe(_ => FollowOthers(toggle, _ => true)).AddTo(this);
            toggle.OnEnableChangedAsObservable.Where(_ => IsAnimSync).Subscribe(_ => FollowOthers(toggle, other => !other.IsOn)).AddTo(this);
        }
    }

    /// <summary>Takes over clip and moment of the first toggle that moves otherwise.</summary>
    void FollowOthers(ExpandToggle toggle, Func<ExpandToggle, bool> counts)
    {
        if (toggle.Animator is not { } animator) return;
        var other = group.Toggles.Where(counts).Select(one => one.Animator).FirstOrDefault(one => one?.ClipName != animator.ClipName);
        if (other?.ClipName is { } clip) animator.Play(clip, other.NormalizedTime);
    }

    /// <summary>Ascending places of the toggles that are on. The list is the same one each time.</summary>
    public List<int> GetOnToggleIndexList()
    {
        onIndexes.Clear();
        for (var i = 0; i < group.Toggles.Count; i++)
            if (group.Toggles[i].IsOn) onIndexes.Add(i);
        return onIndexes;
    }

    public void Init(int startIndex) => group.Toggles[startIndex].IsOn = true;

    public void Init(IReadOnlyList<int> startIndexes)
    {
        EnableMultipleToggles = true;
        group.SetAllTogglesOff();
        foreach (var index in startIndexes) Init(index);
    }

    public void ExchangeToggleEnable(int index) => group.Toggles[index].IsEnable ^= true;
}
