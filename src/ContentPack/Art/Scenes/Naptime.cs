/*
 * Paints a night scene in fixed coordinates, from the wall forward to the sleepers. Draw lays
 * wall, panelling and floor, then calls Window, sets Kuro before it, calls Lamp and ends with the
 * two sleepers, their coins and the letters of their sleep. That order is the depth of the scene,
 * so a call moved up or down changes what hides what.
 */
using Hidamari.ContentPack.Art.Interface;

namespace Hidamari.ContentPack.Art.Scenes;

/// <summary>Two cats sleep beside what they earned, and one waits at the window; 760 x 540.</summary>
static class Naptime
{
    /// <summary>
    /// Floor is the height at which the wall ends and the floor begins; the panelling is measured
    /// up from it.
    /// </summary>
    const float W = 760, H = 540, Floor = 330;

    /// <summary>How far wall and floor go on at both sides, for wider pictures.</summary>
    const float Beyond = 90;

    public static void Draw(Sketch s)
    {
        // Wall and panelling run to 334, and the floor, painted later from 330, covers the
        // overlap, so no gap can open between them.
        s.Fill(Box(-Beyond, -4, W + 2 * Beyond, Floor + 8), Ink.Down((0, "#6d5f93"), (1, "#a58cab")));
        s.Fill(Box(-Beyond, Floor - 130, W + 2 * Beyond, 134), Ink.Down((0, "#6f86a6"), (1, "#5d7192")));
        // Starting two steps before 28 carries the slats into the left margin: -84, -28, 28 and so
        // on to 812.
        for (var x = 28 - 2 * 56; x < W + Beyond; x += 56) s.Fill(Box(x, Floor - 118, 3, 122), "#4f6385", .6f);
        s.Fill(Box(-Beyond, Floor - 142, W + 2 * Beyond, 16), "#7a5360");
        s.Fill(Box(-Beyond, Floor, W + 2 * Beyond, H - Floor + 8), Ink.Down((0, "#8b6a72"), (1, "#a4777a")));
        Window(s);
        // The glow comes before Kuro and the lamp after him, so he sits between them. If the lamp
        // moves, this circle must move too, since Lamp has its own coordinates.
        s.Fill(Circle(652, 262, 210), Ink.Glow("#ffcf8a", .75f));
        s.Felt(Oval(380, 458, 356, 84), Hex("#c98d9c"), 40);
        s.Line(Oval(380, 458, 332, 70), "#ffe9dc", 4, .55f);
        Actors.Resting(s, Actors.Kuro, "back", 372, 312, .76f, "Idle", 1.4f);
        Lamp(s);
        Actors.Room(s, Actors.Momo, "SW", 196, 486, 1.02f, "sleep", .5f);
        Actors.Room(s, Actors.Yuzu, "SE", 568, 490, 1.02f, "sleep", 1.1f);
        foreach (var (x, y) in new[] { (352, 472), (408, 472), (380, 434) }) Marks.Coin(s, x, y, 31);
        foreach (var (x, y, size) in new[] { (118, 268, .7f), (146, 218, .95f), (188, 160, 1.2f) })
            s.At(x, y, size, () => s.Line("M-14 -17H15L-15 17H15", "#fff6e4", 9));
    }

    static void Window(Sketch s)
    {
        s.Fill(Box(236, 44, 272, 232, 14), "#7a5360");
        // The clip keeps the glow of the moon, which reaches 448 + 84 = 532, inside the pane that
        // ends at 492.
        s.Clip(Box(252, 60, 240, 200, 6), () =>
        {
            s.Fill(Box(252, 60, 240, 200), Ink.Down((0, "#4650a8"), (1, "#8080d0")));
            s.Fill(Circle(448, 104, 84), Ink.Glow("#fff3c0", .8f));
            s.Felt(Circle(448, 104, 28), Hex("#fbe6a8"), 24);
            var random = new Random(3);
            for (var i = 0; i < 34; i++) s.Fill(Circle(252 + random.Next(240), 60 + random.Next(190), 1.5f + 2 * random.NextSingle()), "#fffbe6", .85f);
        });
        s.Fill(Box(366, 56, 10, 208), "#7a5360");
        s.Fill(Box(248, 150, 248, 9), "#7a5360");
    }

    static void Lamp(Sketch s)
    {
        Blocks.SoftShadow(s, 654, 352, 64, 14, .4f, 7);
        s.Fill(Box(604, 240, 98, 104, 8), Ink.Round(new(.5f, .55f), .8f, (0, "#fff6d2"), (1, "#ffcf80")));
        // The posts span 600 to 705, the width of the crossbars. The cap comes last and hides the
        // tops of the posts, from 236 to 242.
        foreach (var x in new[] { 600, 648, 696 }) s.Fill(Box(x, 236, 9, 112), "#8a5f52");
        foreach (var y in new[] { 286, 338 }) s.Fill(Box(600, y, 105, 8), "#8a5f52");
        s.Fill(Box(588, 222, 130, 20, 6), Ink.Down((0, "#b98264"), (1, "#8a5f52")));
    }
}
