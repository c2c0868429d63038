/*
 * Puts the result scene together in code. The buttons and the two empty holders, Icons and Gains,
 * are made once, then given both to the view, which fills and controls them, and to the card,
 * which shows them. The view's PrepareAsync adds the content later.
 */
using Hidamari.Engine.Containers;

namespace Hidamari.Game.Gachas.Result;

sealed class GachaResultLayout : ISceneLayout
{
    public string Name => SceneName.GachaResult;
    public IEnumerable<string> Needs => [PropSprites.Atlas];

    public void Build(Scene scene)
    {
        TextButton back = new(SceneText.GachaResult.GachaTopButton, ButtonLook.Paper, Place.Bottom(-268, 96, 360, 108)) { Sound = AppButton.SeType.Cancel },
            again = new(SceneText.GachaResult.PullAgainButton, ButtonLook.Coral, Place.Bottom(192, 96, 512, 108));
        // Covers both buttons, so that the view can lock and free them with one call.
        var buttons = new AppButtonExclusivePresenter(back, again);
        var view = new GachaResultView
        {
            Icons = new("Icons", Place.Top(0, 530, 896, 860)), Gains = new("Gains", Place.Top(0, 1128, 896, 300)) { new Column { Gap = 12, KeepSizes = true } },
            GachaTopButton = back, PullAgainButton = again, Buttons = buttons,
        };
        var card = new DialogFrame(984, 1420, SceneText.GachaResult.ResultMessage) { view.Icons, view.Gains, back, again };
        card.AddGuest(DinerCat.Sora, -310);
        card.AddGuest(DinerCat.Yuzu, 310);
        card.AddGuest(DinerCat.Momo, 0);
        ((RectTransform)card.Transform).AnchoredPosition = new(0, -90);
        // The scope, the scene and the view sit on the root object. The card comes last, after the
        // backdrop, the dark layer and the lights that it should lie over.
        scene.Add(new SceneObject("GachaResult", new RectTransform())
        {
            new GachaResultLifetimeScope(), new GachaResultScene(), new Canvas { Order = CanvasOrder.Screen }, view, buttons,
            new SceneObject("Room", Place.Fill()) { new Backdrop(Backgrounds.Portrait) { TakesTouches = false } }, new SceneObject("Dark", Place.Fill()) { new Image(Color.Hex("#3d243380")) { TakesTouches = false } },
            FestiveLight.Build(Place.Top(0, 420, 0, 0)), FestiveLight.Confetti(), card.Object,
        });
    }
}
