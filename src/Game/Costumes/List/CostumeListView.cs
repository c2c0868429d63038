/*
 * Shows the costumes of the cat whose tab is active. PrepareAsync sets up model and tabs, waits
 * for the assets and then subscribes; each new list goes through Show.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Game.Items.Icons;

namespace Hidamari.Game.Costumes.List;

public sealed class CostumeListView : Component, ISceneView
{
    /// <summary>
    /// Four costumes fill two rows of the two-column list; a fifth hides the cat.
    /// </summary>
    const int MostBesideCat = 4;

    public required FaceTabs Tabs { get; init; }
    public required ListBox<CostumeItemIconPresenter> List { get; init; }
    public required SceneObject EmptyObjectRoot { get; init; }

    /// <summary>Looks up from below where the list leaves room.</summary>
    public required SceneObject IdleCat { get; init; }
    public required Label CostumeEffectValueSum { get; init; }

    public CostumeListModel Model { get; private set; } = null!;

    IAssetManager assetManager = null!;

    void Constructor(CostumeListModel model, IAssetManager assetManager) => (Model, this.assetManager) = (model, assetManager);

    public async Task PrepareAsync()
    {
        await Model.PrepareAsync();
        Tabs.Prepare(Model.Cats, Model.TabListModel, assetManager);
        // Waits after both the model and the tabs have prepared their icons, so it covers both.
        await assetManager.WaitAsync();
        CostumeEffectValueSum.Text = AmountText.Of($"{Model.CostumeEffectValueSum}");
        // Comes last, because the first list is shown at once.
        Model.CurrentCostumes.Subscribe(Show).AddTo(this);
    }

    void Show(CostumeItemIconPresenter[] costumes)
    {
        List.Items = costumes;
        // Another cat's list starts at its top, not where the last one was scrolled to.
        List.JumpTo(0);
        EmptyObjectRoot.Active = costumes.Length == 0;
        IdleCat.Active = costumes.Length <= MostBesideCat;
    }
}
