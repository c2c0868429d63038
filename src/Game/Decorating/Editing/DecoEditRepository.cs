using Hidamari.Client.Domain.Decorating;

namespace Hidamari.Game.Decorating.Editing;

public interface IDecoEditRepository
{
    /// <summary>All that the player owns.</summary>
    Decoration[] GetDecorations();

    /// <summary>Remembers a choice that is not saved yet, should the program end.</summary>
    void KeepPlacement(int[] decorationIds);

    /// <summary>Has the server place exactly these, and gives all that the player owns as it is then.</summary>
    Task<Decoration[]> RequestDecoEditAsync(int[] decorationIds);

    /// <summary>All that can stand in one place, owned or not.</summary>
    Decoration[] GetDecorationDataArrayFromPlaceId(int placeId);

    DecorationSortType GetDecorationEditSortType();
    SortOrderType GetDecorationEditSortOrderType();
    void SaveDecorationEditSortType(DecorationSortType sortType);
    void SaveDecorationEditSortOrderType(SortOrderType sortOrderType);
}

public sealed class DecoEditRepository(
    DecorationPlacement placement, DecorationFactory decorationFactory, DecorationLocalSaveData decorationLocalSaveData, AppDateTime dateTime) : IDecoEditRepository
{
    public Decoration[] GetDecorations() => decorationFactory.GetUserDecorations(dateTime.Now);

    public void KeepPlacement(int[] decorationIds) => placement.Keep(decorationIds);

    public async Task<Decoration[]> RequestDecoEditAsync(int[] decorationIds)
    {
        await placement.SaveAsync(decorationIds);
        return GetDecorations();
    }

    public Decoration[] GetDecorationDataArrayFromPlaceId(int placeId) => decorationFactory.GetDecorationDataArrayFromPlaceId(placeId, dateTime.Now);

    public DecorationSortType GetDecorationEditSortType() => decorationLocalSaveData.GetDecorationEditSortType();
    public SortOrderType GetDecorationEditSortOrderType() => decorationLocalSaveData.GetDecorationEditSortOrderType();
    public void SaveDecorationEditSortType(DecorationSortType sortType) => decorationLocalSaveData.SaveDecorationEditSortType(sortType);
    public void SaveDecorationEditSortOrderType(SortOrderType sortOrderType) => decorationLocalSaveData.SaveDecorationEditSortOrderType(sortOrderType);
}
