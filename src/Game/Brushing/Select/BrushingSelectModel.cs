/*
 * Holds the choice of posture and brush for one cat and decides where the player goes from here.
 * PrepareAsync builds both lists and must run before Postures, Brushes or IsChoiceBrushPurchase
 * are used. The OK button either starts the brushing or, for a brush not owned, offers the shop.
 * The shop keeps this scene in the history, and on return BrushingSelectScene calls
 * ReadBrushesAgain.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Domain.Brushing;
using Hidamari.Client.Domain.Characters;
using Hidamari.Game.Brushing.Play;
using Hidamari.Game.Shops.Exchange;

namespace Hidamari.Game.Brushing.Select;

/// <summary>Posture and brush for one cat, at first those of its last brushing.</summary>
public sealed class BrushingSelectModel(
    BrushingSelectScene.Input input, CharacterFactory characterFactory, BrushingFactory brushingFactory, BrushingSelectLocalSaveData lastChoices,
    IAssetManager assetManager, IDialogManager dialogManager, ISceneController sceneController)
{
    const int BrushShop = 2;

    public PlayableCharacter Cat { get; } = characterFactory.CreatePlayableCharacter(input.PlayableCharacterId);
    public BrushingChoices Postures { get; private set; } = null!;
    public BrushingChoices Brushes { get; private set; } = null!;
    public ReactiveProperty<BrushingSelectChoiceType> ChoiceType { get; } = new();

    /// <summary>The chosen brush is not the player's own.</summary>
    public Observable<bool> IsChoiceBrushPurchase => Brushes.Selected.Select(Observable<BrushingSelectItemState> (brush) => brush.State).Switch().Select(state => state == BrushingSelectItemState.NotPurchased);

    public Task PrepareAsync()
    {
        // Without a saved choice last is null, no item matches, and BrushingChoices takes the
        // first usable one. Each list therefore needs at least one item in state Select.
        var last = lastChoices.GetLastBrushingData(Cat.PlayableCharacterId);
        Postures = new([.. brushingFactory.CreatePostures(Cat.PlayableCharacterId).Select(posture => new BrushingSelectItemModel(posture, dialogManager, assetManager))],
            item => (int)item.Posture!.PostureType == last?.PostureType);
        Brushes = new([.. brushingFactory.CreateBrushItemDataList().Select(brush => new BrushingSelectItemModel(brush, dialogManager, assetManager))],
            item => item.Brush!.BrushId == last?.BrushId);
        // Comes last, because the items created above have asked for their icons by then.
        return assetManager.WaitAsync();
    }

    /// <summary>The player may come back from the shop with a new one.</summary>
    public void ReadBrushesAgain()
    {
        // Writes into the existing items instead of building new ones, so the selection and the
        // subscriptions of the view survive.
        foreach (var item in Brushes.Items) item.State.Value = BrushingSelectItemModel.StateOf(brushingFactory.CreateUserBrushByItemId(item.Brush!.ItemId));
    }

    public async Task OnClickOkButton()
    {
        var (posture, brush) = (Postures.Selected.Value.Posture!, Brushes.Selected.Value);
        // Nothing is saved and no brushing starts with a brush the player lacks; after buying it,
        // OK has to be pressed again.
        if (brush.State.Value == BrushingSelectItemState.NotPurchased)
        {
            await OnClickShopButton();
            return;
        }
        // Saved only when the brushing really starts, so going back leaves the last choice as it
        // was.
        lastChoices.SetLastBrushingData(Cat.PlayableCharacterId, (int)posture.PostureType, brush.Brush!.BrushId);
        await sceneController.GoNextAsync(SceneHistoryBehaviour.Clear, SceneName.BrushingScene,
            new BrushingScene.Input(Cat.PlayableCharacterId, posture.Id, brush.Brush.BrushId, input.ConsumeType, input.TicketId));
    }

    public async Task OnClickShopButton()
    {
        if (await dialogManager.AskAsync(SceneText.BrushingBuyBrush.BuyBrushTitle, SceneText.BrushingBuyBrush.BuyBrushBody, SceneText.BrushingBuyBrush.BuyBrushButton, PositiveButtonType.Transition))
            sceneController.GoNext(SceneHistoryBehaviour.Keep, new ShopScene.Input(0, BrushShop));
    }

    public void OnClickBackButton() => sceneController.GoNext(SceneHistoryBehaviour.Clear, SceneName.MainFieldScene);
}
