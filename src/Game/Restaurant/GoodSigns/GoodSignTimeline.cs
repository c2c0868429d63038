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

    /// <summary>The next sign that is due, if any.</summary>
    /// <param name="now">Unix seconds.</param>
    public GoodSignData? Take(long now)
    {
        if (coming.Count == 0 || coming[0].Time > now) return null;
        var next = coming[0];
        coming.RemoveAt(0);
        return next;
    }
}
