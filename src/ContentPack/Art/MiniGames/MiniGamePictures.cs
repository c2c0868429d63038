/*
 * Lists the sprites of the mini games: cards, medals, the puzzle's table and the pieces of the
 * basket tower. Each entry pairs a path with a lambda that paints it, and where needed with a
 * scale and a pivot. The tower's pieces derive their scale from `Unit`, so baskets, hand, floor
 * and background fit together in one world. The cards borrow the street, tower, house and meadow
 * drawings, so a change to one of those shows on its card too.
 */
using Hidamari.ContentPack.Art.Interface;
using Hidamari.ContentPack.Art.Scenes;
using Hidamari.ContentPack.Art.Screens;

namespace Hidamari.ContentPack.Art.MiniGames;

/// <summary>Cards, medals and stages of the mini games.</summary>
public sealed class MiniGamePictures : IPictures
{
    /// <summary>One unit of the tower's world in pixels: a basket is 3.12 wide and .92 high.</summary>
    const float Unit = 100;

    /// <summary>A moment of each game, 460 x 480.</summary>
    internal static readonly IReadOnlyList<Action<Sketch>> Cards = [PuzzleCard, RunCard, TowerCard, CookingCard];

    /// <summary>
    /// Pivots are fractions of the picture, counted from the left and from the bottom. The tower's
    /// background spans y -2880 to 1920, 4800 in all, so 960 / 4800 = .2 holds it at y 960. The
    /// floor gets (-10 + 180 - 62) / 180 = .6, which is y 62 in its drawing, at the table's top.
    /// </summary>
    public IEnumerable<Picture> Pictures =>
    [
        .. Cards.Select((card, i) => Card(i + 1, card)),
        .. Enumerable.Range(1, 3).Select(type => new Picture($"Images/MiniGame/medal_{type}",
            () => Sketch.Fine(-55, -55, 110, 116, 2, s => Marks.Medal(s, 52, type))) { PixelsPerUnit = 2 }),
        new("Images/MiniGame/Puzzle/table", () => Sketch.Scene(0, 0, 1080, 1920, 1, PuzzleTable).Graded()),
        // Held by the middle of what is seen of it at first.
        new("Images/MiniGame/Tower/background", () => Sketch.Scene(0, -TowerDrawing.Sky, 1080, TowerDrawing.Sky + 1920, .75f, TowerDrawing.Rise).Graded())
        {
            PixelsPerUnit = Unit * .75f, Pivot = new(.5f, 960 / (TowerDrawing.Sky + 1920))
        },
        // A basket stands on its foot, the hand pushes with its tip, the tower begins on the table's top.
        Stage("steamer_1", new(-164, -146, 328, 176), s => TowerDrawing.Steamer(s, Palette.SageCloth, false)),
        Stage("steamer_2", new(-164, -146, 328, 176), s => TowerDrawing.Steamer(s, Palette.CoralCloth, true)),
        Stage("steamer_3", new(-164, -146, 328, 176), s => TowerDrawing.Steamer(s, Palette.MustardCloth, false)),
        Stage("hand", new(-14, -96, 450, 220), TowerDrawing.PushingArm), Stage("floor", new(-450, -10, 900, 180), TowerDrawing.Floor, 62)
    ];

    /// <summary>A sprite whose pivot is the drawing's origin, moved down by <paramref name="down"/>.</summary>
    static Picture Stage(string name, (float Left, float Top, float Width, float Height) box, Action<Sketch> draw, float down = 0) =>
        new($"Images/MiniGame/Tower/{name}", () => Sketch.Fine(box.Left, box.Top, box.Width, box.Height, 1, draw).Graded())
        {
            PixelsPerUnit = Unit, Pivot = new(-box.Left / box.Width, (box.Top + box.Height - down) / box.Height)
        };

    /// <summary>
    /// The scale given to `Scene` returns as `PixelsPerUnit`, so a card measures 460 x 480 units
    /// whatever its resolution; change both numbers together.
    /// </summary>
    static Picture Card(int game, Action<Sketch> draw) =>
        new($"Images/MiniGame/icon_{game}", () => Sketch.Scene(0, 0, 460, 480, 1.25f, draw).Graded()) { PixelsPerUnit = 1.25f };

