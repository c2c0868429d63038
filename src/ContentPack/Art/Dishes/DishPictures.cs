using Hidamari.Game.Field;

namespace Hidamari.ContentPack.Art.Dishes;

/// <summary>Dishes for reports and lists, and the things that cats carry through the restaurant.</summary>
public sealed class DishPictures : IPictures
{
    const float RoomScale = 1.5f;

    public IEnumerable<Picture> Pictures =>
    [
        .. Menu.Dishes.Select(dish => new Picture($"Images/Dishes/{dish.Key}", () => Sketch.Fine(-50, -50, 100, 100, 2.2f, s => Served(s, dish.Value)))),
        Carried("soup", s => Tableware.Bowl(s, 38, Hex("#d9705f"), topping: Topping.None, tilt: .55f)),
        Carried("noodle", Noodles),
        Carried("tanvel", s => Tableware.Bowl(s, 38, Hex("#d9705f"), tilt: .55f)),
        Carried("tray_x", s => Tray(s, 1)), Carried("tray_z", s => Tray(s, -1)),
        new(FieldPictures.TableLamp, () => Sketch.Fine(-70, -120, 140, 150, RoomScale,
            s => s.At(0, 0, .5f, () => Lamps.FloorLamp(s, 0, 0, 0, 104))).Graded()) { PixelsPerUnit = 48 * RoomScale, Pivot = new(.5f, .2f) }
    ];

    static void Served(Sketch s, Action<Sketch> dish)
    {
        Blocks.SoftShadow(s, 3, 24, 34, 9, .3f, 5);
        dish(s);
    }

    /// <summary>The paws hold the middle of the picture; 48 px are a unit of the world.</summary>
    static Picture Carried(string name, Action<Sketch> draw) =>
        new($"Images/Fields/{name}", () => Sketch.Fine(-72, -60, 144, 120, RoomScale, draw).Graded()) { PixelsPerUnit = 48 * RoomScale, Pivot = new(.5f, .42f) };

    /// <summary>Fresh noodles in a flat wooden box.</summary>
    static void Noodles(Sketch s)
    {
        s.Fill(Box(-46, -6, 92, 30, 10), "#7d4c37");
        s.Fill(Box(-46, -18, 92, 34, 12), Ink.Sheen("#e6b07a", "#a5673f"));
        s.Fill(Box(-39, -13, 78, 22, 8), "#8a5a42");
        foreach (var x in new[] { -24, 0, 24 })
            for (var i = 0; i < 5; i++) s.Line($"M{x - 12 + i * 2} {-4 + i}q{12 - i * 2} {-14 + i * 3} {24 - i * 4} 0", i % 2 > 0 ? "#f7dfa0" : "#e8c47c", 4);
        s.Line("M-42 -15H40", "#ffe6bd", 3, .7f);
    }

    /// <summary>Oval tray that lies along one of the room's directions, with a bowl and a small dish.</summary>
    static void Tray(Sketch s, int way)
    {
        s.At(0, 8, 1, () =>
        {
            s.Fill(Oval(0, 5, 62, 29), "#7d4c37");
            s.Fill(Oval(0, 0, 62, 29), Ink.Along(default, new(1, .6f), (0, "#c98a5a"), (1, "#9c6242")));
            s.Fill(Oval(0, 1, 54, 24), Ink.Along(default, new(1, .6f), (0, "#a56a48"), (1, "#bd8055")));
        }, way * 8);
        s.At(-13 * way, -11 - way, () => Tableware.Bowl(s, 33, Hex("#e8907f"), tilt: .55f));
        s.At(35 * way, 3 + way * 4, () => Tableware.Bowl(s, 17, Hex("#9db4d6"), Hex("#e9d9a8"), Topping.None, .55f));
    }
}
