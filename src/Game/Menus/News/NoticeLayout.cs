/*
 * Builds the notice scene with two sibling groups: the board with tabs, list, empty text and
 * onlooker, and the page for one open notice. NoticeView receives the parts through its required
 * properties and later switches between the groups, so whatever should vanish behind an open
 * notice belongs in the board.
 */
using Hidamari.Client.Ui.Tabs;
using Hidamari.Client.Ui.Texts;
using Hidamari.Engine.Containers;
using Hidamari.Engine.Text;

namespace Hidamari.Game.Menus.News;

sealed class NoticeLayout : ISceneLayout
{
    public string Name => SceneName.Notice;
    public IEnumerable<string> Needs => [];

    public void Build(Scene scene)
    {
        // The titles must follow the values of NoticeTabType, because NoticeModel casts the index
        // of the active tab to it.
        TabListView tabs = new(Place.Top(0, 250, 1008, 84), SceneText.Notice.All, SceneText.Notice.Event, SceneText.Notice.Important);
        ListBox<NoticeCellPresenter> list = new(Place.Fill(20, 306, 20, 0), new(NoticeCardView.Width, NoticeCardView.Height), () => new NoticeCardView().Object, gap: new(24)) { Margin = 24 };
        SceneObject empty = new("Empty", Place.Top(0, 900, 900, 90)) { new Label(SceneText.Notice.NoNotice.ToText(), TextLook.Text(38, TextLook.SoftInk) with { Horizontal = HorizontalAlignment.Center }) };
        // In the page the title's middle lies at 24 + 382 = 406 and its box is 46 * 1.4 = 64.4
        // high, so it ends near 438, above the dotted line at 452 and the body from 466.
        NoticeHead head = new(Place.TopBar(430, top: 24, left: 24, right: 24), 46, 382);
        PageText body = new(Place.Fill(32, 466, 32, 0));
        Onlooker onlooker = new(DinerCat.Sora);
        SceneObject board = new("Board", Place.Fill()) { tabs, onlooker, list, empty };
        SceneObject page = new("Page", Place.Fill(36, 188, 36, -60)) { new Skin(Sprites.Card), head, new SceneObject("Line", Place.Top(0, 452, 920, 8)) { new Skin(Sprites.DottedLine) }, body };
        // The list is seen first; the view turns the page on once a notice and its pictures are
        // ready.
        page.Active = false;
        var view = new NoticeView { TabListView = tabs, List = list, EmptyRoot = empty, Onlooker = onlooker, BodyGroup = board, DetailRoot = page, DetailHead = head, DetailBody = body };
        scene.Add(new SceneObject("Notices", new RectTransform())
        {
            new NoticeLifetimeScope(), new NoticeScene(), new Canvas { Order = CanvasOrder.Screen }, view,
            new SceneObject("Room", Place.Fill()) { new Backdrop(Backgrounds.Room) },
            new BackArrow(), Tag.TitleOf(SceneText.Menu.Notice), board, page,
        });
    }
}
