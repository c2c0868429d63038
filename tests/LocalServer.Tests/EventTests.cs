using System.Globalization;
using Hidamari.ContentPack.Masters;
using Hidamari.Masters;
using Hidamari.Masters.Codes;
using Hidamari.Protocol;

namespace Hidamari.LocalServer.Tests;

/// <summary>The festivals of the real game, by the server's clock.</summary>
public sealed class EventTests : IAsyncLifetime
{
    private const int Lanterns = 1, Blossoms = 2, Hour = 3600, Day = 24 * Hour;

    private TestServer server = null!;
    private TestPlayer player = null!;

    public async ValueTask InitializeAsync()
    {
        server = await TestServer.StartAsync(publish: (folder, version) => SmallContent.Publish(folder, version, MasterData.BuildFile(DateOnly.FromDateTime(server?.Now.UtcDateTime ?? new(2026, 4, 1))), MasterData.Rules));
        player = await TestPlayer.JoinAsync(server);
    }

    public ValueTask DisposeAsync() => server.DisposeAsync();

    [Fact]
    public async Task A_pass_rises_with_event_points_and_hands_out_each_reward_once()
    {
        await TapAsync(5);
        // A day brings 20 points, five signs bring 30; the first level is reached with 30.
        var day = await ReceiveMissionsAsync(1102);
        Assert.Null(day.Shared!.ApiUserData!.UserEventMissionPassLevel);
        Assert.Equal([1101], day.Shared.Badge!.EventMissionIds!);
        var signs = await ReceiveMissionsAsync(1101);
        Assert.Equal(1, signs.Shared!.ApiUserData!.UserEventMissionPassLevel!.Single().Level);
        Assert.Equal(5, signs.Missions!.Length);
        Assert.Empty(signs.Shared.Badge!.EventMissionIds!);
        Assert.Equal(StatusCode.MISSION_NOT_ACHIEVED, (await ReceiveMissionsAsync(1101, 1102)).Shared!.Status);

        Assert.Equal([101, 201], await ReceivePassAsync());
        Assert.Empty(await ReceivePassAsync());
    }

    private async Task TapAsync(int count)
    {
        var signs = (await player.CallAsync<GenerateEventSuddenlyResponse>(Endpoints.GenerateEventSuddenly, Lanterns)).EventSuddenlyGoodTimeline!;
        server.Wait(600);
        await player.CallAsync<ApiResponseBase>(Endpoints.SaveSuddenlyGood, body: new SaveSuddenGoodSignRequest([], Lanterns, signs[..count]));
    }

    private Task<ReceiveMissionRewardResponse> ReceiveMissionsAsync(params int[] missions) =>
        player.CallAsync<ReceiveMissionRewardResponse>(Endpoints.ReceiveEventMissions, Lanterns, new ReceiveMissionRewardRequest { MissionIds = missions });

    private async Task<IEnumerable<int>> ReceivePassAsync() =>
        (await player.CallAsync<EventMissionPassRewardReceiveResponse>(Endpoints.ReceiveEventMissionPass, Lanterns)).Rewards!.Select(reward => reward.RewardId);
}
