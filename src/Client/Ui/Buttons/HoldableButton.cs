namespace Hidamari.Client.Ui.Buttons;

/// <summary>Turns a long press into repeats that come faster and faster, for values that rise while a finger stays.</summary>
public sealed class HoldableButton : Component
{
    readonly AppButton button;
    readonly Subject<bool> onHold = new(), onHoldExit = new();
    CancellationTokenSource? running;
    bool isHolding;

    public HoldableButton(AppButton button)
    {
        this.button = button;
        (button.IsHoldable, button.HoldPassTime) = (true, ExpandButton.NoHoldPass);
    }

    /// <summary>Shortest time between two repeats, and by how much each wait is shorter than the one before it.</summary>
    public float HoldIntervalFinal { get; init; } = .2f;
    public float HoldIntervalRate { get; init; } = .9f;

    /// <summary>Clicks that do not end a hold.</summary>
    public Observable<bool> OnClickAsObservable => button.OnClickAsObservable.Where(_ => !isHolding);
    public Observable<bool> OnHoldStartAsObservable => button.OnHoldStartAsObservable;
    public Observable<bool> OnHoldPassAsObservable => button.OnHoldPassAsObservable;

    /// <summary>Each repeat, the first one with the start of the hold.</summary>
    public Observable<bool> OnHoldAsObservable => onHold;
    public Observable<bool> OnHoldExitAsObservable => onHoldExit;

    protected override void OnStart()
    {
        button.OnUpAsObservable.Subscribe(_ => EndHold()).AddTo(this);
        button.OnHoldStartAsObservable.Subscribe(_ => HoldAsync((running = new()).Token).Forget()).AddTo(this);
    }

    async Task HoldAsync(CancellationToken token)
    {
        isHolding = true;
        var interval = button.HoldStartTime;
        try
        {
            while (!token.IsCancellationRequested)
            {
                onHold.OnNext(button.IsEnable);
                interval = Math.Max(interval * HoldIntervalRate, HoldIntervalFinal);
                await Wait.Seconds(interval, token);
            }
        }
        catch (OperationCanceledException) { /* The finger is gone. */ }
        finally { isHolding = false; }
    }

    void EndHold()
    {
        if (isHolding) onHoldExit.OnNext(button.IsEnable);
        running?.Cancel();
    }

    protected override void OnFocusLost() => EndHold();
    protected override void OnDisable() => EndHold();
}
