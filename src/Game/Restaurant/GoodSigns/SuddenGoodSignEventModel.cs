/*
 * Records taps through the repository and answers whether a sign was tapped. A sign is known by
 * its time alone, and for events by the event's id as well, since just one event's times are
 * stored at once.
 */
using Hidamari.Client.Domain.Clock;
using Hidamari.Game.Hud.Clock;
using Hidamari.Game.Restaurant.Snapshots;

namespace Hidamari.Game.Restaurant.GoodSigns;

/// <summary>Keeps the tapped signs until the server is told of them.</summary>
public sealed class SuddenGoodSignEventModel(ITimeCycleRepository repository, DailySalesManager dailySales)
{
    /// <summary>
    /// Distinct keeps a time from being stored twice, but the points are added on each call, so
    /// call this once per sign.
    /// </summary>
    public void OnGoodSignEventAccepted(GoodSignData sign)
    {
        if (sign.IsEventGoodSign)
        {
            var (eventId, times) = repository.GetEventSuddenGoodSignTimes();
            // Taps of another event do not count for this one.
            repository.SaveEventSuddenGoodSignTimes(sign.EventId, [.. (eventId == sign.EventId ? times : []).Append(sign.Time).Distinct()]);
            // Event signs add nothing to the daily sales.
            return;
        }
        repository.SaveSuddenGoodSignTimes([.. repository.GetSuddenGoodSignTimes().Append(sign.Time).Distinct()]);
        dailySales.AddSuddenlyGoodSign(sign.GoodPoint);
    }

    public bool IsTapped(GoodSignData sign)
    {
        if (!sign.IsEventGoodSign) return repository.GetSuddenGoodSignTimes().Contains(sign.Time);
        var (eventId, times) = repository.GetEventSuddenGoodSignTimes();
        // Times stored under another event's id do not count, even when they are equal.
        return eventId == sign.EventId && times.Contains(sign.Time);
    }
}
