/*
 * Keeps the coin and gem counters of the tutorial and lets its steps write the coin text
 * themselves. SetCoin shows whatever figure the caller passes and leaves the user data alone,
 * while UpdateHeader puts the user's real balance in its place. The layout builds the pills, the
 * labels and the flying coins, and its Place, Pill and Number also serve the text dialog, which
 * needs a purse that looks the same.
 */
using Hidamari.Client.Core.Values;
using Hidamari.Client.Domain.Users;
using Hidamari.Engine.Text;
using Hidamari.Game.Hud.Header;

namespace Hidamari.Game.Tutorial.Guides;

/// <summary>The purse of the first evening. It shows what the story says, and only at its end what the player has.</summary>
public interface ITutorialHeaderController
{
    void Show(HeaderAlignment alignment);
    void Hide();
    void SetCoin(decimal coin);
    void UpdateHeader();
}

public sealed class TutorialHeader : Component, ITutorialHeaderController
{
    public required Label CoinText { get; init; }
    public required Label GemText { get; init; }

    UserData userData = null!;

    void Constructor(UserData userData) => this.userData = userData;

    /// <summary>It has one place.</summary>
    public void Show(HeaderAlignment alignment) => Object.Active = true;
    public void Hide() => Object.Active = false;
    public void SetCoin(decimal coin) => CoinText.Text = coin.ToStringWithUnit();

    /// <summary>
    /// Reads the balances once, so it must be called again after they change. Free and paid gems
    /// are shown as one sum: 30 and 20 give "50". The gem label reads "0" until the first call.
    /// </summary>
    public void UpdateHeader()
    {
        SetCoin(userData.Coin.CurrentValue);
        GemText.Text = $"{userData.FreeGem.CurrentValue + userData.PaidGem.CurrentValue}";
    }
}

static class TutorialHeaderLayout
{
    /// <summary>Of the coins; the gems lie below them.</summary>
    public static RectTransform Place => Engine.Ui.Place.TopRight(144, 59, 240, 62);

    public static (TutorialHeader, TutorialHeaderAnimator) Build()
    {
        Label coins = Number(), gems = Number();
        var counter = FlyingCoins.Counter();
        var (coinPill, coinIcon) = Pill("Coins", Sprites.Coin, coins);
        // Pill puts both at the same Place, so the gems are then moved by 78, which is the height
        // of 62 and a gap of 16.
        var (gemPill, _) = Pill("Gems", Sprites.Gem, gems);
        ((RectTransform)gemPill.Transform).AnchoredPosition -= new System.Numerics.Vector2(0, 78);
        coins.Object.Add(counter);
        // The flight gets the same counter that hangs on the coin label, and the icon of the coin
        // pill, which is why Pill returns its icon too.
        var flight = FlyingCoins.Build((RectTransform)coinIcon.Transform, counter);
        var header = new TutorialHeader { CoinText = coins, GemText = gems };
        var animator = new TutorialHeaderAnimator(flight.Get<HeaderAnimator>()!);
        _ = new SceneObject("TutorialHeader", Engine.Ui.Place.Fill()) { header, animator, gemPill, coinPill, flight };
        return (header, animator);
    }

    public static (SceneObject Pill, SceneObject Icon) Pill(string name, string icon, Label number)
    {
        var picture = new SceneObject("Icon", Engine.Ui.Place.Left(34, 0, 54, 54)) { Pictures.Of(icon) };
        return (new SceneObject(name, Place) { new Skin(Sprites.Pill) { TakesTouches = false }, picture, new SceneObject("Number", Engine.Ui.Place.Fill(62, 0, 26).WithPivot(.8f, .5f)) { number } }, picture);
    }

    public static Label Number(string text = "0") => new(text, TextLook.Title(33) with { Horizontal = HorizontalAlignment.Right });
}
