/*
 * Builds the screen of an event's rewards: a cat among prizes above, and a sheet with the list
 * below, both placed from SheetTop. The children run from back to front: moon and light, the far
 * prizes, the cat, the nearer prizes, and then the sheet and its list.
 */
using Hidamari.Engine.Containers;
using Hidamari.Game.Events.Street;

namespace Hidamari.Game.Events.Rankings.Rewards;

sealed class EventRankingRewardListLayout : ISceneLayout
{
    const float SheetTop = 640;

    public string Name => SceneName.EventRankingRewardList;
    public IEnumerable<string> Needs => [PropSprites.Atlas];

    public void Build(Scene scene)
    {
        // Starts 24 below the edge of the sheet, at 664, so that edge stays visible while the rows
        // scroll. The box is empty until the view adds them.
        EventRankingRewardListView view = new() { Rewards = new(Place.Fill(0, SheetTop + 24, 0, 0), gap: 18) { Padding = new(48, 48, 48, 28) } };
        scene.Add(new SceneObject("EventRankingRewards", new RectTransform())
        {
            new EventRankingRewardListLifetimeScope(), new EventRankingRewardListScene(), new Canvas { Order = CanvasOrder.Screen }, view,
            EventStreet.RoundMoon(up: 60), FestiveLight.Build(Place.Top(0, 400, 0, 0)),
            new SceneObject("Prizes", Place.Top(0, SheetTop, 0, 0)) { Standing.At(PropSprites.GiftSky, -344, 4), Standing.At(PropSprites.GiftSage, 344, 4) },
            new EventCat(DinerCat.Momo, Place.Top(0, SheetTop + 36, 0, 0), 1.22f, "cheer"),
            new SceneObject("Nearer", Place.Top(0, SheetTop, 0, 0)) { Standing.At(PropSprites.Trophy, -210, 2), Standing.At(PropSprites.GemHeap, 212, 14) },
            new BackArrow(), Tag.TitleOf(SceneText.EventRankingReward.Title),
            new SceneObject("Sheet", Place.Fill(0, SheetTop, 0, -100)) { new Skin(Sprites.Sheet) }, view.Rewards,
        });
    }
}
