namespace Hidamari.Game.Gachas.Result;

/// <summary>Where things lie: one alone large in the middle, ten in rows of three, four and three.</summary>
static class ResultTable
{
    const float Gap = 24, Pitch = 291, LoneScale = 2.3f, Middle = 480;

    public static RectTransform LoneName => Place.Top(0, 96, 840, 80);

    static readonly int[] rows = [3, 4, 3];

    public static IEnumerable<RectTransform> Places(int count)
    {
        if (count == 1) return [Icon(0, Middle, LoneScale)];
        return rows.SelectMany((length, row) => Enumerable.Range(0, length)
            .Select(i => Icon((i - (length - 1) / 2f) * (GachaResultIconView.Width + Gap), GachaResultIconView.Height / 2 + row * Pitch)));
    }

    static RectTransform Icon(float x, float y, float scale = 1)
    {
        var place = Place.Top(x, y, GachaResultIconView.Width, GachaResultIconView.Height);
        place.LocalScale = new(scale, scale, 1);
        return place;
    }
}
