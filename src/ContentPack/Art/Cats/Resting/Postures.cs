/*
 * Draws a resting cat in four fixed postures and returns each with the joints and tail line for
 * its skeleton. Each method first creates a `RestingCat`, which sews ears and head at once, then
 * adds trunk, limbs, tail or blanket to the same doll. Coordinates are written for a cat looking
 * left, with y growing downwards; `RestingCat` mirrors them, so nothing here may be mirrored by
 * hand. The trunk has depth 0: parts with a negative depth lie behind it, those with a positive
 * one before it. Joints are matched to bones by order alone.
 */
using Hidamari.ContentPack.Art.Felt;

namespace Hidamari.ContentPack.Art.Cats.Resting;

/// <summary>A cat in one posture, with the joints that its skeleton needs.</summary>
/// <param name="Joints">By bone, in the same mirrored places as the drawing.</param>
sealed record Posed(RestingCat Cat, Dictionary<string, Vector2> Joints, (Vector2[] Line, float[] Width) Tail);

/// <summary>How cats lie and sit when nobody needs them.</summary>
static class Postures
{
    /// <summary>On its side, seen from above: the face to us, the belly left, the back right.</summary>
    public static Posed Side(Fur fur, bool mirrored)
    {
        // Yaw and nod stay 0 here, so the face looks straight out; the tilt is 11 degrees and the
        // head 1.12 times the size the fur gives.
        var cat = new RestingCat(fur, mirrored, new(-24, -152, 11, Size: 1.12f), large: true);
        var tail = cat.LongTail(-30, [(70, 172), (122, 206), (170, 196), (190, 146), (178, 96)], [16, 17, 18, 18, 16]);
        // Toes at 84 degrees point the toe lines almost straight left, along the last stretch of
        // the leg.
        cat.Limb("legF", -14, [(10, 170), (-50, 200), (-100, 196)], [36, 26, 21], new(28, 25, Toes: 84), ring: .4f);
        cat.Limb("armF", -12, [(-10, -40), (-70, 12), (-112, 46)], [26, 22, 19], new(25, 22, -32, Toes: 56), .58f, .34f);
        // The function at the end of this call gives the lie of the hairs in degrees, where 90 is
        // straight down. At x = 20 it is 92, at x = 120 it is 122 and at x = -60 it is 68, so
        // hairs on both flanks slant towards the middle.
        cat.Trunk(cat.Form((-56, -92), (20, -110), (86, -78), (126, -16), (140, 52), (132, 118), (100, 172), (48, 202), (-14, 200), (-52, 168),
            (-66, 116), (-70, 60), (-62, 4), (-60, -44)), 84, c =>
        {
            c.Fill(cat.Form((-80, -80), (-30, -70), (-6, -20), (2, 40), (-2, 100), (-20, 150), (-90, 160), (-110, 40)), cat.Doll.Colours.Pale, 8);
            // `k` only moves the inner end, so the stripes differ in length: (-12, 8) runs from
            // (152, -18) over (112, -9) to (66, 10).
            foreach (var (y, k) in ((float, float)[])[(-50, 0), (-12, 8), (28, 2), (68, 10), (108, 0)]) cat.Stripes(c, 9,
                [(152, y - 6), (112, y + 3), (74 - k, y + 22)]);
            // Stripes and patches can both be asked for without a test, because each call draws
            // nothing unless the fur has its pattern.
            cat.Patch(c, cat.Doll.Colours.Mark, (50, -60), (150, -50), (160, 40), (100, 60), (56, 20));
            cat.Patch(c, cat.Doll.Colours.Mark2, (40, 130), (140, 100), (130, 200), (50, 200));
        }, at => 92 + (at.X - 20) * .3f);
        // Only this leg brings a thigh, which is joined with leg and paw into one shape, so no
        // seam shows where it crosses the trunk. Its stripes lie on the thigh and need the leg's
        // own drawing, as the trunk's markings are behind it.
        cat.Limb("legN", 13, [(24, 160), (-36, 152), (-94, 126)], [38, 28, 22], new(33, 30, -14, Pads: -72), .6f, .4f,
            cat.Form((-16, 118), (30, 96), (80, 108), (106, 148), (88, 192), (36, 208), (-16, 200), (-40, 160)), new(-2, 4, 9, .34f),
            c => cat.Stripes(c, 8, [(124, 128), (88, 138), (62, 154)], [(118, 166), (84, 172), (60, 182)]));
        cat.Limb("armN", 16, [(20, -88), (-44, -24), (-104, -16)], [34, 24, 20], new(28, 25, Pads: -86), .6f, .38f);
        // The head's joint is at the neck, (0, -92), and not at the middle of the head, (-24,
        // -152), so the head turns about the place where it is attached.
        return new(cat, Joints(cat, (0, 60), (0, -92), (14, -80), (-8, -40), (56, 152), (14, 168)), tail);
    }

