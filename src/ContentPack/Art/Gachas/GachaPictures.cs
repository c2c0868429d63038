/*
 * Supplies the pictures for the gacha screens: a background, a machine and a name ribbon for each
 * group, point icons for some, the main banner and the drifting particles. One table of groups
 * holds what differs between draws, and Of turns a row into its pictures. Each picture pairs a
 * path with a function that paints it, so listing them here paints nothing yet. The path is built
 * from the group's id or the particle's name, so changing either moves the picture.
 */
using Hidamari.ContentPack.Art.Events;
using Hidamari.ContentPack.Art.Furniture;
using Hidamari.ContentPack.Art.Icons;
using Hidamari.ContentPack.Art.Interface;
using Hidamari.ContentPack.Art.Room;
using Hidamari.ContentPack.Art.Scenes;
using Hidamari.ContentPack.Art.Title;

namespace Hidamari.ContentPack.Art.Gachas;

/// <summary>What each kind of draw shows: its room, its machine, its name, its points.</summary>
public sealed class GachaPictures : IPictures
{
    /// <param name="Festival">Number of the festival it belongs to, or 0.</param>
    sealed record Group(int Id, string Name, string English, string Light, SKColor Fur, SKColor Hoops, SKColor Point, int Festival, int[] Inside);

    /// <summary>
    /// The last digit is the variant, the rest the place: 11042 is variant 2 of place 1104. There
    /// are thirteen ids, as many as the globe has capsules, so the everyday machine shows each of
    /// them once.
    /// </summary>
    static readonly int[] Everyday = [1083, 1082, 1103, 1102, 1101, 4053, 2022, 4052, 1091, 1081, 2031, 11042, 4051];

    /// <summary>
    /// A group's own ids go before Everyday because the machine shows the first in its mouth and
    /// only the first thirteen in its globe: four of its own leave room for nine everyday ones. The
    /// festival number counts from 1 into Theme.All. The first row also dresses the machine on the
    /// main banner.
    /// </summary>
    static readonly Group[] groups =
    [
        new(1, "いつもの ガチャ", "Everyday Gacha", "#fff3c4", Hex("#f0b47c"), Hex("#8cc4ba"), Hex("#a995d8"), 0, Everyday),
        new(2, "あかりまつり ガチャ", "Lantern Festival Gacha", "#ffd9a0", Hex("#5d5058"), Hex("#ee9a8c"), Hex("#f0846f"), 1, [1104, 1084, 4054, 1094, .. Everyday]),
        new(3, "きらめきガチャ", "Sparkling Gacha", "#ffdfe6", Hex("#f8eee0"), Hex("#f0a8bc"), Hex("#e8799b"), 0, [1103, 1083, 1063, 4053, 2023, 1033, 4023, 1023, .. Everyday]),
        new(4, "コインガチャ", "Coin Gacha", "#fff0b0", Hex("#fbf3e6"), Hex("#f0c375"), Hex("#f2b84b"), 0, [1081, 1101, 1091, 2031, 11041, 4051, 12041, 1021, .. Everyday]),
        new(5, "はなみの会 ガチャ", "Blossom Picnic Gacha", "#ffe3e2", Hex("#fbf3e6"), Hex("#f0a4ac"), Hex("#f0939e"), 2, [1105, 1085, 4055, 1095, .. Everyday]),
        new(6, "ほしまつり ガチャ", "Star Festival Gacha", "#cdd6ff", Hex("#9fa9bd"), Hex("#f0c375"), Hex("#6f78c0"), 3, [1106, 1086, 4056, 1096, .. Everyday]),
        new(7, "ゆきみ市 ガチャ", "Snow Market Gacha", "#eef3ff", Hex("#b9b2b4"), Hex("#9db4d6"), Hex("#8fb3dd"), 4, [1107, 1087, 4057, 1097, .. Everyday])
    ];

    public IEnumerable<Picture> Pictures =>
    [
        .. groups.SelectMany(Of), .. FestivalPictures.Worded("Images/MainBanners/banner_gacha_1",
            (path, english) => new(path, () => Sketch.Scene(0, 0, 960, 264, 1, s => Banner(s, english)).Graded())),
        Particle("star_index=0_scale=0.5", s => Marks.Star(s, 0, 0, 44)),
        Particle("lantern_index=0_scale=0.6", Theme.All[0].Drifting),
        Particle("spark_index=0_scale=0.4", Theme.All[2].Drifting),
        Particle("coin_index=0_scale=0.5", s => Marks.Coin(s, 0, 0, 42)),
        Particle("petal_index=0_scale=0.5", Theme.All[1].Drifting),
        Particle("comet_index=0_scale=0.6", s => s.At(-2, -2, .46f, () => Valuables.ShootingStar(s))),
        Particle("snow_index=0_scale=0.4", Theme.All[3].Drifting)
    ];

