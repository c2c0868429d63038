using Hidamari.ContentPack.Art.Cats;
using Hidamari.ContentPack.Art.Cats.Sewing;
using Hidamari.ContentPack.Art.Felt;

namespace Hidamari.ContentPack.Art.Icons;

/// <summary>The clothes of the crew without the cats in them.</summary>
static class Costumes
{
    const float HatSize = .8f, Collar = -136;

    public static IEnumerable<(int Id, Action<Sketch> Draw)> All =>
        Cast.All.Figures.Where(role => role.IsCrew).Select(role => (role.Id, (Action<Sketch>)(s => Draw(s, role))));

    /// <summary>Nobody is in them: where fur would show there is paper.</summary>
    static void Draw(Sketch s, Role role)
    {
        var puppet = Puppet.Standing(Cast.All.FurOf(role) with { Pale = "#fffaf0" }, Cast.All.OutfitOf(role), 0);
        var cloth = puppet.Pieces.Where(p => p.Fibre == Fibre.Cloth).ToLookup(p => p.Picture.Split('.')[0]);
        foreach (var side in new[] { -1, 1 }) Sleeve(s, side, cloth[side < 0 ? "armL" : "armR"].Where(p => p.Picture.EndsWith(".out")));
        Sew(s, cloth["body"]);
        // The hat comes down to where the head is missing.
        Piece[] hat = [.. cloth.Where(part => part.Key is not ("body" or "armL" or "armR")).SelectMany(part => part)];
        if (hat.Length == 0) return;
        var box = hat.Select(p => p.Shape.TightBounds).Aggregate(SKRect.Union);
        s.At(-box.MidX * HatSize, Collar - box.Bottom * HatSize, HatSize, () => Sew(s, hat));
    }

    /// <summary>Hangs down from its shoulder, and is wider than on an arm.</summary>
    static void Sleeve(Sketch s, int side, IEnumerable<Piece> pieces) =>
        s.At(side * 36, -108, 1.3f, () => s.At(side * -36, 108, () => Sew(s, pieces)), side * 62);

    static void Sew(Sketch s, IEnumerable<Piece> pieces)
    {
        foreach (var p in pieces.OrderBy(p => p.Depth)) s.Sew(p.Shape, p.Fill, p.Radius, p.Fibre, p.Drop, p.Inner, p.Over);
    }
}
