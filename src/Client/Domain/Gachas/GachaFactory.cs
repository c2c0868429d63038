/*
 * Builds what the gacha screens show by joining the server's answer with master data. CreateGacha
 * collects the rows of a group, keeps those the server offers and turns each into a PullInfo, with
 * the price from GachaPrices and the limit from CreatePullInfo. The provision rates and the reveal
 * movie are separate entry points that share no state with it.
 */
using Hidamari.Client.Core.AssetPaths;
using Hidamari.Client.Core.Times;
using Hidamari.Client.Domain.Decorating;
using Hidamari.Client.Domain.Items;
using Hidamari.Masters.Codes;
using Hidamari.Protocol;

namespace Hidamari.Client.Domain.Gachas;

/// <summary>The server says which gachas can be drawn; the master data says how they look and what they cost.</summary>
public sealed class GachaFactory(MasterContainer masterContainer, ItemFactory itemFactory, DecorationFactory decorationFactory)
{
    MemoryDatabase Masters => masterContainer.Loaded;

    /// <param name="gachaInfos">The gachas of the group that the server offers.</param>
    public Gacha CreateGacha(DateTime now, int gachaGroupId, int gachaPoint, GachaInfo[] gachaInfos)
    {
        // The group row supplies the type, period, priority and flags; the gacha rows below supply
        // the ways to draw.
        var group = Masters.GachaGroupMasterTable.FindById(gachaGroupId).Found(gachaGroupId);
        // Sorted by id, which fixes the order of the pull lists and which row DailyLimit finds
        // first.
        var rows = Masters.GachaMasterTable.FindByGachaGroupId(gachaGroupId).OrderBy(row => row.Id).ToArray();
        // One instance serves both pull lists, so all prices are judged at the same moment.
        var prices = new GachaPrices(Masters, itemFactory, now);
        return new()
        {
            GachaGroupId = group.Id,
            GachaType = (GachaType)group.GachaType,
            GachaPoint = gachaPoint,
            PullOnceInfos = CreatePullInfos(1),
            PullTenTimesInfos = CreatePullInfos(10),
            SubscriptionPullLimitCount = DailyLimit(GachaConsumeType.Subscription),
            AdPullLimitCount = DailyLimit(GachaConsumeType.Ad),
            IsPickUpGacha = group.IsPickup,
            ExistsCeilingSetting = group.IsCeiling,
            StartTime = DateTimeUtility.ConvertStringToDateTime(group.StartAt),
            EndTime = string.IsNullOrEmpty(group.EndAt) ? null : DateTimeUtility.ConvertStringToDateTime(group.EndAt),
            DisplayPriority = group.Priority,
            BackgroundData = CreateGachaSelectBackgroundData(gachaGroupId),
            GachaPointIconPath = string.IsNullOrEmpty(group.GachaPointIconName) ? "" : AssetPath.Gacha.GetGachaPointIconPath(group.GachaPointIconName),
        };

        // A row appears only if its pull number matches and the server sent an entry for it.
        // Entries from the server without a master row in this group are ignored.
        PullInfo[] CreatePullInfos(int pullNumber) =>
            [.. from row in rows
                where row.PullNumber == pullNumber
                let info = Array.Find(gachaInfos, info => info.GachaId == row.Id)
                where info != null
                select CreatePullInfo(row, info, prices)];

        // Searches all rows of the group, even those the server does not offer now, and takes the
        // one with the lowest id. 0 when the group has no such way to draw.
        int DailyLimit(GachaConsumeType consumeType) => Array.Find(rows, row => row.ConsumeType == (int)consumeType)?.DayNumber ?? 0;
    }

