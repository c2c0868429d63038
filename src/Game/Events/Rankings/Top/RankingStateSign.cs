/*
 * Shows a ranking's state as a banner, words on it and an annotation that appears only when there
 * is something to add. The constructor builds the objects once, and Show merely changes their
 * sprite, texts and visibility, so it can be called again for each new state.
 */
using Hidamari.Protocol;

namespace Hidamari.Game.Events.Rankings.Top;

/// <summary>Says whether the ranking goes on, is being counted or is over, and what that means for the player.</summary>
public sealed class RankingStateSign : Component, ICompound
{
    readonly Skin banner = new(Sprites.RankingOpen) { TakesTouches = false };
    readonly Label words = new("", TextLook.Title(46, TextLook.Cream));
    readonly Tag annotation = new("", Sprites.TagPaper, Place.Center(0, 186, 0, 52));

    public RankingStateSign(RectTransform place) => _ = new SceneObject("State", place) { this, banner, new SceneObject("Words", Place.Fill(30, 0, 30, 4)) { words }, annotation };

    public void Show(RankingState state, bool isRanked)
    {
        (var sprite, words.Text) = state switch
        {
            RankingState.Unreleased => (Sprites.RankingOpen, SceneText.EventMain.ComingSoon.ToText()),
            RankingState.InProgress => (Sprites.RankingOpen, SceneText.EventMain.RankingNow.ToText()),
            RankingState.Aggregating => (Sprites.RankingTotal, SceneText.EventRankingTop.Totalling.ToText()),
            RankingState.RewardsDistributed or RankingState.CompletelyEnd => (Sprites.RankingClose, SceneText.EventRankingTop.Closed.ToText()),
            _ => (banner.Sprite, ""),
        };
        // For a state not listed above this is the sprite already there, so the banner stays while
        // its words go empty.
        banner.Sprite = sprite;
        // Being ranked matters only in RewardsDistributed: a ranked player reads about the
        // rewards, an unranked one gets no annotation. CompletelyEnd has none for either, and
        // empty news hides the tag.
        var news = state switch
        {
            RankingState.Aggregating => SceneText.EventRankingTop.TotallingAnnotation.ToText(),
            RankingState.RewardsDistributed when isRanked => SceneText.EventRankingTop.RewardsGivenAnnotation.ToText(),
            _ => "",
        };
        (annotation.Text, annotation.Object.Active) = (news, news.Length > 0);
    }
}
