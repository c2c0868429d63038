using Hidamari.Protocol;

namespace Hidamari.Client.Domain.Events;

/// <summary>Rows as the server orders them.</summary>
/// <param name="MySelf">None for a player who is not ranked.</param>
public sealed record Ranking(IReadOnlyCollection<RankingUserInfo> AroundTop, RankingUserInfo? MySelf);

/// <param name="Point">Shown as it is sent.</param>
public sealed record RankingUserInfo(int Rank, string UserName, string Point);

public sealed class RankingFactory
{
    public Ranking CreateRankingFromResponse(RankingInfo? mySelf, RankingInfo[]? others) =>
        new([.. (others ?? []).Select(CreateRankingUserInfo)], mySelf == null ? null : CreateRankingUserInfo(mySelf));

    public RankingUserInfo CreateRankingUserInfo(RankingInfo info) => new(info.Rank, info.Name ?? "", info.Point ?? "");
}
