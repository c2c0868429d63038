/*
 * Adds the calls of the open diner, one shared and one for each cat, and copies each store level's
 * cooking speed into a table of its own.
 */
using Hidamari.ContentPack.Masters.Economy;
using Hidamari.Masters;

namespace Hidamari.ContentPack.Masters.Restaurant;

/// <summary>Calls that are heard now and then while the diner is open.</summary>
static class OpeningVoices
{
    public static void Add(MasterRows rows)
    {
        rows.Add(new OpenStoreVoiceMaster { Id = 1, CueSheetName = "Main/voice_chara001_main", CueName = "call" });
        foreach (var cat in Cats.All)
            rows.Add(new OpenStoreVoiceMaster { Id = 10 + cat.Id, CharacterId = cat.Id, CueSheetName = $"Main/voice_chara{cat.Id:000}_main", CueName = "greeting" });
        // Reads the StoreMaster rows collected so far, so the stores must be added before this
        // runs.
        foreach (var store in rows.Of<StoreMaster>()) rows.Add(new MainStoreSpeedMaster { Id = store.Id, StoreLevel = store.Level, Speed = store.CookingSpeed });
    }
}
