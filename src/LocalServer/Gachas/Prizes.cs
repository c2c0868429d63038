/*
 * Turns the weights of a group into draws and into the odds shown for them. The constructor sorts
 * the group's rows into tiers by rarity, and both Draw and Rates work from these tiers alone. A
 * draw runs two lotteries, one for the tier and one for the row within it; Rates multiplies the
 * matching two shares.
 */
namespace Hidamari.LocalServer.Gachas;

/// <summary>What a group of gachas holds: first the rarity is drawn, then one of its decorations. The odds that players read come from the same weights.</summary>
sealed class Prizes(MemoryDatabase masters, GachaGroupMaster group)
{
    /// <summary>
    /// Rows and tiers without weight are dropped here, so neither can be drawn or take a share of
    /// the odds.
    /// </summary>
    readonly Tier[] tiers = [.. masters.GachaDecorationMasterTable.All.Where(row => row.GachaGroupId == group.Id && row.Weight > 0)
        .GroupBy(row => masters.DecorationMasterTable.FindById(row.DecorationId)!.Rarity).OrderBy(tier => tier.Key)
        .Select(tier => new Tier(tier.Key, WeightOf(group, tier.Key), [.. tier])).Where(tier => tier.Weight > 0)];

    public GachaRate Rates => new()
    {
        RarityRate = new() { Rarity1 = RateOf(1), Rarity2 = RateOf(2), Rarity3 = RateOf(3) },
        DecorationRate = new() { Rarity1 = ItemsOf(1), Rarity2 = ItemsOf(2), Rarity3 = ItemsOf(3) },
    };

    /// <returns>Decorations in the order of the draw.</returns>
    /// <param name="promised">A draw of ten holds at least one of this rarity or better.</param>
    public List<DecorationMaster> Draw(int count, int promised, Random random)
    {
        List<DecorationMaster> drawn = [.. Enumerable.Range(0, count).Select(_ => Draw(tiers, random))];
        var better = tiers.Where(tier => tier.Rarity >= promised).ToList();
        // Only the last capsule is redrawn, and only if all fell short. The better tiers keep
        // their weights relative to each other: with 12 for rarity 2 and 3 for rarity 3, rarity 3
        // comes in 3 of 15 cases. A single draw has no such promise.
        if (count > 1 && better.Count > 0 && drawn.All(decoration => decoration.Rarity < promised)) drawn[^1] = Draw(better, random);
        return drawn;
    }

    DecorationMaster Draw(IEnumerable<Tier> among, Random random)
    {
        var tier = new Lottery<Tier>(among, tier => tier.Weight).Draw(random) ?? throw new InvalidOperationException($"gacha group {group.Id} is empty");
        return masters.DecorationMasterTable.FindById(new Lottery<GachaDecorationMaster>(tier.Rows, row => row.Weight).Draw(random)!.DecorationId)!;
    }

    float RateOf(int rarity) => (float)Share(tiers.FirstOrDefault(tier => tier.Rarity == rarity));

    /// <summary>
    /// A row's rate is its tier's share times its share within the tier: a tier with 15 of 100 and
    /// a row with 1 of 3 give 0.05. A rarity without a tier gives an empty list.
    /// </summary>
    ItemRate[] ItemsOf(int rarity) => tiers.FirstOrDefault(tier => tier.Rarity == rarity) is not { } tier ? []
        : [.. tier.Rows.Select(row => new ItemRate
        {
            ItemId = masters.DecorationMasterTable.FindById(row.DecorationId)!.ItemId,
            Rate = (float)(Share(tier) * row.Weight / tier.Rows.Sum(other => other.Weight)),
        })];

    double Share(Tier? tier) => tier is null ? 0 : (double)tier.Weight / tiers.Sum(other => other.Weight);

    /// <summary>
    /// Any other rarity weighs 0, so its tier is filtered out when the tiers are built.
    /// </summary>
    static int WeightOf(GachaGroupMaster group, int rarity) => rarity switch
    {
        1 => group.RarityWeight_1,
        2 => group.RarityWeight_2,
        3 => group.RarityWeight_3,
        _ => 0,
    };

    sealed record Tier(int Rarity, int Weight, GachaDecorationMaster[] Rows);
}
