using Hidamari.LocalServer.Events;
using Hidamari.LocalServer.Items;
using Hidamari.LocalServer.Missions;
using Hidamari.Masters.Codes;

namespace Hidamari.LocalServer.Restaurant;

/// <summary>The good signs that an event adds to the floor: so many each calendar day, one after the other from the player's first visit on.</summary>
sealed class EventFloor(Call call)
{
    /// <summary>What a tapped sign gives.</summary>
    const int FestivalKoban = 2;

    readonly Player player = call.Player;

    public GenerateEventSuddenlyResponse Signs(int eventId)
    {
        if (OpenRun(eventId) is not { } run) return new GenerateEventSuddenlyResponse { EventSuddenlyGoodTimeline = [] };
        var signs = player.EventSigns.Find(EventSigns.IdOf(eventId, Today)) ?? Plan(eventId);
        player.EventSigns.Put(signs);
        // Those of days to come were used up while the clock ran ahead.
        player.EventSigns.RemoveAll(old => old.Date < Today - 1 || old.Date > Today);
        return new GenerateEventSuddenlyResponse
        {
            EventSuddenlyGoodTimeline = [.. signs.Waiting.Where(sign => sign < run.EndAt)],
            EventSuddenlyGoodNumDaily = signs.Tapped.Length,
            ExpireAt = run.EndAt,
        };
    }

    EventSigns Plan(int eventId) => new(eventId, Today)
    {
        Waiting = [.. Enumerable.Range(1, call.Rules.EventSignsPerDay).Select(sign => call.Now + sign * call.Rules.EventSignSeconds)],
    };

    /// <summary>Clients report signs some minutes after they were tapped, so those from before the end count until the ranks stand. False when that is over.</summary>
    public bool Tap(int eventId, long[] tapped)
    {
        if (EventRun.Find(call.Masters, eventId) is not { } run || run.StateAt(call.Now) is not (RankingState.InProgress or RankingState.Aggregating)) return false;
        // Signs from before midnight may arrive after it.
        foreach (var date in new[] { Today - 1, Today })
        {
            if (player.EventSigns.Find(EventSigns.IdOf(eventId, date)) is not { } signs) continue;
            long[] counted = [.. signs.Waiting.Intersect(tapped).Where(sign => sign <= call.Now + 2 && sign < run.EndAt)];
            if (counted.Length == 0) continue;
            player.EventSigns.Put(signs with { Waiting = [.. signs.Waiting.Except(counted)], Tapped = [.. signs.Tapped, .. counted] });
            new Inventory(player, call.Masters, call.Now).AddOvalCoin(FestivalKoban, counted.Length * call.Rules.EventSignKoban);
            new EventRanking(call).Add(run, counted.Length);
            new MissionBook(call).Count(MissionAchieveType.EventGood, counted.Length, eventId);
        }
        return true;
    }

    public long[] TappedToday() => [.. player.EventSigns.Where(signs => signs.Date == Today).SelectMany(signs => signs.Tapped)];

    public int CountToday(int eventId) => player.EventSigns.Find(EventSigns.IdOf(eventId, Today))?.Tapped.Length ?? 0;

    int Today => JapanTime.Date(call.Now);

    EventRun? OpenRun(int eventId) => EventRun.Find(call.Masters, eventId) is { } run && run.IsOpenAt(call.Now) ? run : null;
}
