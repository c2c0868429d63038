/*
 * Paints the rewards of the best diners: stacked coins, a cup and a heap of gems. CoinTower builds
 * on Coin and on PropSprites.CoinHeight, the same step ScreenProps uses to size the picture, so
 * tower and canvas grow together.
 */
using Hidamari.Client.Ui.Kit;
using Hidamari.ContentPack.Art.Icons;
using Hidamari.ContentPack.Art.Interface;

namespace Hidamari.ContentPack.Art.Screens;

/// <summary>What the best diners stand on and win. The foot is the origin.</summary>
static class Prizes
{
    /// <summary>No two coins lie exactly on each other.</summary>
    static readonly float[] shifts = [0, 7, -6, 4, -3];

    /// <summary>
    /// Takes 1 to 5 coins. Each needs an entry in shifts, so a sixth would run past the array, and
    /// 0 fails at shifts[coins - 1].
    /// </summary>
    public static void CoinTower(Sketch s, int coins)
    {
        Blocks.SoftShadow(s, 18, 2, 150, 26, .38f, 9);
        // Goes from the bottom up, so every coin covers the face of the one below and leaves its
        // rim visible.
        for (var i = 0; i < coins; i++) s.At(shifts[i], -i * PropSprites.CoinHeight, () => Coin(s));
        // Squeezed to .4 of its height, the paw seems to lie flat on the top coin.
        s.At(shifts[coins - 1], -coins * PropSprites.CoinHeight, () => s.Through(SKMatrix.CreateScale(1, .4f), () => Signs.Paw(s, 0, 2, 3.6f, "#fff6d8")));
    }

    static void Coin(Sketch s)
    {
        s.Fill("M-128 -44V-4A128 40 0 0 0 128 -4V-44Z", Ink.Across((0, "#ffdf8c"), (.3f, "#f6b941"), (.75f, "#e09a34"), (1, "#c07a2c")));
        // From 12 to 168 degrees the sine is positive, which is the lower, visible half of the
        // rim; that gives 14 ridges.
        for (var a = 12; a < 170; a += 12) s.Line($"M{128 * Cos(a)} {-38 + 40 * Sin(a)}v30", "#b9762a", 4, .34f);
        s.Fill(Oval(0, -44, 128, 40), Ink.Along(default, new(1, .6f), (0, "#fff0b4"), (1, "#f6c04c")));
        s.Fill(Oval(0, -43, 102, 30), Ink.Along(default, new(1, .6f), (0, "#f4b646"), (1, "#ffd873")));
    }

    public static void Trophy(Sketch s)
    {
        Blocks.SoftShadow(s, 6, -2, 80, 14, .34f, 7);
        s.At(0, -80, 1.6f, () => LargeIcons.Cup(s));
    }

    public static void Gems(Sketch s) => s.At(0, -84, 1.3f, () => Valuables.All["101000003"](s));
}
