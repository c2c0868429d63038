/*
 * Shows one fruit as a button with a picture and a name. The presenter queues the picture by the
 * fruit's id and keeps it when the callback brings it; Initialize then copies picture and name
 * into the view once. A click goes from the button to the presenter, to the model and to the
 * callback the model was given, which receives the model itself.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Core.AssetPaths;

namespace Hidamari.Game.Samples.Fruits;

public sealed class FruitModel(Fruit fruit, Action<FruitModel>? onClick = null)
{
    public Fruit Fruit => fruit;
    /// <summary>
    /// Without a callback a click does nothing.
    /// </summary>
    public void OnClick() => onClick?.Invoke(this);
}

public sealed class FruitPresenter(FruitModel model, IAssetManager assetManager)
{
    /// <summary>None until it is loaded.</summary>
    public Sprite? FruitSprite { get; private set; }
    public string FruitName => model.Fruit.FruitName;

    /// <summary>Queues the picture; it comes with the screen's other content.</summary>
    public void Prepare() => assetManager.Load<Sprite>(AssetPath.Fruit.GetIconImagePath(model.Fruit.FruitId), sprite => FruitSprite = sprite);

    public void OnClick() => model.OnClick();
}

/// <summary>A template: copy its object for each fruit, then say which one the copy shows.</summary>
public sealed class FruitView : Component
{
    public required Image Image { get; init; }
    public required AppButton Button { get; init; }
    public required Label NameText { get; init; }

    public static FruitView Template()
    {
        FruitView view = new() { Image = new() { TakesTouches = false, KeepsShape = true }, Button = new(), NameText = new("", TextLook.Title(40)) };
        // The same placement goes to PressMotion and to the Look object, so a press acts on the
        // card, picture and name but not on the outer object with the touch area.
        var look = Place.Fill();
        _ = new SceneObject("Fruit", Place.Sized(300, 340))
        {
            view, view.Button, new TouchArea(), new PressMotion { Part = look },
            new SceneObject("Look", look)
            {
                new Skin(Sprites.Card) { TakesTouches = false }, new SceneObject("Picture", Place.Top(0, 140, 200, 200)) { view.Image }, new SceneObject("Name", Place.Bottom(0, 54, 260, 60)) { view.NameText },
            },
        };
        return view;
    }

    /// <summary>Once its picture is loaded.</summary>
    public void Initialize(FruitPresenter presenter)
    {
        Image.Sprite = presenter.FruitSprite;
        NameText.Text = presenter.FruitName;
        // AddTo ends the subscription along with this view.
        Button.OnClickAsObservable.Subscribe(_ => presenter.OnClick()).AddTo(this);
    }
}
