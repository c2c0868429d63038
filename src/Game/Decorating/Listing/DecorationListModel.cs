/*
 * Holds the catalogue's data and decides which decorations the two rows of tabs let through.
 * PrepareAsync fetches the info, wraps each decoration in a cell model and then follows both tab
 * models. Each change of a tab filters and sorts the full list again into
 * CurrentDisplayDecorations, which the presenter passes on to the view. PrepareAsync must be
 * finished before DeckEffectValue or the help button is used.
 */
using Hidamari.Client.Domain.Decorating;
using Hidamari.Client.Ui.Tabs;
using Hidamari.Game.Helps;
using Hidamari.Game.Items.Icons;

namespace Hidamari.Game.Decorating.Listing;

/// <summary>The catalogue of all decorations, owned or not, by tabs.</summary>
public sealed class DecorationListModel(ISceneController sceneController, IDialogManager dialogManager, IDecorationListRepository repository) : IDisposable
{
    /// <summary>
    /// The position is the index of the rarity tab, so the order must match the star tabs in the
    /// layout.
    /// </summary>
    static readonly Rarity[] rarities = [Rarity.OneStar, Rarity.TwoStar, Rarity.ThreeStar];

    readonly ReactiveProperty<DecorationListCellModel[]> currentDisplayDecorations = new([]);
    /// <summary>
    /// Null until PrepareAsync has its answer.
    /// </summary>
    DecorationListInfo info = null!;
    IDisposable? following;

    /// <summary>What the tabs let through, in the order of the list.</summary>
    public ReadOnlyReactiveProperty<DecorationListCellModel[]> CurrentDisplayDecorations => currentDisplayDecorations;
    public IReadOnlyList<DecorationListCellModel> DecorationIconModelsAll { get; private set; } = [];
    /// <summary>
    /// One tab for each value of the enum. The index is cast back to the enum, so its values have
    /// to run from 0 without gaps.
    /// </summary>
    public TabListModel CategoryTabListModel { get; } = new(Enum.GetValues<DecorationListTabType>().Length, (int)DecorationListTabType.Normal);
    /// <summary>
    /// Opens on index 2, three stars.
    /// </summary>
    public TabListModel RarityTabListModel { get; } = new(rarities.Length, Array.IndexOf(rarities, Rarity.ThreeStar));
    public int DeckEffectValue => info.DeckEffectValue;

    public async Task PrepareAsync()
    {
        info = await repository.GetDecorationListInfoAsync();
        DecorationIconModelsAll = [.. info.DecorationsAll.Values
            .Select(decoration => new DecorationListCellModel(new(decoration, dialogManager), info.DeckDecorationIds.Contains(decoration.DecorationId)))];
        // Comes last, because the filter reads both info and the cell models as soon as a pair of
        // tabs arrives.
        following = CategoryTabListModel.ActiveTabIndex.CombineLatest(RarityTabListModel.ActiveTabIndex, (category, rarity) => (category, rarity))
            .Subscribe(tabs => SetDisplayDecorations((DecorationListTabType)tabs.category, rarities[tabs.rarity]));
    }

    /// <summary>
    /// The comparison of two truths splits the catalogue: the event tab keeps ids found in the
    /// event set, the other tab those not in it. Deck pieces come first, then owned ones, then the
    /// higher effect, so a deck piece with 10 stands before an owned one with 50. The id settles
    /// ties and keeps the order the same each time.
    /// </summary>
    void SetDisplayDecorations(DecorationListTabType tab, Rarity rarity) => currentDisplayDecorations.Value =
    [
        .. DecorationIconModelsAll
            .Where(cell => info.EventDecorationIds.Contains(cell.Decoration.DecorationId) == (tab == DecorationListTabType.Event) && cell.Decoration.Rarity == rarity)
            .OrderByDescending(cell => cell.IsDecoDeck).ThenByDescending(cell => cell.IsOwned)
            .ThenByDescending(cell => cell.Decoration.EffectValue).ThenBy(cell => cell.Decoration.DecorationId)
    ];

    public void OnHelpButton() => sceneController.GoNext(SceneHistoryBehaviour.Keep, new HelpScene.Input(info.DecorationListHelpId));

    public void OnAndroidBackKey() => sceneController.BackOr(SceneName.MainFieldScene);

    public void Dispose()
    {
        // The tabs are let go first, so that no change of theirs can write to a property already
        // disposed. Before PrepareAsync there is nothing to let go.
        following?.Dispose();
        currentDisplayDecorations.Dispose();
    }
}

/// <param name="IsDecoDeck">It is one of the player's best, which count.</param>
public sealed record DecorationListCellModel(DecorationItemIconModel DecorationItemIconModel, bool IsDecoDeck)
{
    public Decoration Decoration => DecorationItemIconModel.Decoration;
    /// <summary>
    /// The catalogue also holds decorations with a quantity of 0; those count as missing.
    /// </summary>
    public bool IsOwned => Decoration.Qty > 0;
}
