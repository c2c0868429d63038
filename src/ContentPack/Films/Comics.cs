/*
 * Makes four short films, each in a method of its own that returns the finished Film. A method
 * puts in grounds, figures and things with the time they are on stage, then chains moves, poses,
 * sounds and camera looks, at times counted from the start of the film. Where no loop ties them, a
 * pose, its sound and its stars meet only because they name the same moment, so they have to be
 * moved together. The remaining methods are drawings that the films put in.
 */
using Hidamari.ContentPack.Art.Scenes;
using Hidamari.Engine.Movies.Stage;

namespace Hidamari.ContentPack.Films;

/// <summary>Little stories for the archive, without words.</summary>
public sealed class Comics : IFiles
{
    public IEnumerable<PackFile> Files => [Film.File("Comics/113000001", FirstBowl), Film.File("Comics/113000002", Apprentice), Film.File("Comics/113000003", MidnightRace), Film.File("Comics/113000004", RainyGuest)];

    const int Height = 1440, Rabbit = 900000001;

    /// <summary>Two bowls go wrong. The third one does not.</summary>
    static Film FirstBowl()
    {
        var film = new Film(21.5f, Height);
        film.Hear(0, "Films/merry");
        film.Put(film.Ground(s => Grounds.Kitchen(s, Height)), 0, 21.5f);
        film.Camera.Look(0, 540, 760, 1.06f);
        film.Put(film.Glow("#fff0b0", .9f), 15.2f, 21.5f).At(790, 900, .2f).Go(15.2f, 1, big: 1.9f);
        var momo = film.Put(Actors.Momo, 0, 21.5f, 300, 1235, 1.85f).Do(0, "topping", looking: "Front");
        var hai = film.Put(Actors.Hai, 0, 21.5f, 790, 1235, 2).Do(0, "stand", looking: "Front");
        // Put in after the cats and before the bowls, so the counter stands in front of the cats
        // and the bowls stand on it.
        film.Put(film.Ground(s => Grounds.Counter(s, 1150, Height)), 0, 21.5f);
        (int Dish, float At, string Taste)[] bowls = [(6, .6f, "#e0553f"), (11, 6.4f, "#5d5a78"), (1, 12.2f, "#f2b84b")];
        // The bowls come 5.8 apart, at .6, 6.4 and 12.2. The first two leave 5.2 after they
        // appear, which keeps a pause of .6; the third stays to the end of the film.
        foreach (var (i, (dish, at, taste)) in bowls.Index())
        {
            var last = i == 2;
            // The bowl grows for .4, waits, and slides from Momo to Hai between 1.2 and 1.8 after
            // it appears; Hai eats from 1.9. The steam makes the same slide and has to be changed
            // with it.
            film.Put(film.Bowl(dish, 1.8f), at, last ? 21.5f : at + 5.2f).At(300, 1160, 0).Go(at, .4f, big: 1, pace: Pace.Springy).Go(at + 1.2f, .6f, toX: 790);
            film.Put(film.Steam(), at + .4f, last ? 21.5f : at + 5.2f).At(300, 1030, 1.1f).Go(at + 1.2f, .6f, toX: 790);
            momo.Do(at, "topping").Do(at + 1.1f, "hold").Do(at + 2.2f, "stand");
            hai.Do(at + 1.9f, "eat");
            film.Hear(at + 1.2f, "Se/se_catMotion/footstep", .7f);
            // The third bowl has no bad end. Its reaction stands after the loop in fixed times,
            // 15.8 and 16.7, which are 12.2 + 3.6 and 12.2 + 4.5; moving the bowl means moving
            // them too.
            if (last) break;
            hai.Do(at + 3.6f, "surprised", once: true).Do(at + 4.5f, "sad");
            momo.Do(at + 3.9f, "sad");
            film.Burst(film.Star(24, taste), at + 3.6f, 790, 900, 10, 260, .9f);
            film.Put(film.Puff(), at + 3.6f, at + 5.2f).At(790, 760, .3f).Go(at + 3.6f, 1.4f, toY: 600, big: 1.1f, pace: Pace.Landing).Fade(at + 4.5f, 0, .6f);
            film.Hear(at + 3.6f, "Voice/Main/NightAction/voice_chara006_nightAction/surprise", .8f);
            film.Hear(at + 4.4f, "Voice/Main/voice_chara001_main/disappointed", .7f);
        }
        film.Camera.Look(13.6f, 760, 800, 1.5f, over: 1.6f).Look(17, 540, 760, 1.06f, over: 1);
        hai.Do(15.8f, "surprised", once: true).Do(16.7f, "cheer");
        momo.Do(15.8f, "stand").Do(17, "cheer");
        film.Love(film.Heart(), 16.7f, 790, 760, 5, 1.4f);
        film.Love(film.Heart(), 18, 300, 760, 5, 1.3f);
        film.Hear(15.8f, "Se/se_common/reward", .7f);
        film.Hear(16.7f, "Voice/Main/voice_chara006_main/veryHappy", .8f);
        film.Hear(17.2f, "Voice/Main/voice_chara001_main/veryHappy", .7f);
        film.Veil(21.5f, half: .6f);
        return film;
    }

