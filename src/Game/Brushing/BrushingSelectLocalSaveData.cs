/*
 * Remembers the last posture and brush in local save data, with one entry for each cat that is
 * found by its id and overwritten by the next choice.
 */
namespace Hidamari.Game.Brushing;

/// <summary>The posture and brush chosen last for each cat.</summary>
public sealed class BrushingSelectLocalSaveData() : LocalSaveData<BrushingSelectLocalSaveData.JsonData>("BrushingSelectLocalSaveData")
{
    public sealed class LastBrushingData
    {
        public int PlayableCharacterId, PostureType, BrushId;
    }

    public sealed class JsonData
    {
        public List<LastBrushingData> LastBrushings = [];
    }

    /// <summary>
    /// Null for a cat without an entry, so that the caller can tell this from a stored choice.
    /// </summary>
    public (int PostureType, int BrushId)? GetLastBrushingData(int playableCharacterId) =>
        Find(playableCharacterId) is { } last ? (last.PostureType, last.BrushId) : null;

    public void SetLastBrushingData(int playableCharacterId, int postureType, int brushId) => Change(d =>
    {
        var last = Find(playableCharacterId);
        // Only a cat's first choice adds an entry; later ones change the one that was found, so
        // the list does not grow with each brushing.
        if (last == null) d.LastBrushings.Add(last = new() { PlayableCharacterId = playableCharacterId });
        (last.PostureType, last.BrushId) = (postureType, brushId);
    });

    LastBrushingData? Find(int playableCharacterId) => Data.LastBrushings.Find(b => b.PlayableCharacterId == playableCharacterId);
}
