/*
 * Builds one film from five scenes that follow each other on a single clock. Make gives each scene
 * its start and end, and the scenes count their times from start, so they can be moved as a whole.
 * Each sets the camera with a cut and a slow move and closes with a veil at its end.
 */
using Hidamari.ContentPack.Art.Interface;
using Hidamari.ContentPack.Art.Room;
using Hidamari.ContentPack.Art.Scenes;
using Hidamari.Engine.Movies.Stage;

namespace Hidamari.ContentPack.Films;

/// <summary>The diner opens its doors: what a day there is like, and what a tap of the player does.</summary>
public sealed class Beginner : IFiles
{
    public IEnumerable<PackFile> Files => [Film.File("Tutorial/beginner", Make)];

    /// <summary>
    /// The last scene adds 0, 1, 2 and 4 to this number to get four different guests.
    /// </summary>
    const int Guest = 900000001;

    static Film Make()
    {
        // The end of one scene is the start of the next, from 0 to 27, the length of the film.
        // Change a border on both sides, and move the fanfare with the last one: it sets in .2
        // before that scene.
        var film = new Film(27);
        film.Hear(0, "Films/merry");
        film.Hear(21.4f, "Me/me_main/fanfare", .8f);
        Opening(film, 0, 6.4f);
        Likes(film, 6.4f, 12.2f);
        Coins(film, 12.2f, 17.4f);
        Night(film, 17.4f, 21.6f);
        Together(film, 21.6f, 27);
        return film;
    }

    /// <summary>The house as it is played, one unit of the floor 48 px.</summary>
    static Drawing House(Film film, HouseView view, float x, float y)
    {
        var at = HouseView.World(x, y);
        // The box reaches 600 to the left and right and 1040 up and down, so the floor point lies
        // in its middle.
        return film.Draw(at.X - 600, at.Y - 1040, 1200, 2080, view.Draw, .75f, full: true);
    }

    static void Opening(Film film, float start, float end)
    {
        film.Put(film.Ground(Shop, 1), start, end);
        film.Clouds(start, end);
        film.Put(film.Draw(0, 500, Film.Width, 330, Art.Title.ShopFront.Roof), start, end);
        film.Camera.Look(start, 540, 1000, 1.3f).Look(start + .3f, 540, 960, 1, over: 3.4f);
        foreach (var (i, (who, x, y, size)) in new[] { (Actors.Latte, 540f, 1370f, 1.05f), (Actors.Kuro, 250, 1430, 1.05f), (Actors.Sora, 830, 1430, 1.05f), (Actors.Momo, 380, 1640, 1.3f), (Actors.Yuzu, 710, 1640, 1.28f) }.Index())
        {
            film.Put(film.Shadow(), start, end).At(x, y + 2, size);
            // Each cat cheers .12 and waves .1 after the one before, so the group does not move as
            // one: with start 0 the first cheer sets in at 2.2 and the fifth at 2.68.
            film.Put(who, start, end, x, y, size).Do(start, "smile").Do(start + 2.2f + i * .12f, "cheer").Do(start + 4.3f + i * .1f, "wave");
        }
        foreach (var (i, colour) in new[] { "#f0846f", "#5fb0a4", "#f2b84b", "#7ea6dc", "#a995d8" }.Index())
            film.Rain(film.Draw(-16, -10, 32, 20, s => s.Fill(Forms.Box(-13, -7, 26, 14, 4), colour)), start + 2, end, 7, 3.4f, 60, sway: 30, turn: 500, seed: i + 2);
        film.Hear(start + 2.1f, "Voice/Main/voice_chara001_main/openStore_1", .7f);
        film.Hear(start + 2.2f, "Se/se_miniGame/jigsawPuzzle_complete", .5f);
        film.Veil(end);
    }

    static void Shop(Sketch s)
    {
        Art.Title.Morning.Sky(s);
        Art.Title.Morning.Hills(s);
        Art.Title.Morning.Paving(s);
        Art.Title.ShopFront.Front(s);
        Art.Title.ShopFront.Porch(s);
        Art.Title.ShopFront.Curtain(s);
    }

