/*
 * Paints a capsule machine from its foot upwards, so heights are negative. Draw lays down the
 * whole in a fixed order: body, handle, capsules, then glass and lid. Those layers are public as
 * well, so a caller can paint them one by one and move what lies between, as long as it keeps that
 * order. Fur, hoops and the list of decorations come from the constructor and do not change; the
 * list needs at least one id. Toys are rendered to small pictures first and then laid into their
 * capsules.
 */
using Hidamari.ContentPack.Art.Decorating;
using Hidamari.ContentPack.Art.Felt;
using Hidamari.ContentPack.Art.Interface;
using static Hidamari.ContentPack.Art.Felt.Tubes;

namespace Hidamari.ContentPack.Art.Gachas;

/// <summary>Wooden capsule machine with a cat's head for a lid, 440 x 850; its foot is the origin.</summary>
sealed class CapsuleMachine(SKColor fur, SKColor hoops, int[] decorations)
{
    /// <summary>
    /// Tilt is the height of a level circle as a share of its width, seen slightly from above.
    /// GlobeY comes to -28 - 292 - 176 = -496; with a half height of about 215 the globe reaches
    /// down to -281 and so overlaps the barrel's top at -320.
    /// </summary>
    const float Tilt = .26f, BarrelRadius = 186, BarrelHeight = 292, BarrelFoot = -28, GlobeY = BarrelFoot - BarrelHeight - 176, GlobeRadius = 222;
    static readonly SKColor Barrel = Hex("#c98d5e");
    static readonly string[] Shells = ["#ee9a8c", "#9db4d6", "#f0c375", "#a9c2ac", "#b5a6de", "#ee9a8c", "#f0c375", "#8cc4ba", "#9db4d6", "#ee9a8c", "#b5a6de",
        "#8cc4ba", "#f0c375"];
    /// <summary>
    /// Offsets from the middle of the globe, matched by index with Shells: both have thirteen
    /// entries, and a new place without a shell would make DrawCapsules fail. The order is also the
    /// paint order, later capsules lying over earlier ones.
    /// </summary>
    static readonly (float X, float Y)[] Places = [(-50, -84), (46, -90), (-146, -106), (138, -104), (98, -14), (-186, -28), (184, -22), (-104, 0), (-4, 10),
        (-156, 60), (140, 66), (-62, 92), (40, 96)];

    /// <summary>Where the handle turns.</summary>
    public static readonly Vector2 Dial = V(-62, BarrelFoot - BarrelHeight * .5f + 36);

    /// <summary>
    /// Degrees. A caller that turns the handle itself should start here to match the still picture.
    /// </summary>
    public const float HandleAtRest = -28;

    /// <summary>
    /// The body fills the globe with an opaque ground, so capsules must follow it, and the glass
    /// must follow the capsules.
    /// </summary>
    public void Draw(Sketch s)
    {
        DrawBody(s);
        s.At(Dial, 1, () => DrawHandle(s), HandleAtRest);
        DrawCapsules(s);
        DrawCover(s);
    }

    /// <summary>All that stands still, with an empty globe and without a handle.</summary>
    public void DrawBody(Sketch s)
    {
        Blocks.SoftShadow(s, 30, 6, 250, 62, .3f, 16);
        Blocks.SoftShadow(s, 6, 2, 208, 48, .42f, 8);
        Blocks.Cylinder(s, 0, 0, 214, 30, Palette.Mahogany, Palette.Chestnut.Lit(.2f), Tilt);
        DrawBarrel(s);
        DrawDial(s);
        DrawMouth(s);
        // The collar hides the barrel's straight upper edge. The globe is filled after it because
        // it comes down in front of the collar.
        Blocks.Cylinder(s, 0, BarrelFoot - BarrelHeight + 12, BarrelRadius + 16, 26, Palette.Chestnut, Palette.Chestnut.Lit(.1f), Tilt);
        s.Fill(Globe, Ink.Round(new(.42f, .4f), .62f, (0, "#fffdf4"), (.6f, "#f4efe2"), (1, "#cfdbe2")));
    }

