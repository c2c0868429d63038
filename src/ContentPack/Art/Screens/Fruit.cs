/*
 * Paints three sample fruits with one shared method. The position in the colour list decides both
 * the number in the path, counted from 1, and the shape, counted from 0, so reordering the colours
 * changes which fruit a path shows.
 */
namespace Hidamari.ContentPack.Art.Screens;

/// <summary>Apple, orange and peach for the sample scenes.</summary>
public sealed class Fruit : IPictures
{
    public IEnumerable<Picture> Pictures => new[] { "#e8806f", "#f2b45c", "#f6b9ae" }.Index().Select(fruit => new Picture($"Images/Sample/fruit_{fruit.Index + 1}", () =>
        Sketch.Fine(-100, -100, 200, 200, 1, s => Draw(s, fruit.Index, fruit.Item)).Graded()));

    static void Draw(Sketch s, int kind, string colour)
    {
        s.Fill(Oval(8, 70, 64, 14), Plum, .32f, 8);
        // Kind 1 is a plain circle, while 0 and 2 share the notched outline. The cast gives both
        // branches a type that the path string converts to.
        var body = kind == 1 ? (Outline)Circle(0, 6, 66) : "M0 -44C-22 -62 -74 -56 -72 -2C-70 46 -34 76 0 70C34 76 70 46 72 -2C74 -56 22 -62 0 -44Z";
        s.Felt(body, Hex(colour), 50, cloth =>
        {
            // Only the peach, kind 2, gets a crease.
            if (kind == 2) cloth.Line("M4 -46C-18 -14 -14 34 2 68", Hex(colour).Shaded(.3f), 5, .6f, 2);
        });
        s.Line("M0 -42Q2 -60 10 -72", "#8a5f48", 8);
        s.Felt("M8 -58C20 -86 50 -84 62 -72C50 -52 24 -48 8 -58Z", Hex("#9cc08f"), 12);
    }
}
