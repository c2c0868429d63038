using Hidamari.Client.Ui.Toggles;

namespace Hidamari.Client.Ui.Buttons;

/// <summary>Chooses a kind of sound for each event of the button beside it and keeps its name. Moments that are left out stay silent.</summary>
public sealed class ExpandButtonSoundController : Component
{
    public enum SeType { None, Common, Positive, Negative }

    /// <summary>For an enabled button, and for a greyed one.</summary>
    public readonly record struct Choice(SeType Enabled, SeType Disabled = SeType.None);

    public ExpandButton? ExpandButton { get; init; }
    public Choice? Click { get; init; }
    public Choice? Down { get; init; }
    public Choice? Up { get; init; }
    public Choice? HoldStart { get; init; }
    public Choice? HoldPass { get; init; }
    public Choice? HoldExit { get; init; }

    /// <summary>Of the last event that had one.</summary>
    public string SeName { get; private set; } = "";

    protected override void OnStart()
    {
        if ((ExpandButton ?? Object.Get<ExpandButton>()) is not { } button) return;
        Follow(button.OnAnyClickAsObservable, Click);
        Follow(button.OnDownAsObservable, Down);
        Follow(button.OnUpAsObservable, Up);
        Follow(button.OnHoldStartAsObservable, HoldStart);
        Follow(button.OnHoldPassAsObservable, HoldPass);
        Follow(button.OnHoldExitAsObservable, HoldExit);
    }

    void Follow(Observable<bool> happening, Choice? choice)
    {
        if (choice is { } sounds) happening.Subscribe(isEnable => PlaySE(isEnable ? sounds.Enabled : sounds.Disabled)).AddTo(this);
    }

    void PlaySE(SeType type) => SeName = type == SeType.None ? SeName : $"{type}系SE名";
}

/// <summary>The same for a toggle, which also has a sound for each of its states.</summary>
public sealed class ExpandToggleSoundController : Component
{
    public enum SeType { None, Common, ON, OFF }

    /// <summary>For an enabled toggle or one that went on, and for the opposite.</summary>
    public readonly record struct Choice(SeType First, SeType Second = SeType.None);

    public ExpandToggle? ExpandToggle { get; init; }
    public Choice? IsOn { get; init; }
    public Choice? Click { get; init; }
    public Choice? Down { get; init; }
    public Choice? Up { get; init; }

    /// <summary>Of the last event that had one.</summary>
    public string SeName { get; private set; } = "";

    protected override void OnStart()
    {
        if ((ExpandToggle ?? Object.Get<ExpandToggle>()) is not { } toggle) return;
        Follow(toggle.OnValueChangedAsObservable, IsOn);
        Follow(toggle.OnClickAsObservable, Click);
        Follow(toggle.OnDownAsObservable, Down);
        Follow(toggle.OnUpAsObservable, Up);
    }

    void Follow(Observable<bool> happening, Choice? choice)
    {
        if (choice is { } sounds) happening.Subscribe(isFirst => PlaySE(isFirst ? sounds.First : sounds.Second)).AddTo(this);
    }

    void PlaySE(SeType type) => SeName = type switch { SeType.None => SeName, SeType.Common => "Common系SE名", _ => $"{type}のSE名" };
}
