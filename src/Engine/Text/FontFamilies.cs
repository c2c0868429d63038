namespace Hidamari.Engine.Text;

/// <summary>The lettering of the interface. The files lie beside the program.</summary>
public static class FontFamilies
{
    // Has every kanji that the round main font lacks.
    static readonly FontFace rareKanji = File("ZenMaruGothic_700Bold");

    public static readonly FontFamily Black = new(File("MPLUSRounded1c_900Black"), [rareKanji]);
    public static readonly FontFamily ExtraBold = new(File("MPLUSRounded1c_800ExtraBold"), [rareKanji], Black);
    public static readonly FontFamily Bold = new(File("MPLUSRounded1c_700Bold"), [rareKanji], Black);

    static FontFace File(string name) => new(Path.Combine(AppContext.BaseDirectory, "Fonts", name + ".ttf"));
}
