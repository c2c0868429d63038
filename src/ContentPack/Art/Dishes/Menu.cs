/*
 * Links each dish number to an action that draws the dish round the origin. DishPictures turns the
 * entries into pictures and puts the number in their names. Noodle dishes go through Bowl, which
 * lays noodles and then the foods in the order listed, so a later food covers an earlier one. The
 * numbers 21 to 27 point straight at SideDishes, which brings its own crockery.
 */
using Hidamari.ContentPack.Art.Furniture;

namespace Hidamari.ContentPack.Art.Dishes;

/// <summary>How each dish of the menu looks. A bowl of radius 40 round the origin, the rim a little above it.</summary>
static class Menu
{
    /// <summary>
    /// The radii are those that Tableware.Bowl hands to its food callback. A method with further
    /// parameters, even optional ones such as the count of Leeks, does not convert to this type and
    /// needs a lambda.
    /// </summary>
    delegate void Food(Sketch s, float r, float ry);

    /// <summary>
    /// A key is part of a picture's name, so renumbering a dish renames its image. Entries are set
    /// through the indexer: a repeated number silently replaces the earlier dish instead of
    /// throwing.
    /// </summary>
    public static readonly IReadOnlyDictionary<int, Action<Sketch>> Dishes = new Dictionary<int, Action<Sketch>>
    {
        [1] = s => Bowl(s, "#d9705f", "#e9b067", Egg(), Pork(), FishCake(), Tableware.SpringOnion),
        [2] = s => Bowl(s, "#7fa6c8", "#f0dca6", Tableware.Seaweed, Shrimps, Tableware.SpringOnion),
        [3] = s => Bowl(s, "#e6a94e", "#e39a55", Egg(), Tableware.Corn, Tableware.Butter, Tableware.SpringOnion),
        [4] = s => Bowl(s, "#7f9f86", "#eac27e", (a, r, ry) => Toppings.Leeks(a, r, ry), Egg(.06f, -.04f)),
        [5] = s => Bowl(s, "#5f87a6", "#e3c894", Toppings.Sheets, FishCake(-.4f, -.1f), FishCake(-.16f, .3f), Tableware.SpringOnion),
        [6] = s => Bowl(s, "#8a5a5c", "#e0714c", Toppings.Mince, Egg(-.5f, .12f)),
        [7] = s => Bowl(s, "#b98a5c", "#efd09a", Toppings.Mushrooms, Tableware.Butter, Egg(.42f, -.2f), Tableware.SpringOnion),
        [8] = s => Bowl(s, "#f0e3cf", "#f8ead0", Toppings.Chicken, Egg(.4f, .05f), Tableware.SpringOnion),
        [9] = s => Bowl(s, "#c9646a", "#eab877", Toppings.Omelette),
        [10] = s => Bowl(s, "#9d8ec9", "#f3dcae", Toppings.Wontons, Tableware.SpringOnion),
        [11] = s => Bowl(s, "#5d5a78", "#d99a5f", Toppings.PorkBelly, Egg(.38f, -.12f), Tableware.SpringOnion),
        [12] = s => Bowl(s, "#3f6f8f", "#e3b87c", Toppings.Flakes, Egg(.42f, -.16f), FishCake(.2f, .38f)),
        [13] = s => Bowl(s, "#e8a23c", "#ecb468", Tableware.Seaweed, Egg(.42f, .18f), Pork(-.42f, -.22f), (a, r, ry) => Tableware.Shrimp(a, r, ry, -.1f, .22f),
            FishCake(-.02f, -.34f), (a, r, ry) => Toppings.Signs(a, r * .8f, ry * .7f, Motif.Stars, "#f6a94e"), Tableware.SpringOnion),
        [21] = SideDishes.Egg, [22] = SideDishes.Gyoza, [23] = SideDishes.RiceBalls, [24] = SideDishes.AlmondJelly, [25] = SideDishes.SesameBalls,
        [26] = SideDishes.MatchaPudding, [27] = SideDishes.StrawberryCakes,
        [41] = s => Bowl(s, "#d9574c", "#f0b06a", (a, r, ry) => Toppings.Signs(a, r, ry, Motif.Waves, "#ee8f5f"), Lanterns, Egg(.4f, -.16f), Tableware.SpringOnion),
        [42] = s => Bowl(s, "#f0b3b4", "#f6dfc4", (a, r, ry) => Toppings.Signs(a, r, ry, Motif.Blossoms, "#f49aa4"), Egg(.4f, -.16f), Tableware.SpringOnion),
        [43] = s => Bowl(s, "#6a74b8", "#e9cf96", (a, r, ry) => Toppings.Signs(a, r, ry, Motif.Stars, "#f6a03f"), Egg(.4f, -.16f), Tableware.SpringOnion),
        [44] = s => Bowl(s, "#a9c3e3", "#f7f0e4", Snow, (a, r, ry) => Toppings.Signs(a, r, ry, Motif.Snow, "#8fb3dd"), Egg(.42f, -.16f))
    };

    /// <summary>
    /// Noodles must come first, or they would bury the toppings. With no foods given, the bowl
    /// holds just noodles and soup.
    /// </summary>
    static void Bowl(Sketch s, string china, string soup, params Food[] foods) =>
        s.At(0, -12, () => Tableware.Bowl(s, 40, Hex(china), Hex(soup), tilt: .55f, food: (r, ry) =>
    {
        Tableware.Noodles(s, r, ry);
        foreach (var food in foods) food(s, r, ry);
    }));

    /// <summary>
    /// Fixes a place now and returns a food that is drawn once Bowl knows the radii, which is why
    /// the table calls Egg() with brackets but names Tableware.Corn without. The defaults keep egg,
    /// pork and fish cake apart; dishes pass other places where something else lies there.
    /// </summary>
    static Food Egg(float x = .36f, float y = -.16f) => (s, r, ry) => Tableware.Egg(s, r, ry, x, y);
    static Food Pork(float x = -.3f, float y = -.2f) => (s, r, ry) => Tableware.Pork(s, r, ry, x, y);
    static Food FishCake(float x = .02f, float y = .36f) => (s, r, ry) => Tableware.FishCake(s, r, ry, x, y);

    static void Shrimps(Sketch s, float r, float ry)
    {
        Tableware.Shrimp(s, r, ry, -.36f, -.12f);
        Tableware.Shrimp(s, r, ry, -.08f, .2f);
    }

    static void Lanterns(Sketch s, float r, float ry)
    {
        // Places follow the soup's radii, but the size of .24 is fixed.
        foreach (var (x, y) in new[] { (-.42f, -.1f), (-.1f, .24f) }) s.At(r * x, ry * y, .24f, () => Lamps.Lantern(s, 0, 0, 1, Hex("#f0846f"), 0, false, 0));
    }

    /// <summary>
    /// A mound left of the middle, from -.56 to .32 of r. Dish 44 lists it before the signs so that
    /// they lie on top.
    /// </summary>
    static void Snow(Sketch s, float r, float ry) => s.Felt(Forms.Oval(-r * .12f, -ry * .05f, r * .44f, ry * .42f), Hex("#fbfcff"), 10);
}