    void DrawBarrel(Sketch s)
    {
        const float r = BarrelRadius, h = BarrelHeight, y = BarrelFoot;
        // The sides swell through control points up to 16 beyond the radius, and the foot is an
        // arc flattened by Tilt, like the front half of a level circle. The clip below cuts staves
        // and shading to this shape.
        Outline body = $"M{-r} {y - h}C{-r - 16} {y - h * .6f} {-r - 12} {y - h * .3f} {-r + 4} {y}A{r - 4} {(r - 4) * Tilt} 0 0 0 {r - 4} {y}C{r + 12} {y - h * .3f} {r + 16} {y - h * .6f} {r} {y - h}Z";
        s.Clip(body, () =>
        {
            s.Fill(Box(-220, y - h - 10, 440, h + 70), Ink.Across((0, Barrel.Lit(.2f)), (.22f, Barrel.Lit(.36f)), (.6f, Barrel), (.88f, Barrel.Shaded(.42f)),
                (1, Mix(Barrel.Shaded(.4f), Cool, .3f))));
            for (var i = 1; i < 14; i++)
            {
                var x = -Cos(180 * i / 14f) * (r + 8);
                s.Line($"M{x * .97f} {y - h}Q{x * 1.06f} {y - h * .5f} {x * .96f} {y + 60}", Barrel.Shaded(.55f), 3, .55f);
                s.Line($"M{x * .97f + 3.5f} {y - h}Q{x * 1.06f + 3.5f} {y - h * .5f} {x * .96f + 3.5f} {y + 60}", Barrel.Lit(.6f), 2.4f, .4f);
            }
            s.Fill(Oval(0, y - h + 6, r + 10, 70), Plum, .38f, 13);
        });
        foreach (var (at, wider) in new[] { (y - h + 74, 10), (y - 16, -1) })
        {
            // Thirteen points, 15 degrees apart, follow the front of a level circle from left to
            // right, lowest in the middle. The list of thicknesses must have as many entries as
            // there are points. The upper hoop is 10 wider than the barrel's radius to clear the
            // belly, the lower one 1 narrower.
            var hoop = Tube([.. Enumerable.Range(0, 13).Select(i => V(-(r + wider) * Cos(i * 15), at + (r + wider) * Tilt * Sin(i * 15)))],
                [.. Enumerable.Repeat(10f, 13)]);
            s.Shadow(hoop, 2, 8, 4, .3f);
            s.Felt(hoop, hoops, 13);
        }
    }

    static void DrawDial(Sketch s)
    {
        var (x, y) = (Dial.X, Dial.Y);
        Blocks.SoftShadow(s, x + 8, y + 10, 78, 76, .4f, 8);
        s.Fill(Circle(x, y, 74), Ink.Along(default, new(1, 1), (0, "#fffaf0"), (1, "#e9d3b8")));
        // The inner disc nearly reverses the sheen of this one, which makes the ring between them
        // look raised. The handle is left out so that it can turn.
        s.Fill(Circle(x, y, 60), Ink.Sheen("#f0b046", "#ffe08a"));
        s.Fill(Circle(x, y, 53), Ink.Sheen("#ffe59a", "#f0b046"));
    }

    /// <summary>Level, around its axle.</summary>
    public static void DrawHandle(Sketch s)
    {
        s.Fill(Box(-48, -10, 96, 28, 14), Plum, .3f, 4);
        s.Fill(Box(-50, -16, 100, 32, 16), Ink.Down((0, "#f7a892"), (1, "#dd6f5c")));
        s.Fill(Box(-38, -11, 76, 7, 3.5f), "#ffd9cc", .8f);
    }

    void DrawMouth(Sketch s)
    {
        // The same height as Dial, so that handle and mouth sit side by side.
        const float x = 78, y = BarrelFoot - BarrelHeight * .5f + 36;
        s.Fill(Box(x - 62, y - 62, 124, 126, 46), Ink.Down((0, Palette.Oak.Lit(.4f)), (1, Palette.Oak.Shaded(.25f))));
        s.Fill(Box(x - 50, y - 50, 100, 108, 38), Ink.Down((0, "#4a2c30"), (1, "#7d4f42")));
        s.Clip(Box(x - 50, y - 50, 100, 110, 38), () =>
        {
            Blocks.SoftShadow(s, x, y + 54, 46, 14, .6f, 5);
            // Shows the first decoration, so the order of the list decides what lies ready in the
            // mouth. The clip cuts the capsule to the opening, and the sill comes afterwards to
            // cover its foot.
            s.At(x, y + 18, 1, () => Toy(s, decorations[0], 43, Hex("#f0c375")), -8);
        });
        s.Line($"M{x - 50} {y + 58}h100", Palette.Oak.Lit(.5f), 9);
    }

    /// <summary>
    /// Serves as ground, clip and glass, which keeps their edges together; capsules that reach
    /// beyond it are cut off.
    /// </summary>
    static SKPath Globe => Oval(0, GlobeY, GlobeRadius, GlobeRadius * .97f);

