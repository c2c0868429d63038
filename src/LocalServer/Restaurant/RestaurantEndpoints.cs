/*
 * Connects the restaurant's endpoints with the classes that do the work, and shapes their results
 * into responses. AddTo registers the handlers once; the class holds no state, and each call makes
 * its own Diner, EventFloor or Effects from the Call. GenerateGame sends the running day,
 * SaveGoodSigns records taps, and the revenue handlers show or collect earnings. Where a handler
 * both changes something and reports LeaveMaxAt, the change comes first.
 */
using System.Globalization;
using System.Text.Json;

namespace Hidamari.LocalServer.Restaurant;

sealed class RestaurantEndpoints : IAnswers
{
    public void AddTo(GameApi api)
    {
        api.On(Endpoints.GenerateGame, GenerateGame);
        api.On(Endpoints.GenerateEventSuddenly, call => new EventFloor(call).Signs(call.Id));
        api.On(Endpoints.SaveSuddenlyGood, SaveGoodSigns);
        api.On(Endpoints.CheckRevenue, CheckRevenue);
        api.On(Endpoints.ReceiveRevenue, ReceiveRevenue);
        api.On(Endpoints.ReceiveLeaveRevenue, ReceiveLeaveRevenue);
        api.On(Endpoints.FacilityLevel, FacilityUpgrade.Answer);
        api.On(Endpoints.EditDecorations, DecorationEdit.Answer);
        api.On(Endpoints.Profile, call =>
        {
            var effects = new Effects(call.Player, call.Masters);
            return new ProfileResponse { DecoDeck = effects.Deck, CostumeEffectValueSum = effects.Costumes };
        });
        api.On(Endpoints.Costume, call => new CostumeResponse { CostumeEffectValueSum = new Effects(call.Player, call.Masters).Costumes });
    }

    static GenerateGameResponse GenerateGame(Call call)
    {
        // Stays ahead of the Diner, so that the day is read from the player's records as this call
        // leaves them.
        Diner.PutRight(call);
        var diner = new Diner(call);
        // Without a day the client gets an empty response, with neither a game nor LeaveMaxAt.
        if (diner.Today() is not { } day) return new GenerateGameResponse();
        // The plan must carry its winning data and timeline. The stored day is left alone, because
        // the with expressions build a changed copy: signs at 100, 200 and 300 with 200 tapped go
        // out as 100 and 300. Except works on sets, so equal times would go out once.
        var signs = day.Plan.WinningData!.SuddenlyGoodTimeline!;
        // A sign that was tapped would pop up again.
        var plan = day.Plan with { WinningData = day.Plan.WinningData with { SuddenlyGoodTimeline = [.. signs.Except(day.Tapped)] } };
        return new GenerateGameResponse
        {
            LeaveMaxAt = diner.LeaveMaxAt,
            UserGame = new UserGame
            {
                CustomerGoodPoint = call.Rules.CustomerGoodPoint,
                ClosedAt = diner.ClosesAt(day),
                JsonGameData = JsonSerializer.Serialize(plan, ProtocolJson.Options),
                SuddenlyGoodPoint = diner.SignPoint(day),
                TappedSuddenlyGoods = day.Tapped.Length,
                TappedEventSuddenlyGoods = new EventFloor(call).TappedToday(),
            },
        };
    }

    /// <summary>
    /// A missing list counts as an empty one, and event 0 means that no event is concerned. The
    /// status is set on the call, not thrown as a Refusal, so the method still returns normally
    /// after the restaurant's taps.
    /// </summary>
    static ApiResponseBase SaveGoodSigns(Call call)
    {
        var tapped = call.Read<SaveSuddenGoodSignRequest>();
        new Diner(call).Tap(tapped.SuddenlyGoods ?? []);
        // The client drops both lists on this status, so the signs of the restaurant count all the same.
        if (tapped.EventId != 0 && !new EventFloor(call).Tap(tapped.EventId, tapped.EventSuddenlyGoods ?? [])) call.Status = StatusCode.SAVE_SUDDENLY_EVENT_OUTSIDE_PERIOD;
        return new ApiResponseBase();
    }

    static CheckLeaveRevenueResponse CheckRevenue(Call call)
    {
        var diner = new Diner(call);
        return new CheckLeaveRevenueResponse
        {
            LeaveRevenue = new PreLeaveRevenue { Total = diner.AwayEarnings().Coins.ToString(CultureInfo.InvariantCulture) },
            LeaveMaxAt = diner.LeaveMaxAt,
        };
    }

    static ReceiveRevenueResponse ReceiveRevenue(Call call)
    {
        var diner = new Diner(call);
        // Initializers run in the order written, so LeaveMaxAt is read after Collect has done its
        // work. Keep that order.
        return new ReceiveRevenueResponse { ReceiveRevenue = diner.Collect(), LeaveMaxAt = diner.LeaveMaxAt };
    }

    static ReceiveLeaveRevenueResponse ReceiveLeaveRevenue(Call call)
    {
        var diner = new Diner(call);
        // The response carries no amount; the client can learn it beforehand through CheckRevenue.
        diner.CollectAway();
        return new ReceiveLeaveRevenueResponse { LeaveMaxAt = diner.LeaveMaxAt };
    }
}