    /// <summary>On its stomach with the chin on its paws, seen from the front.</summary>
    public static Posed Prone(Fur fur, bool mirrored)
    {
        // The yaw of -10 reaches the head as -5.6, see `HeadYaw`.
        var cat = new RestingCat(fur, mirrored, new(-14, 66, 5, -10, 4, 1.12f), large: true);
        var tail = cat.LongTail(-30, [(92, -96), (142, -92), (178, -48), (176, 8), (146, 40)], [16, 17, 18, 17, 15]);
        // Both legs go behind the trunk, legN too: from the front they stick out on either side of
        // it.
        cat.Limb("legF", -14, [(-66, -40), (-116, -8), (-134, 36)], [40, 27, 21], new(25, 21, 14, Toes: 12), ring: .4f);
        cat.Limb("legN", -12, [(66, -40), (114, -6), (130, 40)], [40, 27, 21], new(25, 21, -14, Toes: -12), ring: .4f);
        cat.Trunk(cat.Form((0, -176), (58, -166), (104, -128), (122, -72), (116, -8), (84, 52), (40, 84), (-40, 84), (-84, 52), (-116, -8),
            (-122, -72), (-104, -128), (-58, -166)), 92, c =>
        {
            // Stripes come in pairs that stop 4 short of the middle and leave a gap along the
            // spine. For (-98, 34) the left one runs (-64.6, -106), (-34, -92), (-4, -86).
            foreach (var (y, w) in ((float, float)[])[(-136, 26), (-98, 34), (-60, 36), (-22, 32)]) cat.Stripes(c, 10,
                [(-w * 1.9f, y - 8), (-w, y + 6), (-4, y + 12)], [(w * 1.9f, y - 8), (w, y + 6), (4, y + 12)]);
            cat.Patch(c, cat.Doll.Colours.Mark, (10, -180), (110, -130), (120, -60), (50, -50), (6, -110));
            cat.Patch(c, cat.Doll.Colours.Mark2, (-130, -60), (-60, -70), (-50, 0), (-110, 20));
        }, at => 90 + at.X * .25f);
        // Depths 40 and 41 put the arms over the trunk but below the ears, which are sewn at 59 or
        // 63. The sock starts early, at .3, because only the short front end of the arm is drawn.
        cat.Limb("armF", 40, [(-76, 100), (-80, 132), (-62, 152)], [24, 22, 20], new(29, 20, 4, Toes: 0), .3f);
        cat.Limb("armN", 41, [(52, 100), (56, 134), (30, 157)], [24, 22, 20], new(29, 20, -4, Toes: 0), .3f);
        return new(cat, Joints(cat, (0, -40), (0, 40), (46, 92), (-66, 90), (70, -40), (-70, -40)), tail);
    }

