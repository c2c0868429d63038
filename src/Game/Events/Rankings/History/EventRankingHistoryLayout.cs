/*
 * Builds the screen of past events: a scroll box for the banners, a notice for when there are
 * none, a room with a cat, and the footer. The view is made first, because the tree takes in both
 * the view itself and the objects that it later fills or hides.
 */
using Hidamari.Engine.Containers;
using Hidamari.Engine.Text;

namespace Hidamari.Game.Events.Rankings.History;

sealed class EventRankingHistoryLayout : ISceneLayout
{
    /// <summary>
    /// Left free below the scroll box, so that the banners end above the footer which the scene's
    /// options switch on.
    /// </summary>
    const float FooterHeight = 200;

    public string Name => SceneName.EventRankingHistory;
    public IEnumerable<string> Needs => [];

    public void Build(Scene scene)
    {
        EventRankingHistoryView view = new()
        {
            Banners = new(Place.Fill(0, 160, 0, FooterHeight), gap: 28) { Padding = new(50, 60, 50, 26) },
            EmptyRoot = new("Empty", Place.Top(0, 620, 900, 90)) { new Label(SceneText.EventRankingHistory.Empty.ToText(), TextLook.Text(38, TextLook.SoftInk) with { Horizontal = HorizontalAlignment.Center }) },
        };
        scene.Add(new SceneObject("EventRankingHistory", new RectTransform())
        {
            new EventRankingHistoryLifetimeScope(),
            new EventRankingHistoryScene { Option = new() { IsShowFooter = true, FooterButtonType = FooterButtonType.Menu } }, new Canvas { Order = CanvasOrder.Screen }, view,
            new SceneObject("Room", Place.Fill()) { new Backdrop(Backgrounds.Room) },
            new Onlooker(DinerCat.Momo),
            view.Banners, view.EmptyRoot, Tag.TitleOf(SceneText.EventRankingHistory.Title),
        });
    }
}
