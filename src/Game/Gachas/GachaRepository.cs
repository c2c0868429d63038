using Hidamari.Client.Domain.Decorating;
using Hidamari.Client.Domain.Gachas;
using Hidamari.Client.Domain.Users;
using Hidamari.Client.Server.Requests;
using Hidamari.Protocol;

namespace Hidamari.Game.Gachas;

/// <summary>The server's gachas as the player sees them. Keeps nothing itself.</summary>
public sealed class GachaRepository(IRequestRunnerManager requests, GachaFactory factory, UserData userData, AppDateTime clock)
{
    /// <summary>Those that can be drawn, in the server's order.</summary>
    public async Task<IReadOnlyList<Gacha>> GetGachaListAsync()
    {
        var answer = await requests.GetAsync<GachaListResponse>(Endpoints.Gachas);
        return [.. (answer.GachaGroups ?? []).Select(group => factory.CreateGacha(clock.Now, group.Id, PointsOf(group.Id), group.GachaInfos ?? [])).Where(IsWorthShowing)];
    }

    /// <summary>Draws and pays. Whatever happens afterwards, the player owns what was drawn.</summary>
    /// <param name="gachaId">The way to draw, one of the gacha's.</param>
    public async Task<GachaResultInfo> ExecuteGachaAsync(Gacha gacha, int gachaId, int pullCount)
    {
        var answer = await requests.PostAsync<ExecuteGachaResponse>(Endpoints.DrawGacha.For(gachaId));
        var points = gacha.GachaPoint + answer.GachaPoint;
        return new()
        {
            DropDecorationData = [.. (answer.DecorationBreakInfos ?? []).Select(drop => new DropDecoration(drop.ItemId, drop.IsTicket, drop.BeforeBreakLimit, drop.AfterBreakLimit))],
            BeforeGachaPoint = gacha.GachaPoint,
            AfterGachaPoint = points,
            BeforeDecorationEffect = answer.BeforeDecorationEffectValue,
            AfterDecorationEffect = answer.AfterDecorationEffectValue,
            ExecuteGachaId = gachaId,
            ExecutePullCount = pullCount,
            ExecuteGachaInfo = factory.CreateGacha(clock.Now, gacha.GachaGroupId, points, answer.GachaInfos ?? []),
        };
    }

    public async Task<GachaProvisionRate> GetGachaProvisionRateAsync(int gachaGroupId)
    {
        var answer = await requests.GetAsync<GachaProvisionRateResponse>(Endpoints.GachaRates.For(gachaGroupId));
        return factory.CreateGachaProvisionRate(answer.GachaRate ?? new(), clock.Now);
    }

    int PointsOf(int gachaGroupId) => userData.UserGachaGroups.Values.FirstOrDefault(record => record.GachaGroupId == gachaGroupId)?.GachaPoint ?? 0;

    /// <summary>A machine for sparkling gems that is empty for today would only disappoint.</summary>
    static bool IsWorthShowing(Gacha gacha) => new[] { gacha.PullOnceInfos, gacha.PullTenTimesInfos }
        .All(ways => Array.Find(ways, way => way.ConsumeType == GachaConsumeType.PaidGem) is not { HasRemainingPulls: false });
}
