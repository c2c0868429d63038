using Hidamari.Client.Core.LocalSaveData;

namespace Hidamari.Client.Domain.Decorating;

/// <summary>How the player last sorted the decorations, in the edit screen and in the lists; and a choice that the server does not know yet.</summary>
public sealed class DecorationLocalSaveData() : LocalSaveData<DecorationLocalSaveData.JsonData>("DecoEditLocalSaveData")
{
    public sealed class JsonData
    {
        public DecorationSortType DecorationEditSortType;
        public SortOrderType DecorationEditSortOrderType = SortOrderType.Descending;
        public DecorationSortType DecorationListSortType;
        public SortOrderType DecorationListSortOrderType = SortOrderType.Descending;
        public string? UnsavedPlacementUserId;
        public int[]? UnsavedPlacement;
    }

    public DecorationSortType GetDecorationEditSortType() => Data.DecorationEditSortType;
    public SortOrderType GetDecorationEditSortOrderType() => Data.DecorationEditSortOrderType;
    public DecorationSortType GetDecorationListSortType() => Data.DecorationListSortType;
    public SortOrderType GetDecorationListSortOrderType() => Data.DecorationListSortOrderType;

    /// <summary>Decorations that are to stand in the restaurant; none when the server knows them.</summary>
    public int[]? GetUnsavedPlacement(string? userId) => Data.UnsavedPlacementUserId == userId ? Data.UnsavedPlacement : null;

    public void SaveDecorationEditSortType(DecorationSortType sortType) => Change(d => d.DecorationEditSortType = sortType);
    public void SaveDecorationEditSortOrderType(SortOrderType sortType) => Change(d => d.DecorationEditSortOrderType = sortType);
    public void SaveDecorationListSortType(DecorationSortType sortType) => Change(d => d.DecorationListSortType = sortType);
    public void SaveDecorationListSortOrderType(SortOrderType sortType) => Change(d => d.DecorationListSortOrderType = sortType);

    public void KeepUnsavedPlacement(string? userId, int[]? decorationIds) => Change(d => (d.UnsavedPlacementUserId, d.UnsavedPlacement) = (userId, decorationIds));
}
