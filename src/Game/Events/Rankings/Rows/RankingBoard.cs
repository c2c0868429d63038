using Hidamari.Client.Domain.Events;

namespace Hidamari.Game.Events.Rankings.Rows;

/// <summary>The best diners one below the other, and the player's own place on a card that never scrolls away.</summary>
public sealed class RankingBoard : Component, ICompound
{
    const float CardHeight = 172;

    readonly ListBox<RankingUserPresenter> list;
    readonly RankingUserView own = new();
    readonly Label noRank = new("", TextLook.Title(38));
    readonly SceneObject nobody;
    readonly SceneObject card;

    /// <param name="top">Where the list begins.</param>
    /// <param name="bottom">Room that is left below the card.</param>
    public RankingBoard(float top, float bottom)
    {
        list = new(Place.Fill(40, top, 40, bottom + CardHeight + 22), new(RankingUserView.Width, RankingUserView.Height), () => new RankingUserView().Object, gap: new(12)) { Margin = 8 };
        var place = (RectTransform)own.Transform;
        (place.AnchorMin, place.AnchorMax, place.Pivot, place.AnchoredPosition) = (new(.5f), new(.5f), new(.5f), default);
        card = new("Own", Place.Bottom(0, bottom + CardHeight / 2, 1008, CardHeight))
        {
            new Skin(Sprites.CardTeal), new SceneObject("Paper", Place.Fill(24, 24, 24, 24)) { new Skin(Sprites.FrameWhite) { TakesTouches = false } }, own,
            new SceneObject("NoRank", Place.Center(900, 60)) { noRank }, new Tag(SceneText.Ranking.YourRank, Sprites.TagInk, Place.TopLeft(40, 0, 0, 48).WithPivot(0, .5f)),
        };
        nobody = new("Nobody", Place.Top(0, top + 200, 900, 80))
        {
            new Label(SceneText.EventRanking.Nobody.ToText(), TextLook.Title(38, TextLook.SoftInk)), DinerCat.Build("Waiting", DinerCat.Hai, Place.Top(0, 620, 0, 0), 1.6f, DinerCat.Sociable),
        };
        _ = new SceneObject("Board", Place.Fill()) { this, nobody, list, card };
    }

    /// <param name="points">Picture of what is counted.</param>
    /// <param name="withoutRank">What a player reads who is not ranked.</param>
    public void Show(Ranking ranking, Sprite? points, SceneTextId withoutRank)
    {
        // Equal ranks stay as the server ordered them.
        list.Items = [.. ranking.AroundTop.OrderBy(user => user.Rank).Select(user => new RankingUserPresenter(user, points))];
        list.JumpTo(0);
        nobody.Active = ranking.AroundTop.Count == 0;
        own.Object.Active = ranking.MySelf != null;
        if (ranking.MySelf != null) own.ShowOwn(new(ranking.MySelf, points));
        noRank.Text = ranking.MySelf == null ? withoutRank.ToText() : "";
    }
}
