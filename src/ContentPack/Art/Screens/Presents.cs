/*
 * Paints five props standing on the origin, with y growing downwards, so nearly all of each lies
 * at negative y. Each method works from back to front, and later shapes hide the ends and edges of
 * earlier ones; moving a line usually changes what is covered. The class's own Box hides the shape
 * helper of that name, which is why shapes are made through Forms.Box.
 */
namespace Hidamari.ContentPack.Art.Screens;

/// <summary>Things that stand on their foot at the origin, seen from the front.</summary>
static class Presents
{
    /// <summary>Large open gift box; a cat may sit in it.</summary>
    public static void Box(Sketch s)
    {
        var (paper, band) = (Palette.CoralCloth, Palette.MustardCloth);
        s.Felt(44, (Forms.Box(-180, -150, 360, 170, 26), paper), (Forms.Box(-30, -150, 60, 170, 4), band));
        // The dark strip goes between body and lid, so the lid seems to cast it.
        s.Fill(Forms.Box(-180, -138, 360, 30), Plum, .32f, 7);
        // The lid sticks out 16 past the body on both sides.
        s.Felt(24, (Forms.Box(-196, -176, 392, 52, 20), paper.Lit(.2f)), (Forms.Box(-32, -176, 64, 52, 4), band.Lit(.15f)));
        // The stitches stop at 44 on either side of the middle and leave the band, 32 to each
        // side, free.
        s.Line("M-176 -150H-44M44 -150H176", "#fff4e0", 4, .85f, dash: [11, 9]);
    }

    /// <summary>Enamel phone with an empty screen, 196 x 336 from -110, -430 on; or with the diner's sign on it.</summary>
    public static void Phone(Sketch s, SKColor colour, bool sign) => s.At(0, 0, 1.12f, () =>
    {
        var body = Forms.Box(-118, -420, 236, 420, 46);
        Blocks.SoftShadow(s, 22, 2, 130, 20, .4f, 9);
        // A darker copy, moved 7 right and 4 down and painted first, shows past the body as its
        // thickness.
        s.Fill(Moved(body, 7, 4), colour.Shaded(.55f));
        s.Fill(body, Ink.Along(default, new(1, 1), (0, colour.Lit(.5f)), (.4f, colour), (1, colour.Shaded(.3f))));
        s.Line("M-72 -409H60", SKColors.White, 6, .7f);
        // Everything here is enlarged by 1.12, so for a caller the panel starts at about -110,
        // -430 and measures about 220 x 376.
        s.Fill(Forms.Box(-98, -384, 196, 336, 24), sign ? Ink.Down((0, "#ffe9bd"), (1, "#fbd08a")) : "#fff6e4");
        if (sign) s.At(0, -206, 2.3f, () => Signs.Emblem(s, "#fffaf0"));
        s.Fill(Circle(0, -24, 12), colour.Lit(.7f));
    });

    /// <summary>Delivery box with the diner's sign, 150 wide.</summary>
    public static void Carrier(Sketch s)
    {
        Blocks.SoftShadow(s, 6, 0, 84, 13, .5f, 7);
        // The scale puts the lower edge at 44 x 1.5 - 68 = -2, just above the origin before the
        // slight tilt.
        s.At(0, -68, 1.5f, () =>
        {
            var body = Forms.Box(-48, -44, 96, 88, 12);
            // The handle's ends reach down to -38, below the body's top at -44, so the body
            // painted next hides them.
            s.Line("M-30 -38V-56Q-30 -66 -20 -66H20Q30 -66 30 -56V-38", Ink.Down((0, "#c98d5e"), (1, "#8a5a42")), 9);
            s.Fill(Moved(body, 0, 2), "#7d4c37");
            s.Fill(body, Ink.Along(default, new(1, .8f), (0, "#e6b07a"), (.5f, "#cf9058"), (1, "#a5673f")));
            s.Fill(Forms.Box(-39, -34, 78, 66, 7), Ink.Along(default, new(1, 1), (0, "#fbe6bf"), (1, "#efcd97")));
            s.Line("M-44 -36Q-44 -40 -38 -40H38", "#ffe6bd", 3, .8f);
            s.At(0, 4, 1, () => Signs.Emblem(s, "#e0745f"));
        }, 3);
    }

