/*
 * Builds the object tree of the event's main screen. The parts that the view fills later are made
 * first and shared between the view and the tree. The ranking banner and the help button call the
 * model directly, while the shop and pass buttons get no action here and offer their clicks as an
 * observable.
 */
using Hidamari.Engine.Containers;
using Hidamari.Game.Events.Street;

namespace Hidamari.Game.Events.Main;

sealed class EventMainLayout : ISceneLayout
{
    public string Name => SceneName.EventMain;
    public IEnumerable<string> Needs => [];

    public void Build(Scene scene)
    {
        // Empty here and moved sideways by the scroll area. Its height of 456 is that of the bar
        // around it and leaves 24 beyond a card's 432, so the three change together.
        SceneObject games = new("Games", Place.TopLeft(0, 0, 1080, 456).WithPivot(0, 1));
        Image logo = new() { TakesTouches = false, HidesWithoutSprite = true }, centrepiece = new() { TakesTouches = false, HidesWithoutSprite = true };
        EventMainView? view = null;
        // Buttons 492 wide, centred 258 to either side, leave a gap of 24 and span 1008, the width
        // of the ranking banner.
        view = new()
        {
            Logo = logo, Centrepiece = centrepiece, Games = games, Ranking = new(Place.Top(0, 904, 1008, 152), () => view!.Model.OnRankingEventBanner()),
            EventShop = new(SceneText.EventCommon.EventShop, ButtonLook.Mustard, Sprites.Stall, Place.Top(-258, 1548, 492, 160)),
            EventMissionPass = new(SceneText.EventCommon.EventMissionPass, ButtonLook.Teal, Sprites.Pass, Place.Top(258, 1548, 492, 160)),
        };
        scene.Add(new SceneObject("EventMain", new RectTransform())
        {
            new EventMainLifetimeScope(), new EventMainScene { Option = new() { IsShowHeader = true, HeaderAlignment = HeaderAlignment.AlignRight, IsShowFooter = true } },
            new Canvas { Order = CanvasOrder.Screen }, view, EventStreet.Whole(), new EventAir(),
            new SceneObject("Centrepiece", Place.Top(56, 556, 582, 560)) { centrepiece },
            Standing(DinerCat.Momo, -340, "fan"), Standing(DinerCat.Kuro, 382, DinerCat.Sociable),
            new SceneObject("Logo", Place.Top(-238, 200, 612, 396)) { logo }, view.Ranking,
            new SceneObject("Games", Place.TopBar(456, top: 996)) { new ScrollArea { Content = (RectTransform)games.Transform, Across = true, Up = false }, new ClipBox(), new TouchArea(), games },
            view.EventShop, view.EventMissionPass,
            new RoundButton(Sprites.Help, Place.TopRight(78, 250, 92, 92), () => view.Model.ShowGameHelp()) { Name = "Help" }.Object,
        });
    }

    /// <summary>
    /// The x is the cat's own; its shadow is set 14 further along.
    /// </summary>
    static SceneObject[] Standing(int cat, float x, string motion) =>
    [
        new("Shadow", Place.Top(x + 14, 798, 232, 60)) { Pictures.Of(Sprites.SoftShadow) }, new EventCat(cat, Place.Top(x, 802, 0, 0), 1.2f, motion).Object,
    ];
}
