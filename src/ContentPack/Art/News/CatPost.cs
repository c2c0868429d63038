/*
 * Holds the letters that the cats write for the notice board, as a table in which an entry carries
 * a cat, its two names, its colour and a painter for its photograph. NewsPictures walks All and
 * turns an entry into picture names and painters: Picture gives the name, Banner the worded strip,
 * Photo the scene. Nothing is drawn while the table is built; the lambdas run when a painting is
 * asked for. They paint back to front, so the order of calls in a scene decides what covers what.
 */
using Hidamari.ContentPack.Art.Events;
using Hidamari.ContentPack.Art.Furniture;
using Hidamari.ContentPack.Art.Icons;
using Hidamari.ContentPack.Art.Room;
using Hidamari.ContentPack.Art.Scenes;
using Hidamari.ContentPack.Art.Title;

namespace Hidamari.ContentPack.Art.News;

/// <summary>What a cat puts into its letter to the boss.</summary>
sealed record CatPost(int Cat, string Name, string EnglishName, SKColor Colour, Action<Sketch> Photo)
{
    /// <summary>
    /// Must agree with the 900 x 440 that NewsPictures.Photo hands to Still, as the scenes are laid
    /// out in these units.
    /// </summary>
    const float W = 900, H = 440;

    /// <summary>
    /// The order is part of the picture names: Momo is letter_1 and Hai letter_6, so a new entry
    /// belongs at the end. Picture looks itself up here, and an entry outside the table would get
    /// letter_0, from -1 + 1.
    /// </summary>
    public static readonly CatPost[] All =
    [
        new(Actors.Momo, "モモ", "Momo", Hex("#ee8873"), s =>
        {
            Kitchen(s);
            Outdoors.Stand(s, Actors.Momo, 450, 420, 1.1f, "action", .6f);
            Outdoors.Table(s, W, H);
            foreach (var (x, size) in new[] { (190, 1.9f), (720, 1.6f) })
            {
                s.At(x, 346, size, () => Tableware.Pot(s, 0, 0));
                Tableware.Steam(s, x, 200, 1.2f, x);
            }
        }),
        new(Actors.Yuzu, "ユズ", "Yuzu", Hex("#f0b24b"), s =>
        {
            Kitchen(s);
            Outdoors.Stand(s, Actors.Yuzu, 450, 420, 1.1f, "lip", .5f);
            Outdoors.Table(s, W, H);
            foreach (var (x, size) in new[] { (150, 1.05f), (300, .8f), (610, .8f), (760, 1.05f) }) s.At(x, 336, size, () => Valuables.All["101000001"](s));
        }),
        new(Actors.Kuro, "クロ", "Kuro", Hex("#8a86cf"), s =>
        {
            s.Fill(Box(-90, -90, W + 180, H + 180), Ink.Down((0, "#3f478c"), (.8f, "#8f86c0")));
            // A fixed seed repeats the same sky at each painting. A star uses up x, y and radius
            // (1.6 to 3.8) in that order, so another draw in between would move the stars after
            // it.
            var random = new Random(5);
            for (var i = 0; i < 60; i++) s.Fill(Circle(random.Next(900), random.Next(330), 1.6f + 2.2f * random.NextSingle()), "#fff6da", .85f);
            s.Fill(Circle(640, 140, 210), Ink.Glow("#fff3c0", .7f));
            s.Felt(Circle(640, 140, 78), Hex("#f9e2a0"), 66);
            // The hill's centre lies below the picture; its top edge is at 560 - 210 = 350, and
            // Kuro comes after it so as to sit in front.
            s.Felt(Oval(450, 560, 760, 210), Hex("#5f6a9c"), 90);
            Actors.Resting(s, Actors.Kuro, "back", 330, 316, .74f, "Idle", 1.4f);
        }),
        new(Actors.Sora, "ソラ", "Sora", Hex("#7ba3d6"), s =>
        {
            Outdoors.Meadow(s, W, H, .7f);
            Outdoors.Curtain(s, W, Palette.SkyCloth);
            s.Felt(Oval(450, 408, 250, 44), Hex("#e98a78"), 30);
            s.Line(Oval(450, 406, 226, 34), "#fff1dc", 4, .7f, dash: [12, 10]);
            Outdoors.Stand(s, Actors.Sora, 450, 418, .98f, "idle", 1.7f);
        }),
        new(Actors.Latte, "ラテ", "Latte", Hex("#b08fd8"), s =>
        {
            Kitchen(s);
            Outdoors.Table(s, W, H);
            // Seven strands 9 apart, in two alternating colours, laid before Latte so that the cat
            // covers them.
            for (var i = 0; i < 7; i++)
                s.Line(Spline([V(-40, 366 + i * 9), V(180, 352 + i * 9), V(400, 372 + i * 9), V(640, 350 + i * 9), V(940, 368 + i * 9)], false), i % 2 == 0 ? "#f7dfa0" : "#eccb84", 8);
            Actors.Room(s, Actors.Latte, "SW", 450, 366, 1.25f, "sleep", .5f);
            s.Felt(Oval(700, 344, 92, 46), Hex("#fbf0d6"), 40);
        }),
        new(Actors.Hai, "ハイ", "Hai", Hex("#84b88f"), s =>
        {
            Outdoors.Meadow(s, W, H, .64f);
            Actors.Room(s, Actors.Kuro, "SE", 190, 396, 1.05f, "run1", .16f);
            Actors.Room(s, Actors.Hai, "SE", 500, 410, 1.15f, "run1", .22f);
            s.At(752, 376, () => Toys.ThreadBall(s, 46, Hex("#ee8873")));
        }),
    ];

    /// <summary>As the articles name it: the place in the crew is the number of the letter.</summary>
    public string Picture => $"letter_{Array.IndexOf(All, this) + 1}";

    public void Banner(Sketch s, bool english)
    {
        Outdoors.Rays(s, 960, 264, Colour, .72f, .7f);
        s.At(836, 92, .9f, () => Envelope(s), 12);
        Outdoors.Stand(s, Cat, 668, 304, .92f, "action", .6f);
        NewsPictures.Words(s, Colour, english ? [new($"{EnglishName}", Colour, 100), new("Writes", Colour.Shaded(.25f), 84)] : [new(Name, Colour, 104), new("だより", Colour.Shaded(.25f), 92)]);
    }

    static void Kitchen(Sketch s) => s.At(-90, -90, () => FrontRoom.Draw(s, 470, 560));

    /// <summary>
    /// Drawn around its own origin, which lets Banner place, shrink and turn it as one piece. The
    /// paw comes last because it sits over the tip of the flap at y 14.
    /// </summary>
    void Envelope(Sketch s)
    {
        var paper = Box(-74, -50, 148, 100, 12);
        s.Shadow(paper, 5, 10, 6, .3f);
        s.Felt(paper, Hex("#fffaf0"), 20);
        s.Line("M-68 -42L0 14L68 -42", "#e6d3bd", 5);
        Signs.Paw(s, 0, 12, 1.2f, Colour);
    }
}