    /// <summary>Latte pulls noodles with a yawn. Kuro ties himself up in them, and tries again.</summary>
    static Film Apprentice()
    {
        var film = new Film(21, Height);
        film.Hear(0, "Films/gentle");
        film.Put(film.Ground(s => Grounds.Kitchen(s, Height)), 0, 21);
        film.Camera.Look(0, 540, 760, 1.08f);
        var latte = film.Put(Actors.Latte, 0, 21, 300, 1235, 1.85f).Do(0, "knead_Mask").Do(3, "make_noodle_Mask").Do(5.2f, "nod");
        var kuro = film.Put(Actors.Kuro, 0, 21, 790, 1235, 1.85f).Do(0, "stand").Do(3.2f, "nod").Do(5.4f, "make_noodle_Mask");
        var tangled = film.Draw(-210, -260, 420, 520, Tangle);
        // Put in before the counter, so it falls behind it. The target 1500 lies below the frame
        // of 1440, and the fall is over at 12.5, just before the tangle leaves at 12.6.
        film.Put(tangled, 8, 12.6f).At(790, 905).Pop(8, 1.05f, .5f).Go(12.1f, .4f, toY: 1500, pace: Pace.Starting);
        film.Put(film.Ground(s => Grounds.Counter(s, 1150, Height)), 0, 21);
        // The dough stretches until noodles take its place at 5.2. Kuro's first dough gives way to
        // the tangle at 8, the second to noodles at 16; each end must equal the start of what
        // follows, or a gap shows.
        film.Put(film.Draw(-130, -50, 260, 110, s => s.Felt(Forms.Oval(0, 0, 110, 34), Hex("#f7e6b4"), 26)), 0, 5.2f).At(300, 1150).Go(0, 4, wide: 1.3f);
        film.Put(Noodles(film), 5.2f, 21).At(300, 1136).Pop(5.2f);
        film.Put(film.Draw(-130, -50, 260, 110, s => s.Felt(Forms.Oval(0, 0, 110, 34), Hex("#f7e6b4"), 26)), 5.4f, 8).At(790, 1150).Go(5.4f, 2.4f, wide: 1.3f);
        kuro.Do(8, "surprised", once: true).Do(9, "shiver");
        latte.Do(8.2f, "surprised", once: true).Do(9.4f, "yawn", once: true).Do(12.2f, "smile");
        film.Hear(8, "Voice/Main/NightAction/voice_chara003_nightAction/surprise", .8f);
        film.Hear(9.6f, "Voice/Main/NightAction/voice_chara005_nightAction/yawn", .8f);
        film.Hear(12.4f, "Se/se_common/positive", .6f);
        film.Put(film.Draw(-130, -50, 260, 110, s => s.Felt(Forms.Oval(0, 0, 110, 34), Hex("#f7e6b4"), 26)), 12.6f, 16).At(790, 1150).Go(12.6f, 3, wide: 1.4f);
        kuro.Do(12.6f, "knead_Mask").Do(14.4f, "make_noodle_Mask").Do(16, "surprised", once: true).Do(17, "cheer");
        film.Put(Noodles(film), 16, 21).At(790, 1136).Pop(16, 1.25f);
        film.Burst(film.Star(), 16, 790, 1080, 14, 400, 1.2f);
        latte.Do(16.4f, "cheer").Do(19, "doze");
        film.Camera.Look(14.4f, 740, 820, 1.35f, over: 1.4f).Look(17, 540, 760, 1.08f, over: 1.2f);
        film.Love(film.Heart(), 17, 540, 700, 5, 1.3f);
        film.Hear(16, "Se/se_miniGame/jigsawPuzzle_complete", .6f);
        film.Hear(17, "Voice/Main/voice_chara003_main/veryHappy", .8f);
        film.Hear(19, "Voice/Main/NightAction/voice_chara005_nightAction/sleep", .8f);
        film.Veil(21, half: .6f);
        return film;
    }

