/*
 * Gives the decoration list its two sources behind one interface: the decorations of an event, and
 * the sort choice, which is kept in the local save data.
 */
using Hidamari.Client.Domain.Decorating;
using Hidamari.Client.Domain.Events;
using Hidamari.Game.Events.Rankings.Top;

namespace Hidamari.Game.Events.Decorations;

public interface IEventDecorationListRepository
{
    Task<EventDecorationInfo> GetUserDecorationsAsync(int eventId);

    DecorationSortType GetDecorationListSortType();
    SortOrderType GetDecorationListSortOrderType();
    void SaveDecorationListSortType(DecorationSortType sortType);
    void SaveDecorationListSortOrderType(SortOrderType sortOrderType);
}

public sealed class EventDecorationListRepository(IEventRankingTopRepository rankings, DecorationLocalSaveData records) : IEventDecorationListRepository
{
    /// <summary>
    /// The decorations come as a part of the ranking top answer, so the whole answer is requested
    /// and the rest dropped. Nothing is kept here: a second call asks the ranking repository again.
    /// </summary>
    public async Task<EventDecorationInfo> GetUserDecorationsAsync(int eventId) => (await rankings.RequestEventRankingTopApiAsync(eventId)).EventDecorationInfo;

    public DecorationSortType GetDecorationListSortType() => records.GetDecorationListSortType();
    public SortOrderType GetDecorationListSortOrderType() => records.GetDecorationListSortOrderType();
    public void SaveDecorationListSortType(DecorationSortType sortType) => records.SaveDecorationListSortType(sortType);
    public void SaveDecorationListSortOrderType(SortOrderType sortOrderType) => records.SaveDecorationListSortOrderType(sortOrderType);
}
