/*
 * Keeps one flag, isShowing, and lets the popup follow it. A press on the purse flips the flag,
 * OnUpdate clears it on a touch elsewhere, and Show reacts to both. SetCoin works whether the
 * popup is open or not.
 */
using Hidamari.Engine.Input;

namespace Hidamari.Game.Hud.Header;

/// <summary>Tells the exact number of coins when the player presses the purse. A touch anywhere else puts it away.</summary>
public sealed class HeaderCoinDetailView : Component
{
    public required Label CoinDetailText { get; init; }
    public required SceneObject CoinDetailRoot { get; init; }
    public required AppButton CoinDetailButton { get; init; }

    readonly ReactiveProperty<bool> isShowing = new();

    public void Initialize()
    {
        CoinDetailButton.OnDownAsObservable.Subscribe(_ => isShowing.Value = !isShowing.Value).AddTo(this);
        // The flag starts false and is delivered at once, so this also hides the popup at the
        // start.
        isShowing.Subscribe(Show).AddTo(this);
        isShowing.AddTo(this);
    }

    void Show(bool isShown)
    {
        CoinDetailRoot.Active = isShown;
        if (isShown) Tween.Run(CoinDetailRoot, .2f, t => CoinDetailRoot.Transform.LocalScale = new(t, t, 1), Ease.OutBack);
    }

    public void SetCoin(decimal coin) => CoinDetailText.Text = coin.ToString("N0");

    protected override void OnUpdate()
    {
        // Only a single touch that has just begun counts. The purse button is excluded because its
        // own press already flips the flag, and closing here too could open the popup again.
        if (isShowing.Value && World.Input.Touches is [{ Phase: TouchPhase.Began } touch] && !IsOwn(touch)) isShowing.Value = false;
    }

    bool IsOwn(Touch touch)
    {
        // Touches come in window coordinates, so they are converted by the canvas above, which
        // must exist.
        var point = Object.GetAbove<Canvas>()!.FromWindow(touch.Position);
        return ((RectTransform)CoinDetailButton.Transform).Contains(point) || ((RectTransform)CoinDetailRoot.Transform).Contains(point);
    }
}
