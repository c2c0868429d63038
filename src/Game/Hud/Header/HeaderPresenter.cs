/*
 * Hands the model's read-only streams and calls through and keeps no state, so the rules for when
 * the numbers may change stay in HeaderModel.
 */
namespace Hidamari.Game.Hud.Header;

public sealed class HeaderPresenter(HeaderModel model)
{
    public ReadOnlyReactiveProperty<bool> IsVisible => model.IsVisible;
    public ReadOnlyReactiveProperty<HeaderAlignment> Alignment => model.Alignment;
    public ReadOnlyReactiveProperty<decimal> Coin => model.Coin;
    public ReadOnlyReactiveProperty<uint> Gem => model.Gem;

    public Task PrepareAsync() => model.PrepareAsync();
    public void OnCoinHelpButton() => model.OnCoinHelpButton();
    public void OnAddGemsButton() => model.OnAddGemsButton();
}
