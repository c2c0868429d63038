/*
 * Keeps one record per player of the brushings used today, and decides whether another may begin.
 * Answer reports what is left, and Use spends a daily, ad or ticket right. Both start from Today,
 * which sets old counts back to zero in a copy, and both store the result themselves.
 */
using Hidamari.LocalServer.Items;
using Hidamari.Masters.Codes;

namespace Hidamari.LocalServer.Brushing;

/// <summary>Which brushings are left today. Days begin at midnight in Japan.</summary>
static class BrushingRights
{
    public static BrushingRightResponse Answer(Call call)
    {
        var today = Today(call);
        // The client reads from this record how many brushings are used up, and may still hold yesterday's.
        call.Player.Brushing.Put(today);
        return new BrushingRightResponse
        {
            IsAvailableDaily = today.FreeExecCount < call.Rules.BrushingPerDay,
            IsAvailableAd = today.AdExecCount < call.Rules.BrushingExtraPerDay,
            BrushingTicketItemIds = [.. call.Masters.TicketMasterTable.All.Where(ticket => ticket.Type == (int)TicketType.Brushing).Select(ticket => ticket.ItemId)],
            MaxAdCount = call.Rules.BrushingExtraPerDay,
        };
    }

    /// <summary>
    /// Only the counts start again with a new day: AdViewsAt is carried over as it is.
    /// </summary>
    public static UserBrushing Today(Call call)
    {
        var brushing = call.Player.Brushing.Only ?? new UserBrushing { Id = "brushing", UserId = call.Player.Id };
        return JapanTime.Date(brushing.BrushingAt) == JapanTime.Date(call.Now) ? brushing : brushing with { FreeExecCount = 0, AdExecCount = 0, SubscribeCount = 0 };
    }

    /// <summary>A brushing that began before midnight uses up one of the new day.</summary>
    public static void Use(Call call, string right, int? ticketId)
    {
        // The new BrushingAt makes the counts belong to today; with the old one, the next call to
        // Today would set them back to zero.
        var today = Today(call) with { BrushingAt = call.Now };
        // Arms are tried from the top, so the second "daily" is reached only when the quota is
        // used up: with BrushingPerDay 1, a count of 0 becomes 1 and the next try is refused. An
        // ad brushing sets AdViewsAt to 0, so another needs a new view. A ticket leaves the counts
        // alone.
        call.Player.Brushing.Put(right switch
        {
            "daily" when today.FreeExecCount < call.Rules.BrushingPerDay => today with { FreeExecCount = today.FreeExecCount + 1 },
            "daily" => throw new Refusal(StatusCode.BRUSHING_FREE_EXECUTED),
            "ad" when today.AdViewsAt == 0 => throw new Refusal(StatusCode.BRUSHING_NOT_SEEN_THE_AD),
            "ad" when today.AdExecCount < call.Rules.BrushingExtraPerDay => today with { AdExecCount = today.AdExecCount + 1, AdViewsAt = 0 },
            "ad" => throw new Refusal(StatusCode.BRUSHING_AD_EXECUTED),
            "ticket" when TearOff(call, ticketId) => today,
            "ticket" => throw new Refusal(StatusCode.BRUSHING_NOT_ENOUGH_TICKETS),
            _ => throw new BadRequest("nobody has this right to a brushing"),
        });
    }

    /// <summary>
    /// Runs as a guard of the switch in Use, yet it spends the ticket. The type is checked first,
    /// so an item of another kind is not touched; a missing id is looked up as 0.
    /// </summary>
    static bool TearOff(Call call, int? ticketId) =>
        call.Masters.TicketMasterTable.FindById(ticketId ?? 0) is { Type: (int)TicketType.Brushing } ticket
        && new Inventory(call.Player, call.Masters, call.Now).TryUse(ticket.ItemId, 1);
}
