/*
 * Writes the drawings of the content to PNG files, a contact sheet for each class that implements
 * IPictures and one more sheet for movements. The families are found by reflection in the assembly
 * of ContactSheet, so a new one appears without being registered here.
 */
using Hidamari.ContentPack.Art;
using Hidamari.ContentPack.Art.Cats;
using Hidamari.ContentPack.Recipes;
using Hidamari.Engine.Text;
using SkiaSharp;

namespace Hidamari.Desktop.Gallery;

/// <summary>Lays out all drawings of the content, one sheet for each family.</summary>
static class ArtSheets
{
    public static void Draw(string folder, string? wanted)
    {
        // Activator passes no arguments, so a family must be a concrete class with a public
        // parameterless constructor. Sorting by ordinal keeps the order the same under any
        // culture.
        foreach (var family in typeof(ContactSheet).Assembly.GetTypes().Where(type => type.IsClass && type.IsAssignableTo(typeof(IPictures))).OrderBy(type => type.Name, StringComparer.Ordinal))
        {
            if (wanted != null && !family.Name.Contains(wanted, StringComparison.OrdinalIgnoreCase)) continue;
            using var sheet = ContactSheet.Draw(((IPictures)Activator.CreateInstance(family)!).Pictures, captions: FontFamilies.Bold.Main.Typeface);
            Save(sheet, folder, family.Name);
        }
        // Movements are no family of the loop, so the filter is applied again: "move" draws them,
        // "cat" does not.
        if (wanted != null && !"Movements".Contains(wanted, StringComparison.OrdinalIgnoreCase)) return;
        using var movements = MotionSheet.Draw(Cast.All.Figures[0], "SW", FontFamilies.Bold.Main.Typeface);
        Save(movements, folder, "Movements");
    }

    static void Save(SKBitmap sheet, string folder, string name)
    {
        using var png = sheet.Encode(SKEncodedImageFormat.Png, 90);
        var path = Path.Combine(folder, $"art-{name}.png");
        Directory.CreateDirectory(folder);
        File.WriteAllBytes(path, png.ToArray());
        Console.WriteLine(path);
    }
}
