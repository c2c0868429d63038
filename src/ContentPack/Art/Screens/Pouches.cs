/*
 * Paints the pouch as two layers round the same origin, so that a cat can be put between them.
 * Back holds the shadow, the rear hem and two things sticking out; Front holds the body, the near
 * hem, the cord and the paw. Both get their hem from Ruff, and they line up only while their
 * origins coincide.
 */
using Hidamari.ContentPack.Art.Icons;
using static Hidamari.ContentPack.Art.Felt.Tubes;

namespace Hidamari.ContentPack.Art.Screens;

/// <summary>The large felt pouch of the belongings, 500 wide, its foot at the origin. A cat sits between its back and its front.</summary>
static class Pouches
{
    static readonly SKColor cloth = Palette.SageCloth, cord = Palette.MustardCloth;

    public static void Back(Sketch s)
    {
        Blocks.SoftShadow(s, 20, 8, 320, 34, .36f, 13);
        s.Felt(Ruff(-300, 18, 168), cloth.Shaded(.3f), 30);
        s.At(196, -306, 1, () => Valuables.All["105000005"](s), 30);
        s.At(-196, -318, .8f, () => Valuables.All["115000001"](s), -38);
    }

    public static void Front(Sketch s)
    {
        // The outline is symmetrical and reaches 246 to each side; the lowest point lies 10 below
        // the origin.
        var body = Spline([V(-160, -252), V(-214, -190), V(-246, -104), V(-226, -26), V(-150, 2), V(0, 10), V(150, 2), V(226, -26), V(246, -104), V(214, -190), V(160, -252), V(0, -268)]);
        s.Felt(body, cloth, 88, folds =>
        {
            foreach (var x in (float[])[-130, -84, -36, 30, 78, 126]) folds.Line($"M{x} -236Q{x * 1.25f} -176 {x * 1.34f} -120", cloth.Shaded(.5f), 9, .26f, 4);
        });
        // In Ruff every second point moves up by wave. The negative value here makes those points
        // hang 16 lower, where the rear hem has them stand 18 higher.
        s.Felt(Ruff(-290, -16, 176), cloth.Lit(.26f), 26);
        // One union of the sagging cord, its two loose ends and the knot at 112, -236, so they
        // become a single piece of felt without seams.
        s.Felt(Union(Tube([V(-170, -250), V(-90, -234), V(0, -228), V(90, -234), V(170, -250)], [9, 9, 9, 9, 9]),
            Tube([V(112, -236), V(150, -206), V(152, -158)], [7, 7, 8]), Tube([V(112, -236), V(118, -196), V(98, -150)], [7, 7, 8]), Oval(112, -236, 16, 14)), cord, 12);
        Signs.Paw(s, -6, -96, 6.4f, "#fff6e4");
    }

    /// <summary>The gathered hem at the opening.</summary>
    static SKPath Ruff(float y, float wave, float half) => Spline(
        (Vector2[])[V(-half, y + 26), .. Enumerable.Range(0, 13).Select(i => V(-half + 2 * half * i / 12, y - (i % 2 == 0 ? 0 : wave) + 10 * Sin(15 * i))), V(half, y + 26), V(0, y + 52)], tension: 1 / 5f);
}
