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
    public required AppButton AddGemsButton { get; init; }

    HeaderPresenter presenter = null!;

    void Constructor(HeaderPresenter presenter) => this.presenter = presenter;

    public async Task PrepareAsync()
    {
        await presenter.PrepareAsync();
        CoinDetailView.Initialize();
        presenter.IsVisible.Subscribe(isVisible => Object.Active = isVisible).AddTo(this);
        presenter.Alignment.Subscribe(SetAlignment).AddTo(this);
        var coins = new CountingAmount(ShowCoin);
        presenter.Coin.Subscribe(coin => coins.Set(coin)).AddTo(this);
        presenter.Gem.Subscribe(gem => GemText.Text = gem.ToString("N0", CultureInfo.InvariantCulture)).AddTo(this);
        CoinHelpButton.OnClickAsObservable.Subscribe(_ => presenter.OnCoinHelpButton()).AddTo(this);
        AddGemsButton.OnClickAsObservable.Subscribe(_ => presenter.OnAddGemsButton()).AddTo(this);
    }

    void ShowCoin(decimal coin)
    {
        CoinText.Text = coin.ToStringWithUnit();
        CoinDetailView.SetCoin(coin);
    }

    void SetAlignment(HeaderAlignment alignment) => Contents.Place(alignment == HeaderAlignment.AlignCenter ? AlignmentCenter : AlignmentRight);
}
