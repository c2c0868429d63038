using Hidamari.LocalServer.Api;
using Hidamari.Masters.Codes;
using Hidamari.Protocol;

namespace Hidamari.LocalServer.Cats;

/// <summary>Which brushings are left today. Days begin at midnight in Japan.</summary>
internal static class BrushingRights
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

    public static UserBrushing Today(Call call)
    {
        var brushing = call.Player.Brushing.Only ?? new UserBrushing { Id = "brushing", UserId = call.Player.Id };
        return JapanTime.Date(brushing.BrushingAt) == JapanTime.Date(call.Now) ? brushing : brushing with { FreeExecCount = 0, AdExecCount = 0, SubscribeCount = 0 };
    }
}
