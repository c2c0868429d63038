/*
 * Gathers what the event page needs to know. The player's rank, the ranking state and the
 * mini-games come from the server on every call to GetEventMain, and EventFactory joins them with
 * the event id and the time. The two questions behind the badges are passed to the factories and
 * answered at once, without awaiting anything.
 */
using Hidamari.Client.Domain.Events;
using Hidamari.Client.Domain.Shops;
using Hidamari.Client.Server.Requests;
using Hidamari.Protocol;

namespace Hidamari.Game.Events.Main;

public interface IEventMainRepository
{
    DateTime CurrentTime { get; }
    Task<EventMain> GetEventMain(int eventId);

    /// <summary>Whether the event's stall has something that the player has not seen.</summary>
    bool HasUncheckedEventShopItems(int eventId);

    bool HasUnclaimedRewardsByEventId(int eventId);
}

public sealed class EventMainRepository(IRequestRunnerManager requestRunnerManager, EventFactory eventFactory, ShopFactory shopFactory, AppDateTime dateTime) : IEventMainRepository
{
    public DateTime CurrentTime => dateTime.Now;

    public async Task<EventMain> GetEventMain(int eventId)
    {
        var answer = await requestRunnerManager.GetAsync<EventMainResponse>(Endpoints.Event.For(eventId));
        // The clock is read after the answer has arrived, so the wait is not missing from the
        // time. A null list of games becomes an empty one.
        return eventFactory.CreateEventMain(eventId, CurrentTime, answer.Rank, answer.RankingState, answer.MiniGameInfos ?? []);
    }

    public bool HasUncheckedEventShopItems(int eventId) => shopFactory.HasUncheckedEventShopItems(eventId, CurrentTime).IsShow;

    public bool HasUnclaimedRewardsByEventId(int eventId) => eventFactory.HasUnclaimedRewardsByEventId(eventId);
}
