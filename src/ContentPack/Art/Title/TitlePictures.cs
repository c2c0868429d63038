/*
 * Lists the pictures of the title and loading screens, pairing a sprite name with the code that
 * paints it. World and Soft take a layer, whose rectangle selects a part of a larger coordinate
 * space, and go to the title atlas; Sprite and Tip have sizes of their own and go to the loading
 * atlas. The drawing sits in functions handed to Picture, so reading the list paints nothing by
 * itself. Scenery comes from Morning and ShopFront, lettering from FeltLogo, and the small logo
 * and loading pieces from the methods below.
 */
using Hidamari.Client.Ui.Kit;
using Hidamari.ContentPack.Art.Room;
using Hidamari.ContentPack.Art.Scenes;
using static Hidamari.ContentPack.Art.Felt.Tubes;

namespace Hidamari.ContentPack.Art.Title;

/// <summary>Title screen and loading screen.</summary>
public sealed class TitlePictures : IPictures
{
    /// <summary>
    /// Letters 0 to 3 of the title are red, those from 4 on brown.
    /// </summary>
    static readonly SKColor Red = Hex("#ee8b77"), Brown = Hex("#a9694c");

    /// <summary>
    /// Each read builds new Picture objects. The place of a sprite in TitleSprites.Letters is also
    /// the index of its outline in FeltLogo, so both need the same order, and a sprite beyond the
    /// last outline would fail when painted.
    /// </summary>
    public IEnumerable<Picture> Pictures =>
    [
        Soft(TitleSprites.Sky, .5f, Morning.Sky), World(TitleSprites.Sun, Morning.Sun),
        World(TitleSprites.CloudRight, s => Morning.Cloud(s, 930, 150, .95f)), World(TitleSprites.CloudLeft, s => Morning.Cloud(s, 66, 560, .92f)),
        World(TitleSprites.CloudLow, s => Morning.Cloud(s, 1010, 610, .8f)), World(TitleSprites.CloudHigh, s => Morning.Cloud(s, 560, 74, .5f)),
        World(TitleSprites.Hills, Morning.Hills), World(TitleSprites.Paving, Morning.Paving), World(TitleSprites.Shop, ShopFront.Front),
        World(TitleSprites.Curtain, ShopFront.Curtain),
        World(TitleSprites.Roof, ShopFront.Roof), World(TitleSprites.LanternLeft, s => Lamps.Lantern(s, 350, 842, .62f, cord: 50)),
        World(TitleSprites.LanternRight, s => Lamps.Lantern(s, 730, 842, .62f, cord: 50)),
        World(TitleSprites.Grass, Morning.Grass), World(TitleSprites.Porch, ShopFront.Porch),
        World(TitleSprites.PlantLeft, s => Greenery.PottedPlant(s, 66, 1240, 1, Hex("#e8a58f"), seed: 4)),
        World(TitleSprites.PlantRight, s => Greenery.PottedPlant(s, 1016, 1240, 1, Palette.SkyCloth, seed: 9)),
        Soft(TitleSprites.Light, .25f, Morning.Light),
        World(TitleSprites.Plate, s => FeltLogo.Title.Plate(s, Palette.CoralCloth, Hex("#fffaf0"), Hex("#e9b9a0"))), World(TitleSprites.Bowl, LogoBowl),
        World(TitleSprites.Steam, LogoSteam), World(TitleSprites.Ribbon, LogoRibbon),
        .. TitleSprites.Letters.Select((letter, i) => World(letter, s => FeltLogo.Title.Letter(s, i, i < 4 ? Red : Brown))),
        Sprite(TitleSprites.LoadingGround, 360, 360, LoadingGround), Sprite(TitleSprites.LoadingDisc, 680, 680, LoadingDisc),
        Sprite(TitleSprites.SpeedLine, 240, 14, s => s.Fill(Box(0, 0, 240, 14, 7), Ink.Across((0, Hex("#fffaf0").WithAlpha(0)), (1, "#fffaf0")))),
        Sprite(TitleSprites.Dust, 84, 56, s => Morning.Cloud(s, 42, 28, .3f, Hex("#fff3df"))),
        Tip(TitleSprites.TipHall, Moments.Noon, 20.5f, 50, .82f), Tip(TitleSprites.TipNight, Moments.Night, 12, 35, .66f),
        Tip(TitleSprites.TipDecorations, Moments.Decorated, 18, 46, .6f), Tip(TitleSprites.TipKitchen, Moments.Noon, 36, 61, .8f)
    ];

