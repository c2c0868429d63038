/*
 * Builds the present box: a decorated room above, and below it a sheet with two tabs, their lists,
 * their empty texts and the button to receive everything together. The PresentView is created
 * first with these parts inside it, and Build then hangs the same objects into the scene, so the
 * view controls what is seen. The drop performance is built by its own layout and added beside the
 * menu; its view goes to both the PresentView and the lifetime scope.
 */
using Hidamari.Engine.Containers;
using Hidamari.Engine.Text;
using Hidamari.Game.Reveals.Drops;

namespace Hidamari.Game.Menus.Presents;

sealed class PresentLayout : ISceneLayout
{
    public string Name => SceneName.Present;
    public IEnumerable<string> Needs => [PropSprites.Atlas];

    public void Build(Scene scene)
    {
        var (performance, performanceView) = DropPerformanceLayout.Build();
        // The button's handler refers to the view from within the view's own initializer, so the
        // variable must have a value beforehand. The handler runs only on a tap, when the real
        // view is in place.
        PresentView view = null!;
        view = new PresentView
        {
            TabListView = new(Place.Top(0, 646, 1008, 84), SceneText.Present.PresentList, SceneText.Present.PresentHistory), PresentList = List(190), HistoryList = List(0),
            ReceiveTogetherButton = new(SceneText.Present.ReceiveTogether, ButtonLook.Teal, Place.Bottom(0, 102, 600, 108), () => view.Model.ReceiveTogether()),
            NoPresentText = Empty(SceneText.Present.NoPresent), NoHistoryText = Empty(SceneText.Present.NoHistory), DecorationPerformanceView = performanceView,
            IdleCat = DinerCat.Build("Idle", DinerCat.Yuzu, Place.Bottom(0, 150, 0, 0), 1.7f, DinerCat.Sociable),
        };
        // From back to front: the sheet begins at 560 and covers the lower part of gifts, cat and
        // box, while the lists and texts must follow the sheet to be seen.
        scene.Add(new SceneObject("Presents", new RectTransform())
        {
            new PresentLifetimeScope { DecorationPerformanceView = performanceView }, new PresentScene(), new Canvas { Order = CanvasOrder.Screen }, view,
            new SceneObject("Room", Place.Fill()) { new Backdrop(Backgrounds.RoomWithCounter) },
            new SceneObject("Rays", Place.Top(0, 430, 1300, 1300)) { Pictures.Of(Sprites.Rays, Color.White.WithAlpha(.5f)) },
            new SceneObject("Gifts", Place.Top(0, 560, 0, 0)) { Standing.At(PropSprites.GiftSky, -348, 4), Standing.At(PropSprites.GiftSage, 348, 4) },
            DinerCat.Build("Finder", DinerCat.Kuro, Place.Top(0, 510, 0, 0), 1.1f, "cheer"),
            new SceneObject("Box", Place.Top(0, 594, 0, 0)) { Standing.At(PropSprites.GiftBox, 0, 0, .9f) },
            new BackArrow(), Tag.TitleOf(SceneText.Menu.Present),
            new SceneObject("Sheet", Place.Fill(0, 560, 0, -100)) { new Skin(Sprites.Sheet) },
            view.IdleCat, view.TabListView, view.PresentList, view.HistoryList, view.NoPresentText, view.NoHistoryText, view.ReceiveTogetherButton,
        });
        // Added after the menu as a root of its own, not as a child of it.
        scene.Add(performance);
    }

    /// <summary>
    /// Both lists share one place and differ at the bottom. The presents stop at 190, clear of the
    /// button whose upper edge is at 102 + 54 = 156; the history runs down to the edge.
    /// </summary>
    static ListBox<PresentCellPresenter> List(float bottom) => new(Place.Fill(20, 700, 20, bottom), new(PresentCellView.Width, PresentCellView.Height), () => new PresentCellView().Object, gap: new(12));

    static SceneObject Empty(Caption caption) => new(caption.Name, Place.Top(0, 1100, 900, 90)) { new Label(caption.Text, TextLook.Text(38, TextLook.SoftInk) with { Horizontal = HorizontalAlignment.Center }) };
}
