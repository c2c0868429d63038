/*
 * Builds the banner that leads to the ranking and writes the player's standing on it. The
 * constructor lays out the whole tree with empty texts, and Show fills them in. The tag, the rank
 * and the name's transform are fields because Show changes them later; the rest stays as built.
 */
using Hidamari.Client.Domain.Events;
using Hidamari.Engine.Text;
using Hidamari.Protocol;

namespace Hidamari.Game.Events.Main;

/// <summary>The way to the ranking, with the player's place in it. It stays open after the event.</summary>
public sealed class RankingBannerView : Component, ICompound
{
    /// <summary>
    /// Distances from the top: the name's with the period tag below it, and its distance without
    /// the tag.
    /// </summary>
    const float NameY = 54, MiddleY = 72;

    readonly Tag period = new("", Sprites.TagPaper, Place.TopLeft(322, 107, 300, 46).WithPivot(0, .5f));
    readonly Label rank = new("", TextLook.Title(40, TextLook.Cream) with { Horizontal = HorizontalAlignment.Right });

    readonly RectTransform name = Place.TopLeft(382, NameY, 420, 64);

    /// <param name="place">1008 x 152.</param>
    public RankingBannerView(RectTransform place, Action onClick)
    {
        var title = new Label(SceneText.EventCommon.EventRanking.ToText(), TextLook.Title(42, TextLook.Cream) with { Horizontal = HorizontalAlignment.Left });
        // The tree takes this component in as a child, so nothing else has to hold the new object.
        _ = new SceneObject("Ranking", place)
        {
            this,
            new SurfaceButton(Sprites.RankingButton, Place.Fill(), onClick)
            {
                new SceneObject("Crown", Place.Left(98, 0, 100, 76)) { Pictures.Of(Sprites.Crown) }, new SceneObject("Name", name) { title }, period,
                new SceneObject("Rank", Place.Right(276, 0, 380, 100)) { rank }, new SceneObject("Mark", Place.Right(50, 0, 44, 44)) { Pictures.Of(Sprites.ChevronOnButton) },
            },
        };
    }

    public void Show(RankingEventBanner banner)
    {
        period.Object.Active = banner.RankingState == RankingState.InProgress;
        // Place counts downwards but the anchored position upwards, hence the minus: -54 while the
        // tag shows, -72 when the name stands alone.
        name.AnchoredPosition = name.AnchoredPosition with { Y = period.Object.Active ? -NameY : -MiddleY };
        period.Text = EventPeriodUtility.GetPeriodText(banner.PeriodType, banner.LeftTime);
        // Rank 0 means that the player has no place yet and gets a text of its own. Any other
        // number is set larger and paler inside the usual rank text.
        rank.Text = banner.Rank == 0 ? SceneText.EventMain.NoRank.ToText() : SceneText.Common.RankingRank.ToText($"<size=76><color=#ffe9a0>{banner.Rank}</color></size>");
    }
}
