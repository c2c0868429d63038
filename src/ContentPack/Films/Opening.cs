/*
 * Builds one film of 31 seconds in five scenes that follow each other without a gap. Make sets the
 * music and runs the scene methods in order of time; each puts its own ground, figures and sounds
 * on the shared Film, timed in seconds from the start of the film, not of the scene. Each later
 * scene repeats by hand the end of the one before it as its start (7.2, 14.4, 18, 23.2), so a new
 * length for one must be carried through the later scenes and the music. Small drawings and swarms
 * come from the extension methods in Things.
 */
using Hidamari.ContentPack.Art.Scenes;
using Hidamari.Engine.Movies.Stage;

namespace Hidamari.ContentPack.Films;

/// <summary>The first thing that a new player sees: how a warm bowl on a cold evening became a little diner.</summary>
public sealed class Opening : IFiles
{
    public IEnumerable<PackFile> Files => [Film.File("Tutorial/opening", Make)];

    /// <summary>In their own clothes: neither works yet.</summary>
    const int Momo = 103010002, Yuzu = 103020002;
    /// <summary>
    /// The guests of Evening. In that scene Momo and Yuzu are put on stage by their ids in Actors,
    /// not by the two above.
    /// </summary>
    const int Rabbit = 900000001, Bear = 900000002, Dog = 900000003;

    static Film Make()
    {
        // The length equals the end of Evening; when that scene moves, this number moves with it.
        var film = new Film(31);
        film.Hear(0, "Films/quiet", .9f);
        // The music changes .2 seconds into Idea, which starts at 14.4.
        film.Hear(14.6f, "Films/bright");
        Meeting(film);
        Sharing(film);
        Idea(film);
        Building(film);
        Evening(film);
        return film;
    }

    /// <summary>Leaves fall; Momo comes home with her bundle, and there sits somebody cold and hungry.</summary>
    static void Meeting(Film film)
    {
        const float end = 7.2f;
        film.Put(film.Ground(s => Grounds.Evening(s, film.Height)), 0, end);
        film.Clouds(0, end, "#cf9fb6");
        film.Camera.Look(0, 530, 1020, 1.02f).Look(.2f, 600, 1130, 1.22f, over: 6.5f);
        // Each leaf ends 320 to the left of where it started, and swings 70 to either side on the
        // way.
        film.Rain(Leaf(film), 0, end, 14, 6, -320, sway: 70, turn: 260);

        film.Put(film.Shadow(), 0, end).At(760, 1512, 1.2f);
        film.Put(Yuzu, 0, end, 760, 1510, 1.25f).Do(0, "sad").Do(4.9f, "surprised", once: true).Do(5.9f, "stand");
        // She starts left of the stage and arrives at 4.0 (.4 + 3.6). Her walk changes to standing
        // at 3.8, just before she comes to rest.
        var walk = film.Put(Momo, 0, end, -140, 1590, 1.35f).Go(.4f, 3.6f, toX: 400, pace: Pace.Landing);
        walk.Do(0, "walk1", looking: "SE").Do(3.8f, "stand").Do(4.3f, "surprised", once: true).Do(5.3f, "hold");
        // Pop comes after At because both set the size: At makes it 1, Pop takes it back to 0 to
        // grow from there. The fade is over at 5.9, before the balloon leaves at 6.
        film.Put(film.Thought(s => s.At(0, 0, 1.25f, () => Tableware.Bowl(s, 80, Palette.SkyCloth, Hex("#f3ead9"), Topping.None)), fromRight: true), 2.2f, 6).At(590, 890).Pop(2.2f).Fade(5.5f, 0, .4f);
        // Twelve steps, the last at 3.47, so they stop before she does. The names run footstep,
        // footstep_2, footstep_3, footstep_4 and begin again.
        for (var step = 0; step < 12; step++) film.Hear(.5f + step * .27f, $"Se/se_catMotion/footstep{(step % 4 == 0 ? "" : $"_{step % 4 + 1}")}", .5f);
        film.Hear(2.2f, "Se/se_common/popup", .5f);
        film.Hear(2.7f, "Voice/Main/voice_chara002_main/disappointed", .7f);
        film.Hear(4.4f, "Voice/Main/NightAction/voice_chara001_nightAction/surprise", .7f);
        film.Veil(end);
    }

