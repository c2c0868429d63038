using Hidamari.Engine.Input;
using Hidamari.Engine.Logging;

namespace Hidamari.Client.Ui.Buttons;

/// <summary>
/// Tries out everything that a button can do: it writes to the log what the button tells, marks it as chosen by turns, and greys it with
/// the key 1.
/// </summary>
/// <param name="group">Locked by a click on one of its buttons.</param>
/// <param name="unlocking">Lets the group go again. Leave it out of the group, which would lock it too.</param>
/// <param name="choosing">Marks the button from outside.</param>
public sealed class ExpandButtonUseSample(ExpandButton button, ExpandButtonExclusionController group, ExpandButton unlocking, ExpandButton choosing) : Component
{
    bool isSelected;

    protected override void OnStart()
    {
        button.OnAnyClickAsObservable.Subscribe(isEnable => Choose($"ボタンクリック {(isEnable ? "Enable" : "Disable")}")).AddTo(this);
        button.OnHoldStartAsObservable.Subscribe(isEnable => Log.Info($"ボタンホールド　開始　{(isEnable ? "Enable" : "Disable")}")).AddTo(this);
        button.OnHoldPassAsObservable.Subscribe(isEnable => Choose($"ボタンホールド　実行　{(isEnable ? "Enable" : "Disnable")}")).AddTo(this);
        button.OnHoldExitAsObservable.Subscribe(isEnable => Log.Info($"ボタンホールド　離脱　{(isEnable ? "Enable" : "Disnable")}")).AddTo(this);
        unlocking.OnAnyClickAsObservable.Subscribe(_ => group.SetAvailable(true)).AddTo(this);
        choosing.OnAnyClickAsObservable.Subscribe(_ => Choose()).AddTo(this);
    }

    void Choose(string? message = null)
    {
        isSelected = !isSelected;
        button.SetSelected(isSelected);
        if (message != null) Log.Info(message);
    }

    protected override void OnUpdate()
    {
        if (World.Input.Events.Any(e => e is InputEvent.Key { Code: KeyCode.One, Down: true, Repeat: false })) button.IsEnable = !button.IsEnable;
    }
}