    static Drawing Noodles(Film film) => film.Draw(-130, -60, 260, 110, s =>
    {
        s.Fill(Forms.Oval(0, 26, 112, 18), Plum, .3f, 6);
        // Each strand is 5 shorter at both ends and starts 5 higher: the first runs from -96 to
        // 96, the ninth from -56 to 56, which makes a heap.
        for (var i = 0; i < 9; i++) s.Line($"M{-96 + i * 5} {20 - i * 5}C-40 {-30 - i * 2} 40 {40 - i * 6} {96 - i * 5} {16 - i * 5}", i % 2 == 0 ? "#f9e6a9" : "#ecca7c", 9);
    });

    static void Tangle(Sketch s)
    {
        // The fixed seed gives the same tangle each time; one more call of random shifts all
        // values after it.
        var random = new Random(11);
        for (var i = 0; i < 15; i++)
        {
            // The face stays free.
            float y = i < 5 ? -230 + i * 24 : 30 + (i - 5) * 24, w = 120 + random.Next(60);
            // Five strands lie at -230 to -134 and ten at 30 to 246, leaving the gap between. The
            // dark line is wider and 4 lower than the light one; each draws its own random
            // numbers, so they run alike only roughly.
            s.Line($"M{-w} {y}C{-w * .4f} {y - 50 + random.Next(60)} {w * .4f} {y + 60 - random.Next(50)} {w} {y + random.Next(-20, 20)}", "#b98a4c", 15, .35f);
            s.Line($"M{-w} {y - 4}C{-w * .4f} {y - 54 + random.Next(60)} {w * .4f} {y + 56 - random.Next(50)} {w} {y - 4 + random.Next(-20, 20)}", i % 2 == 0 ? "#fbe9b2" : "#f0d088", 12);
        }
    }

