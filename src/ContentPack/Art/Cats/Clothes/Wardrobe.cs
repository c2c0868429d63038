/*
 * Sends an outfit to the class that sews its kind, then adds a scarf, which needs no other
 * garment.
 */
using Hidamari.ContentPack.Art.Cats.Sewing;
using static Hidamari.ContentPack.Art.Felt.Tubes;

namespace Hidamari.ContentPack.Art.Cats.Clothes;

static class Wardrobe
{
    public static void Sew(Puppet p)
    {
        switch (p.Outfit.Kind)
        {
            case "apron": Apron.Sew(p); break;
            case "happi" or "vest" or "dress": Coat.Sew(p); break;
        }
        if (p.Outfit.Scarf is { } scarf) SewScarf(p, scarf);
    }

    static void SewScarf(Puppet p, string colour)
    {
        var r = Trunk.Radius(124);
        // Fifteen points 24 degrees apart close a flat ring around the neck, half as high as the
        // trunk's radius would make it.
        p.SewCloth("body", 30, Spline(Enumerable.Range(0, 15).Select(i => V(r * 1.12f * Cos(i * 24), -122 + r * Sin(i * 24) * .5f))),
            Hex(colour), 16);
        if (p.Back) return;
        var knot = p.Body.At(22, 112, 1.1f);
        p.SewCloth("body", 31, Tube([knot + V(0, -4), knot + V(3, 12), knot + V(1, 30)], [8, 9, 11]), Hex(colour), 11);
    }
}
