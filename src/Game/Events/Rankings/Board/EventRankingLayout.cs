/*
 * Builds the scene of the event ranking: a moonlit street with three cats on a podium, and below
 * it a sheet with the board. The board, both titles and the update notice are handed to the view
 * and also placed in the tree, so the view can change them later.
 */
using Hidamari.Engine.Containers;
using Hidamari.Engine.Text;
using Hidamari.Game.Events.Street;

namespace Hidamari.Game.Events.Rankings.Board;

sealed class EventRankingLayout : ISceneLayout
{
    /// <summary>
    /// The podium hangs on this too, so moving the sheet takes it along; the cats have heights of
    /// their own and must be moved by hand.
    /// </summary>
    const float SheetTop = 700;

    public string Name => SceneName.EventRanking;
    /// <summary>
    /// The podium's picture comes from this atlas, which has to be there before Build.
    /// </summary>
    public IEnumerable<string> Needs => [PropSprites.Atlas];

    public void Build(Scene scene)
    {
        var update = new SceneObject("Update", Place.TopRight(330, 754, 540, 44))
        {
            new Label(SceneText.EventRanking.RankingUpdateAnnotation.ToText(), TextLook.Title(26, TextLook.SoftInk) with { Horizontal = HorizontalAlignment.Right }),
        };
        EventRankingView view = new()
        {
            Board = new(top: 784, bottom: 36), TitleDefault = Tag.TitleOf(SceneText.Ranking.Title), TitleHistory = Tag.TitleOf(SceneText.EventRanking.HistoryTitle), UpdateNotice = update,
        };
        // The order is from back to front. The podium is placed 6 below the sheet's upper edge and
        // the sheet comes later, so it covers the foot. Heights count downwards: Momo at 474
        // stands highest, then Sora at 538 and Kuro at 568.
        scene.Add(new SceneObject("EventRanking", new RectTransform())
        {
            new EventRankingLifetimeScope(), new EventRankingScene(), new Canvas { Order = CanvasOrder.Screen }, view,
            EventStreet.RoundMoon(up: 60),
            new SceneObject("Podium", Place.Top(0, SheetTop + 6, 0, 0)) { Standing.At(PropSprites.Podium, 0, 0) },
            new EventCat(DinerCat.Sora, Place.Top(-300, 538, 0, 0), .9f, DinerCat.Sociable), new EventCat(DinerCat.Kuro, Place.Top(300, 568, 0, 0), .9f, DinerCat.Sociable),
            new EventCat(DinerCat.Momo, Place.Top(0, 474, 0, 0), .98f, "cheer"),
            new BackArrow(), view.TitleDefault, view.TitleHistory,
            new SceneObject("Sheet", Place.Fill(0, SheetTop, 0, -100)) { new Skin(Sprites.Sheet) },
            new SceneObject("Heading", Place.TopLeft(260, 754, 400, 44)) { new Label(SceneText.Ranking.AroundTop.ToText(), TextLook.Title(31) with { Horizontal = HorizontalAlignment.Left }) },
            update, view.Board,
        });
    }
}
