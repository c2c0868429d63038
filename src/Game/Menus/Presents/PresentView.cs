/*
 * Shows the waiting presents and the history in two lists, of which one is visible at a time.
 * PrepareAsync loads the model, makes the rows of both tabs, waits for the assets and then follows
 * the active tab. Each value of that index runs ShowAsync, which fills the right list and switches
 * the texts, the button and the cat.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Ui.Tabs;
using Hidamari.Game.Reveals.Drops;

namespace Hidamari.Game.Menus.Presents;

public sealed class PresentView : Component, ISceneView
{
    /// <summary>
    /// Three rows or fewer let the cat look in; the fourth hides it.
    /// </summary>
    const int MostBesideCat = 3;

    public required TabListView TabListView { get; init; }
    public required ListBox<PresentCellPresenter> PresentList { get; init; }
    public required ListBox<PresentCellPresenter> HistoryList { get; init; }
    public required TextButton ReceiveTogetherButton { get; init; }
    public required SceneObject NoPresentText { get; init; }
    public required SceneObject NoHistoryText { get; init; }
    public required DropDecorationPerformanceView DecorationPerformanceView { get; init; }

    /// <summary>Looks in from below where a short list leaves room.</summary>
    public required SceneObject IdleCat { get; init; }

    /// <summary>
    /// Keyed by the model object itself, so rows that the model makes anew after asking for the
    /// history again get new presenters.
    /// </summary>
    readonly Dictionary<PresentCellModel, PresentCellPresenter> cells = [];
    IAssetManager assetManager = null!;

    public PresentModel Model { get; private set; } = null!;

    void Constructor(PresentModel model, IAssetManager assetManager) => (Model, this.assetManager) = (model, assetManager);

    public async Task PrepareAsync()
    {
        await Model.PrepareAsync();
        // Both tabs get their rows before the wait below, so it covers what they have asked of the
        // asset manager by then.
        Present(Model.Presents);
        Present(await Model.GetHistoriesAsync());
        await assetManager.WaitAsync();
        TabListView.Prepare(Model.TabListModel);
        // Subscribing passes on the current tab at once, which draws the first list.
        Model.TabListModel.ActiveTabIndex.Subscribe(tab => ShowAsync((PresentTabIndex)tab).Forget()).AddTo(this);
        DecorationPerformanceView.Initialize();
    }

    async Task ShowAsync(PresentTabIndex tab)
    {
        var isHistory = tab == PresentTabIndex.History;
        // The history may need a request here when something was received since; the waiting
        // presents are at hand.
        var shown = Present(isHistory ? await Model.GetHistoriesAsync() : Model.Presents);
        if (isHistory) await assetManager.WaitAsync();
        // The player may have gone on to the other tab meanwhile.
        if (Model.TabListModel.ActiveTabIndex.CurrentValue != (int)tab) return;
        (isHistory ? HistoryList : PresentList).Items = shown;
        (PresentList.Object.Active, HistoryList.Object.Active, ReceiveTogetherButton.Object.Active) = (!isHistory, isHistory, !isHistory);
        (NoPresentText.Active, NoHistoryText.Active) = (!isHistory && shown.Count == 0, isHistory && shown.Count == 0);
        // Goes by the waiting presents, not by the rows shown.
        ReceiveTogetherButton.IsEnable = Model.Presents.Count > 0;
        IdleCat.Active = shown.Count <= MostBesideCat;
    }

    /// <summary>The same row comes back with its picture each time.</summary>
    IReadOnlyList<PresentCellPresenter> Present(IReadOnlyList<PresentCellModel> models)
    {
        foreach (var model in models)
            if (!cells.ContainsKey(model)) cells.Add(model, new(model, assetManager));
        return [.. models.Select(model => cells[model])];
    }
}