    static void Sharing(Film film)
    {
        const float start = 7.2f, end = 14.4f;
        film.Put(film.Ground(s => Grounds.Warm(s, film.Height), .4f), start, end);
        film.Camera.Look(start, 540, 1060, 1.14f).Look(start + .1f, 540, 1120, 1.26f, over: 6.8f);
        film.Put(film.Shadow(), start, end).At(320, 1432, 1.9f);
        film.Put(film.Shadow(), start, end).At(765, 1432, 1.8f);
        var momo = film.Put(Momo, start, end, 320, 1430, 1.95f).Do(start, "hold", looking: "Front").Do(9.2f, "nod").Do(10.4f, "smile").Do(12.4f, "happy");
        var yuzu = film.Put(Yuzu, start, end, 765, 1430, 1.85f).Do(start, "stand").Do(8.7f, "surprised", once: true).Do(9.6f, "eat").Do(12.2f, "cheer");
        // The bowl moves from Momo to Yuzu between 8 and 8.9, and is gone at 12.2, when Yuzu stops
        // eating and cheers.
        var bowl = film.Put(film.Bowl(1, 1.9f), start, 12.2f).At(320, 1270, .9f).Go(8, .9f, toX: 765, toY: 1262, pace: Pace.Soft);
        // The steam makes the same move with the same times and stays 120 above the bowl (1270 and
        // 1150, then 1262 and 1142). Change both together.
        film.Put(film.Steam(), start, 12.2f).At(320, 1150, 1.2f).Go(8, .9f, toX: 765, toY: 1142);
        // These hearts rise over Yuzu at 765; the later ones start about midway between the two.
        film.Love(film.Heart(), 10.6f, 765, 900, 5, 1.2f);
        film.Love(film.Heart(), 12.6f, 520, 820, 4, 1.4f);
        film.Hear(8, "Voice/Main/Tutorial/voice_chara001_tutorial/serveFood", .7f);
        film.Hear(9.7f, "Voice/Main/voice_chara002_main/happy", .7f);
        film.Hear(12.3f, "Voice/Main/voice_chara002_main/veryHappy", .75f);
        film.Veil(end);
    }

    static void Idea(Film film)
    {
        const float start = 14.4f, end = 18;
        film.Put(film.Ground(s => Grounds.Evening(s, film.Height)), start, end);
        film.Clouds(start, end, "#cf9fb6");
        film.Camera.Look(start, 540, 1000, 1.1f).Look(start + .1f, 540, 960, 1, over: 3);
        film.Put(film.Shadow(), start, end).At(330, 1562, 1.5f);
        film.Put(film.Shadow(), start, end).At(720, 1562, 1.4f);
        film.Put(Momo, start, end, 330, 1560, 1.55f).Do(start, "stand", looking: "Front").Do(15.2f, "surprised", once: true).Do(16.2f, "happy");
        film.Put(Yuzu, start, end, 720, 1560, 1.45f).Do(start, "smile").Do(16.4f, "cheer");
        // The stall is drawn upwards from its foot, from about -880 to 6. At a quarter of its size
        // and moved down by 108 it reaches from -112 to about 110, which centres it in the
        // balloon. The small bubbles lead left, towards Momo.
        film.Put(film.Thought(s => s.At(0, 108, .25f, () => Stall(s))), 15.2f, end).At(620, 830).Pop(15.2f, 1.7f, .6f);
        film.Hear(15.2f, "Se/se_common/reward", .6f);
        film.Hear(16.4f, "Voice/Main/voice_chara001_main/yes", .7f);
        film.Veil(end);
    }

    /// <summary>Dust, hammers, and out of it piece by piece a stall.</summary>
    static void Building(Film film)
    {
        // The height on the stage at which the stall stands; pieces, shadow and dust are all
        // reckoned from it.
        const float start = 18, end = 23.2f, foot = 1430;
        film.Put(film.Ground(s => Grounds.Lane(s, film.Height, Grounds.Noon)), start, end);
        film.Clouds(start, end);
        film.Camera.Look(start, 540, 960, 1.04f);
        // 19.04 is 18.7 + .34, the moment at which the first piece lands, so there is no shadow on
        // the ground before there is a stall.
        film.Put(film.StallShadow(), 19.04f, end).At(540, foot).Pop(19.04f);
        (Action<Sketch> Draw, float At)[] pieces = [(Things.Stall, 18.7f), (Things.StallCounter, 19.6f), (Things.StallRoof, 20.5f)];
        foreach (var (draw, at) in pieces)
        {
            // A part is placed by the middle of its drawing. The box runs from -900 to 60, so its
            // middle lies 420 above the foot, and foot - 420 sets the piece on the ground. It
            // starts another 420 higher and drops in .34 seconds. The three share one box, which
            // is why they fit together.
            film.Put(film.Draw(-440, -900, 880, 960, draw), at, end).At(540, foot - 420 - 420).Go(at, .34f, toY: foot - 420, pace: Pace.Starting);
            // Dust, sound and shake come within .06 seconds before the landing. The seed differs
            // for each piece, as the same seed would throw the same cloud three times.
            film.Burst(film.Puff(), at + .3f, 540, foot - 40, 9, 430, .8f, 1.1f, seed: (int)(at * 10));
            film.Hear(at + .28f, "Se/se_deko/installation", .9f);
            film.Camera.Shake(at + .32f);
        }
        foreach (var (x, at) in new[] { (250f, 21.3f), (830, 21.6f) })
        {
            film.Put(Lantern(film), at, end).At(x, 880).Pop(at);
            film.Hear(at, "Se/se_common/popup", .6f);
        }
        film.Put(film.Shadow(), start, end).At(225, 1702, 1.5f);
        film.Put(film.Shadow(), start, end).At(860, 1702, 1.4f);
        film.Put(Momo, start, end, 225, 1700, 1.5f).Do(start, "play", looking: "SE").Do(21.8f, "cheer", looking: "Front");
        film.Put(Yuzu, start, end, 860, 1700, 1.4f).Do(start, "play", looking: "SW").Do(21.9f, "cheer", looking: "Front");
        // Lasts until 23.1, just inside the scene.
        film.Burst(film.Star(), 21.9f, 540, 900, 12, 560, 1.2f);
        film.Hear(21.9f, "Se/se_miniGame/jigsawPuzzle_complete", .6f);
        film.Veil(end);
    }

