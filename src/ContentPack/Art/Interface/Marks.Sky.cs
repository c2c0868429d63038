namespace Hidamari.ContentPack.Art.Interface;

static partial class Marks
{
    static void Sun(Sketch s)
    {
        for (var a = 0; a < 360; a += 36) s.Line(Segment(V(Cos(a), Sin(a)) * 19, V(Cos(a), Sin(a)) * 24), "#f7b23f", 5);
        s.Fill(Circle(0, 0, 17), SKColors.White);
        s.Fill(Circle(0, 0, 14.5f), Ink.Round(new(.35f, .3f), .5f, (0, "#ffe68c"), (1, "#f9b53f")));
    }

    /// <summary>Crescent on a paper-rimmed disc.</summary>
    public static void Moon(Sketch s, float radius)
    {
        var night = Hex("#6f6aa8");
        s.Fill(Circle(0, 0, radius), "#fffaf0");
        s.Fill(Circle(0, 0, radius - 3), Ink.Down((0, night.Lit(.15f)), (1, night)));
        s.At(0, 0, radius, () => s.Fill("M.08 -.5A.5 .5 0 1 0 .5 .2A.42 .42 0 0 1 .08 -.5Z", "#ffe39a"));
    }

    /// <summary>Half dial from sunrise to night, radius 62 round the origin; sun or moon travel on it.</summary>
    static void Dial(Sketch s)
    {
        const string arc = "M-62 0A62 62 0 0 1 62 0";
        s.Line(arc, Palette.Rule, 17);
        s.Line(arc, Ink.Across((0, "#ffc58f"), (.4f, "#9fd4ee"), (.66f, "#f6b487"), (1, "#7b78b8")), 13);
    }

    /// <summary>Tell how rare the find in a capsule is: one star, two, three.</summary>
    public static readonly string[] CapsuleShells = ["#a9c2ac", "#9db4d6", "#f0c375"];

    /// <summary>Clear lid, coloured shell, room for a toy inside.</summary>
    public static void Capsule(Sketch s, float radius, SKColor colour, Action? toy = null)
    {
        var ball = Circle(0, 0, radius);
        s.Fill(ball, Ink.Round(new(.4f, .35f), .7f, (0, "#ffffff"), (.7f, "#eef4f4"), (1, "#c9d8e2")));
        if (toy != null) s.Clip(ball, toy);
        s.At(0, 0, radius, () =>
        {
            s.Fill("M-.995 .1Q0 .42 .995 .1A1 1 0 0 1 -.995 .1Z", Ink.Round(new(.35f, .25f), .85f, (0, colour.Lit(.45f)), (.55f, colour), (1, colour.Shaded(.45f))));
            s.Line("M-.97 .1Q0 .41 .97 .1", colour.Lit(.6f), .09f);
            s.Line(Circle(0, 0, 1), Mix(colour, Hex("#a9bccb"), .6f), .035f, .5f);
            s.Line("M-.72 -.2A.75 .75 0 0 1 -.2 -.72", SKColors.White, .14f, .95f);
        });
    }

    /// <summary>Gacha point: a little capsule with a star.</summary>
    public static void GachaPoint(Sketch s, float radius, SKColor? colour = null)
    {
        Capsule(s, radius, colour ?? Hex("#a995d8"));
        Star(s, 0, -radius * .24f, radius * .46f);
    }
}
