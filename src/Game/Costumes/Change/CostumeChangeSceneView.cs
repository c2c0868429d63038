/*
 * Connects the controls of the costume change screen to CostumeChangeSceneModel. PrepareAsync
 * loads the model, fills the controls once and then subscribes. From there on taps change the
 * model, and its Worn and Chosen values come back to update the figure, the name and the buttons.
 */
using Hidamari.Client.Presentation.Rigs;

namespace Hidamari.Game.Costumes.Change;

public sealed class CostumeChangeSceneView : Component, ISceneView
{
    const string Standing = "stand1";

    public required FigureStage Figure { get; init; }
    public required Label CharacterName { get; init; }
    public required Label CostumeName { get; init; }
    public required ListBox<CostumeChangeItemIconModel> List { get; init; }
    public required SceneObject EmptyCostumeText { get; init; }
    public required TextButton TakeOffCostumeButton { get; init; }
    public required TextButton OkButton { get; init; }

    /// <summary>In place of the others while the cat has nothing to put on.</summary>
    public required TextButton ShopButton { get; init; }

    public CostumeChangeSceneModel Model { get; private set; } = null!;

    void Constructor(CostumeChangeSceneModel model) => Model = model;

    public async Task PrepareAsync()
    {
        // Must come first: the costumes are empty until the model has prepared them.
        await Model.PrepareAsync();
        CharacterName.Text = Model.Cat.Name;
        List.Items = Model.Costumes;
        var isEmpty = Model.Costumes.Count == 0;
        EmptyCostumeText.Active = ShopButton.Object.Active = isEmpty;
        TakeOffCostumeButton.Object.Active = OkButton.Object.Active = !isEmpty;
        // Subscribing sends the current value at once, so this also dresses the figure for the
        // first time.
        Model.Chosen.Subscribe(_ => TryOn()).AddTo(this);
        // With 5 worn and 5 chosen the button is on; choosing 0 turns it off, and so does wearing
        // 0, whatever is tried on.
        Model.Worn.CombineLatest(Model.Chosen, (worn, chosen) => worn != 0 && chosen != 0).Subscribe(canTakeOff => TakeOffCostumeButton.IsEnable = canTakeOff).AddTo(this);
        Model.IsEdited.Subscribe(isEdited => OkButton.IsEnable = isEdited).AddTo(this);
        // The click carries whether the button is enabled; taps on a disabled one are dropped
        // here.
        TakeOffCostumeButton.OnClickAsObservable.Where(isEnable => isEnable).Subscribe(_ => Model.TakeOffCostume()).AddTo(this);
        OkButton.OnClickAsObservable.Where(isEnable => isEnable).Subscribe(_ => SaveAsync().Forget()).AddTo(this);
        ShopButton.OnClickAsObservable.Subscribe(_ => Model.GoToShop()).AddTo(this);
    }

    void TryOn()
    {
        CostumeName.Text = Model.ChosenCostume.Name;
        // Not awaited, so the name changes without waiting for the figure.
        Figure.ShowAsync(Model.ChosenCostume.ItemId, Standing).Forget();
    }

    async Task SaveAsync()
    {
        await Model.ExecuteCostumeChangeApi();
        // Reached after the server has answered; if the request throws, the cat does not cheer.
        Figure.Play("happy", Standing);
    }
}
