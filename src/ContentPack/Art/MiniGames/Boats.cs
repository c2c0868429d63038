using Hidamari.ContentPack.Art.Scenes;
using static Hidamari.ContentPack.Art.Drawing.Iso;

namespace Hidamari.ContentPack.Art.MiniGames;

/// <summary>Rowing boats on the canal beside the market street.</summary>
static class Boats
{
    const float Length = 9.5f, Width = 3.6f, Rim = -2, Keel = -40;
    const int Planks = 15;

    /// <summary>From above, in shares of its length and width; the bow points down the street.</summary>
    static readonly (float Along, float Across)[] outline = [(0, .12f), (0, .88f), (.06f, 1), (.7f, 1), (.9f, .8f), (1.02f, .5f), (.9f, .2f), (.7f, 0), (.06f, 0)];

    /// <summary>With a guest in it who waves at the runner.</summary>
    /// <param name="a">Of the stern, along the street.</param>
    public static void Draw(Sketch s, float a, float b, int guest)
    {
        s.Fill(Forms.Moved(Level(1.04f, Keel - 4), 8, 8), "#3f6f8c", .4f, 6);
        Hull();
        var feet = Cell(a + Length * .4f, b + Width * .5f, -26);
        Actors.Room(s, guest, "SE", feet.X, feet.Y, .68f, "wave", .6f);
        // The nearer side stands before the feet.
        s.Clip(Poly([Cell(a - 1, b + Width * .62f, Rim), Cell(a + Length * .86f, b + Width * .62f, Rim), Cell(a + Length * 1.1f, b + Width * .5f, Rim),
            Cell(a + Length * 1.1f, b + Width, -50), Cell(a - 1, b + Width + 1.5f, -60)]), Hull);

        void Hull()
        {
            for (var i = 0; i < Planks; i++)
            {
                var up = i / (Planks - 1f);
                s.Fill(Level(.84f + .16f * up, Keel + (Rim - Keel) * up), Mix(Palette.Chestnut.Shaded(.5f), Palette.Chestnut.Lit(.12f), up));
            }
            s.Fill(Level(1, Rim), Ink.Along(default, new(1, 1), (0, Palette.Oak.Lit(.4f)), (1, Palette.Oak)));
            s.Fill(Level(.86f, Rim), Ink.Along(default, new(1, 1), (0, "#6f4636"), (1, "#a06a46")));
        }

        SKPath Level(float size, float height) =>
            Round(outline.Select(p => Cell(a + Length * (.5f + (p.Along - .5f) * size), b + Width * (.5f + (p.Across - .5f) * size), height)), 11);
    }
}
