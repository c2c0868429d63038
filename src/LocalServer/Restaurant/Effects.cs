namespace Hidamari.LocalServer.Restaurant;

/// <summary>What the player has built up: each like of a guest is worth this many coins.</summary>
sealed class Effects(Player player, MemoryDatabase masters)
{
    public int Total => Facilities + Deck.EffectValue + Costumes;

    public int Facilities => player.Facilities.Sum(owned =>
        masters.FacilityLevelMasterTable.FindByFacilityId(owned.FacilityId).FirstOrDefault(row => row.Level == owned.Level)?.GoodIncreaseCoefficient ?? 0);

    /// <summary>The costumes that the cats wear.</summary>
    public int Costumes => player.Characters.Sum(cat =>
        player.Costumes.Find(cat.WearCostumeId ?? "") is { } worn ? masters.CostumeMasterTable.FindById(worn.CostumeId)?.EffectValue ?? 0 : 0);

    /// <summary>The strongest owned decoration of each place counts, whether it stands there or not: people decorate for looks and lose nothing.</summary>
    public DecoDeck Deck
    {
        get
        {
            var best = player.Decorations.GroupBy(owned => masters.DecorationMasterTable.FindById(owned.DecorationId)?.PlaceId)
                .Where(place => place.Key is not null)
                .Select(place => place.OrderByDescending(owned => owned.EffectValue).ThenBy(owned => owned.DecorationId).First()).ToList();
            return new DecoDeck { DeckCount = best.Count, EffectValue = best.Sum(owned => owned.EffectValue), DecorationIds = [.. best.Select(owned => owned.DecorationId)] };
        }
    }
}
