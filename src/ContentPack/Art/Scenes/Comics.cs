/*
 * Maps the number of a film to the action that paints its first frame on a sketch the caller
 * provides. Nothing is painted until an action is run. Within each one the order of the calls is
 * the order of depth: backdrop first, then figures, then what stands before them.
 */
namespace Hidamari.ContentPack.Art.Scenes;

/// <summary>First frames of the little films, 468 x 336.</summary>
static class Comics
{
    public static readonly IReadOnlyDictionary<int, Action<Sketch>> All = new Dictionary<int, Action<Sketch>>
    {
        [113000001] = s => // The first bowl
        {
            Outdoors.Rays(s, 468, 336, Hex("#f7c58a"), .5f, .7f);
            Outdoors.Stand(s, Actors.Momo, 160, 320, .86f, "action", .6f);
            Outdoors.Stand(s, Actors.Hai, 330, 320, .86f, "lip", .3f);
            // Painted after the cats, so that the table hides what is behind it; the shift moves
            // it 96 down.
            s.At(0, 96, () => Outdoors.Table(s, 468, 336, 1));
        },
        [113000002] = s => // Kuro's apprenticeship
        {
            // Backdrops go 4 beyond the frame at every side, 468 + 8 by 336 + 8, so that no soft
            // edge shows.
            s.Fill(Box(-4, -4, 476, 344), Ink.Down((0, "#f3dfc2"), (1, "#f0dcc0")));
            s.Fill(Box(-4, 200, 476, 140), "#b4cbb4");
            // The strip from 192 to 204 covers the seam at 200 where wall and lower panel meet.
            s.Fill(Box(-4, 192, 476, 12), Palette.Chestnut);
            Outdoors.Stand(s, Actors.Latte, 140, 350, .95f, "lip", .4f);
            Outdoors.Stand(s, Actors.Kuro, 330, 350, .95f, "idle", 1.5f);
        },
        [113000003] = s => // The race at midnight
        {
            s.Fill(Box(-4, -4, 476, 344), Ink.Down((0, "#4a5192"), (1, "#8f86c0")));
            s.Fill(Circle(380, 74, 90), Ink.Glow("#fff3c0", .7f));
            s.Felt(Circle(380, 74, 40), Hex("#f9e2a0"), 34);
            s.Felt(Oval(234, 390, 380, 120), Hex("#6d79a8"), 50);
            // Both cats run the same movement; .1 and .3 seconds catch them at different steps.
            Actors.Room(s, Actors.Momo, "SW bare", 170, 316, .94f, "run4", .1f);
            Actors.Room(s, Actors.Sora, "SW bare", 340, 300, .88f, "run4", .3f);
        },
        [113000004] = s => // A guest in the rain
        {
            s.Fill(Box(-4, -4, 476, 344), Ink.Down((0, "#8f9dbf"), (1, "#c3cbdc")));
            // The fixed seed puts the drops in the same places whenever the frame is painted.
            var random = new Random(2);
            for (var i = 0; i < 46; i++)
            {
                // Drops lean 7 to the left as they fall, so some start right of the frame: one
                // from 472 enters it at 468.
                float x = random.Next(500), y = random.Next(320);
                s.Line($"M{x} {y}l-7 22", "#f0f4ff", 3, .6f);
            }
            s.Felt(Oval(234, 384, 330, 80), Hex("#a9b0c9"), 40);
            Outdoors.Stand(s, 900000001, 226, 326, .66f, "idle", .5f);
            s.Line("M290 100V250", "#8a5a42", 7);
            s.Felt("M112 108Q126 14 256 8Q386 14 400 108Q378 90 352 106Q328 88 304 106Q280 88 256 106Q232 88 208 106Q184 88 160 106Q136 90 112 108Z", Hex("#ee8f7f"), 46);
        }
    };
}
