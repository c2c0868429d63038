/*
 * Lists the pictures of the help pages and paints them in one of two ways. House takes a
 * HouseView, moves a point of the world to the middle and hangs signs over it; Still gives an
 * empty scene of the same size to one of the methods below. Both wrap the painting in a delegate
 * and end in the same grading, so the two kinds match in tone. The methods for stills paint from
 * back to front.
 */
using Hidamari.ContentPack.Art.Events;
using Hidamari.ContentPack.Art.Gachas;
using Hidamari.ContentPack.Art.Interface;
using Hidamari.ContentPack.Art.MiniGames;
using Hidamari.ContentPack.Art.Screens;

namespace Hidamari.ContentPack.Art.Scenes;

/// <summary>What the help pages show, as wide as their text.</summary>
public sealed class HelpPictures : IPictures
{
    const float Width = 900, Height = 440;

    /// <summary>Without Kuro, whose head would lie above the edge of pictures as low as these.</summary>
    static readonly HouseView noon = Moments.Noon with { Guests = [.. Moments.Noon.Guests.Where(guest => guest.Id != Actors.Kuro)] };

    /// <summary>
    /// The festival keeps the first three guests left after Kuro is taken out, which are Momo, Yuzu
    /// and Sora, so the order in Moments.Noon matters; the bowls go because their eaters do.
    /// Naptime is 760 wide, at .97 about 737, and starts at 82 to lie in the middle of 900. The 82
    /// left free at the side are filled by its margin of 90 * .97, about 87.
    /// </summary>
    public IEnumerable<Picture> Pictures =>
    [
        House("day", noon, new(-8.6f, 20.7f), .74f),
        House("night", Moments.Night, new(-8.4f, 19.8f), .74f),
        House("likes", noon, new(-8.6f, 20.7f), .74f, (-9.2f, 24, Balloons.GoodMarker), (-5.7f, 21.8f, Balloons.GoodMarker)),
        House("decorations", Moments.Decorated, new(-9, 19.8f), .58f),
        House("festival", noon with { Guests = [.. noon.Guests.Take(3)], Bowls = [] }, new(-8.6f, 20.7f), .74f,
            (-12.4f, 17.6f, EventLike), (-7.4f, 18.6f, EventLike), (-5.2f, 16.2f, EventLike)),
        Still("sales", Sales), Still("absence", s => s.At(82, -78, .97f, () => Naptime.Draw(s))),
        Still("follow", Follow), Still("costumes", Costumes), Still("friendship", Friendship), Still("gacha", Gacha), Still("games", Games), Still("ranking", Ranking),
    ];

    static Picture Still(string name, Action<Sketch> draw) => new($"Images/Help/{name}", () => Sketch.Scene(0, 0, Width, Height, 1, draw).Graded());

    /// <param name="signs">Each with the point of the world over which it hangs.</param>
    static Picture House(string name, HouseView view, Vector2 middle, float scale, params (float X, float Y, Action<Sketch> Draw)[] signs) =>
        new($"Images/Help/{name}", () => view.Picture(Width, Height, HouseView.World(middle.X, middle.Y), scale, s =>
        {
            // Signs are painted after the house and therefore lie over furniture and guests. Their
            // 1.2 is multiplied by the scale of the view: at .74 they come out at about .89.
            foreach (var (x, y, draw) in signs) s.At(HouseView.World(x, y), 1.2f, () => draw(s));
        }));

    static void EventLike(Sketch s) => Balloons.Marker(s, "#9dbbe6", s => s.At(0, 0, .36f, () => FestivalPictures.Like(s)));

    static void Sales(Sketch s)
    {
        Outdoors.Rays(s, Width, Height, Hex("#f6cf8a"));
        Outdoors.Stand(s, Actors.Momo, 450, 470, 1.2f, "action", .6f);
        foreach (var (x, y, r) in new[] { (150, 350, 52), (236, 376, 60), (196, 286, 50), (668, 376, 60), (754, 350, 52), (706, 284, 50) }) Marks.Coin(s, x, y, r);
        s.At(300, 120, 1.5f, () => Marks.Thumb(s));
        s.At(610, 116, 1.2f, () => Marks.Thumb(s));
    }

