using Hidamari.Engine.Containers;
using Hidamari.Game.MiniGames.Frame;
using Hidamari.Game.MiniGames.Tower;

namespace Hidamari.Game.MiniGames.Cooking;

sealed class CookingLayout : ISceneLayout
{
    public string Name => SceneName.Cooking;
    public IEnumerable<string> Needs => [MiniGameSprites.Atlas, Backgrounds.Kitchen];

    public void Build(Scene scene)
    {
        var frame = new MiniGameFrame();
        var tap = MiniGameFrame.ActionButton(SceneText.MiniGame.Tap, Sprites.Paw);
        var score = MiniGameFrame.Counter();
        var floater = new ScoreFloater(Place.Top(0, 540, 260, 120));
        var gauge = new PhaseGauge(Place.Top(0, 1330, 0, 0));
        SceneObject[] cooks = [DinerCat.Build("CookLeft", DinerCat.Momo, Place.Top(-250, 1010, 0, 0), 1.5f), DinerCat.Build("CookRight", DinerCat.Kuro, Place.Top(250, 1010, 0, 0), 1.5f)];
        SceneObject[] steps = [.. Enumerable.Range(1, 3).Select(type => new SceneObject($"Step{type}", Place.Center(type switch { 1 => 0, 2 => -230, _ => 230 }, 0, 120, 120)) { new CanvasGroup(), Pictures.Of(MiniGameSprites.Phase(type)) })];
        var view = new CookingView { Frame = frame, Gauge = gauge, TapButton = tap, ScoreText = score, Floater = floater, Steps = steps, Cooks = cooks };
        scene.Add(new SceneObject("Cooking")
        {
            new CookingLifetimeScope { View = view }, new CookingScene(), view,
            new SceneObject("Screen", new RectTransform())
            {
                new Canvas { Order = CanvasOrder.Screen }, new SceneObject("Ground", Place.Fill()) { new Backdrop(Backgrounds.Kitchen) }, cooks,
                new SceneObject("Steps", Place.Top(0, 250, 760, 170)) { new Skin(Sprites.FrameCream) { TakesTouches = false }, steps },
                gauge, score, floater, MiniGameFrame.Foot(), tap, frame.PauseButton, frame.Banners,
            },
            frame.Presentation,
        });
    }
}
