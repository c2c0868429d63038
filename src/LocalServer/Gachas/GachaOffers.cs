using Hidamari.Masters.Codes;

namespace Hidamari.LocalServer.Gachas;

/// <summary>Which ways to draw are open to the player, and how often. Days begin at midnight in Japan.</summary>
sealed class GachaOffers(Call call)
{
    readonly MemoryDatabase masters = call.Masters;

    public IEnumerable<GachaGroup> All => masters.GachaGroupMasterTable.All.Where(IsOpen).Select(group => new GachaGroup { Id = group.Id, GachaInfos = Of(group) });

    /// <summary>Draws that cost nothing now.</summary>
    public IEnumerable<int> Free => All.SelectMany(group => group.GachaInfos!).Select(offer => offer.GachaId)
        .Where(id => masters.GachaMasterTable.FindById(id)!.ConsumeType == (int)GachaConsumeType.Free);

    public GachaInfo[] Of(GachaGroupMaster group) => [.. masters.GachaMasterTable.FindByGachaGroupId(group.Id).Where(IsOffered).Select(Describe)];

    public bool IsOpen(GachaGroupMaster group) => JapanTime.IsWithin(group.StartAt, group.EndAt, call.Now);

    /// <summary>How many draws are left; null without a limit.</summary>
    public int? Left(GachaMaster gacha)
    {
        var made = Made(gacha);
        if (gacha.ConsumeType == (int)GachaConsumeType.Coin) return masters.GachaUseCoinMasterTable.Count - made.ThatDay;
        int? today = gacha.DayNumber > 0 ? gacha.DayNumber - made.ThatDay : null, ever = gacha.LimitedCount > 0 ? gacha.LimitedCount - made.SinceOpening : null;
        return today < ever ? today : ever ?? today;
    }

    /// <summary>The first draw of a day is cheap, each further one dearer.</summary>
    public decimal NextCoinPrice(GachaMaster gacha) => masters.GachaUseCoinMasterTable.FindByPullNumber(Made(gacha).ThatDay + 1)!.Coin;

    public void Count(GachaMaster gacha)
    {
        var made = Made(gacha);
        call.Player.GachaDraws.Put(made with { ThatDay = made.ThatDay + 1, SinceOpening = made.SinceOpening + 1 });
    }

    GachaDraws Made(GachaMaster gacha)
    {
        var (today, opening) = (JapanTime.Date(call.Now), masters.GachaGroupMasterTable.FindById(gacha.GachaGroupId)!.StartAt);
        var known = call.Player.GachaDraws.Find(GachaDraws.IdOf(gacha.Id)) ?? new GachaDraws(gacha.Id, today, 0, opening, 0);
        if (known.Date != today) known = known with { Date = today, ThatDay = 0 };
        return known.OpenedAt == opening ? known : known with { OpenedAt = opening, SinceOpening = 0 };
    }

    bool IsOffered(GachaMaster gacha) => (GachaConsumeType)gacha.ConsumeType switch
    {
        // The client would go on praising a free draw that was used up.
        GachaConsumeType.Free => Left(gacha) is not <= 0,
        // Its list can't show free gems alone, and nobody can subscribe.
        GachaConsumeType.FreeGem or GachaConsumeType.Subscription => false,
        _ => true,
    };

    GachaInfo Describe(GachaMaster gacha)
    {
        var left = Math.Max(Left(gacha) ?? 0, 0);
        return (GachaConsumeType)gacha.ConsumeType == GachaConsumeType.Coin ? new() { GachaId = gacha.Id, CoinPullCount = Made(gacha).ThatDay }
            // The client adds the two up.
            : gacha.DayNumber > 0 ? new() { GachaId = gacha.Id, LeftDayCount = left }
            : new() { GachaId = gacha.Id, LeftLimitPullCount = left };
    }
}
