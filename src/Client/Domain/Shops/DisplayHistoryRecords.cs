/*
 * Remembers on the device when event shops and promotions were last shown, and at which timings a
 * review was asked for. Each of the three classes keeps its own JsonData: getters read it through
 * Data, and the Save methods alter it inside Change. Times are stored as Unix time and converted
 * from and to Japan time at the public methods.
 */
using Hidamari.Client.Core.LocalSaveData;
using Hidamari.Client.Core.Times;

namespace Hidamari.Client.Domain.Shops;

/// <summary>When the shop of each event was shown last.</summary>
public sealed class EventShopLocalSaveData() : LocalSaveData<EventShopLocalSaveData.JsonData>("EventShopLocalSaveData")
{
    public sealed class EventShopItemDataRecord
    {
        public int EventId;
        public long LastEventShopDisplayTime;
    }

    public sealed class JsonData
    {
        public List<EventShopItemDataRecord> EventShopItemData = [];
    }

    /// <summary>
    /// An event without an entry yields the start of Unix time, so a shop that was never shown
    /// compares as shown long ago and callers need no null check.
    /// </summary>
    public DateTime GetLastEventShopDisplayDate(int eventId) =>
        DateTimeUtility.ConvertUnixTimeToJstDateTime(Find(eventId)?.LastEventShopDisplayTime ?? 0);

    public void SaveLastEventShopDisplayDate(int eventId, DateTime displayTime) => Change(d =>
    {
        // An entry is added only if the event has none; otherwise the old one gets the new time.
        // The list so keeps one entry per event.
        var entry = Find(eventId);
        if (entry == null) d.EventShopItemData.Add(entry = new() { EventId = eventId });
        entry.LastEventShopDisplayTime = DateTimeUtility.ConvertJstDateTimeToUnixTime(displayTime);
    });

    /// <summary>
    /// A separate list, so a caller can loop over it and delete entries on the way without
    /// disturbing the loop.
    /// </summary>
    public List<int> GetSavedEventIds() => [.. Data.EventShopItemData.Select(e => e.EventId)];

    /// <summary>Reaches the file with the next change of this record.</summary>
    public void DeleteEventShopItemData(int eventId) => Data.EventShopItemData.RemoveAll(e => e.EventId == eventId);

    EventShopItemDataRecord? Find(int eventId) => Data.EventShopItemData.Find(e => e.EventId == eventId);
}

/// <summary>When each promotion was shown last.</summary>
public sealed class PromotionLocalSaveData() : LocalSaveData<PromotionLocalSaveData.JsonData>("PromotionLocalSaveData")
{
    public sealed class PromotionDataRecord
    {
        public int PromotionId;
        public long LastDisplayTime;
    }

    public sealed class JsonData
    {
        public List<PromotionDataRecord> PromotionData = [];
    }

    /// <summary>
    /// As with event shops, a promotion without an entry gives the start of Unix time.
    /// </summary>
    public DateTime GetLastDisplayDate(int promotionId) =>
        DateTimeUtility.ConvertUnixTimeToJstDateTime(Find(promotionId)?.LastDisplayTime ?? 0);

    public void SaveLastDisplayDate(int promotionId, DateTime displayTime) => Change(d =>
    {
        // Reuses the promotion's entry if there is one, because Find returns the first match and a
        // second entry would never be read.
        var entry = Find(promotionId);
        if (entry == null) d.PromotionData.Add(entry = new() { PromotionId = promotionId });
        entry.LastDisplayTime = DateTimeUtility.ConvertJstDateTimeToUnixTime(displayTime);
    });

    PromotionDataRecord? Find(int promotionId) => Data.PromotionData.Find(p => p.PromotionId == promotionId);
}

/// <summary>The moments at which the player was asked for a review.</summary>
public sealed class StoreReviewLocalSaveData() : LocalSaveData<StoreReviewLocalSaveData.JsonData>("StoreReviewLocalSaveData")
{
    public sealed class JsonData
    {
        public DisplayTiming[] DisplayedHistories = [];
    }

    /// <summary>
    /// Hands out a copy, so that changes to the returned array do not reach the saved one.
    /// </summary>
    public DisplayTiming[] GetDisplayHistories() => [.. Data.DisplayedHistories];

    public void SaveDisplayTiming(DisplayTiming timing)
    {
        // A timing that is already stored ends the call before Change, so the history holds no
        // duplicates.
        if (Data.DisplayedHistories.Contains(timing)) return;
        Change(d => d.DisplayedHistories = [.. d.DisplayedHistories, timing]);
    }
}
