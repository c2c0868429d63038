/*
 * Builds the screen of the overall ranking: three cats on coin towers, and below them a sheet with
 * the heading, the date, the button to past events and the board. The date label and the board are
 * handed to the view, which fills them once the data is there. The cats are fixed decoration and
 * do not tell who leads.
 */
using Hidamari.Engine.Containers;
using Hidamari.Engine.Text;

namespace Hidamari.Game.Events.Rankings.Regular;

sealed class RegularRankingLayout : ISceneLayout
{
    const float SheetTop = 640, FooterHeight = 200;

    public string Name => SceneName.RegularRanking;
    public IEnumerable<string> Needs => [PropSprites.Atlas];

    public void Build(Scene scene)
    {
        Label date = new("", TextLook.Title(26, TextLook.SoftInk) with { Horizontal = HorizontalAlignment.Left });
        RegularRankingView view = new() { Board = new(top: 780, bottom: FooterHeight), RankDateText = date };
        scene.Add(new SceneObject("RegularRanking", new RectTransform())
        {
            new RegularRankingLifetimeScope(),
            new RegularRankingScene { Option = new() { IsShowFooter = true, FooterButtonType = FooterButtonType.Menu } }, new Canvas { Order = CanvasOrder.Screen }, view,
            new SceneObject("Room", Place.Fill(0, -200, 0, 200)) { new Backdrop(Backgrounds.RoomWithCounter) },
            Winner(DinerCat.Kuro, -308, 3, .86f, DinerCat.Sociable), Winner(DinerCat.Momo, 308, 2, .86f, DinerCat.Sociable), Winner(DinerCat.Yuzu, 0, 5, .92f, "cheer"),
            Tag.TitleOf(SceneText.RegularRanking.Title),
            new SceneObject("Sheet", Place.Fill(0, SheetTop, 0, -100)) { new Skin(Sprites.Sheet) },
            new SceneObject("Heading", Place.TopLeft(360, 700, 600, 50)) { new Label(SceneText.RegularRanking.AroundTop.ToText(), TextLook.Title(35) with { Horizontal = HorizontalAlignment.Left }) },
            new SceneObject("Date", Place.TopLeft(360, 746, 600, 40)) { date },
            new TextButton(SceneText.RegularRanking.EventRankingHistoryButton, ButtonLook.Paper, Place.TopRight(210, 716, 300, 72), () => view.Model.OnClickEventRankingHistoryButton()),
            view.Board,
        });
    }

    /// <summary>On so many coins.</summary>
    static SceneObject Winner(int cat, float x, int coins, float size, string motion)
    {
        // The tower stands at SheetTop + 26 = 666. Heights count downwards from the top, so each
        // coin lifts the cat by one CoinHeight: five coins put it at 666 - 5 * CoinHeight. Shadow
        // and cat are both placed from this value and so follow when the number of coins changes.
        var top = SheetTop + 26 - coins * PropSprites.CoinHeight;
        return new("Winner", Place.Fill())
        {
            new SceneObject("Coins", Place.Top(x, SheetTop + 26, 0, 0)) { Standing.At(PropSprites.CoinTower(coins), 0, 0) },
            new SceneObject("Shadow", Place.Top(x + 6, top + 2, 150, 44)) { Pictures.Of(Sprites.SoftShadow) }, DinerCat.Build("Cat", cat, Place.Top(x, top + 8, 0, 0), size, motion),
        };
    }
}