    static void PuzzleCard(Sketch s)
    {
        // Painted from back to front: the cats with a larger y stand nearer and have to cover
        // those behind.
        Outdoors.Meadow(s, 460, 480, .56f);
        Outdoors.Stand(s, Actors.Latte, 238, 322, .82f);
        Outdoors.Stand(s, Actors.Sora, 72, 372, .86f, "lip", .3f);
        Outdoors.Stand(s, Actors.Kuro, 400, 372, .86f, "idle", 1.6f);
        Outdoors.Stand(s, Actors.Momo, 140, 500, .98f, "action", .7f);
        Outdoors.Stand(s, Actors.Yuzu, 330, 500, .98f, "lip", .5f);
        // The white pass finishes before the thin dark one begins, so no white seam lies over a
        // dark one.
        foreach (var (line, tone, width) in new[] { (SKColors.White, .5f, 5f), (Plum, .34f, 2) })
            for (var x = 0; x < 4; x++)
                for (var y = 0; y < 4; y++)
                {
                    // Row 0 is skipped because its seam would be the card's own edge. The knob's
                    // side alternates like a chessboard, and both passes compute the same side, so
                    // their lines coincide.
                    s.At(x * 116 - 2, y * 120, () => { if (y > 0) s.Line(Knob((x + y) % 2 == 0 ? 1 : -1), line, width, tone); });
                    // The same outline turned by 90 degrees gives the upright seams, at x 114, 230
                    // and 346; column 0 is left out like row 0 above.
                    s.At(x * 116 - 2, y * 120, 1, () => { if (x > 0) s.Line(Knob((x * 2 + y) % 3 == 0 ? 1 : -1), line, width, tone); }, 90);
                }
    }

    /// <summary>One side of a piece, 118 long, with its round knob.</summary>
    static Outline Knob(int way) =>
        $"M0 0H41C50 0 51 {way * 4} 48 {way * 9}C43 {way * 16} 47 {way * 28} 59 {way * 28}S75 {way * 16} 70 {way * 9}C67 {way * 4} 68 0 77 0H118";

    static void RunCard(Sketch s)
    {
        RunStreet.View(s, 460, 480);
        s.At(366, 410, 1, () => RunTilesets.Puddle(s));
        Actors.Room(s, Actors.Momo, "SE", 190, 372, .92f, "run1", .12f);
        s.At(152, 384, .52f, () => Presents.Carrier(s));
    }

    static void TowerCard(Sketch s)
    {
        // At .62 the card shows x 177 to 919 and y 484 to 1258 of the town, which is sky and
        // clouds; hills and houses lie below its edge.
        s.At(-110, -300, .62f, () => TowerDrawing.Town(s));
        // Lowest basket first, so each next one covers the rim it stands on. The steps of 58 match
        // a basket's height, 92 * .62 = 57.
        foreach (var (x, y, c) in new[] { (230, 520, Palette.SkyCloth), (222, 462, Palette.MustardCloth), (236, 404, Palette.SageCloth) })
            s.At(x, y, .62f, () => TowerDrawing.Steamer(s, c, false));
        // Another 58 higher, at 404 - 58 = 346, so this basket is level with the next free place.
        // Its right side ends near 372 + 156 * .62 = 469, where the paw's tip at 460 meets it.
        s.At(372, 346, .62f, () => TowerDrawing.Steamer(s, Palette.CoralCloth, true));
        s.At(460, 320, .62f, () => TowerDrawing.PushingArm(s));
        Actors.Front(s, Actors.Momo, 196, 270, .78f, "jump_2", .1f);
    }

    static void CookingCard(Sketch s)
    {
        var hall = new HouseView { Rooms = [1] };
        var at = HouseView.World(-12.5f, 25.2f);
        // Subtracting the scaled point moves the chosen spot of the house to the card's middle,
        // 230, 240.
        s.At(230 - at.X * .8f, 240 - at.Y * .8f, .8f, () => hall.Draw(s));
        s.Fill(Box(-90, -90, 640, 660), "#fff3dc", .3f);
        Outdoors.Stand(s, Actors.Momo, 130, 420, .95f, "lip", .3f);
        Outdoors.Stand(s, Actors.Kuro, 336, 420, .95f, "action", .6f);
        s.At(232, 404, 1.5f, () => Dishes.Menu.Dishes[1](s));
    }

    /// <summary>Wooden wall above, felt tray below.</summary>
    static void PuzzleTable(Sketch s)
    {
        // Boards 179 wide every 181 leave a gap of 2. Starting at -1 and ending at 6 they reach
        // from -181 to 1265, past both sides of the 1080 wide picture.
        for (var i = -1; i < 7; i++)
        {
            var board = Box(i * 181, -90, 179, 1640, 3);
            s.Fill(board, Ink.Down((0, Palette.Oak.Lit(.3f)), (1, Palette.Oak)));
            s.At(i * 181, 0, () => Wood.Grain(s, 179, 1500, Palette.Oak, i + 3, 18, .3f, true));
            s.Line($"M{i * 181 + 3} -90V1550", "#fff4dc", 3, .45f);
        }
        // The blurred shadow comes before the felt, which covers its lower part from 1456 on and
        // the ends of the boards at 1550.
        s.Fill(Box(-90, 1430, 1260, 40), Plum, .3f, 10);
        s.Felt(Box(-90, 1456, 1260, 700), Hex("#a9c6ae"), 30);
        s.Line("M-90 1476H1170", "#fff8e8", 6, dash: [22, 16]);
    }
}
