/*
 * Keeps two lists of times on the device, the second together with the event it belongs to.
 * Readers get fresh lists, empty where nothing was stored, so changing one changes nothing saved.
 * Savers replace the whole list.
 */
using Hidamari.Client.Core.LocalSaveData;

namespace Hidamari.Game.Hud.Clock;

/// <summary>The sudden good signs that were already used: the everyday ones and those of one event.</summary>
public sealed class MainSceneLocalSaveData() : LocalSaveData<MainSceneLocalSaveData.JsonData>("MainSceneLocalSaveData")
{
    public sealed class JsonData
    {
        public long[]? SuddenGoodSignTimes;
        public int EventId;
        public long[]? EventSuddenGoodSignTimes;
    }

    public List<long> GetSuddenGoodSignTimes() => [.. Data.SuddenGoodSignTimes ?? []];
    public (int EventId, List<long> Times) GetEventSuddenGoodSignTimes() => (Data.EventId, [.. Data.EventSuddenGoodSignTimes ?? []]);

    public void SaveSuddenGoodSignCount(List<long>? suddenGoodSignTimes) => Change(d => d.SuddenGoodSignTimes = [.. suddenGoodSignTimes ?? []]);

    /// <summary>
    /// Id and times go into one change, so the times are not stored under another event's id.
    /// </summary>
    public void SaveEventSuddenGoodSignCount(int eventId, List<long> suddenGoodSignTimes) =>
        Change(d => (d.EventId, d.EventSuddenGoodSignTimes) = (eventId, [.. suddenGoodSignTimes]));
}
