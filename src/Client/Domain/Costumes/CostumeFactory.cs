/*
 * Builds Costume objects by joining a row of the costume master with the player's records. Lookups
 * by id, item or character pass their rows to Create, which adds the viewing period and whether
 * the costume is owned. The lists of the player's own costumes start from the user's records
 * instead and go back to the master row by costume id.
 */
using Hidamari.Client.Domain.Items;
using Hidamari.Client.Domain.Users;
using Hidamari.Masters.Codes;
using Hidamari.Masters.Tables;

namespace Hidamari.Client.Domain.Costumes;

/// <summary>
/// Owned at most once, so its count is either 0 or 1.
/// </summary>
public sealed class Costume() : Item(ItemType.Costume, possessionLimit: 1)
{
    public int CostumeId { get; set; }
    public int PlayableCharacterId { get; set; }
    public int EffectValue { get; set; }

    /// <summary>When the list of costumes shows it.</summary>
    public DateTime ViewStartAt { get; set; }
    public DateTime ViewEndAt { get; set; }

    /// <summary>How it is obtained.</summary>
    public string GetDescription { get; set; } = "";
}

public sealed class CostumeFactory(MasterContainer masterContainer, UserData userData)
{
    /// <summary>
    /// Goes through Loaded at each use, so the factory holds no table of its own.
    /// </summary>
    CostumeMasterTable Table => masterContainer.Loaded.CostumeMasterTable;

    public Costume GetCostumeByItemId(int itemId) => Create(Table.FindByItemId(itemId).Found(itemId));
    public Costume GetCostumeByCostumeId(int costumeId) => Create(Table.FindById(costumeId).Found(costumeId));
    public Costume[] GetAllCostume() => [.. Table.All.CreateEach(Create)];
    public Costume[] GetAllUserCostume() => [.. userData.UserCostumes.Values.CreateEach(record => GetCostumeByCostumeId(record.CostumeId))];
    public Costume[] GetCostumeByPlayableCharacterId(int playableCharacterId) => [.. Table.FindByPlayableCharacterId(playableCharacterId).CreateEach(Create)];

    /// <summary>
    /// A record whose costume has no master row compares null with the character's id, which is
    /// false, so it is dropped before the lookup by costume id.
    /// </summary>
    public Costume[] GetUserCostumeByPlayableCharacterId(int playableCharacterId) =>
        [.. userData.UserCostumes.Values.Where(record => Table.FindById(record.CostumeId)?.PlayableCharacterId == playableCharacterId)
            .CreateEach(record => GetCostumeByCostumeId(record.CostumeId))];

    Costume Create(CostumeMaster row)
    {
        var view = Period.Read(row.ViewStartAt, row.ViewEndAt);
        // The count is 1 if a record of the player names this costume and 0 otherwise; the records
        // are searched again for each costume built.
        return masterContainer.Loaded.Describe(row.ItemId, userData.UserCostumes.Values.Any(record => record.CostumeId == row.Id) ? 1 : 0, new Costume
        {
            CostumeId = row.Id, PlayableCharacterId = row.PlayableCharacterId, EffectValue = row.EffectValue,
            ViewStartAt = view.StartAt, ViewEndAt = view.EndAt, GetDescription = row.Description,
        });
    }
}