    /// <summary>
    /// Passing the layer's X and Y lets the painters use common coordinates, but whatever lies
    /// outside its rectangle is lost, so a shape that grows needs a larger layer. World pictures
    /// are also graded, unlike those of the other helpers.
    /// </summary>
    static Picture World(Layer layer, Action<Sketch> draw) =>
        new(layer.Sprite, () => Sketch.Fine(layer.X, layer.Y, layer.Width, layer.Height, 1, draw).Graded()) { Atlas = TitleSprites.Atlas };

    /// <summary>Nothing but soft light: a small picture shows it as well.</summary>
    static Picture Soft(Layer layer, float scale, Action<Sketch> draw) =>
        new(layer.Sprite, () => Sketch.Picture(layer.X, layer.Y, layer.Width, layer.Height, scale, draw)) { Atlas = TitleSprites.Atlas, PixelsPerUnit = scale };

    /// <summary>
    /// Here the origin is the sprite's own corner, so painters must stay within width and height;
    /// the dust cloud at size .3 spans about x 5 to 80 of its 84.
    /// </summary>
    static Picture Sprite(string name, float width, float height, Action<Sketch> draw) =>
        new(name, () => Sketch.Picture(0, 0, width, height, 1, draw)) { Atlas = TitleSprites.LoadingAtlas };

    /// <summary>A look at the cat that stands in a cell of the house, or at what is there.</summary>
    static Picture Tip(string name, HouseView view, float cx, float cy, float scale) =>
        new(name, () => view.Picture(360, 360, Floors.Point(cx, cy) - new Vector2(0, 112), scale)) { Atlas = TitleSprites.LoadingAtlas };

    /// <summary>
    /// Bowl, steam and ribbon are placed around the logo's own origin, hence the negative numbers;
    /// they don't use the scene's coordinates.
    /// </summary>
    static void LogoBowl(Sketch s)
    {
        Blocks.SoftShadow(s, -238, 182, 76, 14, .34f);
        s.At(-244, 104, () => Tableware.Bowl(s, 96, Hex("#7fa6d0")));
    }

    static void LogoSteam(Sketch s)
    {
        // Three wisps 42 apart, each swaying about 7 to either side as it rises from y 52 to 4,
        // above the bowl placed at 104.
        var steam = Union([.. new[] { -42, 0, 42 }.Select(a => Tube([V(-248 + a, 52), V(-239 + a, 36), V(-253 + a, 20), V(-244 + a, 4)], [5, 7.5f, 7.5f, 4]))]);
        s.Shadow(steam, 2, 4, 2.5f, .22f);
        s.Felt(steam, Hex("#f3c467"), 10);
    }

    static void LogoRibbon(Sketch s)
    {
        // A radius of 32 is half the height, so the ends are round. The ribbon's middle is x 0, y
        // 254, where the words are put; the stitching keeps 10 from the edge on all sides.
        var shape = Box(-235, 222, 470, 64, 32);
        s.Shadow(shape, 3, 10, 7, .34f);
        s.Fill(Moved(shape, 0, 5), "#c98327");
        s.Felt(shape, Hex("#f3c467"), 18);
        s.Line(Box(-225, 232, 450, 44, 22), "#fff3cf", 2.6f, dash: [9, 7]);
        s.Fill(Moved(Lettering.Word("HIDAMARI DINER", 33, 4), 0, 254), "#7a4630");
    }

    static void LoadingGround(Sketch s)
    {
        s.Fill(Box(0, 0, 360, 360), "#f6e7cf");
        // The pattern repeats after two paws of 180, which is the picture's 360, so copies join
        // without a seam; starting at -1 adds the paws cut by the edges. Abs is needed because -1
        // % 2 is -1 in C#, which would turn the paws with an odd negative sum the wrong way.
        for (var j = -1; j < 3; j++)
            for (var i = -1; i < 3; i++)
                Signs.Paw(s, i * 180 + Math.Abs(j % 2) * 90 + 45, 60 + j * 180, 2.5f, "#e7cfab", Math.Abs((i + j) % 2) > 0 ? -18 : 16, .34f);
    }

    static void LoadingDisc(Sketch s) => s.At(340, 340, () =>
    {
        // With the origin moved to the middle, a glow of radius 340 just fills the 680 px picture,
        // and 28 px of it show around the disc.
        s.Fill(Circle(0, 0, 340), Ink.Glow("#fff6dc", 1));
        s.Fill(Circle(0, 0, 312), Ink.Down((0, "#ffe3a2"), (1, "#fbcf86")));
        s.Line(Circle(0, 0, 288), "#fff3d2", 5, dash: [16, 13]);
    });
}