    /// <summary>Sitting with its back to us, looking up.</summary>
    public static Posed Back(Fur fur, bool mirrored)
    {
        // A yaw beyond 90 shows the back of the head; -150 becomes -162 for the head itself.
        var cat = new RestingCat(fur, mirrored, new(0, -172, 5, -150), large: true);
        cat.Trunk(cat.Form((0, -128), (30, -118), (50, -84), (66, -44), (66, -10), (40, 6), (0, 10), (-40, 6), (-64, -10), (-64, -44),
            (-48, -84), (-30, -118)), 52, c =>
        {
            // The stripes widen with the body: at y = -92 they reach from -28 to 30, at y = -40
            // from about -34 to 36.
            foreach (var y in (float[])[-92, -66, -40]) cat.Stripes(c, 7, [(-28 - (y + 92) * .12f, y), (0, y + 6), (30 + (y + 92) * .12f, y)]);
            cat.Patch(c, cat.Doll.Colours.Mark, (10, -100), (60, -70), (70, -20), (20, -30));
        }, at => 90 + at.X * .3f);
        // Seen from behind, the tail lies over the body, hence the positive depth.
        var tail = cat.LongTail(10, [(30, -8), (68, 2), (86, 30), (76, 60), (96, 78)], [12, 13, 13, 13, 11]);
        // No limbs are sewn in this posture, yet their bones still get places.
        return new(cat, Joints(cat, (0, 0), (0, -112), (0, -90), (0, -90), (40, -10), (-40, -10)), tail);
    }

    /// <summary>Asleep, rolled up under a blanket of its favourite colour, seen from the usual height of the room.</summary>
    public static Posed Curl(Fur fur, Outfit outfit, bool mirrored)
    {
        // Not large, so no single hairs are drawn and the trunk needs no lie.
        var cat = new RestingCat(fur, mirrored, new(-56, -46, 8, -20, 6), large: false);
        cat.Trunk(cat.Form((-90, -36), (-70, -82), (-20, -116), (44, -120), (100, -100), (134, -56), (132, -8), (98, 24), (34, 34), (-40, 30),
            (-84, 2)), 56, c =>
        {
            cat.Stripes(c, 7, [(10, -116), (14, -92), (10, -70)], [(48, -112), (50, -86), (44, -62)], [(84, -98), (82, -74), (72, -52)],
                [(112, -72), (104, -52), (90, -34)]);
            cat.Patch(c, cat.Doll.Colours.Mark, (20, -122), (80, -112), (100, -72), (60, -52), (24, -72));
            cat.Patch(c, cat.Doll.Colours.Mark2, (90, -42), (130, -42), (120, 18), (84, 8));
        });
        // Depth 10 covers the trunk, while the tail at 20 and the paw at 70 stay on top of the
        // blanket.
        cat.Blanket(10, outfit, (-34, -88), (0, -114), (50, -126), (106, -106), (140, -60), (140, -6), (106, 30), (50, 42), (2, 36), (-18, 8),
            (-20, -30), (-32, -58));
        var tail = cat.LongTail(20, [(128, -2), (118, 34), (74, 50), (32, 50), (4, 44)], [11, 13, 14, 14, 11]);
        // The only limb in sight; 70 lifts it even above the ears.
        cat.Limb("armN", 70, [(0, 18), (-30, 35), (-60, 38)], [15, 15, 14], new(20, 14, Toes: 10), .4f, 0, null, new(1, 3, 4, .4f));
        // The seventh place is for the blanket, which only this posture has. Limbs that are not
        // drawn share the joints of their neighbours.
        return new(cat, Joints(cat, (20, 20), (-10, -10), (0, 18), (0, 18), (84, -8), (84, -8), (70, -30)), tail);
    }

    /// <summary>
    /// Places must come in the order of `bones`, with armN before armF and legN before legF. `Zip`
    /// stops at the shorter list, so six places simply leave out the blanket, but a place forgotten
    /// in the middle would shift all later ones to the wrong bone. The results are mirrored like
    /// the drawing.
    /// </summary>
    static Dictionary<string, Vector2> Joints(RestingCat cat, params (float X, float Y)[] places)
    {
        string[] bones = ["body", "head", "armN", "armF", "legN", "legF", "blanket"];
        return bones.Zip(places).ToDictionary(b => b.First, b => cat.P(b.Second.X, b.Second.Y));
    }
}
