/*
 * Draws a card with today's count of good signs, the day's maximum and rows of paws. The
 * constructor lays out the fixed parts, and Show writes the count and adds the paws. The sprite of
 * Icon and the visibility of Shadow are left to the owner, here EventRankingTopView.
 */
using Hidamari.Client.Domain.Events;
using Hidamari.Engine.Text;

namespace Hidamari.Game.Events.Rankings.Top;

/// <summary>How many good signs the player has collected today, with a paw for each that a day has.</summary>
public sealed class TodayGoodSigns : Component, ICompound
{
    const int InRow = 10, MostPaws = 30;

    static readonly Color reached = Color.Hex("#f0846f"), open = Color.Hex("#eadccb"), shade = Color.Hex("#fffcf5").WithAlpha(.55f);

    readonly Label count = new("", TextLook.Title(84) with { Horizontal = HorizontalAlignment.Right });
    readonly SceneObject paws = new("Paws", Place.TopLeft(0, 0, 0, 0));

    public TodayGoodSigns(RectTransform place) => _ = new SceneObject("GoodSigns", place)
    {
        this, new Skin(Sprites.Card),
        new SceneObject("Caption", Place.TopLeft(246, 48, 412, 50)) { new Label(SceneText.EventRankingTop.TodayTapCount.ToText(), TextLook.Title(31) with { Horizontal = HorizontalAlignment.Left }) },
        new SceneObject("Icon", Place.TopLeft(92, 130, 92, 92)) { Icon }, new SceneObject("Count", Place.TopLeft(300, 128, 304, 100)) { count }, paws, Shadow,
    };

    public Image Icon { get; } = new() { TakesTouches = false, HidesWithoutSprite = true, KeepsShape = true };

    /// <summary>Lies over the card once nothing more can be collected.</summary>
    public SceneObject Shadow { get; } = new("Over", Place.Fill()) { new Skin(Sprites.Card, shade) { TakesTouches = false } };

    /// <summary>
    /// Adds paws to those already there and removes none; PrepareAsync calls it once for the
    /// screen.
    /// </summary>
    public void Show(EventGoodSign sign)
    {
        var (today, most) = (sign.TodayCount, sign.MaxCount);
        // The maximum is tested first, so a day with a maximum of 0 reads as full, not as zero.
        // With a maximum of 10, 0 gives the zero text, 4 gives "4" and 10 the full text.
        var reading = today >= most ? SceneText.EventRankingTop.TapCountMax.ToText() : today < 1 ? SceneText.EventRankingTop.TapCountZero.ToText() : $"{today}";
        count.Text = $"{reading}<size=40><color=#9a7a70> {SceneText.EventRankingTop.TapCountMaxFormat.ToText(most)}";
        // Only the paws are capped, not the text: 12 of 40 draws 30 paws, the first 12 of them
        // reached.
        for (var i = 0; i < Math.Min(most, MostPaws); i++) paws.Add(Paw(i, i < today));
    }

    /// <summary>
    /// The integer division gives the row before it is multiplied: paw 23 stands in column 3 of row
    /// 2, at 182.5 across and 270 down.
    /// </summary>
    static SceneObject Paw(int i, bool isReached) => new("Paw", Place.TopLeft(58 + i % InRow * 41.5f, 206 + i / InRow * 32, 28, 28))
    {
        Pictures.Of(Sprites.Disc, isReached ? reached : open), new SceneObject("Print", Place.Center(17, 16)) { Pictures.Of(Sprites.Paw, Color.White.WithAlpha(isReached ? 1 : .6f)) },
    };
}
