namespace Hidamari.Client.Ui.Buttons;

/// <summary>Hands the events of the button beside it to methods, for sounds of a kind of their own. Each gets whether the button is enabled.</summary>
public abstract class ExpandButtonSePlayer : Component
{
    /// <summary>Another one than that beside it.</summary>
    public ExpandButton? ExpandButton { get; set; }

    protected override void OnStart()
    {
        ExpandButton ??= Object.Get<ExpandButton>()!;
        ExpandButton.OnAnyClickAsObservable.Subscribe(OnClick).AddTo(this);
        ExpandButton.OnDownAsObservable.Subscribe(OnDown).AddTo(this);
        ExpandButton.OnUpAsObservable.Subscribe(OnUp).AddTo(this);
        ExpandButton.OnHoldStartAsObservable.Subscribe(OnHoldStart).AddTo(this);
        ExpandButton.OnHoldPassAsObservable.Subscribe(OnHoldPass).AddTo(this);
        ExpandButton.OnHoldExitAsObservable.Subscribe(OnHoldExit).AddTo(this);
    }

    protected abstract void OnClick(bool isEnable);
    protected virtual void OnDown(bool isEnable) { }
    protected virtual void OnUp(bool isEnable) { }
    protected virtual void OnHoldStart(bool isEnable) { }
    protected virtual void OnHoldPass(bool isEnable) { }
    protected virtual void OnHoldExit(bool isEnable) { }
}
