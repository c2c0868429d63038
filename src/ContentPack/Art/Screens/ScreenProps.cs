/*
 * Gathers the screen props, with one named picture for each. Every entry ends in One, which makes
 * the canvas from a rectangle round the drawing's origin and turns that origin into the pivot, so
 * screens can place a prop by its foot or middle. Capsule and Present fit shared drawings to this
 * scheme; the other entries pass a painter directly. Paws and the carrier go through One too, then
 * swap the prop atlas for Sprites.Atlas and keep their pivot.
 */
using Hidamari.Client.Ui.Kit;
using Hidamari.ContentPack.Art.Brushing;
using Hidamari.ContentPack.Art.Cats;
using Hidamari.ContentPack.Art.Decorating;
using Hidamari.ContentPack.Art.Interface;

namespace Hidamari.ContentPack.Art.Screens;

/// <summary>The atlas of things that stand on screens beside the controls.</summary>
public sealed class ScreenProps : IPictures
{
    /// <summary>
    /// The four numbers are left, top, right and bottom, not a size, and must leave room for
    /// shadows too. Coin towers move their top up with the number of coins. Capsules are named from
    /// 1 although the shells are indexed from 0. For fur tufts the number in the name is also the
    /// random seed, so the three differ but come out the same each time. TimerFill has the radius
    /// 78 and width 16 of the ring in Papers.Timer and so covers it exactly.
    /// </summary>
    public IEnumerable<Picture> Pictures =>
    [
        One(PropSprites.Hand, new(-70, -20, 190, 240), Papers.Hand),
        One(PropSprites.GiftBox, new(-215, -195, 215, 30), Presents.Box),
        One(PropSprites.GiftSky, new(-90, -150, 90, 24), s => Present(s, 1.35f, Palette.SkyCloth, Hex("#fff1dc"))),
        One(PropSprites.GiftSage, new(-100, -165, 100, 26), s => Present(s, 1.5f, Palette.SageCloth, Palette.CoralCloth)),
        One(PropSprites.PhoneTeal, new(-160, -480, 200, 40), s => Presents.Phone(s, Hex("#8ccabd"), false)),
        One(PropSprites.PhoneSky, new(-160, -480, 200, 40), s => Presents.Phone(s, Hex("#9db9e4"), true)),
        One(PropSprites.Vase, new(-90, -240, 90, 24), s => Ornaments.BlossomVase(s, Palette.SageCloth, Hex("#f2a9a6"))),
        One(PropSprites.Stamper, new(-100, -180, 110, 34), Presents.Stamper),
        One(PropSprites.Podium, new(-500, -260, 520, 40), Presents.Podium),
        One(PropSprites.Trophy, new(-100, -180, 100, 30), Prizes.Trophy), One(PropSprites.GemHeap, new(-140, -210, 140, 40), Prizes.Gems),
        .. new[] { 2, 3, 5 }.Select(coins => One(PropSprites.CoinTower(coins), new(-160, -60 - coins * PropSprites.CoinHeight, 180, 50), s => Prizes.CoinTower(s, coins))),
        .. Marks.CapsuleShells.Select((shell, i) => Capsule(PropSprites.Capsule(i + 1), shell)), Capsule(PropSprites.CapsuleCoral, "#ee9a8c"),
        One(PropSprites.PouchBack, new(-370, -440, 370, 60), Pouches.Back), One(PropSprites.PouchFront, new(-270, -330, 270, 30), Pouches.Front),
        One(PropSprites.Cushion, new(-400, -230, 420, 260), s => s.At(0, 0, 2, () => Cushions.OnFloor(s, 166, Hex("#f0b3a4")))),
        One(PropSprites.Strap, new(-110, 0, 110, 270), Papers.Strap), One(PropSprites.StrapClip, new(-70, -26, 70, 18), Papers.StrapClip),
        One(PropSprites.Print, new(-450, -390, 450, 380), Papers.Print),
        One(PropSprites.Handbook, new(-215, -24, 215, 206), Papers.Handbook),
        One(PropSprites.Mat, new(-410, -120, 410, 150), Wardrobe.Mat), One(PropSprites.Closet, new(-228, -228, 228, 228), Wardrobe.Closet),
        One(PropSprites.Timer, new(-120, -120, 120, 130), Papers.Timer),
        One(PropSprites.TimerFill, new(-88, -88, 88, 88), s => s.Line(Circle(0, 0, 78), Ink.Down((0, "#f9b08a"), (1, "#f0846f")), 16)),
        One(PropSprites.SkyWheel, new(-480, -470, 480, 500), SkyWheel.Draw), One(PropSprites.Sun, new(-170, -170, 170, 170), SkyWheel.Sun),
        One(PropSprites.Moon, new(-120, -120, 120, 120), SkyWheel.Moon),
        One(PropSprites.Cloud, new(-120, -76, 120, 66), SkyWheel.Cloud), One(PropSprites.Hill, new(-432, -120, 432, 432), SkyWheel.Hill),
        .. Enumerable.Range(1, 3).Select(i => One(PropSprites.FurTuft(i), new(-44, -40, 44, 44), s => Papers.FurTuft(s, i))),
        // The crew also looks over the first questions, before anything is downloaded.
        .. Cast.All.Crew.Select(cat => One(PropSprites.Paw(cat.ItemId), new(-38, -32, 42, 40), s => Papers.Paw(s, Cast.All.FurOf(cat.Everyday))) with { Atlas = Sprites.Atlas }),
        One(PropSprites.Carrier, new(-100, -200, 110, 30), Presents.Carrier) with { Atlas = Sprites.Atlas }
    ];

    /// <param name="area">What the drawing takes round its origin, which becomes the pivot.</param>
    static Picture One(string name, SKRect area, Action<Sketch> draw)
    {
        // The pivot is a share of the canvas, counted from the left and from the bottom, while
        // drawings count y downwards. For the hand, -70 to 190 and -20 to 240, it is 70 / 260 =
        // .27 and 240 / 260 = .92, which is the finger tip near the upper left. An area without
        // width or height would divide by zero.
        return new(name, () => Sketch.Fine(area.Left, area.Top, area.Width, area.Height, 1, draw).Graded())
        {
            Atlas = PropSprites.Atlas, Pivot = new(-area.Left / area.Width, area.Bottom / area.Height)
        };
    }

    static Picture Capsule(string name, string shell) => One(name, new(-112, -112, 112, 124), s =>
    {
        // The shadow is 4 smaller than the capsule and lies 10 lower, so it shows only below. The
        // area above is fixed at 112 to each side, with 124 downwards for this shadow; a larger
        // CapsuleRadius needs a larger area.
        s.Shadow(Circle(0, 0, PropSprites.CapsuleRadius - 4), 0, 10, 8, .25f);
        Marks.Capsule(s, PropSprites.CapsuleRadius, Hex(shell), () => Marks.Star(s, 0, -28, 42));
    });

    static void Present(Sketch s, float size, SKColor paper, SKColor ribbon)
    {
        Blocks.SoftShadow(s, 8, -6, 74, 14, .3f, 7);
        // The lift grows with the scale, so the foot stays near the origin: 67.5 for size 1.35 and
        // 75 for 1.5. The shadow keeps one size for both.
        s.At(0, -50 * size, size, () => LargeIcons.Gift(s, paper, ribbon));
    }
}
