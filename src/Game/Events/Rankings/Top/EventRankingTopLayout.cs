/*
 * Builds the entry screen of an event's ranking: a cat before the moon, the state and end date, a
 * panel with the player's rank and points, two cards, and the buttons that lead on. What depends
 * on data is created first, as empty labels and pictures, then given to the view and also placed
 * in the tree, so that filling it through the view changes what is on the screen. The buttons look
 * up the view's model only when pressed, so none is needed while the scene is built.
 */
using Hidamari.Engine.Containers;
using Hidamari.Engine.Text;
using Hidamari.Game.Events.Street;

namespace Hidamari.Game.Events.Rankings.Top;

sealed class EventRankingTopLayout : ISceneLayout
{
    static readonly Color groove = Color.Hex("#f6e9d6");

    public string Name => SceneName.EventRankingTop;
    public IEnumerable<string> Needs => [];

    public void Build(Scene scene)
    {
        // Two pictures, because they appear in two places: the first beside the total points, the
        // second beside the decoration bonus. The view receives them as one array.
        Image[] icons = [PointIcon(), PointIcon()];
        Label rank = new("", TextLook.Title(52) with { SmallestSize = null }), points = new("", TextLook.Title(38) with { Horizontal = HorizontalAlignment.Right }),
            effect = new("", TextLook.Title(84, TextLook.Teal) with { Horizontal = HorizontalAlignment.Right });
        // This group and the line for players who did not join overlap in the panel, the rank
        // around 162 and the line around 140, so only one of them can be readable at a time.
        var joined = new SceneObject("Joined", Place.Fill())
        {
            new SceneObject("Caption", Place.Top(0, 66, 600, 50)) { new Label(SceneText.EventRankingTop.CurrentRank.ToText(), TextLook.Title(33, TextLook.SoftInk)) },
            new SceneObject("Rank", Place.Top(0, 162, 900, 170)) { rank },
        };
        var notJoined = new Label("", TextLook.Title(44, TextLook.SoftInk));
        // GoodSigns and the Bonus card form a pair, 258 to the left and right of the middle. Each
        // is 492 wide, which leaves a gap of 516 - 492 = 24, so a change to the width or place of
        // one has to be matched in the other.
        EventRankingTopView view = new()
        {
            RankingPointIcons = icons, State = new(Place.Top(0, 232, 440, 96)), EndDateText = new("", Sprites.TagPaper, Place.Top(0, 322, 0, 52)), RankText = rank, RankingJoined = joined,
            RankingNotJoined = notJoined, RankingPointText = points, GoodSigns = new(Place.Top(-258, 1470, 492, 300)), EventDecorationEffectText = effect,
        };
        scene.Add(new SceneObject("EventRankingTop", new RectTransform())
        {
            new EventRankingTopLifetimeScope(), new EventRankingTopScene(), new Canvas { Order = CanvasOrder.Screen }, view,
            EventStreet.RoundMoon(), new SceneObject("Rays", Place.Top(0, 540, 1400, 1400)) { Pictures.Of(Sprites.Rays, Color.White.WithAlpha(.5f)) },
            new EventCat(DinerCat.Yuzu, Place.Top(0, 1014, 0, 0), 1.62f, "cheer"),
            new BackArrow(), Tag.TitleOf(SceneText.EventCommon.EventRanking), RoundButton.Help(() => view.Model.OnHelpButton()),
            view.EndDateText, view.State,
            new SceneObject("Rank", Place.Top(0, 1122, 1008, 348))
            {
                new Skin(Sprites.Dialog), joined, new SceneObject("NotJoined", Place.Top(0, 140, 900, 80)) { notJoined },
                new SceneObject("Points", Place.Top(0, 278, 560, 64))
                {
                    new Skin(Sprites.TagPaper, groove) { TakesTouches = false }, new SceneObject("Icon", Place.Left(44, 0, 52, 52)) { icons[0] },
                    new SceneObject("Caption", Place.Left(206, 0, 256, 44)) { new Label(SceneText.EventRankingTop.TotalPoint.ToText(), TextLook.Title(28, TextLook.SoftInk) with { Horizontal = HorizontalAlignment.Left }) },
                    new SceneObject("Value", Place.Right(128, 0, 200, 50)) { points },
                },
            },
            view.GoodSigns,
            new SceneObject("Bonus", Place.Top(258, 1470, 492, 300))
            {
                new Skin(Sprites.Card),
                new SceneObject("Caption", Place.TopLeft(246, 48, 412, 50)) { new Label(SceneText.EventDecorationList.EffectTitle.ToText(), TextLook.Title(31) with { Horizontal = HorizontalAlignment.Left }) },
                new SceneObject("Icon", Place.TopLeft(92, 130, 92, 92)) { icons[1] }, new SceneObject("Value", Place.TopLeft(300, 128, 304, 100)) { effect },
                new TextButton(SceneText.EventRankingTop.EventDecorationButton, ButtonLook.Paper, Place.Top(0, 236, 412, 72), () => view.Model.OnEventDecorationButton()),
            },
            new TextButton(SceneText.EventCommon.EventRewardList, ButtonLook.Mustard, Place.Top(-300, 1728, 408, 108), () => view.Model.OnRewardButton()),
            new TextButton(SceneText.Ranking.AroundTop, ButtonLook.Coral, Place.Top(216, 1728, 576, 108), () => view.Model.OnEventRankingButton()),
        });
    }

    /// <summary>
    /// Takes no space in the eye until it has a sprite, and keeps the proportions of whatever
    /// picture the event brings.
    /// </summary>
    static Image PointIcon() => new() { TakesTouches = false, HidesWithoutSprite = true, KeepsShape = true };
}
