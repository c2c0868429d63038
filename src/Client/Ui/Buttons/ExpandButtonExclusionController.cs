namespace Hidamari.Client.Ui.Buttons;

/// <summary>
/// Buttons of which one can be used at a time. A finger on one locks the others; a click or a full hold locks all of them until the
/// owner has done what was asked for and calls <see cref="SetAvailable(bool)"/>.
/// </summary>
public class ExpandButtonExclusionController(params IEnumerable<ExpandButton> members) : Component
{
    readonly List<ExpandButton> buttons = [.. members];
    ExpandButton? pressed;

    public void SetAvailable(bool isAvailable)
    {
        pressed = null;
        foreach (var button in buttons) button.IsAvailable = isAvailable;
    }

    /// <summary>All but one.</summary>
    public void SetAvailable(bool isAvailable, ExpandButton subject)
    {
        pressed = isAvailable ? null : subject;
        foreach (var button in buttons)
            if (button != subject) button.IsAvailable = isAvailable;
    }

    /// <summary>Takes every button of the open scenes, hidden ones too. Their taps lock the group only when this comes before its first frame.</summary>
    public void GetExclusionButtons()
    {
        buttons.Clear();
        buttons.AddRange(World.Scenes.All<ExpandButton>(includeInactive: true).Where(button => button.IsExclusion));
    }

    /// <summary>The same without those of other groups.</summary>
    public void GetExceptExclusionButtons()
    {
        GetExclusionButtons();
        foreach (var other in World.Scenes.All<ExpandButtonExclusionController>(includeInactive: true))
            if (other != this) buttons.RemoveAll(other.buttons.Contains);
    }

    public void ReleaseExclusionButtons() => buttons.Clear();

    protected override void OnStart()
    {
        foreach (var button in buttons)
        {
            On(button.OnClickAsObservable, () => SetAvailable(false));
            On(button.OnHoldPassAsObservable, () => SetAvailable(false));
            On(button.OnDownAsObservable, () => SetAvailable(false, button));
            On(button.OnUpAsObservable, () => SetAvailable(true, button));

            void On(Observable<bool> happening, Action work) => happening.Where(_ => button.IsExclusion).Subscribe(_ => work()).AddTo(this);
        }
    }

    /// <summary>A button that went away under the finger never tells of the finger's end.</summary>
    protected override void OnUpdate()
    {
        if (pressed is { IsPressed: false } gone) SetAvailable(true, gone);
    }
}

/// <summary>A screen's group of buttons.</summary>
public sealed class AppButtonExclusivePresenter(params IEnumerable<ExpandButton> members) : ExpandButtonExclusionController(members)
{
    /// <summary>What the click has started is over.</summary>
    public void OnResetExclusiveState() => SetAvailable(true);

    public void OnGetExclusiveButtons() => GetExclusionButtons();
}