    /// <summary>Happy guests show their thumbs; a tap turns them into likes.</summary>
    static void Likes(Film film, float start, float end)
    {
        film.Put(House(film, Moments.Noon, -9.5f, 19), start, end).At(540, 960, 1.25f);
        film.Camera.Look(start, 540, 960, 1).Look(start + .1f, 560, 930, 1.08f, over: 5);
        var thumb = film.Draw(-60, -60, 120, 130, s =>
        {
            s.Fill(Forms.Circle(0, 6, 52), Plum, .25f, 5);
            s.Fill(Forms.Circle(0, 0, 52), "#fffdf8");
            s.At(-2, 2, () => Marks.Thumb(s));
        });
        var paw = Pointer(film);
        var pointer = film.Put(paw, start + .6f, end).At(900, 1700, 1.1f);
        foreach (var (i, (x, y)) in new[] { (300f, 760f), (640, 980), (420, 1240) }.Index())
        {
            // Taps lie 1.15 apart: with start 6.4 they come at 8, 9.15 and 10.3, after the last
            // thumb has appeared at 7.5.
            var tap = start + 1.6f + i * 1.15f;
            film.Put(thumb, start + .5f + i * .3f, tap + .12f).At(x, y).Pop(start + .5f + i * .3f, 1.2f).Go(tap - .04f, .12f, big: .8f);
            // The paw leaves .75 before the tap and arrives .15 before it, presses, and has let go
            // .16 after. The next trip begins .4 after the tap, so the moves do not overlap; taps
            // closer together need shorter moves.
            pointer.Go(tap - .75f, .6f, toX: x + 46, toY: y + 74).Go(tap - .12f, .1f, big: .92f).Go(tap + .02f, .14f, big: 1.1f);
            film.Love(film.Heart(), tap + .05f, x, y - 20, 4, 1.1f);
            film.Burst(film.Star(20), tap, x, y, 8, 150, .7f);
            film.Hear(tap, "Se/se_main/favorite_acquisition", .8f);
        }
        film.Veil(end);
    }

    /// <summary>Coins come in, and the pot becomes a better pot.</summary>
    static void Coins(Film film, float start, float end)
    {
        film.Put(film.Ground(s => Grounds.Kitchen(s, film.Height)), start, end);
        film.Camera.Look(start, 540, 960, 1.12f).Look(start + .1f, 540, 960, 1, over: 3);
        film.Put(Actors.Latte, start, end, 250, 1690, 1.95f).Do(start, "stand").Do(start + 2.9f, "surprised", once: true).Do(start + 3.8f, "cheer");
        film.Put(Actors.Momo, start, end, 850, 1690, 1.95f).Do(start, "smile").Do(start + 3.1f, "cheer");
        film.Put(film.Ground(s => Grounds.Counter(s, 1500, film.Height)), start, end);
        // The small pot goes at start + 2.9, and the large one, the stars, the sound and Latte's
        // surprise come at the same moment; move them together.
        film.Put(film.Draw(-190, -220, 380, 340, s => Tableware.Pot(s, 0, 40, 84, 100)), start, start + 2.9f).At(550, 1440, 1.3f);
        film.Put(film.Draw(-250, -280, 500, 440, s => Tableware.Pot(s, 0, 60, 128, 150, Hex("#e9b65f"))), start + 2.9f, end).At(550, 1400).Pop(start + 2.9f, 1.2f, .5f);
        film.Put(film.Steam(), start + 3.3f, end).At(550, 1080, 1.8f).Round(2).Go(start + 3.3f, 2, toY: 1040);
        var coin = film.Draw(-50, -50, 100, 108, s => Marks.Coin(s, 0, 0, 44));
        // A fixed seed gives the same coins on every run.
        var random = new Random(5);
        for (var i = 0; i < 16; i++)
        {
            var at = start + .4f + i * .13f;
            // Two moves of the same length with different paces bend the path, as x runs evenly
            // and y does not. In the last .2 the coin shrinks into the pot. The sixteenth sets out
            // at start + 2.35 and is gone at start + 3.2, after the pot has changed.
            film.Put(coin, at, at + .85f).At(random.Next(60, 1020), 1980, .8f).Go(at, .8f, toX: 550, pace: Pace.Even).Go(at, .8f, toY: 1360, pace: Pace.Landing).Go(at + .6f, .2f, big: .4f);
            if (i % 3 == 0) film.Hear(at + .5f, "Se/se_main/coin_acquisition", .5f);
        }
        film.Burst(film.Star(), start + 2.9f, 550, 1330, 14, 480, 1.2f);
        film.Put(film.Draw(-80, -80, 160, 170, s =>
        {
            // The same line twice: the wider white one leaves a rim of 9 on each side of the teal.
            s.Line("M0 60V-40M-42 0L0 -44L42 0", "#ffffff", 44);
            s.Line("M0 60V-40M-42 0L0 -44L42 0", Palette.Teal, 26);
        }), start + 3.2f, end).At(550, 900).Pop(start + 3.2f, 1.4f).Go(start + 3.7f, 1.2f, toY: 800);
        film.Hear(start + 2.9f, "Me/me_main/facility_levelUp", .8f);
        film.Veil(end, "#4a4f8c");
    }