    /// <summary>A cat in the middle of a viewfinder.</summary>
    static void Follow(Sketch s)
    {
        // Subtracting the point times 1.1 makes this spot of the world land on (530, 358) of the
        // picture. DrawBright leaves out the darkness, yet the view still counts as night, so Sora
        // goes bare.
        var at = HouseView.World(-12.9f, 16.1f);
        s.At(530 - at.X * 1.1f, 358 - at.Y * 1.1f, 1.1f, () => (Moments.Night with { Guests = [.. Moments.Night.Guests.Where(guest => guest.Id == Actors.Sora)] }).DrawBright(s));
        // The signs of x and y mirror one corner into four. For (-1, -1) the line runs from (260,
        // 106) up to 54 and right to 312, two arms of 52.
        foreach (var (x, y) in new[] { (-1, -1), (1, -1), (-1, 1), (1, 1) })
            s.Line($"M{450 + x * 190} {224 + y * 118}V{224 + y * 170}H{450 + x * 138}", "#fffaf0", 12);
    }

    static void Costumes(Sketch s)
    {
        Outdoors.Rays(s, Width, Height, Hex("#c9b4e6"));
        (int Cat, int Costume)[] cats = [(Actors.Yuzu, 1), (Actors.Sora, 3), (Actors.Momo, 4), (Actors.Kuro, 2), (Actors.Latte, 5)];
        // A costume is the last digit of the id: Sora in costume 3 is 103040001 - 1 + 3 =
        // 103040003, and 1 gives the constant itself. The steps of 171 take five cats from 108 to
        // 792, as far from the right edge as from the left; another cat needs a new step.
        for (var i = 0; i < cats.Length; i++)
            Outdoors.Stand(s, cats[i].Cat - 1 + cats[i].Costume, 108 + i * 171, 418, 1.02f, i % 2 == 0 ? "lip" : "idle", .3f + i * .2f);
    }

    static void Friendship(Sketch s)
    {
        Outdoors.Meadow(s, Width, Height, .5f);
        Actors.Resting(s, Actors.Momo, "side", 450, 300, .95f);
        s.At(640, 150, 1.25f, () => Grooming.Brush(s), -38);
        foreach (var (x, y, size) in new[] { (180, 130, 1.3f), (260, 70, .8f), (770, 90, 1) }) s.At(x, y, size, () => Marks.Heart(s, Palette.Coral), -10);
    }

    static void Gacha(Sketch s)
    {
        Outdoors.Rays(s, Width, Height, Hex("#f6cf8a"));
        s.At(450, 560, .72f, () => new CapsuleMachine(Hex("#f0b47c"), Hex("#8cc4ba"), [1083, 1082, 1103, 1102, 1101, 4053, 2022, 4052, 1091, 1081, 2031, 11042, 4051]).Draw(s));
        Outdoors.Stand(s, Actors.Yuzu, 170, 450, 1.1f, "action", .6f);
        Outdoors.Stand(s, Actors.Hai, 730, 450, 1.1f, "lip", .3f);
    }

    static void Ranking(Sketch s)
    {
        Outdoors.Rays(s, Width, Height, Hex("#b9aee6"));
        s.At(450, 426, .78f, () => Presents.Podium(s));
        // The three heights, 252, 302 and 326, belong to the steps of the podium as placed above;
        // move or scale it and they must follow. The fourth costume is counted as in Costumes.
        Outdoors.Stand(s, Actors.Yuzu - 1 + 4, 450, 252, .68f, "action", .6f);
        Outdoors.Stand(s, Actors.Momo - 1 + 4, 216, 302, .62f, "idle", .3f);
        Outdoors.Stand(s, Actors.Kuro - 1 + 4, 684, 326, .62f, "lip", .3f);
    }

    static void Games(Sketch s)
    {
        Outdoors.Rays(s, Width, Height, Hex("#a9d3c8"));
        // The lambda reads i itself, not a copy, so it counts on At running it at once; run after
        // the loop, it would see 3.
        for (var i = 0; i < 3; i++)
            s.At(166 + i * 284, 220, 1, () =>
            {
                var frame = Box(-136, -178, 272, 356, 28);
                s.Shadow(frame, 4, 9, 7, .3f);
                s.Fill(frame, "#fffdf8");
                // 460 x 480 at .7 gives 322 x 336 pixels, just the rectangle it is shown in. The
                // clip then takes 39 off each side and 4 off top and bottom, leaving a white rim
                // of 14 inside the frame.
                var picture = Sketch.Scene(0, 0, 460, 480, .7f, MiniGamePictures.Cards[i]);
                s.Clip(Box(-122, -164, 244, 328, 18), () => s.Show(picture, SKRect.Create(-161, -168, 322, 336), new SKSamplingOptions(SKFilterMode.Linear)));
            }, i switch { 0 => -4, 1 => 2, _ => 5 });
    }
}
