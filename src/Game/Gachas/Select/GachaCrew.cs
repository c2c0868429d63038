using Hidamari.Engine.Skeletons;

namespace Hidamari.Game.Gachas.Select;

/// <summary>The cats round a machine.</summary>
static class GachaCrew
{
    /// <summary>Feet on the page, and size. The first two stand behind the machine.</summary>
    static readonly (int Cat, float X, float Y, float Size)[] places =
        [(DinerCat.Sora, 842, 956, 1), (DinerCat.Yuzu, 238, 956, 1), (DinerCat.Momo, 176, 1216, 1.2f), (DinerCat.Kuro, 904, 1216, 1.2f)];

    public static IEnumerable<int> Cats => places.Select(place => place.Cat);

    /// <param name="dressed">Those who wear something for the occasion.</param>
    public static IEnumerable<SceneObject> Build(bool isBehind, IReadOnlyDictionary<int, SkeletonData> dressed)
    {
        foreach (var (cat, x, y, size) in isBehind ? places[..2] : places[2..])
        {
            yield return new("Shadow", Place.TopLeft(x + 12 * size, y - 2 * size, 190 * size, 52 * size)) { Pictures.Of(Sprites.SoftShadow) };
            yield return DinerCat.Build($"Cat {cat}", cat, Place.TopLeft(x, y, 0, 0), size, DinerCat.Sociable, dressed.GetValueOrDefault(cat));
        }
    }
}
