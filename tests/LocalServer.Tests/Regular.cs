/*
 * Plays a typical visitor against the test server, so that a caller can see how far such a player
 * gets in a festival. VisitAsync is the way in: it collects what waits, plays, spends, taps signs
 * while the clock runs on, and spends again. What to buy, play and draw is read from the master
 * tables. Refusals by the server are expected and, in most steps, just end a loop or are passed
 * over.
 */
using System.Text.Json;
using Hidamari.Masters;
using Hidamari.Masters.Codes;
using Hidamari.Protocol;

namespace Hidamari.LocalServer.Tests;

/// <summary>Somebody who visits the restaurant every day during a festival, taps signs, collects what waits and spends it as most people would.</summary>
/// <param name="care">Share of the good signs that they tap, those of the restaurant and those of the festival.</param>
sealed class Regular(TestServer server, TestPlayer player, MemoryDatabase masters, int festival, double care)
{
    /// <summary>
    /// Finds the draws that open together with the festival: a group with Id 7 would give 70, and
    /// SpendAsync then draws 71 and 74. Construction fails if no group starts at the same moment as
    /// the festival.
    /// </summary>
    readonly int gachas = masters.GachaGroupMasterTable.All.First(group => group.StartAt == masters.EventMasterTable.FindById(festival)!.StartAt).Id * 10;

    public TestPlayer Player => player;

    /// <summary>
    /// Moves the server's clock by the full tens of minutes, so 25 minutes pass as 20. Income is
    /// collected first because SpendAsync needs it, and the second round spends what the taps and
    /// the till brought in.
    /// </summary>
    public async Task VisitAsync(int minutes)
    {
        await player.CallAsync<ApiResponseBase>(Endpoints.Login);
        await player.CallAsync<ApiResponseBase>(Endpoints.LoginBonus);
        await player.CallAsync<ApiResponseBase>(Endpoints.ReceiveLeaveRevenue);
        var presents = (await player.CallAsync<PresentResponse>(Endpoints.Presents)).List!;
        if (presents.Length > 0) await player.CallAsync<ApiResponseBase>(Endpoints.ReceivePresents, body: new PresentRequest([.. presents.Select(present => present.PresentId)]));
        await PlayAsync();
        await SpendAsync();
        await TapAsync(minutes);
        await SpendAsync();
    }

    async Task PlayAsync()
    {
        await WorksAsync(Endpoints.BrushingFinish, 0, new BrushingFinishRequest("daily", 2, 1, null, 1, masters.BrushingPostureMasterTable.FindByPlayableCharacterId(1).First.PostureType));
        // Sends the lowest score that still wins a medal. Min throws for a game without medals.
        foreach (var game in masters.MiniGameMasterTable.All.Where(game => game.EventId == festival))
            await WorksAsync(Endpoints.EventMiniGameResult, festival, new MiniGameResultRequest { MiniGameId = game.Id, Score = masters.MiniGameMedalMasterTable.FindByMiniGameId(game.Id).Min(medal => medal.Score) });
    }

    async Task TapAsync(int minutes)
    {
        var signs = (await player.CallAsync<GenerateEventSuddenlyResponse>(Endpoints.GenerateEventSuddenly, festival)).EventSuddenlyGoodTimeline!;
        for (var half = 0; half < minutes / 10; half++)
        {
            // The plan is fetched before the wait, so that signs which appear during the next ten
            // minutes are already in the list when Seen looks at the clock.
            var day = await player.CallAsync<GenerateGameResponse>(Endpoints.GenerateGame);
            var likes = JsonSerializer.Deserialize<GeneratedMainGameData>(day.UserGame!.JsonGameData!, ProtocolJson.Options)!.WinningData!.SuddenlyGoodTimeline!;
            server.Wait(600);
            await WorksAsync(Endpoints.SaveSuddenlyGood, 0, new SaveSuddenGoodSignRequest(Seen(likes), festival, Seen(signs)));
            // Comes after the taps because they raise what the till pays. While the restaurant is
            // still open the server refuses, and the next round tries again.
            await WorksAsync(Endpoints.ReceiveRevenue);
        }
    }

    /// <summary>
    /// Keeps the signs that are due by now and takes the first part of them, rounded down: of 5
    /// signs a care of 0.5 takes 2.
    /// </summary>
    IEnumerable<long> Seen(IEnumerable<long> signs)
    {
        var seen = signs.Where(sign => sign <= server.Now.ToUnixTimeSeconds()).ToList();
        return seen.Take((int)(seen.Count * care));
    }

    async Task SpendAsync()
    {
        // Spending can itself finish missions, such as the one for raising facilities, so a second
        // round collects those rewards and spends them too.
        for (var again = 0; again < 2; again++)
        {
            var ready = (await player.CallAsync<ApiResponseBase>(Endpoints.Missions)).Shared!.Badge!;
            await WorksAsync(Endpoints.ReceiveMissions, 0, new ReceiveMissionRewardRequest { MissionIds = ready.MissionIds });
            await WorksAsync(Endpoints.ReceiveEventMissions, festival, new ReceiveMissionRewardRequest { MissionIds = ready.EventMissionIds });
            await WorksAsync(Endpoints.ReceiveEventMissionPass, festival);
            while (await RaiseCheapestAsync()) ;
            // Each draw is repeated until the server refuses it. An entry that never runs out of
            // funds or reaches a limit would keep this loop going for ever.
            foreach (var gacha in new[] { 11, 31, gachas + 1, gachas + 4 })
                while (await WorksAsync(Endpoints.DrawGacha, gacha)) ;
            foreach (var offer in masters.ShopItemGroupMasterTable.All.Where(offer => masters.ShopMasterTable.FindById(offer.ShopId)!.EventId == festival))
                await WorksAsync(Endpoints.Shop, 0, new ShopRequest(offer.Id, 1));
        }
    }

    /// <summary>
    /// Logs in anew on each call, because the raise before it changed levels and costs. The row of
    /// the present level holds the price of the next one. False ends the caller's loop.
    /// </summary>
    async Task<bool> RaiseCheapestAsync()
    {
        var owned = (await player.CallAsync<ApiResponseBase>(Endpoints.Login)).Shared!.ApiUserData!.UserFacilities!;
        var cheapest = owned.MinBy(facility => masters.FacilityLevelMasterTable.FindByFacilityId(facility.FacilityId).First(row => row.Level == facility.Level).NextUpgradeCost)!;
        return await WorksAsync(Endpoints.FacilityLevel, cheapest.FacilityId, new FacilitiesLevelRequest { Level = cheapest.Level + 1 });
    }

    async Task<bool> WorksAsync(Endpoint endpoint, int id = 0, object? body = null) => await player.StatusAsync(endpoint, id, body) == StatusCode.OK;
}