    /// <summary>Who is first over the hills? Then one falls, and it no longer matters.</summary>
    static Film MidnightRace()
    {
        // Height of Momo's feet; Sora runs 100 lower, and the shadows lie 2 below each.
        const float hill = 1180;
        var film = new Film(21, Height);
        film.Hear(0, "Films/race", .9f);
        film.Hear(12.4f, "Films/quiet", .9f);
        film.Put(film.Ground(s => Grounds.Hills(s, Height)), 0, 21).Far(.3f);
        var tuft = film.Draw(-90, -60, 180, 110, s => s.Felt(Art.Felt.Shape.Union([Forms.Oval(-40, 10, 40, 30), Forms.Oval(4, -6, 46, 42), Forms.Oval(46, 12, 36, 28)]), Hex("#6f7fae"), 26));
        // The tufts pass from right to left and make the cats seem to run. The remainder gives
        // three depths: sizes .7, 1.05 and 1.4, each lower and faster than the one before, with
        // rounds of 2.7, 2.2 and 1.7. The move is as long as its round, so it begins again at
        // once.
        for (var i = 0; i < 9; i++) film.Put(tuft, 0, 8.4f).At(1250, 1060 + i % 3 * 150, .7f + i % 3 * .35f).Round(2.7f - i % 3 * .5f, i * .41f).Go(0, 2.7f - i % 3 * .5f, toX: -200, pace: Pace.Even);
        var line = film.Draw(-120, -8, 240, 16, s => s.Fill(Forms.Box(-110, -4, 220, 8, 4), Ink.Across((0, SKColors.White.WithAlpha(0)), (1, "#ffffff"))), .5f);
        for (var i = 0; i < 8; i++) film.Put(line, .8f, 8.2f).At(1300, 760 + i * 83).Round(.8f + i % 3 * .2f, i * .3f).Go(.8f, .8f + i % 3 * .2f, toX: -240, pace: Pace.Even).Fade(.5f);

        // The shadows repeat only the sideways moves of the cats and so stay on the ground during
        // the fall; a changed run needs the same change here.
        film.Put(film.Shadow(), 0, 21).At(420, hill + 2, 1.4f).Go(1, 2.4f, toX: 640).Go(3.6f, 2, toX: 400).Go(5.8f, 1.6f, toX: 560).Go(8.4f, .5f, toX: 310);
        film.Put(film.Shadow(), 0, 21).At(640, hill + 102, 1.5f).Go(1, 2.4f, toX: 400).Go(3.6f, 2, toX: 700).Go(5.8f, 2.4f, toX: 900).Go(10, 1.3f, toX: 780);
        var momo = film.Put(Actors.Momo, 0, 21, 420, hill, 1.5f).Go(1, 2.4f, toX: 640).Go(3.6f, 2, toX: 400).Go(5.8f, 1.6f, toX: 560).Do(0, "run1", looking: "SE");
        var sora = film.Put(Actors.Sora, 0, 21, 640, hill + 100, 1.6f).Go(1, 2.4f, toX: 400).Go(3.6f, 2, toX: 700).Go(5.8f, 2.4f, toX: 900).Do(0, "run1", looking: "SE");
        // Momo rises 120 in .3 while turning, then drops back to 310 within .35 and lies there at
        // 8.85. Dust, stars and the sound come at 8.8, and the tufts have stopped at 8.4.
        momo.Do(8.2f, "surprised", once: true).Go(8.2f, .3f, toY: hill - 120, turned: 60, pace: Pace.Landing).Go(8.5f, .35f, toX: 310, toY: hill - 30, turned: 84, pace: Pace.Starting).Do(9, "sad", looking: "Front");
        film.Burst(film.Puff(), 8.8f, 310, hill, 8, 260, .9f, .8f);
        film.Burst(film.Star(), 8.8f, 310, hill - 80, 7, 200, 1);
        film.Camera.Look(0, 540, 760, 1.06f).Look(8.9f, 520, 800, 1.22f, over: 1.2f).Look(13.4f, 540, 660, 1, over: 2.4f);
        sora.Do(8.6f, "stand", looking: "SE").Do(9.4f, "surprised", once: true, looking: "SW").Do(10, "run1", looking: "SW").Go(10, 1.3f, toX: 780).Do(11.3f, "hold", looking: "SW").Do(13, "smile", looking: "Front");
        momo.Go(11.6f, .6f, toX: 310, toY: hill, turned: 0, pace: Pace.Springy).Do(12, "stand").Do(13.2f, "smile").Do(17.2f, "wave");
        sora.Do(17, "happy");
        film.Love(film.Heart(), 12.4f, 560, 760, 5, 1.3f);
        var star = film.Draw(-160, -60, 320, 120, s =>
        {
            s.Fill("M-150 34L10 -10L16 6Z", Ink.Across((0, Hex("#fff3c0").WithAlpha(0)), (1, "#fff3c0")), .9f, 2);
            Art.Interface.Marks.Star(s, 24, -6, 26);
        });
        // Four falling stars, 1.1 apart. Each flies for 1.3, and its fade from .8 to 1.3 ends with
        // the flight, so it is unseen when taken away at 1.4.
        foreach (var (i, (x, y)) in new[] { (200f, 120f), (620, 60), (80, 300), (420, 200) }.Index())
            film.Put(star, 14.6f + i * 1.1f, 16 + i * 1.1f).At(x, y, 1, 34).Go(14.6f + i * 1.1f, 1.3f, toX: x + 520, toY: y + 300, pace: Pace.Even).Fade(15.4f + i * 1.1f, 0, .5f);
        // 26 steps, .3 apart, from .3 to 7.8, so they end before the stumble at 8.2. Every fourth
        // uses the plain name, the others _2, _3 and _4: i = 5 gives footstep_2.
        for (var i = 0; i < 26; i++) film.Hear(.3f + i * .3f, $"Se/se_catMotion/footstep{(i % 4 == 0 ? "" : $"_{i % 4 + 1}")}", .5f);
        film.Hear(.2f, "Se/se_miniGame/gameStart", .6f);
        film.Hear(8.2f, "Voice/Main/NightAction/voice_chara001_nightAction/surprise", .8f);
        film.Hear(8.8f, "Se/se_catMotion/land");
        film.Hear(11.4f, "Voice/Main/voice_chara004_main/greeting", .8f);
        film.Hear(12.6f, "Voice/Main/voice_chara001_main/happy", .8f);
        film.Hear(17.2f, "Voice/Main/voice_chara004_main/happy", .8f);
        film.Veil(21, "#2f3568", .6f);
        return film;
    }