    static void Night(Film film, float start, float end)
    {
        film.Put(House(film, Moments.Night, -9, 17), start, end).At(540, 960, 1.3f);
        film.Camera.Look(start, 540, 960, 1).Look(start + .1f, 500, 980, 1.1f, over: 4);
        var breath = film.Draw(-30, -30, 60, 60, s => s.Line("M-15 -16H15L-15 16H15", "#fffaf0", 9));
        // Three breaths share a round of 2.4 and are shifted by .8, a third of it, so they follow
        // evenly; the fade starts at 1.6 and lasts .8, ending with the round.
        for (var i = 0; i < 3; i++) film.Put(breath, start, end).At(690, 1290, .3f).Round(2.4f, i * .8f).Go(start, 2.4f, toX: 790, toY: 1080, big: 1.2f, pace: Pace.Even).Fade(start + 1.6f, 0, .8f);
        film.Hear(start + .5f, "Voice/Main/NightAction/voice_chara005_nightAction/play", .5f);
        film.Hear(start + 1.6f, "Voice/Main/NightAction/voice_chara002_nightAction/purr", .8f);
        film.Veil(end);
    }

    static void Together(Film film, float start, float end)
    {
        film.Put(film.Ground(s => Grounds.Warm(s, film.Height), .4f), start, end);
        film.Camera.Look(start, 540, 1060, 1.15f).Look(start + .1f, 540, 960, 1, over: 3);
        foreach (var (i, (who, x, y, size)) in new[]
        {
            (Guest, 130f, 1090f, 1.1f), (Guest + 1, 410, 1050, 1.1f), (Guest + 2, 690, 1050, 1.1f), (Guest + 4, 950, 1090, 1.1f), (Actors.Kuro, 220, 1370, 1.3f), (Actors.Latte, 540, 1350, 1.3f), (Actors.Sora, 860, 1370, 1.3f),
            (Actors.Momo, 350, 1690, 1.6f), (Actors.Yuzu, 740, 1690, 1.55f)
        }.Index())
        {
            film.Put(film.Shadow(), start, end).At(x, y + 2, size);
            // The remainders split nine figures into four cheering groups and three waving ones,
            // between .5 and .8 and between 2.9 and 3.14 after start.
            film.Put(who, start, end, x, y, size).Do(start, "smile").Do(start + .5f + i % 4 * .1f, "cheer").Do(start + 2.9f + i % 3 * .12f, "wave");
        }
        film.Love(film.Heart(), start + 1.2f, 540, 700, 6, 1.5f);
        film.Hear(start + .6f, "Voice/Main/voice_chara001_main/veryHappy", .6f);
        film.Hear(start + 3, "Voice/Main/voice_chara002_main/greeting", .6f);
        film.Veil(end, half: .5f);
    }

    /// <summary>A paw that shows where to tap.</summary>
    internal static Drawing Pointer(Film film) => film.Draw(-80, -90, 160, 200, s =>
    {
        s.Shadow(Forms.Box(-36, -62, 72, 150, 36), 6, 10, 8, .3f);
        s.Felt(Forms.Box(-36, -62, 72, 150, 36), Hex("#fffaf2"), 34);
        s.Fill(Forms.Oval(0, -14, 19, 15), "#f2a7a0");
        foreach (var (x, y) in new[] { (-20f, -36f), (0, -44), (20, -36) }) s.Fill(Forms.Circle(x, y, 8), "#f2a7a0");
    });
}
