/*
 * Paints the sky disc and the separate pieces that go with it: sun, moon, cloud and hill. Draw
 * puts only glows and stars on the disc, with the glows at SunPlace and MoonPlace from
 * PropSprites. Hill is cut to the same Radius, so it fits the disc when their origins meet.
 */
using Hidamari.Client.Ui.Kit;
using Hidamari.ContentPack.Art.Felt;
using Hidamari.ContentPack.Art.Icons;
using Hidamari.ContentPack.Art.Scenes;
using Hidamari.ContentPack.Art.Title;

namespace Hidamari.ContentPack.Art.Screens;

/// <summary>The day's wheel round its middle: sun on the left, moon on the right; it turns once in a day.</summary>
static class SkyWheel
{
    /// <summary>
    /// ScreenProps has fixed areas for the wheel and the hill, 432 to each side for the hill, so a
    /// larger radius needs those changed too.
    /// </summary>
    const float Radius = 430;

    public static void Draw(Sketch s)
    {
        s.Shadow(Circle(0, 0, Radius + 18), 0, 12, 10, .4f);
        s.Fill(Circle(0, 0, Radius + 20), "#fffaf0");
        s.Fill(Circle(0, 0, Radius), Ink.Along(new(0, .3f), new(1, .6f), (0, "#ffd59a"), (.3f, "#fbb08e"), (.52f, "#c48bb8"), (.74f, "#6d68b8"), (1, "#474a94")));
        var (sun, moon) = (PropSprites.SunPlace, PropSprites.MoonPlace);
        s.Clip(Circle(0, 0, Radius), () =>
        {
            s.Fill(Circle(sun.X, sun.Y, 330), Ink.Glow("#fff3c4", .9f));
            s.Fill(Circle(moon.X, moon.Y, 210), Ink.Glow("#d9ccff", .7f));
            // A fixed seed gives the same stars at each painting. Kept stars draw a third number
            // for their size, so a change to the test below also moves all the stars after it.
            var random = new Random(11);
            for (var i = 0; i < 70; i++)
            {
                // x runs from 20 to the rim, so stars appear only on the right, the night side.
                float x = 20 + random.NextSingle() * (Radius - 20), y = (random.NextSingle() * 2 - 1) * Radius;
                // Drops stars within 8 of the rim or 130 of the moon, so fewer than 70 may remain.
                // They grow stronger to the right: opacity is about .25 at x = 20 and stops at .95
                // from x = 315.
                if (V(x, y).Length() < Radius - 8 && (V(x, y) - moon).Length() > 130)
                    s.Fill(Circle(x, y, 2 + 3 * random.NextSingle()), "#fffbe6", MathF.Min(.95f, .2f + x / 420));
            }
            foreach (var (x, y, r) in new[] { (64, -318, 22), (330, -40, 24), (70, -130, 16) }) Valuables.Twinkle(s, x, y, r);
        });
    }

    public static void Cloud(Sketch s) => Morning.Cloud(s, 0, 0, .8f, SKColors.White);

    public static void Sun(Sketch s) => s.At(0, 0, 1, () =>
    {
        // Points every 360 / 28 degrees, in turn at about 121 and 151 from the middle, make 14
        // rays. The disc of 108 then covers their inner part.
        s.Felt(Round(Enumerable.Range(0, 28).Select(i => V(Cos(i * 90 / 7f), Sin(i * 90 / 7f)) * 108 * (i % 2 > 0 ? 1.4f : 1.12f)), 14), Hex("#f6a95a"), 22);
        s.Felt(Circle(0, 0, 108), Hex("#fccb6c"), 60, fibre: Fibre.Fur);
        foreach (var side in new[] { -1, 1 })
        {
            s.Line($"M{side * 36 - 15} -4q15 13 30 0", "#8a4f34", 7);
            s.Fill(Oval(side * 56, 22, 16, 9), "#ef8f6a", .55f, 3);
        }
        s.Line("M-11 22q11 11 22 0", "#8a4f34", 6);
    }, -8);

    /// <summary>
    /// The large outer arc has radius 96, and the arc of 77 back to the start hollows it into a
    /// crescent.
    /// </summary>
    public static void Moon(Sketch s) => s.Felt("M27 -92A96 96 0 1 0 92 27A77 77 0 0 1 27 -92Z", Hex("#fff0c0"), 44, fibre: Fibre.Fur);

    /// <summary>Two of the crew watch the sky from a hill.</summary>
    public static void Hill(Sketch s)
    {
        var ground = Spline([V(-480, 200), V(-340, 210), V(-160, 196), V(40, 176), V(240, 196), V(360, 230), V(500, 250), V(500, 500), V(-480, 500)]);
        s.Felt(ground, Hex("#8a9a94"), 50, cloth => cloth.Fill(Box(-480, 160, 980, 340),
            Ink.Along(default, new(1, .2f), (0, "#a9b58c"), (.45f, "#8a9a94"), (1, "#66689c"))), Fibre.Fur);
        foreach (var (cat, x, y, size, seconds) in new[] { (Actors.Momo, -40, 240, 1f, .3f), (Actors.Kuro, 136, 242, .97f, 1.4f) })
        {
            Blocks.SoftShadow(s, x + 10, y + 2, 92, 20, .45f, 8);
            Actors.Resting(s, cat, "back", x, y, size, "Idle", seconds);
        }
        // Comes last so that the ground, which runs well past the disc, is cut together with the
        // shadows and cats.
        s.Trim(Circle(0, 0, Radius));
    }
}