    public void DrawCapsules(Sketch s) => s.Clip(Globe, () =>
    {
        foreach (var (i, (x, y)) in Places.Index())
        {
            Blocks.SoftShadow(s, x + 5, GlobeY + y + 14, 56, 52, .28f, 7);
            // A short list repeats and, past thirteen ids, the rest stay unseen. The turn looks
            // random but is fixed, between -15 and 14 degrees: capsule 1 gets 37 % 30 - 15 = -8.
            // So the handful looks the same at each drawing.
            s.At(x, GlobeY + y, 1, () => Toy(s, decorations[i % decorations.Length], 57, Hex(Shells[i])), i * 37 % 30 - 15);
        }
    });

    /// <summary>The glass and the cat on it.</summary>
    /// <param name="isAwake">Its eyes are open.</param>
    public void DrawCover(Sketch s, bool isAwake = false)
    {
        // Clear out to .74 of the gradient and tinted only towards the rim, so the capsules keep
        // their colours.
        s.Fill(Globe, Ink.Round(new(.46f, .46f), .54f, (0, SKColors.White.WithAlpha(0)), (.74f, SKColors.White.WithAlpha(0)),
            (.92f, Hex("#9fb6d6").WithAlpha(70)), (1, Hex("#7f8fc0").WithAlpha(128))));
        s.Fill(Tube([V(-176, GlobeY - 44), V(-168, GlobeY - 78), V(-150, GlobeY - 110)], [5, 9, 5]), SKColors.White, .72f, 1.2f);
        s.Fill(Circle(-132, GlobeY - 136, 8), SKColors.White, .9f);
        s.Fill(Tube([V(120, GlobeY + 160), V(168, GlobeY + 116), V(196, GlobeY + 58)], [3, 7, 3]), SKColors.White, .5f);
        DrawLid(s, isAwake);
    }

    static void Toy(Sketch s, int decoration, float radius, SKColor shell) => Marks.Capsule(s, radius, shell, () =>
    {
        // Felt would cover the capsule's rim, so the toy is laid in as a picture.
        var toy = Fitted.Draw(Arrangement.Reach, 120, .98f, t => Arrangement.Draw(t, decoration / 10, decoration % 10));
        // The picture is 1.2 radii wide and sits above the middle, from -.82 to .38 radii: at
        // radius 57 a square of about 68. Mipmaps keep it smooth when it is shrunk from 120. The
        // id was split above: 1083 is place 108, variant 3.
        s.Show(toy, SKRect.Create(-radius * .6f, -radius * .82f, radius * 1.2f, radius * 1.2f),
            new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
    });

    void DrawLid(Sketch s, bool isAwake)
    {
        const float y = GlobeY - 178;
        // The lid's shadow falls on the glass alone, hence the clip. Ears follow before the face,
        // which covers their roots.
        s.Clip(Globe, () => s.Fill(Oval(0, y + 26, 180, 42), Plum, .42f, 11));
        foreach (var q in new[] { -1, 1 })
        {
            s.Felt(Spline([V(q * 52, y - 48), V(q * 88, y - 136), V(q * 102, y - 138), V(q * 142, y - 20), V(q * 96, y)], tension: 1 / 7f), fur, 30);
            s.Fill(Spline([V(q * 78, y - 54), V(q * 95, y - 112), V(q * 118, y - 46)], tension: 1 / 9f), "#eeaaa0", 1, 1.5f);
        }
        s.Felt($"M-160 {y + 6}C-156 {y - 86} -70 {y - 98} 0 {y - 98}S156 {y - 86} 160 {y + 6}Q0 {y + 62} -160 {y + 6}Z", fur, 50, face =>
            face.Fill($"M-9 {y - 100}h18l-3 46q-6 6 -12 0zM-52 {y - 98}h17l5 38q-6 6 -11 0zM52 {y - 98}h-17l-5 38q6 6 11 0z", fur.Shaded(.3f)), Fibre.Fur);
        foreach (var q in new[] { -1, 1 })
        {
            if (isAwake) Eye(s, q * 62, y - 14);
            else s.Line($"M{q * 62 - 19} {y - 10}q19 -22 38 0", "#46292b", 7);
            s.Fill(Oval(q * 98, y + 8, 17, 9), "#ef8f82", .5f, 3);
        }
        s.Line($"M-17 {y + 6}q8.5 11 17 0q8.5 11 17 0", "#46292b", 5);
        s.Fill(Oval(0, y - 1, 8.5f, 6), "#d97f78");
    }

    /// <summary>
    /// Highlights lie at the same side in both eyes rather than mirrored, as from one light.
    /// </summary>
    static void Eye(Sketch s, float x, float y)
    {
        s.Fill(Oval(x, y, 18, 21), "#46292b");
        s.Fill(Oval(x, y + 8, 12, 10), "#8a5a3c");
        s.Fill(Circle(x - 6, y - 8, 6.5f), SKColors.White);
        s.Fill(Circle(x + 6, y + 7, 3), SKColors.White, .8f);
    }
}
