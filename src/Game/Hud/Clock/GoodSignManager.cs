namespace Hidamari.Game.Hud.Clock;

/// <summary>How many good signs the restaurant has, for whoever shows the number.</summary>
public sealed class GoodSignManager
{
    readonly ReactiveProperty<int> goodSignCount = new();

    public ReadOnlyReactiveProperty<int> GoodSignCount => goodSignCount;

    public void AddGoodSign(int count) => goodSignCount.Value += count;
    public void RemoveGoodSign(int count) => goodSignCount.Value -= count;
    public void SetGoodSign(int count) => goodSignCount.Value = count;
    public void ResetGoodSign() => goodSignCount.Value = 0;

    /// <summary>Tells everybody the 0, also those who know it.</summary>
    public void ResetGoodSignWithoutNotify() => goodSignCount.OnNext(0);
}
