using Hidamari.Masters.Codes;

namespace Hidamari.Client.Domain.Decorating;

/// <summary>How the player has sorted a list of decorations.</summary>
public readonly record struct DecorationOrder(DecorationSortType SortType, SortOrderType SortOrderType)
{
    /// <summary>What the sort button goes through. Others are only found in older records.</summary>
    static readonly DecorationSortType[] offered = [DecorationSortType.Name, DecorationSortType.RoomNumber, DecorationSortType.CreateAt, DecorationSortType.Genre];

    public bool IsDescending => SortOrderType == SortOrderType.Descending;
    public string SortTypeText => DecorationConstant.GetDecoEditSortTypeText(SortType);
    public string SortOrderText => SortOrderConstant.GetSortOrderText(SortOrderType);

    /// <summary>One that is not offered counts as the one before the first.</summary>
    public DecorationOrder Next => this with { SortType = offered[(Array.IndexOf(offered, SortType) + 1) % offered.Length] };

    public DecorationOrder Turned => this with { SortOrderType = IsDescending ? SortOrderType.Ascending : SortOrderType.Descending };

    /// <summary>The newest first are those obtained last, the oldest first those that came first: another copy makes a piece new again.</summary>
    public DateTime DateOf(Decoration decoration) => IsDescending ? decoration.LastObtainedAt : decoration.CreateAt;

    /// <summary>Equal ones keep the order that they had.</summary>
    public IEnumerable<T> Sort<T>(IEnumerable<T> items, Func<T, Decoration> decorationOf)
    {
        var (isDescending, order) = (IsDescending, this);
        return SortType switch
        {
            DecorationSortType.Name => By(decoration => decoration.Name),
            DecorationSortType.Rarity => By(decoration => decoration.Rarity),
            DecorationSortType.EffectValue => By(decoration => decoration.EffectValue),
            DecorationSortType.RoomNumber => By(decoration => (decoration.RoomNumber, decoration.Genre)),
            DecorationSortType.LimitBreakCount => By(decoration => decoration.BreakLimitCount),
            DecorationSortType.CreateAt => By(order.DateOf),
            DecorationSortType.Genre => By(decoration => (decoration.Genre, decoration.RoomNumber)),
            _ => items,
        };

        IEnumerable<T> By<TKey>(Func<Decoration, TKey> key) => isDescending ? items.OrderByDescending(item => key(decorationOf(item))) : items.OrderBy(item => key(decorationOf(item)));
    }
}
