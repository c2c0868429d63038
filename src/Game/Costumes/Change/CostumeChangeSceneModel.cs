using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Domain.Characters;
using Hidamari.Client.Domain.Clock;
using Hidamari.Client.Domain.Costumes;
using Hidamari.Client.Domain.Shops;
using Hidamari.Client.Screens.Loading;
using Hidamari.Game.Costumes.Top;
using Hidamari.Game.Items.Icons;
using Hidamari.Game.Shops.Exchange;

namespace Hidamari.Game.Costumes.Change;

/// <summary>The cat shows a costume as soon as it is chosen, but wears it only after "OK".</summary>
public sealed class CostumeChangeSceneModel(
    CostumeChangeScene.Input input, CostumeChangeSceneRepository repository, IAssetManager assetManager, ISceneController sceneController, IDialogManager dialogManager,
    IFooterController footerController, ILoader loader, IReadonlyTimeCycle timeCycle)
{
    readonly ReactiveProperty<int> worn = new(IdOf(input.PlayableCharacter)), chosen = new(IdOf(input.PlayableCharacter));
    bool hasSaved;

    public PlayableCharacter Cat { get; private set; } = input.PlayableCharacter;
    public IReadOnlyList<CostumeChangeItemIconModel> Costumes { get; private set; } = [];

    /// <summary>Id of the costume that the cat wears; 0 for its everyday clothes.</summary>
    public ReadOnlyReactiveProperty<int> Worn => worn;

    /// <summary>Id of what it tries on.</summary>
    public ReadOnlyReactiveProperty<int> Chosen => chosen;
    public Observable<bool> IsEdited => worn.CombineLatest(chosen, (worn, chosen) => worn != chosen);
    public Costume ChosenCostume => Costumes.FirstOrDefault(icon => icon.Costume.CostumeId == chosen.Value)?.Costume ?? Cat.DefaultCostume;

    static int IdOf(PlayableCharacter cat) => cat.WearCostume?.CostumeId ?? 0;

    public Task PrepareAsync()
    {
        footerController.SetButtonCallBack(_ => ConfirmEdit());
        Costumes = [.. repository.GetCharacterCostume(Cat.PlayableCharacterId).Select(CreateIcon)];
        return assetManager.WaitAsync();
    }

    CostumeChangeItemIconModel CreateIcon(Costume costume)
    {
        var (icon, id) = (new CostumeItemIconPresenter(new(costume, dialogManager, _ => chosen.Value = costume.CostumeId), assetManager), costume.CostumeId);
        icon.Prepare();
        return new(icon, worn.Select(worn => worn == id), worn.CombineLatest(chosen, (worn, chosen) => chosen == id && worn != id));
    }

    /// <summary>There is nothing to take off from a cat in everyday clothes.</summary>
    public void TakeOffCostume()
    {
        if (worn.Value != 0) chosen.Value = 0;
    }

    public async Task ExecuteCostumeChangeApi()
    {
        if (worn.Value == chosen.Value) return;
        using (loader.ShowConnection()) Cat = await repository.RequestCostumeChangeAsync(chosen.Value, Cat.PlayableCharacterId);
        (worn.Value, hasSaved) = (IdOf(Cat), true);
    }

    /// <summary>Whether the player may leave.</summary>
    public async Task<bool> ConfirmEdit()
    {
        if (worn.Value != chosen.Value && !await IsChoiceDroppedAsync()) return false;
        // At night nobody would see what the cat wears, and the player might think that it went wrong.
        if (hasSaved && timeCycle.IsNightTime && !repository.IgnoreCostumeChangeConfirmDialog)
        {
            repository.IgnoreCostumeChangeConfirmDialog = (await dialogManager.ShowAsync(new CostumeChangeConfirmDialog.Input())).IgnoreConfirmDialog;
            hasSaved = false;
        }
        return true;
    }

    Task<bool> IsChoiceDroppedAsync() => dialogManager.AskAsync(SceneText.CostumeComfirmDialog.Title, SceneText.CostumeComfirmDialog.Body,
        SceneText.Common.LeaveButton, PositiveButtonType.Transition, SceneText.Common.StayButton);

    public void GoToShop() => sceneController.GoNext(SceneHistoryBehaviour.Keep, new ShopScene.Input(EventId: 0, ShopConstant.CLOTHING_SHOP));

    /// <summary>The first costume may have been bought meanwhile.</summary>
    public void CatchUp()
    {
        if (Costumes.Count == 0 && repository.GetCharacterCostume(Cat.PlayableCharacterId).Any()) sceneController.Reload();
    }

    public async Task GoBackScene()
    {
        if (await ConfirmEdit()) sceneController.GoNext(SceneHistoryBehaviour.Clear, new CostumeTopScene.Input { PlayableCharacter = Cat });
    }
}
