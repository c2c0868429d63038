using Hidamari.Client.Domain.Decorations;
using Hidamari.Client.Ui.Sorting;

namespace Hidamari.Game.Decorating.Editing;

public sealed partial class DecoEditModel
{
    /// <summary>What the sort button goes through.</summary>
    static readonly DecorationSortType[] sortTypes = [DecorationSortType.Name, DecorationSortType.RoomNumber, DecorationSortType.CreateAt, DecorationSortType.Genre];

    readonly Subject<Unit> onReload = new();
    DecorationSortType sortType;
    SortOrderType sortOrderType;

    /// <summary>The list has another order.</summary>
    public Observable<Unit> OnReloadContents => onReload;

    public string GetDecoEditSortTypeText() => DecorationConstant.GetDecoEditSortTypeText(sortType);
    public string GetSortOrderText() => SortOrderConstant.GetSortOrderText(sortOrderType);
    public bool IsDescending => sortOrderType == SortOrderType.Descending;

    public void OnClickSortButton()
    {
        // A stored order that the button does not offer counts as the one before the first.
        sortType = sortTypes[(Array.IndexOf(sortTypes, sortType) + 1) % sortTypes.Length];
        repository.SaveDecorationEditSortType(sortType);
        SortDecoEditItemIconModels();
    }

    public void OnClickSortOrderButton()
    {
        sortOrderType = IsDescending ? SortOrderType.Ascending : SortOrderType.Descending;
        repository.SaveDecorationEditSortOrderType(sortOrderType);
        SortDecoEditItemIconModels();
    }

    /// <summary>Equal ones keep the order that they had.</summary>
    void SortDecoEditItemIconModels()
    {
        DecoEditItemIconModels = [.. sortType switch
        {
            DecorationSortType.Name => By(decoration => decoration.Name),
            DecorationSortType.Rarity => By(decoration => decoration.Rarity),
            DecorationSortType.EffectValue => By(decoration => decoration.EffectValue),
            DecorationSortType.RoomNumber => By(decoration => (decoration.RoomNumber, decoration.Genre)),
            DecorationSortType.LimitBreakCount => By(decoration => decoration.BreakLimitCount),
            DecorationSortType.CreateAt => By(decoration => IsDescending ? decoration.LastObtainedAt : decoration.CreateAt),
            DecorationSortType.Genre => By(decoration => (decoration.Genre, decoration.RoomNumber)),
            _ => DecoEditItemIconModels,
        }];
        foreach (var icon in DecoEditItemIconModels)
        {
            icon.SetSortType(sortType);
            icon.SetTimeCycle(dayNightScheduler.CurrentTimeCycle);
        }
        onReload.OnNext(Unit.Default);
    }

    IEnumerable<DecoEditItemIconModel> By<TKey>(Func<Decoration, TKey> key) => IsDescending
        ? DecoEditItemIconModels.OrderByDescending(icon => key(icon.Decoration))
        : DecoEditItemIconModels.OrderBy(icon => key(icon.Decoration));
}
