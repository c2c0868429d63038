using Hidamari.ContentPack.Art.Room;
using Hidamari.ContentPack.Masters.Restaurant;
using Hidamari.Client.Ui.Kit;

namespace Hidamari.ContentPack.Art.Brushing;

/// <summary>Where cats are brushed, and the brushes in the player's hand.</summary>
public sealed class CarePictures : IPictures
{
    const float BrushSize = 1.35f;

    /// <summary>Cushion and ball of each cat, in the order of the crew.</summary>
    static readonly (string Cushion, string Ball)[] places = [("#a9cbb6", "#e8907f"), ("#f0cf86", "#8fb9b0"), ("#e9a295", "#9db4d6"), ("#9db8dc", "#ecc272"),
        ("#bfb0e0", "#e8907f"), ("#c3c9d6", "#ecc272")];

    static readonly Dictionary<int, Action<Sketch>> brushes = new()
    {
        [104000001] = s => Grooming.Brush(s), [104000002] = Grooming.Comb, [104000003] = Grooming.RubberBrush, [104000004] = Grooming.Slicker
    };

    public IEnumerable<Picture> Pictures =>
    [
        .. places.Index().Select(place => Ground(place.Index + 1, s => Floor(s, Hex(place.Item.Cushion), Hex(place.Item.Ball)))),
        .. places.Index().Select(place => Ground(place.Index + 1 + BrushingRows.Seats, s => Seat(s, Hex(place.Item.Cushion), Hex(place.Item.Ball)))),
        // The pivot is the middle of the head, where the finger is.
        .. brushes.Select(brush => new Picture(Backgrounds.BrushInHand(brush.Key),
            () => Sketch.Fine(-190, -190, 440, 500, 1, s => s.At(0, 0, BrushSize, () => brush.Value(s), -38)).Graded()) { Pivot = new(190 / 440f, 1 - 190 / 500f) })
    ];

    static Picture Ground(int id, Action<Sketch> draw) =>
        new($"Images/Brushing/Backgrounds/brushing_bg_{id}", () => Sketch.Scene(0, 0, 1080, 1920, 1, draw).Graded());

    /// <summary>For a cat that lies, seen from above.</summary>
    static void Floor(Sketch s, SKColor cushion, SKColor ball)
    {
        s.Fill(Box(-90, -90, 1260, 2100), "#dcb17a");
        s.At(540, 2100, 2.3f, () => Floors.Planks(s, -4, -34, 64, 80, Hex("#e9c794"), Hex("#d3a36f")));
        Cushions.FromAbove(s, 540, 1080, 560, 640, cushion);
        Finish(s, 940, 1730, ball);
    }

    /// <summary>For a cat that sits, seen from the front.</summary>
    static void Seat(Sketch s, SKColor cushion, SKColor ball)
    {
        FrontRoom.Draw(s, 1130);
        s.At(540, 1470, 2.9f, () => Cushions.OnFloor(s, 166, cushion));
        Finish(s, 930, 1730, ball);
    }

    /// <summary>A toy in the corner, lamp light in the middle, evening at the edges.</summary>
    static void Finish(Sketch s, float x, float y, SKColor ball)
    {
        s.At(x, y, 1.5f, () =>
        {
            Blocks.SoftShadow(s, 8, 52, 63, 24, .36f, 8);
            Toys.ThreadBall(s, 60, ball);
        });
        s.Fill(Box(-90, -90, 1260, 2100), Ink.Round(new(.48f, .52f), .72f, (0, Hex("#fff2dc").WithAlpha(0)), (.55f, Hex("#c9a0b0").WithAlpha(14)),
            (1, Hex("#6a5590").WithAlpha(130))));
        s.Fill(Circle(400, 660, 700), Ink.Glow("#ffe6ae", .34f));
    }
}
