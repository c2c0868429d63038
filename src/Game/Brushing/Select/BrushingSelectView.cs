/*
 * Connects the selection model to the two cards, the list and the buttons. After PrepareAsync
 * everything runs through subscriptions: a click on a card changes ChoiceType, which makes Show
 * swap the list, and a new selection changes the picture on its card. Taps on list items go to
 * BrushingChoices by way of the items themselves.
 */
using Hidamari.Client.Domain.Brushing;
using Hidamari.Game.Items.Icons;

namespace Hidamari.Game.Brushing.Select;

public sealed class BrushingSelectView : Component, ISceneView
{
    public required ChoiceCard PostureCard { get; init; }
    public required ChoiceCard BrushCard { get; init; }
    public required CharacterIconView CharacterIconView { get; init; }
    public required Label ChoiceText { get; init; }
    public required ListBox<BrushingSelectItemModel> List { get; init; }
    public required TextButton ShopButton { get; init; }
    public required TextButton OkButton { get; init; }

    public BrushingSelectModel Model { get; private set; } = null!;

    CharacterIconPresenter face = null!;

    void Constructor(BrushingSelectModel model, Client.Assets.Sevrane.IAssetManager assetManager) =>
        (Model, face) = (model, new(new(model.Cat.FaceId, model.Cat.Color), assetManager));

    public async Task PrepareAsync()
    {
        face.Prepare();
        // Bind needs Postures and Brushes, which are null until this has finished.
        await Model.PrepareAsync();
        CharacterIconView.Initialize(face);
        Bind(PostureCard, Model.Postures, BrushingSelectChoiceType.Posture);
        Bind(BrushCard, Model.Brushes, BrushingSelectChoiceType.Brush);
        // A ReactiveProperty sends its current value on subscribing, so this call also fills the
        // list for the first time.
        Model.ChoiceType.Subscribe(Show).AddTo(this);
        Model.IsChoiceBrushPurchase.Subscribe(mustBuy => (ShopButton.Object.Active, BrushCard.IsGrey) = (mustBuy, mustBuy)).AddTo(this);
        ShopButton.OnClickAsObservable.Subscribe(_ => Model.OnClickShopButton().Forget()).AddTo(this);
        OkButton.OnClickAsObservable.Subscribe(_ => Model.OnClickOkButton().Forget()).AddTo(this);
    }

    void Bind(ChoiceCard card, BrushingChoices choices, BrushingSelectChoiceType type)
    {
        // Switch drops the icon of the item chosen before, so a sprite that loads late cannot
        // replace the picture of the newer choice.
        choices.Selected.Select(Observable<Sprite?> (item) => item.Icon.IconSprite).Switch().Subscribe(sprite => card.Picture = sprite).AddTo(this);
        card.Button.OnClickAsObservable.Subscribe(_ => Model.ChoiceType.Value = type).AddTo(this);
    }

    void Show(BrushingSelectChoiceType type)
    {
        var isPosture = type == BrushingSelectChoiceType.Posture;
        (PostureCard.IsActive, BrushCard.IsActive) = (isPosture, !isPosture);
        ChoiceText.Text = (isPosture ? SceneText.Brushing.BodyChoice : SceneText.Brushing.BrushChoice).ToText();
        List.Items = (isPosture ? Model.Postures : Model.Brushes).Items;
    }
}
