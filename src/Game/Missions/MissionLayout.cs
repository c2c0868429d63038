/*
 * Builds the object tree of the mission screen under one root that carries the scope, the scene,
 * the canvas and the view. Tabs, list and collect button are created in the view's initializer and
 * then placed in the tree, so the view drives the very objects that are shown.
 */
using Hidamari.Engine.Containers;

namespace Hidamari.Game.Missions;

sealed class MissionLayout : ISceneLayout
{
    public string Name => SceneName.Mission;
    public IEnumerable<string> Needs => [PropSprites.Atlas];

    public void Build(Scene scene)
    {
        // Cat and paws are built ahead of the view because each is needed twice: the view switches
        // them on and off, and the tree gives them their place.
        SceneObject cat = new("Cat", Place.Bottom(0, 366, 0, 0)) { DinerCat.Build("Head", DinerCat.Sora, Place.Center(0, 70, 0, 0), .72f) };
        SceneObject paws = new("Paws", Place.Top(0, 0, 0, 0)) { Standing.At(PropSprites.Paw(DinerCat.Sora), -92, 0, .8f), Standing.At(PropSprites.Paw(DinerCat.Sora), 92, 0, .8f) };
        var view = new MissionView
        {
            TabListView = new(Place.Top(0, 250, 1008, 84), SceneText.Mission.Daily, SceneText.Mission.Weekly, SceneText.Mission.Cumulative),
            ScrollView = new(Place.Fill(24, 30, 24, 236)), ReceiveAllButton = new(SceneText.Mission.AllReceiveButton, ButtonLook.Teal, Place.Bottom(0, 312, 552, 108)), Cat = cat, Paws = paws,
        };
        // Makes the button the parent of the paws, which is why they are missing from the list of
        // the root's children.
        view.ReceiveAllButton.Add(paws);
        scene.Add(new SceneObject("Missions", new RectTransform())
        {
            new MissionLifetimeScope(),
            new MissionScene { Option = new() { IsShowHeader = true, HeaderAlignment = HeaderAlignment.AlignRight, IsShowFooter = true, FooterButtonType = FooterButtonType.Mission } },
            new Canvas { Order = CanvasOrder.Screen }, view,
            new SceneObject("Room", Place.Fill()) { new Backdrop(Backgrounds.Room) },
            new BackArrow(),
            Tag.TitleOf(SceneText.Fotter.MissionButton), view.TabListView,
            new SceneObject("Panel", Place.Fill(36, 316, 36, 238)) { new Skin(Sprites.Card), view.ScrollView },
            cat, view.ReceiveAllButton,
        });
    }
}