    /// <summary>A wet stranger before a closed door, and what a lamp, a bowl and a friend can do.</summary>
    static Film RainyGuest()
    {
        // Three scenes in one film: the lane to 7.6, the kitchen to 14, the lane again to 22. The
        // things of a scene leave at these times, and a cut of the camera and a veil fall on them
        // too, so a border has to be changed in all these places.
        var film = new Film(22, Height);
        film.Hear(0, "Films/quiet", .8f);
        film.Hear(13.2f, "Films/gentle", .9f);
        var drop = film.Draw(-8, -40, 16, 80, s => s.Line("M4 -32L-4 32", "#eef4ff", 5, .75f));
        film.Put(film.Ground(s => Grounds.Lane(s, Height, ["#6f7ba6", "#98a3c4", "#c0c7da"], "#8792b8", .6f, lit: true)), 0, 7.6f);
        film.Rain(drop, 0, 7.6f, 46, 1, -130);
        film.Camera.Look(0, 540, 720, 1).Look(.2f, 560, 840, 1.25f, over: 5);
        film.Put(film.Shadow(), 0, 7.6f).At(420, 1202, 1.4f);
        film.Put(Rabbit, 0, 7.6f, 420, 1200, 1.45f).Do(0, "shiver", looking: "Front").Do(5, "surprised", once: true).Do(6, "stand");
        film.Put(film.Shadow(), 3, 7.6f).At(1230, 1232, 1.4f).Go(3, 1.9f, toX: 660);
        film.Put(Actors.Yuzu, 3, 7.6f, 1230, 1230, 1.45f).Go(3, 1.9f, toX: 660).Do(3, "walk_tanvel", looking: "SW").Do(4.9f, "hold", looking: "SW").Do(6, "smile", looking: "Front");
        // The umbrella moves with Yuzu but further, to 560 where Yuzu stops at 660. At size .9 its
        // cloth spans about 281 to 839 and so covers both Yuzu and the guest at 420.
        film.Put(film.Draw(-330, -200, 660, 560, Umbrella), 3, 7.6f).At(1260, 690, .9f).Go(3, 1.9f, toX: 560).Go(4.9f, .4f, turned: -4);
        film.Hear(5, "Voice/Main/voice_chara002_main/greeting", .8f);
        for (var i = 0; i < 7; i++) film.Hear(3.1f + i * .27f, "Se/se_catMotion/footstep_2", .5f);
        film.Veil(7.6f);

        film.Put(film.Ground(s => Grounds.Kitchen(s, Height)), 7.6f, 14);
        film.Camera.Look(7.6f, 540, 760, 1.3f).Look(7.8f, 540, 760, 1.08f, over: 3);
        film.Put(film.Glow("#ffdf9a", .8f), 9.8f, 14).At(310, 900, .3f).Go(9.8f, 2, big: 1.9f);
        film.Put(Rabbit, 7.6f, 14, 310, 1235, 1.85f).Do(7.6f, "shiver", looking: "Front").Do(9.8f, "eat").Do(12.3f, "cheer");
        film.Put(Actors.Yuzu, 7.6f, 14, 780, 1235, 1.8f).Do(7.6f, "hold", looking: "Front").Do(9.6f, "smile").Do(12.5f, "happy");
        film.Put(film.Ground(s => Grounds.Counter(s, 1150, Height)), 7.6f, 14);
        film.Put(film.Bowl(7, 1.8f), 7.6f, 14).At(780, 1160).Go(8.6f, .8f, toX: 310);
        film.Put(film.Steam(), 7.6f, 14).At(780, 1030, 1.2f).Go(8.6f, .8f, toX: 310);
        film.Love(film.Heart(), 11.4f, 310, 760, 5, 1.3f);
        film.Hear(8.6f, "Se/se_common/positive", .5f);
        film.Hear(12.4f, "Voice/Main/voice_chara002_main/happy", .8f);
        film.Veil(14);

        film.Put(film.Ground(s => Grounds.Lane(s, Height, Grounds.Noon)), 14, 22);
        film.Camera.Look(14, 540, 820, 1.2f).Look(14.2f, 540, 720, 1, over: 4);
        // Unseen at first, then up to .9 between 14.8 and 16.6, so it is partly there when the two
        // are surprised at 15.4 and 15.7.
        film.Put(film.Draw(-560, -560, 1120, 600, Rainbow, .5f), 14, 22).At(540, 620).Fade(0).Fade(14.8f, .9f, 1.8f).Far(.4f);
        foreach (var (who, x, at) in new[] { (Rabbit, 350f, 15.4f), (Actors.Yuzu, 730, 15.7f) })
        {
            film.Put(film.Shadow(), 14, 22).At(x, 1232, 1.6f);
            film.Put(who, 14, 22, x, 1230, 1.65f).Do(14, "stand", looking: "Front").Do(at, "surprised", once: true).Do(at + 1.2f, "cheer").Do(at + 3.4f, "wave");
        }
        film.Love(film.Heart(), 17, 540, 760, 5, 1.2f);
        film.Hear(15.4f, "Se/se_common/reward", .7f);
        film.Hear(17, "Voice/Main/voice_chara002_main/veryHappy", .8f);
        film.Veil(22, half: .6f);
        return film;
    }

