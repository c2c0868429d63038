/*
 * Paints an icon and a front for each exchange shop, and a closed front, a ticket pack and the gem
 * besides. The shops table drives it: Id goes into the paths, Sign into the icon, Awning and Goods
 * into the front. Small, Wear and Toy turn item numbers into painters, so the goods on the shelf
 * are the same drawings used for the items themselves.
 */
using Hidamari.ContentPack.Art.Decorating;
using Hidamari.ContentPack.Art.Icons;
using Hidamari.ContentPack.Art.Interface;
using Hidamari.ContentPack.Art.Room;

namespace Hidamari.ContentPack.Art.Shops;

/// <summary>Signs and fronts of the exchange shops, and the price in gems.</summary>
public sealed class ShopPictures : IPictures
{
    /// <param name="Goods">On the shelf: two at each side of the keeper, who stands in the middle.</param>
    sealed record Shop(int Id, SKColor Awning, Action<Sketch> Sign, Action<Sketch>[] Goods);

    /// <summary>
    /// The first shop also lends its awning to the closed front, so putting another one first
    /// changes that picture.
    /// </summary>
    static readonly Shop[] shops =
    [
        new(1, Hex("#b5a3de"), s => s.At(0, 4, 2.1f, () => SmallIcons.Hanger(s)), [Wear(103010004), Wear(103050001), Wear(103020003), Wear(103040005)]),
        new(2, Hex("#8cc4ba"), Small("104000001"), [Small("104000001"), Small("104000002"), Small("104000003"), Small("104000004")]),
        new(3, Hex("#ecc272"), Small("108000001"), [Small("105000001"), Small("108000001"), Small("105000005"), Small("101000002")]),
        new(4, Hex("#ee9a8c"), Toy(1083), [Toy(4052), Toy(1101), Toy(1102), Toy(1082)]),
        new(10, Hex("#9db4d6"), s => Marks.GachaPoint(s, 88), [Toy(1103), s => Marks.Capsule(s, 74, Hex("#ee9a8c")), s => Marks.Capsule(s, 74, Hex("#f0c375")), Toy(4053)]),
        new(101, Hex("#e98a78"), s => s.At(0, 0, 1, () => Lamps.Lantern(s, 0, 0, 1.5f, null, 0, glow: 0)), [Toy(1104), Small("115000002"), Small("109000001"), Toy(1094)])
    ];

    /// <summary>
    /// PixelsPerUnit repeats the scale each icon is painted at, so resolution and size stay
    /// independent: the shop icon has 220 x .6 = 132 pixels and still measures 220 units. Change
    /// both together.
    /// </summary>
    public IEnumerable<Picture> Pictures =>
    [
        .. shops.SelectMany(shop => new Picture[]
        {
            new($"Images/Shop/shop_icon_{shop.Id}", () => Sketch.Fine(-110, -110, 220, 220, .6f, shop.Sign)) { PixelsPerUnit = .6f },
            new($"Images/Shop/shop_bg_{shop.Id}", () => Sketch.Scene(0, 0, 1080, 640, 1, s => Front(s, shop)).Graded())
        }),
        new("Images/Shop/shop_bg_closed", () => Sketch.Scene(0, 0, 1080, 640, 1, s => Front(s, shops[0] with { Goods = [] })).Graded()),
        // The one offer that holds several things, see ExchangeShops.
        new("Images/Shop/item_pack_icon_4001", () => Sketch.Fine(-110, -110, 220, 220, 1.5f, s => s.At(0, 4, .78f, () => TicketPack(s)))) { PixelsPerUnit = 1.5f },
        new("Images/Shop/consume_icon_gem", () => Sketch.Fine(-34, -34, 68, 68, 2, s => Marks.Gem(s, 0, 0, 32))) { PixelsPerUnit = 2 }
    ];

    static void TicketPack(Sketch s)
    {
        // The upright ticket comes last and lies over the two leaning ones; the pouch then covers
        // the lower ends of all three.
        foreach (var (ticket, x, turn) in new[] { ("105000003", 34, 20), ("105000002", -32, -22), ("105000002", 0, -2) })
            s.At(x, -34, .74f, () => Valuables.All[ticket](s), turn - 60);
        s.At(0, 34, 1.25f, () => LargeIcons.Pouch(s));
    }

    /// <summary>
    /// Looks the item up at once, while shops is being built, whereas Wear and Toy search only when
    /// they paint.
    /// </summary>
    static Action<Sketch> Small(string item) => Valuables.All[item];

    /// <summary>
    /// First throws if no costume has this number, and that shows only when the picture is painted.
    /// </summary>
    static Action<Sketch> Wear(int costume) => s => Laid(s, Fitted.Draw(260, 220, .84f, Costumes.All.First(c => c.Id == costume).Draw));

    /// <summary>
    /// The last digit is split off as a second argument: 4052 becomes 405 and 2.
    /// </summary>
    static Action<Sketch> Toy(int decoration) => s => Laid(s, Fitted.Draw(Arrangement.Reach, 220, .84f, t => Arrangement.Draw(t, decoration / 10, decoration % 10)));

    /// <summary>A drawing of any size, fitted into a frame 220 wide.</summary>
    static void Laid(Sketch s, Painting picture) =>
        s.Show(picture, SKRect.Create(-110, -110, 220, 220), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));

    /// <summary>Wall, shelf with goods, striped awning. The sheet with the list covers everything from 560 on.</summary>
    public static void Front(Sketch s, int id) => Front(s, shops.First(shop => shop.Id == id));

    /// <summary>
    /// Paints from back to front: room, glow, shelf, goods, awning. The public overload finds the
    /// shop by number and throws for an unknown one.
    /// </summary>
    static void Front(Sketch s, Shop shop)
    {
        FrontRoom.Draw(s, 900, 960);
        s.Fill(Oval(540, 420, 560, 330), Ink.Glow("#fff0bc", .9f));
        s.Fill(Box(40, 520, 1000, 20), Plum, .25f, 7);
        s.Fill(Box(30, 494, 1020, 26, 10), Ink.Down((0, Palette.Oak.Lit(.3f)), (1, Palette.Oak.Shaded(.25f))));
        // Zip stops at the shorter list: without goods the shelf stays empty, and a fifth would be
        // left out. The places mirror each other round 540 and leave the middle free for the
        // keeper. At .68 a drawing 220 high reaches to about 501, just onto the shelf that starts
        // at 494.
        foreach (var (x, draw) in new[] { 108, 262, 818, 972 }.Zip(shop.Goods)) s.At(x, 426, .68f, () => draw(s));
        const int stripes = 10;
        const float width = 112;
        var awning = Enumerable.Range(0, stripes).Select(i =>
        {
            // Ten stripes of 112 run from -20 to 1100 and so pass both edges of the 1080 wide
            // picture. Each is straight down to 210 - 56 = 154 and ends in a half circle that
            // touches 210.
            float left = -20 + i * width, half = width / 2;
            return (((Outline)$"M{left} -90H{left + width}V{210 - half}A{half} {half} 0 0 1 {left} {210 - half}Z").Path, i % 2 == 0 ? shop.Awning : Hex("#fbf0dc"));
        }).ToArray();
        // One shadow for the joined outline, painted first; separate ones would darken the
        // neighbouring stripes.
        s.Shadow(Felt.Shape.Union([.. awning.Select(a => a.Item1)]), 8, 20, 12, .34f);
        s.Felt(34, awning);
    }
}
