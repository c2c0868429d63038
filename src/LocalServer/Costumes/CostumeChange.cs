/*
 * Changes what a cat wears, once the player is known to have the cat and, unless the costume is 0,
 * the costume too. The cat keeps the Id of the owned record, not the costume's number.
 */
using Hidamari.LocalServer.Items;

namespace Hidamari.LocalServer.Costumes;

/// <summary>Dresses a cat, or with costume 0 leaves it in its everyday clothes.</summary>
static class CostumeChange
{
    public static ApiResponseBase Answer(Call call)
    {
        var (costumeId, catId) = call.Read<ExecuteCostumeChangeRequest>();
        var cat = call.Player.Characters.Find(Inventory.CharacterRecord(catId)) ?? throw new Refusal(StatusCode.CHARACTER_NOT_FOUND);
        call.Player.Characters.Put(cat with { WearCostumeId = costumeId == 0 ? "" : Owned(call, costumeId, catId).Id });
        return new ApiResponseBase();
    }

    /// <summary>
    /// The costume must be made for this very cat as well as owned.
    /// </summary>
    static UserCostume Owned(Call call, int costumeId, int catId) =>
        call.Masters.CostumeMasterTable.FindById(costumeId)?.PlayableCharacterId == catId && call.Player.Costumes.Find(Inventory.CostumeRecord(costumeId)) is { } owned
            ? owned : throw new Refusal(StatusCode.COSTUME_NOT_FOUND);
}