    static void Umbrella(Sketch s)
    {
        s.Line("M10 -60V300", "#8a5a42", 15);
        s.Line("M10 300q0 34 -34 34", "#8a5a42", 15);
        const string cloth = "M-310 40Q-290 -150 0 -170Q290 -150 310 40Q258 2 206 36Q154 2 103 36Q52 2 0 36Q-52 2 -103 36Q-154 2 -206 36Q-258 2 -310 40Z";
        s.Shadow(cloth, 6, 14, 10, .3f);
        s.Felt(cloth, Hex("#ee8f7f"), 60);
        Signs.Paw(s, 0, -66, 2.6f, "#fff1e4");
    }

    static void Rainbow(Sketch s)
    {
        // Each band is a half circle whose radius equals half its width at the base: 500 for the
        // first, 330 for the sixth. The line is 36 wide and the step 34, so neighbours overlap by
        // 2 and leave no gap.
        foreach (var (i, colour) in new[] { "#f0846f", "#f6b45e", "#f9dc7a", "#9fd0a4", "#8db8e6", "#b3a2e0" }.Index()) s.Line($"M{-500 + i * 34} 20A{500 - i * 34} {500 - i * 34} 0 0 1 {500 - i * 34} 20", colour, 36, .62f, 5);
    }
}
