/*
 * Paints front views as 1080 by 1920 pictures: two rooms with the floor line at 1500 and at 900,
 * and one portrait backdrop. Each entry holds a delegate rather than a finished image. Still runs
 * Draw, lays Sun over the result and grades it; Draw builds the wall and leaves the floor to
 * Boards. Portrait renders a HouseView instead and shows it blurred under a warm veil.
 */
using Hidamari.Client.Ui.Kit;
using Hidamari.ContentPack.Art.Scenes;

namespace Hidamari.ContentPack.Art.Room;

/// <summary>The diner from the front, for everything that is not the restaurant itself.</summary>
public sealed class FrontRoom : IPictures
{
    public IEnumerable<Picture> Pictures =>
    [
        Still(Backgrounds.Room, s => Draw(s, 1500)), Still(Backgrounds.RoomWithCounter, s => Draw(s, 900)), new(Backgrounds.Portrait, Portrait) { PixelsPerUnit = .5f },
    ];

    static Picture Still(string path, Action<Sketch> draw) => new(path, () => Sketch.Scene(0, 0, 1080, 1920, 1, s =>
    {
        draw(s);
        Sun(s);
    }).Graded());

    /// <summary>Plaster, sage boards, planks that widen towards the viewer.</summary>
    /// <param name="floor">Where the floor begins.</param>
    public static void Draw(Sketch s, float floor, float bottom = 1920)
    {
        const float panel = 250;
        var sage = Hex("#a9c2ac");
        // Shapes reach 90 past the canvas on either side, from -90 to 1170, so that their ends
        // stay out of sight.
        s.Fill(Box(-90, -90, 1260, floor + 90), Ink.Down((0, "#f3dfc2"), (.5f, "#f8ead0"), (1, "#f0dcc0")));
        s.Fill(Box(-90, floor - panel, 1260, panel), Ink.Down((0, "#b4cbb4"), (1, "#9fbaa4")));
        for (float x = -60; x < 1170; x += 60)
        {
            s.Line($"M{x} {floor - panel}V{floor}", sage.Shaded(.5f), 3.4f, .45f);
            s.Line($"M{x + 3.4f} {floor - panel}V{floor}", "#e6f0dc", 2.6f, .5f);
        }
        s.Fill(Box(-90, floor - panel + 8, 1260, 16), Plum, .22f, 5);
        s.Fill(Box(-90, floor - panel - 16, 1260, 26, 4), Ink.Down((0, Palette.Chestnut.Lit(.35f)), (1, Palette.Chestnut.Shaded(.1f))));
        s.Fill(Box(-90, floor - 26, 1260, 26), Ink.Down((0, Palette.Chestnut.Lit(.15f)), (1, Palette.Chestnut.Shaded(.4f))));
        Boards(s, floor, bottom + 90);
        // The wall's shadow falls on the planks, so it has to follow them.
        s.Fill(Box(-120, floor - 4, 1320, 40), Plum, .3f, 13);
    }

    static void Boards(Sketch s, float top, float bottom)
    {
        // A fixed seed gives the same floor each time; one call more or less changes every plank
        // after it.
        var random = new Random(9);
        var plank = Hex("#e9c794");
        var y = top;
        for (var row = 0; y < bottom; row++)
        {
            // Rows grow by 9 towards the viewer: 34, 43, 52. From 1500 to 2010, eight rows add up
            // to 524 and cover the 510.
            float high = 34 + row * 9;
            for (var x = -90 - 300 * random.NextSingle(); x < 1170;)
            {
                float length = (260 + 200 * random.NextSingle()) * (1 + row * .1f);
                var c = Mix(Mix(plank, Hex("#d3a36f"), random.NextSingle() * .42f), Hex("#f7e3bd"), random.NextSingle() * .35f);
                s.Fill(Box(x, y, length, high + 1), c);
                s.Line($"M{x} {y}V{y + high}", c.Shaded(.4f), 2, .6f);
                s.Line($"M{x + 3} {y + 3}H{x + length - 3}", "#fff4dc", 2.4f, .5f);
                for (var i = 0; i < 3; i++)
                {
                    // Grain starts in the left half and runs for at most .45 of the length, so it
                    // ends before the next joint.
                    float a = x + 10 + (length * .5f - 10) * random.NextSingle(), b = y + 9 + (high - 14) * random.NextSingle();
                    s.Line($"M{a} {b}q{length * .1f} {random.Next(-3, 4)} {length * (.2f + .25f * random.NextSingle())} 0", c.Shaded(.4f), 1.8f, .25f);
                }
                x += length;
            }
            s.Line($"M-90 {y}H1170", plank.Shaded(.5f), 2, .5f);
            y += high;
        }
    }

    static void Sun(Sketch s) => s.Fill(Box(-90, -90, 1260, 2100),
        Ink.Along(new(0, .05f), new(1, .95f), (0, Hex("#fff0b0").WithAlpha(120)), (.5f, Hex("#fff0c8").WithAlpha(30)), (1, Hex("#fff0c8").WithAlpha(0))));

    /// <summary>The empty hall, blurred: half the size is more than enough.</summary>
    static Painting Portrait()
    {
        const float scale = 1.125f, blur = 5;
        var (hall, at) = (new HouseView { Rooms = [1] }, HouseView.World(-10.5f, 21));
        // 1080 / 1.125 shows 960 units of the house; at scale / 2 that makes 540 pixels, the width
        // of the final picture at .5.
        var sharp = Sketch.Scene(at.X - 540 / scale, at.Y - 960 / scale, 1080 / scale, 1920 / scale, scale / 2, hall.Draw);
        return Sketch.Picture(0, 0, 1080, 1920, .5f, s =>
        {
            using var filter = SKImageFilter.CreateBlur(blur, blur, SKShaderTileMode.Clamp);
            using var paint = new SKPaint { ImageFilter = filter };
            // Drawn 12 too large on each side, which keeps the blurred border off the canvas.
            s.Show(sharp, SKRect.Create(-12, -12, 1104, 1944), new SKSamplingOptions(SKFilterMode.Linear), paint);
            s.Fill(Box(-10, -10, 1100, 1940), "#fff3dc", .22f);
            s.Fill(Oval(540, 620, 700, 660), Ink.Glow("#fff6da", .85f));
        }).Graded();
    }
}
