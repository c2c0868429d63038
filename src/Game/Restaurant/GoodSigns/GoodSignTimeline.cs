using Hidamari.Game.Restaurant.Snapshots;

namespace Hidamari.Game.Restaurant.GoodSigns;

/// <summary>Signs that are still to come.</summary>
public sealed class GoodSignTimeline
{
    readonly List<GoodSignData> coming = [];

    /// <summary>Takes the place of all signs of that kind. A time counts once.</summary>
    public void Set(bool isEvent, IEnumerable<GoodSignData> signs)
    {
        coming.RemoveAll(sign => sign.IsEventGoodSign == isEvent);
        coming.AddRange(signs.DistinctBy(sign => sign.Time));
        coming.Sort((a, b) => a.Time.CompareTo(b.Time));
    }

    /// <summary>The next sign that is due and has room, if any.</summary>
    /// <param name="now">Unix seconds.</param>
    public GoodSignData? Take(long now, Predicate<GoodSignData> hasRoom)
    {
        if (coming.Find(sign => sign.Time <= now && hasRoom(sign)) is not { } next) return null;
        coming.Remove(next);
        return next;
    }
}