    /// <summary>Wooden stamp with a red rubber sole.</summary>
    public static void Stamper(Sketch s)
    {
        var (oak, dark) = (Palette.Oak, Palette.Chestnut);
        Blocks.SoftShadow(s, 10, 6, 84, 20, .5f, 7);
        s.Fill("M-70 -14V0A70 25 0 0 0 70 0V-14Z", Ink.Across((0, "#f0907c"), (1, "#b9504a")));
        s.Fill("M-74 -44V-16A74 26 0 0 0 74 -16V-44Z", Ink.Across((0, oak.Lit(.35f)), (.35f, oak), (1, dark.Shaded(.25f))));
        // Has the same radii, 74 and 26, as the arc under the block, so top and bottom edges run
        // parallel.
        s.Fill(Oval(0, -44, 74, 26), Ink.Along(default, new(1, .6f), (0, oak.Lit(.55f)), (1, oak)));
        s.Fill(Oval(4, -44, 38, 13), Plum, .35f, 4);
        s.Fill("M-30 -46C-26 -76 -20 -88 -20 -104H20C20 -88 26 -76 30 -46A30 10 0 0 1 -30 -46Z", Ink.Across((0, dark.Lit(.4f)), (.35f, dark), (1, dark.Shaded(.5f))));
        s.Fill(Oval(0, -128, 45, 40), Ink.Round(new(.36f, .3f), .75f, (0, dark.Lit(.75f)), (.5f, dark.Lit(.1f)), (1, dark.Shaded(.4f))));
        s.Fill(Oval(-15, -144, 13, 8, -24), "#fff3dc", .75f);
    }

    /// <summary>Three wooden steps with felt on top: the second left, the first in the middle, the third right.</summary>
    public static void Podium(Sketch s)
    {
        Blocks.SoftShadow(s, 20, 4, 470, 22, .4f, 12);
        // The middle step is last because it stands in front: it reaches to -160, while the left
        // one ends at -154, an overlap of 6.
        foreach (var (x, width, height, colour, place) in new[] { (-300, 292, 156, "#aebbd2", "2"), (300, 292, 126, "#d99a72", "3"), (0, 320, 220, "#f2bd55", "1") })
        {
            float left = x - width / 2f;
            // Only the middle step throws a shadow on its neighbours, which are already painted by
            // then.
            if (x == 0) s.Fill(Forms.Box(-168, 20 - height, 336, height - 20), Plum, .4f, 10);
            s.Fill(Forms.Box(left, -height, width, height + 6, 14),
                Ink.Along(default, new(.3f, 1), (0, Palette.Oak.Lit(.35f)), (.5f, Palette.Oak.Lit(.05f)), (1, Palette.Chestnut.Lit(.1f))));
            // The grain is drawn from the step's upper left corner and clipped to the same rounded
            // box, so it cannot spill over.
            s.Clip(Forms.Box(left, -height, width, height + 6, 14), () => s.At(left, -height, 1, () => Wood.Grain(s, width, height, Palette.Chestnut, height)));
            s.Fill(Forms.Box(left, -height + 22, width, 20), Plum, .3f, 6);
            s.Felt(Forms.Box(left - 10, -height - 18, width + 20, 44, 20), Hex(colour), 20);
            s.Fill(Circle(x, -height + 74, 36), "#fff3dd");
            var number = Lettering.Word(place, 46);
            // Centres the digit by its visible outline, not by its advance or baseline, so a
            // narrow 1 sits in the middle as well as a 3.
            s.Fill(Moved(number, x - number.TightBounds.MidX, -height + 74 - number.TightBounds.MidY), "#8a4f22");
        }
    }
}
