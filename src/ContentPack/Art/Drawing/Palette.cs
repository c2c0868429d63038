namespace Hidamari.ContentPack.Art.Drawing;

/// <summary>The colours of the game; everything else is mixed from them.</summary>
public static class Palette
{
    public static readonly SKColor
        // Lettering and paper
        Lettering = Hex("#5b3a36"), PaleLettering = Hex("#9a7a70"), Paper = Hex("#fffcf5"), Row = Hex("#faf1e2"), Rule = Hex("#efe2d2"),
        // Accents of the interface
        Coral = Hex("#f0846f"), Teal = Hex("#5fb0a4"), Mustard = Hex("#f2b84b"), Sky = Hex("#7ea6dc"), Lavender = Hex("#a995d8"), Red = Hex("#ec5a55"),
        // Wood, from light to dark
        Oak = Hex("#d7a067"), Chestnut = Hex("#ad6d45"), Walnut = Hex("#80503a"),
        Mahogany = Mix(Hex("#ad6d45"), Hex("#7a4230"), .52f), TableTop = Mix(Hex("#d7a067"), Hex("#b26c45"), .42f),
        // Cloth, paler than the accents since light adds colour
        CoralCloth = Hex("#e8907f"), MustardCloth = Hex("#ecc272"), SkyCloth = Hex("#9db4d6"), SageCloth = Hex("#a9c2ac");

    /// <summary>None, then one to three stars.</summary>
    public static readonly SKColor[] Rarity = [Hex("#efe2d2"), Hex("#a9c2ac"), Hex("#9db4d6"), Hex("#ecc272")];
}
