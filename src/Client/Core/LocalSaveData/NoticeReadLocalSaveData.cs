/*
 * Keeps the ids of read notices in one record and signals listeners when an id is added.
 */
namespace Hidamari.Client.Core.LocalSaveData;

/// <summary>The notices that the player has read.</summary>
public sealed class NoticeReadLocalSaveData() : LocalSaveData<NoticeReadLocalSaveData.JsonData>("NoticeReadLocalSaveData")
{
    public sealed class JsonData
    {
        public List<int> Read = [];
    }

    readonly Subject<Unit> onRead = new();

    public Observable<Unit> OnRead => onRead;

    /// <summary>
    /// Hands out the record's own list, not a copy.
    /// </summary>
    public List<int> GetReadNotice() => Data.Read;

    public void AddReadNotice(int id)
    {
        // Saved before the signal, so listeners already find the new id.
        Change(d => d.Read.Add(id));
        onRead.OnNext(Unit.Default);
    }

    public void ReplaceNotice(List<int> idList) => Change(d => d.Read = idList);
}
