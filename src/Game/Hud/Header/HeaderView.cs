/*
 * Binds the purse's labels, popup and anchors to HeaderModel. PrepareAsync readies the model first
 * and then subscribes, so each stream's current value is drawn at once. Coins take a detour
 * through CountingAmount, which calls ShowCoin with the amounts to draw, while gems are written
 * directly.
 */
using Hidamari.Client.Core.Values;
using System.Globalization;

namespace Hidamari.Game.Hud.Header;

public sealed class HeaderView : Component, ISharedView
{
    public required Label CoinText { get; init; }
    public required Label GemText { get; init; }

    /// <summary>Moves below one of the two anchors.</summary>
    public required SceneObject Contents { get; init; }
    public required SceneObject AlignmentRight { get; init; }
    public required SceneObject AlignmentCenter { get; init; }
    public required HeaderCoinDetailView CoinDetailView { get; init; }
    public required AppButton CoinHelpButton { get; init; }

    HeaderModel model = null!;

    void Constructor(HeaderModel model) => this.model = model;

    public async Task PrepareAsync()
    {
        await model.PrepareAsync();
        CoinDetailView.Initialize();
        // The model starts out invisible, so the purse stays hidden until Show is called there.
        model.IsVisible.Subscribe(isVisible => Object.Active = isVisible).AddTo(this);
        model.Alignment.Subscribe(SetAlignment).AddTo(this);
        var coins = new CountingAmount(ShowCoin);
        model.Coin.Subscribe(coin => coins.Set(coin)).AddTo(this);
        model.Gem.Subscribe(gem => GemText.Text = gem.ToString("N0", CultureInfo.InvariantCulture)).AddTo(this);
        CoinHelpButton.OnClickAsObservable.Subscribe(_ => model.OnCoinHelpButton()).AddTo(this);
    }

    void ShowCoin(decimal coin)
    {
        // Short form and exact number are written together, so the popup agrees with the purse
        // even while the amount is counting.
        CoinText.Text = coin.ToStringWithUnit();
        CoinDetailView.SetCoin(coin);
    }

    /// <summary>
    /// Any alignment other than AlignCenter goes to the right.
    /// </summary>
    void SetAlignment(HeaderAlignment alignment) => Contents.Place(alignment == HeaderAlignment.AlignCenter ? AlignmentCenter : AlignmentRight);
}