    static void Evening(Film film)
    {
        const float start = 23.2f, end = 31, foot = 1400;
        film.Put(film.Ground(s => Grounds.AtNight(s, film.Height)), start, end);
        film.Camera.Look(start, 540, 1060, 1.16f).Look(start + .2f, 540, 960, 1, over: 5);
        film.Put(film.Glow("#ffd98c", .75f), start, end).At(540, 1080, 2.4f);
        film.Put(film.StallShadow(), start, end).At(540, foot);
        // The stall is split here: posts first, then the two cats, then counter and roof. Later
        // parts cover earlier ones, so the cats stand inside, behind the counter. Keep this order.
        film.Put(film.Draw(-440, -900, 880, 960, Things.Stall), start, end).At(540, foot - 420);
        film.Put(Actors.Momo, start, end, 400, foot - 190, 1.25f).Do(start, "smile").Do(26, "wave").Do(29, "cheer");
        film.Put(Actors.Yuzu, start, end, 690, foot - 190, 1.2f).Do(start, "smile").Do(27, "wave").Do(29.1f, "cheer");
        film.Put(film.Draw(-440, -900, 880, 960, s => { Things.StallCounter(s); Things.StallRoof(s); }), start, end).At(540, foot - 420);
        foreach (var x in new[] { 250f, 830 })
        {
            // It swells for 1.5 seconds and shrinks for 1.5. Together that is the 3 of Round, and
            // it ends at the size it began with, so the repeat shows no jump.
            film.Put(film.Glow("#ffcf7a", .9f), start, end).At(x, 880, .75f).Round(3).Go(start, 1.5f, big: .9f).Go(start + 1.5f, 1.5f, big: .75f);
            film.Put(Lantern(film), start, end).At(x, 880);
        }
        foreach (var x in new[] { 380f, 700 })
        {
            film.Put(film.Bowl(x < 500 ? 3 : 5, 1.1f), start, end).At(x, foot - 300, .8f);
            film.Put(film.Steam(), start, end).At(x, foot - 375, .8f);
        }
        // A side of -1 brings a guest in from the left, looking "SE", and 1 from the right,
        // looking "SW". The start lies 700 out: Rabbit goes from -500 to 200, Dog from 1590 to
        // 890.
        foreach (var (who, x, y, size, at, side) in new[] { (Rabbit, 200f, 1690f, 1.25f, 24f, -1), (Bear, 560, 1760, 1.35f, 24.6f, -1), (Dog, 890, 1690, 1.25f, 25, 1) })
        {
            // The shadow needs the same start, time and pace as its guest, or the two come apart
            // on the way.
            film.Put(film.Shadow(), at, end).At(x + side * 700, y + 2, size).Go(at, 1.7f, toX: x, pace: Pace.Landing);
            // Each turns to the front .1 seconds before arriving. The cheer has a fixed time, so
            // all three join in together at 28.8, whenever they came.
            film.Put(who, at, end, x + side * 700, y, size).Go(at, 1.7f, toX: x, pace: Pace.Landing).Do(at, "walk1", looking: side < 0 ? "SE" : "SW")
                .Do(at + 1.6f, "happy", looking: "Front").Do(28.8f, "cheer");
        }
        film.Rain(film.Star(18), 26, end, 10, 5, 0, sway: 40, up: true, turn: 90, opacity: .85f);
        film.Love(film.Heart(), 27, 540, 900, 5, 1.3f);
        film.Hear(24.1f, "Voice/Main/voice_chara002_main/greeting", .7f);
        film.Hear(26.2f, "Voice/Main/voice_chara001_main/greeting", .75f);
        film.Hear(28.9f, "Voice/Main/voice_chara001_main/veryHappy", .7f);
        film.Hear(29, "Voice/Main/voice_chara002_main/veryHappy", .6f);
        film.Veil(end, half: .6f);
    }

    /// <summary>
    /// The whole stall for the balloon in Idea. The roof comes last because it covers the tops of
    /// the posts.
    /// </summary>
    static void Stall(Sketch s)
    {
        Things.Stall(s);
        Things.StallCounter(s);
        Things.StallRoof(s);
    }

    static Drawing Lantern(Film film) => film.Draw(-70, -100, 140, 200, s => Lamps.Lantern(s, 0, 0, 1, cord: 40));

    /// <summary>
    /// The outline is even around the origin, so that the leaf turns about its own middle as it
    /// falls.
    /// </summary>
    static Drawing Leaf(Film film) => film.Draw(-40, -40, 80, 80, s => s.Felt("M0 34C-30 14 -26 -18 0 -34C26 -18 30 14 0 34Z", Hex("#e39a5c"), 12, leaf => leaf.Line("M0 30V-26", "#b46b3c", 3)));
}
