namespace Hidamari.ContentPack.Art.Screens;

/// <summary>Where cats are dressed, and where their clothes hang.</summary>
static class Wardrobe
{
    public static void Mat(Sketch s)
    {
        var colour = Palette.SageCloth;
        s.Shadow(Oval(0, 14, 380, 92), 4, 12, 12, .34f);
        s.Felt(Oval(0, 12, 380, 92), colour.Shaded(.3f), 40);
        s.Felt(Oval(0, 0, 380, 92), colour, 60, cloth => cloth.Line(Oval(0, 0, 350, 76), "#fff6e4", 7, .95f, dash: [20, 14]));
        Blocks.SoftShadow(s, 10, 6, 190, 40, .3f, 14);
    }

    public static void Closet(Sketch s)
    {
        s.Fill(Box(-228, -228, 456, 456, 30), Ink.Round(new(.5f, .55f), .75f, (0, "#f6f2ff"), (.6f, "#e6defa"), (1, "#d2c7ee")));
        s.Fill(Box(-228, -190, 456, 30), Plum, .14f, 6);
        s.Fill(Box(-228, -200, 456, 22), Ink.Down((0, Palette.Chestnut.Lit(.45f)), (1, Palette.Chestnut.Shaded(.1f))));
        // The hook over the rail, and its neck down into the collar.
        s.Line("M-18 -192Q-22 -212 0 -212Q20 -212 20 -196Q20 -180 4 -172Q0 -168 0 -156V-64", "#b98a4a", 9);
        s.Line("M-18 -193Q-21 -210 0 -210Q17 -210 18 -197", "#f0cf96", 4, .8f);
    }
}