    static IEnumerable<Picture> Of(Group group)
    {
        IEnumerable<Picture> all =
        [
            new($"Images/Gacha/Backgrounds/gacha_bg_{group.Id}", () => Sketch.Scene(0, 0, 1080, 1340, 1, s => Ground(s, group)).Graded()),
            new($"Images/Gacha/Banners/gacha_content_{group.Id}", () => Sketch.Picture(0, 0, 1080, 1080, 1, s => Content(s, group)).Graded()),
            .. FestivalPictures.Worded($"Images/Gacha/Banners/gacha_logo_{group.Id}",
                (path, english) => new(path, () => Sketch.Fine(-370, -64, 740, 136, 1, s => Ribbon(s, english ? group.English : group.Name))))
        ];
        // Groups 3 and 4 get no point icon. PixelsPerUnit repeats the scale of 2 used for
        // painting, so the 136 pixels still count as 68 units; change both together.
        return group.Id is 3 or 4 ? all : all.Append(new($"Images/Gacha/GachaPoint/gacha_point_{group.Id}",
            () => Sketch.Fine(-34, -34, 68, 68, 2, s => Marks.GachaPoint(s, 32, group.Point))) { PixelsPerUnit = 2 });
    }

    /// <summary>
    /// The frame reaches 50 to each side of the origin and comes out 128 pixels wide, so drawings
    /// must be centred and fit into that; the comet is scaled to .46 for this reason.
    /// </summary>
    static Picture Particle(string name, Action<Sketch> draw) => new($"Images/Gacha/Particles/{name}", () => Sketch.Fine(-50, -50, 100, 100, 1.28f, draw));

    /// <summary>Coral ribbon with the name of the draw.</summary>
    static void Ribbon(Sketch s, string name)
    {
        s.At(-344, -48, () =>
        {
            // The 688 by 96 ribbon is centred on the origin by the offset above. The picture's
            // frame is a little larger, with more room below than above for the shadow.
            Surfaces.Surface(s, Box(0, 0, 688, 96, 48), Ink.Down((0, "#f79a83"), (1, "#ea7560")), 8, 8, .34f);
            s.Line(Box(12, 10, 664, 76, 38), "#ffd9c9", 3, dash: [11, 9]);
        });
        // Long names get smaller letters to stay on the ribbon: "Lantern Festival Gacha" has 22
        // characters and takes 42, "Everyday Gacha" has 14 and keeps 46.
        s.Fill(Lettering.Word(name, name.Length > 16 ? 42 : 46), "#fffaf0");
    }

    static void Ground(Sketch s, Group group)
    {
        FrontRoom.Draw(s, 1010, 1340);
        s.Fill(Circle(540, 600, 720), Ink.Glow(group.Light, 1));
        // Sixteen beams, one every 22.5 degrees, share the middle of the glow. Each is 10 degrees
        // wide, which leaves gaps of 12.5.
        for (var i = 0; i < 16; i++)
        {
            var a = i * 22.5f + 6;
            s.Fill(Poly([V(540, 600), V(540 + Cos(a - 5) * 900, 600 + Sin(a - 5) * 900), V(540 + Cos(a + 5) * 900, 600 + Sin(a + 5) * 900)]), "#fffbe6", .3f, 3);
        }
        // Groups without a festival have 0 here, which would index -1, so the check must stay.
        if (group.Festival > 0) Theme.All[group.Festival - 1].Air(s, 1080, 900);
        Square.Cord(s, -60, 120, 1140, 120, 62, [(.08f, .56f), (.2f, .5f), (.33f, .46f), (.67f, .46f), (.8f, .5f), (.92f, .56f)]);
        s.Shadow(Oval(540, 1160, 470, 122), 8, 12, 9, .3f);
        s.Felt(Oval(540, 1160, 470, 122), group.Hoops.Lit(.2f), 26, rug => rug.Line(Oval(540, 1160, 444, 108), "#fff4e0", 5, dash: [15, 11]));
    }

    /// <summary>The machine alone, since the crew moves; its lower edge is that of the rug.</summary>
    static void Content(Sketch s, Group group) => s.At(540, 990, .98f, () => new CapsuleMachine(group.Fur, group.Hoops, group.Inside).Draw(s));

    static void Banner(Sketch s, bool english)
    {
        Outdoors.Rays(s, 960, 264, Hex("#f6cf86"), .66f, .6f);
        // The foot lies at 470, far below the frame's edge at 264. At half size only what is
        // higher than 412 above the foot remains in view: most of the globe and the cat's head.
        // The two cats come later and so stand in front.
        s.At(600, 470, .5f, () => new CapsuleMachine(groups[0].Fur, groups[0].Hoops, Everyday).Draw(s));
        Outdoors.Stand(s, Actors.Momo, 790, 276, .7f, "action", .6f);
        Outdoors.Stand(s, Actors.Latte, 902, 280, .66f, "lip", .3f);
        s.At(222, 132, () => FeltWords.Draw(s, Palette.CoralCloth,
            english ? [new("Everyday", Hex("#5fb0a4"), 76), new("Gacha", Hex("#ee8873"), 88)]
                : [new("いつもの", Hex("#5fb0a4"), 84), new("ガチャ", Hex("#ee8873"), 92)]));
    }
}
