using Hidamari.Game.Field;

namespace Hidamari.ContentPack.Art.Room;

/// <summary>The lights over the whole field. All of it is soft, so small pictures do.</summary>
public sealed class FieldLight : IPictures
{
    const float PixelsPerUnit = 6;
    const int Side = (int)(FieldPictures.Size * PixelsPerUnit);

    public IEnumerable<Picture> Pictures =>
    [
        Whole(FieldPictures.NightShade, NightShade), Whole(FieldPictures.NightGlow, NightGlow),
        new(FieldPictures.DayShade, () => Sketch.Picture(0, 0, 1080, 1920, .25f, DayShade)) { PixelsPerUnit = .25f },
        new(FieldPictures.DayGlow, () => Sketch.Picture(0, 0, 1080, 1920, .25f, DayGlow)) { PixelsPerUnit = .25f },
        new(FieldPictures.LampPool, () => Sketch.Picture(-128, -96, 256, 192, .5f, s => s.Fill(Oval(0, 0, 126, 94), Pool("#ffb45c", .5f)))) { PixelsPerUnit = 24 },
        new(FieldPictures.CatLight, () => Sketch.Picture(-250, -390, 500, 520, .25f, CatLight)) { PixelsPerUnit = 12, Pivot = new(.5f, .25f) }
    ];

    /// <summary>A picture of the whole square, drawn in the floor's own pixels.</summary>
    static Picture Whole(string path, Action<Sketch> draw)
    {
        var corner = FieldPictures.Corner * 48;
        const float side = FieldPictures.Size * 48;
        return new(path, () => Sketch.Picture(corner.X, -corner.Y - side, side, side, Side / side, draw)) { PixelsPerUnit = PixelsPerUnit };
    }

    /// <summary>Lays the night over a finished drawing of the house.</summary>
    /// <param name="lights">Draws into the shade what takes it off in places.</param>
    /// <param name="halos">What shines itself.</param>
    public static void Darken(Sketch s, Action<Sketch> lights, Action<Sketch> halos)
    {
        foreach (var (draw, mode) in new (Action<Sketch>, SKBlendMode)[] { (Shade, SKBlendMode.Multiply), (NightGlow, SKBlendMode.Plus), (halos, SKBlendMode.Plus) })
        {
            using var paint = new SKPaint { BlendMode = mode };
            s.Canvas.SaveLayer(paint);
            draw(s);
            s.Canvas.Restore();
        }

        void Shade(Sketch shade)
        {
            NightShade(shade);
            lights(shade);
        }
    }

    /// <summary>Round somebody whose feet are at the origin.</summary>
    public static void CatLight(Sketch s) => s.Fill(Oval(0, -130, 250, 260), Pool("#ffe6cc", .95f));

    /// <summary>Violet dark with warm pools where lamps stand and a cool one where the moon comes in. Windows and lanterns shine with their wall, see <see cref="Wall.DrawLight"/>.</summary>
    static void NightShade(Sketch s)
    {
        s.Fill(Box(-20000, -20000, 40000, 40000), "#7370be");
        Vector2 hall = Floors.Point(40, 68);
        s.Fill(Oval(hall.X + 60, hall.Y + 330, 330, 240), Pool("#a9b4f4", .9f));
        s.Fill(Oval(hall.X + 75, hall.Y + 540, 300, 270), Pool("#d3d8ff", .95f));
        foreach (var (cx, cy, rx, ry) in Lamps)
        {
            var at = Floors.Point(cx, cy);
            s.Fill(Oval(at.X, at.Y, rx, ry), Pool("#ffc98c", .9f));
        }
    }

    /// <summary>Where something shines at night: cells of the floor plan and the radii of the pool.</summary>
    static readonly (float X, float Y, float Rx, float Ry)[] Lamps =
    [
        (3, 26, 330, 230), (17, 30, 420, 280), (6, 37, 330, 230), (8, 54, 380, 250), (33, 12, 380, 250), (12, 10, 360, 240),
        (18, 90, 560, 360), (50, 48, 520, 330), (50, 90, 520, 330), (50, 13, 460, 300),
        (13, 122, 460, 310), (45, 122, 460, 310), (13, 146, 460, 310), (45, 146, 460, 310), (29, 130, 260, 260)
    ];

    /// <summary>Moonbeams from the window and a halo round the lamp at the entrance.</summary>
    static void NightGlow(Sketch s)
    {
        var hall = Floors.Point(40, 68);
        foreach (var (x, w, strength) in new[] { (-330, 74, .2f), (-235, 70, .22f), (-138, 56, .17f) })
        {
            var top = hall.Y + 80 - (x + 400) * .577f;
            s.Fill(((Outline)$"M{hall.X + x} {top}l{w} {-w * .577f}L{hall.X + x + w + 470} {hall.Y + 630}L{hall.X + x + 330} {hall.Y + 690}Z").Path,
                Ink.Along(default, new(.75f, 1), (0, Hex("#93a6ff").WithAlpha((byte)(strength * 255))), (1, Hex("#93a6ff").WithAlpha(0))), 1, 12);
        }
        var lamp = Floors.Point(3, 26, 60);
        s.Fill(Circle(lamp.X, lamp.Y, 190), Pool("#ffb86a", .4f));
    }

    /// <summary>Deeper towards the edges of the screen.</summary>
    static void DayShade(Sketch s) => s.Fill(Box(-8, -8, 1096, 1936),
        Ink.Round(new(.42f, .46f), .75f, (0, SKColors.White), (.56f, SKColors.White), (1, Mix(SKColors.White, Hex("#a8747c"), .36f))));

    /// <summary>Sun from the upper left, three beams through the room.</summary>
    static void DayGlow(Sketch s)
    {
        s.Fill(Box(-8, -8, 1096, 1936), Ink.Along(new(0, .05f), new(1, .95f), (0, Hex("#ffc86a").WithAlpha(26)), (.5f, Hex("#ffd898").WithAlpha(5)),
            (1, Hex("#ffe0b0").WithAlpha(0))));
        foreach (var (x, w, strength) in new[] { (20, 74, .1f), (115, 70, .12f), (212, 56, .09f) })
            s.Fill(((Outline)$"M{x} {500 - x * .577f}L{x + w} {500 - (x + w) * .577f}L{x + w + 470} 1050L{x + 330} 1110Z").Path,
                Ink.Along(default, new(.75f, 1), (0, Hex("#fff0c0").WithAlpha((byte)(strength * 255))), (1, Hex("#fff0c0").WithAlpha(0))), 1, 10);
    }

    /// <summary>Strong in the middle of a shape, nothing at its edge.</summary>
    public static Ink Pool(string colour, float strength) => Ink.Round(new(.5f), .5f,
        [.. Enumerable.Range(0, 7).Select(i => new Stop(i / 6f, Hex(colour).WithAlpha((byte)(strength * 255 * Math.Pow(Math.Cos(i / 6f * Math.PI / 2), 2)))))]);
}