    /// <summary>
    /// The three lists of decoration rates are joined in order of rarity. The rarity shown for an
    /// item is that of its decoration, not of the list it came in.
    /// </summary>
    public GachaProvisionRate CreateGachaProvisionRate(GachaRate gachaRate, DateTime now)
    {
        // A missing part of the response is replaced by an empty object, so that reading its
        // members does not fail on null.
        var (rarities, items) = (gachaRate.RarityRate ?? new(), gachaRate.DecorationRate ?? new());
        return new(
            [new(Rarity.OneStar, rarities.Rarity1), new(Rarity.TwoStar, rarities.Rarity2), new(Rarity.ThreeStar, rarities.Rarity3)],
            [.. from line in (ItemRate[])[.. items.Rarity1, .. items.Rarity2, .. items.Rarity3]
                let decoration = decorationFactory.GetDecorationDataFromItemId(line.ItemId, now)
                select new ItemProbability(decoration.Rarity, decoration.Name, line.Rate)]);
    }

    /// <summary>
    /// The number of the rarity doubles as the id of the movie row, so enum values and master ids
    /// must stay in step.
    /// </summary>
    public GachaMovie CreateGachaMovie(Rarity rarity)
    {
        var row = Masters.GachaMovieMasterTable.FindById((int)rarity).Found((int)rarity);
        return new(row.MoviePath, TimeSpan.FromSeconds(row.PrologueDuration));
    }

    /// <summary>
    /// Limit and draws left must be set together, since PullInfo treats a limit of 0 as unlimited
    /// and then ignores the draws left.
    /// </summary>
    static PullInfo CreatePullInfo(GachaMaster row, GachaInfo info, GachaPrices prices)
    {
        var consumeType = (GachaConsumeType)row.ConsumeType;
        // Coin draws are limited by the number of price steps: with 10 steps and 3 draws made, 7
        // are left. For the other kinds the server sends the remainder in two parts, which are
        // added. In the last case a day number decides the type before a limited count does; when
        // one is 0 the sum is simply the other. A day number of 0 and a limited count of 5 give
        // GachaPeriod with a limit of 5, and two zeros give None.
        var (limitType, limit, left) = consumeType switch
        {
            GachaConsumeType.Coin => (PullLimitType.Coin, prices.CoinSteps, prices.CoinSteps - info.CoinPullCount),
            GachaConsumeType.Ad or GachaConsumeType.Subscription => (PullLimitType.Day, row.DayNumber, info.LeftDayCount + info.LeftLimitPullCount),
            _ => (row.DayNumber != 0 ? PullLimitType.Day : row.LimitedCount != 0 ? PullLimitType.GachaPeriod : PullLimitType.None,
                row.DayNumber + row.LimitedCount, info.LeftDayCount + info.LeftLimitPullCount),
        };
        // The coin count goes to every kind of draw, but the price depends on it only for coins.
        return new()
        {
            GachaId = row.Id, ConsumeType = consumeType, ConsumeItemInfo = prices.Of(row, info.CoinPullCount), PullLimitType = limitType, PullLimitCount = limit,
            LeftPullCount = left, DisplayPriority = row.Priority,
        };
    }

    /// <summary>
    /// Blank texture names are dropped, so the array holds 0 to 3 names and a position in it need
    /// not match the column number.
    /// </summary>
    GachaSelectBackgroundData CreateGachaSelectBackgroundData(int gachaGroupId)
    {
        var row = Masters.GachaGroupBackgroundMasterTable.FindByGachaGroupId(gachaGroupId).Found(gachaGroupId);
        return new()
        {
            Id = row.Id,
            GachaGroupId = row.GachaGroupId,
            BannerLogoPath = row.LogoImagePath,
            BannerContentPath = row.ContentImagePath,
            BackgroundType = (GachaSelectBackgroundType)row.BackgroundType,
            BackgroundPath = row.BackgroundPath,
            SelectParticleType = (GachaSelectParticleType)row.ParticleType,
            ParticleTextures = [.. new[] { row.ParticleTexture_1, row.ParticleTexture_2, row.ParticleTexture_3 }.Where(name => !string.IsNullOrEmpty(name))],
        };
    }
}
