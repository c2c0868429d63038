/*
 * Builds the object tree of the scene that shows what a cat wears. Build makes the three labels
 * first, since the same instances go both into the view, which fills them, and into the tree,
 * which shows them. The figure and the two buttons are made for the view and hung into the tree
 * from there. The lifetime scope, the scene and the canvas sit beside the view on one object.
 */
using Hidamari.Engine.Containers;

namespace Hidamari.Game.Costumes.Top;

sealed class CostumeTopSceneLayout : ISceneLayout
{
    public string Name => SceneName.CostumeTop;
    public IEnumerable<string> Needs => [PropSprites.Atlas];

    public void Build(Scene scene)
    {
        // The texts start empty; CostumeTopSceneView.PrepareAsync fills these very instances from
        // the model.
        Label name = new("", TextLook.Title(46, TextLook.Cream)), costume = new("", TextLook.Title(48)), effect = new("", TextLook.Title(52, TextLook.Teal).Behind(Sprites.Thumb));
        var view = new CostumeTopSceneView
        {
            Figure = DressingRoom.Figure(), CharacterNameText = name, CostumeNameText = costume, EffectText = effect,
            AnimationButton = new(SceneText.Costume.AnimationButton, ButtonLook.Paper, Place.Top(-252, 474, 456, 108)),
            ChangeButton = new(SceneText.Costume.ChangeButton, ButtonLook.Teal, Place.Top(252, 474, 456, 108)),
        };
        scene.Add(new SceneObject("CostumeTop", new RectTransform())
        {
            new CostumeTopSceneLifetimeScope(), new CostumeTopScene { Option = new SceneOption { IsShowFooter = true, FooterButtonType = FooterButtonType.Character } },
            new Canvas { Order = CanvasOrder.Screen }, view,
            DressingRoom.Build(view.Figure, name,
            [
                new("Card", Place.Top(0, 244, 960, 220))
                {
                    // Only the card's backdrop, so it takes no touches itself.
                    new Skin(Sprites.RowPlain) { TakesTouches = false },
                    new SceneObject("Caption", Place.Top(0, 40, 860, 44)) { new Label(SceneText.Costume.WearCostumeTitle.ToText(), TextLook.Title(30, TextLook.SoftInk)) },
                    new SceneObject("Costume", Place.Top(0, 102, 900, 70)) { costume }, new SceneObject("Effect", Place.Top(0, 172, 400, 70)) { effect },
                },
                view.AnimationButton.Object, view.ChangeButton.Object,
            ]),
        });
    }
}

public sealed class CostumeTopSceneLifetimeScope : LifetimeScopeBase<CostumeTopSceneModel>;
