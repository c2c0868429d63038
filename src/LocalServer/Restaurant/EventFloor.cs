using Hidamari.LocalServer.Api;
using Hidamari.LocalServer.Items;
using Hidamari.LocalServer.Storage;
using Hidamari.Protocol;

namespace Hidamari.LocalServer.Restaurant;

/// <summary>The good signs that an event adds to the floor: so many each calendar day, one after the other while the player is there.</summary>
internal sealed class EventFloor(Call call)
{
    /// <summary>What a tapped sign gives.</summary>
    private const int FestivalKoban = 2;

    private readonly Player player = call.Player;

    public GenerateEventSuddenlyResponse Signs(int eventId)
    {
        if (!IsOpen(eventId)) return new GenerateEventSuddenlyResponse { EventSuddenlyGoodTimeline = [] };
        var signs = player.EventSigns.Find(EventSigns.IdOf(eventId, Today)) ?? new EventSigns(eventId, Today);
        // After an absence all of them would be due at once, so they begin anew.
        var missed = signs.Waiting.Where(sign => sign < call.Now - OpeningHours.Open).ToList();
        var left = call.Rules.EventSignsPerDay - signs.Tapped.Length;
        var due = signs.Waiting.Except(missed).Take(left).ToList();
        var next = Math.Max(call.Now, due.LastOrDefault());
        while (due.Count < left) due.Add(next += call.Rules.EventSignSeconds);
        player.EventSigns.Put(signs with { Waiting = [.. due], Moved = [.. signs.Moved, .. missed] });
        return new GenerateEventSuddenlyResponse
        {
            EventSuddenlyGoodTimeline = [.. due],
            EventSuddenlyGoodNumDaily = signs.Tapped.Length,
            ExpireAt = JapanTime.Read(call.Masters.EventMasterTable.FindById(eventId)!.EndAt) ?? 0,
        };
    }

    /// <summary>False when the event is not open.</summary>
    public bool Tap(int eventId, long[] tapped)
    {
        if (!IsOpen(eventId)) return false;
        // Signs from before midnight may arrive after it.
        foreach (var date in new[] { Today - 1, Today })
        {
            if (player.EventSigns.Find(EventSigns.IdOf(eventId, date)) is not { } signs) continue;
            long[] counted = [.. tapped.Distinct().Where(sign => sign <= call.Now + 2 && (signs.Waiting.Contains(sign) || signs.Moved.Contains(sign)))
                .Take(call.Rules.EventSignsPerDay - signs.Tapped.Length)];
            if (counted.Length == 0) continue;
            player.EventSigns.Put(signs with { Waiting = [.. signs.Waiting.Except(counted)], Moved = [.. signs.Moved.Except(counted)], Tapped = [.. signs.Tapped, .. counted] });
            new Inventory(player, call.Masters, call.Now).AddOvalCoin(FestivalKoban, counted.Length * call.Rules.EventSignKoban);
        }
        return true;
    }

    public long[] TappedToday() => [.. player.EventSigns.Where(signs => signs.Date == Today).SelectMany(signs => signs.Tapped)];

    private int Today => JapanTime.Date(call.Now);

    private bool IsOpen(int eventId) => call.Masters.EventMasterTable.FindById(eventId) is { } row && JapanTime.IsWithin(row.StartAt, row.EndAt, call.Now);
}
