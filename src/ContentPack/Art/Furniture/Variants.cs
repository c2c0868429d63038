using Hidamari.ContentPack.Masters.Economy;

namespace Hidamari.ContentPack.Art.Furniture;

/// <summary>Which decorations exist for a place; variant 0 is what stands there from the start.</summary>
static class Variants
{
    public static IReadOnlyList<int> Decorations { get; } =
    [
        .. Enumerable.Range(1, 3).SelectMany(Masters.Economy.Decorations.WithStars)
            .Concat(Festivals.All.SelectMany(f => Masters.Economy.Decorations.Of(f)).Select(d => d.Id)).Order()
    ];

    static readonly ILookup<int, int> ofPlace = Decorations.ToLookup(id => id / 10, id => id % 10);

    public static IEnumerable<int> Of(int place) => ofPlace[place].Prepend(0);
}
