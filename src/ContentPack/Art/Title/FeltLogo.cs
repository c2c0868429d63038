using System.Text.Json;

namespace Hidamari.ContentPack.Art.Title;

/// <summary>Lettering cut from felt on two stitched layers. The outlines were made from the game's font, wider and rounder.</summary>
sealed class FeltLogo
{
    sealed record Outlines(string[][] Faces, string[] Base, string[] Stitch, string[] Rim, string[][] Ears);

    static readonly Dictionary<string, Outlines> Known = Load();

    readonly Outlines outlines;

    FeltLogo(string name) => outlines = Known[name];

    /// <summary>The name of the game on a plate with a cat's ears.</summary>
    public static readonly FeltLogo Title = new("title");

    /// <summary>The words of the daily gift.</summary>
    public static readonly FeltLogo Gift = new("bonus");

    public int Letters => outlines.Faces.Length;

    /// <summary>Both layers below the letters.</summary>
    public void Plate(Sketch s, SKColor rim, SKColor ground, SKColor thread)
    {
        SKPath back = Join(outlines.Rim), front = Join(outlines.Base);
        s.Shadow(back, 6, 20, 14, .34f);
        s.Fill(Moved(back, 2, 9), rim.Shaded(.5f));
        s.Felt(back, rim, 26);
        foreach (var ear in outlines.Ears) s.Fill(Join(ear), rim.Lit(.45f), 1, 1.5f);
        s.Shadow(front, 2, 6, 4, .34f);
        s.Felt(front, ground, 16);
        s.Line(Join(outlines.Stitch), thread, 3.4f, dash: [11, 9]);
    }

    public void Letter(Sketch s, int index, SKColor colour)
    {
        var shape = Join(outlines.Faces[index]);
        s.Shadow(shape, 3, 7, 3.5f, .36f);
        s.Felt(shape, colour, 20);
    }

    static SKPath Join(string[] pieces)
    {
        var path = ((Outline)string.Concat(pieces)).Path;
        // Holes of letters run the other way or the same way, so the rule must not ask.
        path.FillType = SKPathFillType.EvenOdd;
        return path;
    }

    static Dictionary<string, Outlines> Load()
    {
        using var file = typeof(FeltLogo).Assembly.GetManifestResourceStream("Title/letters.json") ?? throw new FileNotFoundException("Title/letters.json");
        return JsonSerializer.Deserialize<Dictionary<string, Outlines>>(file, new JsonSerializerOptions(JsonSerializerDefaults.Web))!;
    }
}
