/*
 * Builds three films, one for each count of stars from 1 to 3, all 6.4 seconds long and with the
 * same moments. Turning plays the machine up to Prologue and is not told the stars, which keeps
 * the three alike until then. After that Make lays down ground, rays and glow, then Friends, then
 * Capsule in front of them, and ends in a flash and a white veil. The stars choose colours, sizes,
 * numbers of sparks and onlookers, and which voices are heard.
 */
using System.Numerics;
using Hidamari.ContentPack.Art.Gachas;
using Hidamari.ContentPack.Art.Interface;
using Hidamari.ContentPack.Art.Scenes;
using Hidamari.Engine.Movies.Stage;

namespace Hidamari.ContentPack.Films;

/// <summary>
/// A capsule rolls out of the machine. Its light tells how rare the best thing is: the rarer, the later and the brighter. It has no
/// music of its own, as that of the draw plays from here to the result.
/// </summary>
public sealed class Reveal : IFiles
{
    public IEnumerable<PackFile> Files => Enumerable.Range(1, 3).Select(stars => Film.File($"Gacha/gacha_{stars}", () => Make(stars)));

    /// <summary>Nothing tells the three apart until then; a tap leads there.</summary>
    public const float Prologue = 2.5f;

    /// <summary>
    /// The capsule opens, the veil is timed to White, and the film ends. They must stay in this
    /// order after Prologue, since their differences are used as durations: White - Open is .7.
    /// </summary>
    const float Open = 5.2f, White = 5.9f, End = 6.4f;

    /// <summary>
    /// Read at stars - 1, like the capsule shells; a count outside 1 to 3 would throw.
    /// </summary>
    static readonly (string Light, string Ground)[] looks = [("#bfe8c4", "#c6dcb4"), ("#bcd8ff", "#aac3e8"), ("#ffe28a", "#f5c05e")];

    static Film Make(int stars)
    {
        var film = new Film(End);
        var (light, ground) = looks[stars - 1];
        Turning(film);

        film.Put(film.Ground(s => Grounds.Warm(s, film.Height, ground), .4f), Prologue, End);
        // Twelve wedges, 30 degrees apart and 14 wide: the first spans -7 to 7, the second 23 to
        // 37. Their colour fades to nothing outwards, and their 880 stays within the 900 of the
        // box.
        var rays = film.Draw(-900, -900, 1800, 1800, s => { for (var i = 0; i < 12; i++) s.Fill(Art.Felt.Shape.Poly([new(0, 0), Ray(i * 30 - 7), Ray(i * 30 + 7)]), Ink.Round(new(.5f), .8f, (0, Hex(light)), (1, Hex(light).WithAlpha(0))), .8f, 6); }, .3f);
        // The rays grow to 1.2, 1.4 or 1.6 by the stars. The second turn takes over at 5.4, just
        // as the first ends, and would last until 6.8, past the end, so the rays are still moving
        // when the film stops.
        film.Put(rays, Prologue + .5f, End).At(540, 900, .2f).Go(Prologue + .5f, 2.4f, big: 1 + .2f * stars, turned: 40).Go(Prologue + 2.9f, 1.4f, turned: 80, pace: Pace.Even);
        film.Put(film.Glow(light, 1), Prologue, End).At(540, 900, .5f).Go(Prologue, 2.4f, big: 1.6f + .4f * stars);
        Friends(film, stars);
        Capsule(film, Marks.CapsuleShells[stars - 1], stars);
        if (stars == 3) film.Rain(film.Star(22), 3.4f, End, 22, 2.4f, 0, turn: 200);
        // Grows from nothing to twelve times its size by 6.0 and floods the stage while the veil
        // comes in.
        film.Put(film.Glow("#fffdf2", 1), Open - .1f, End).At(540, 900, 0).Go(Open - .1f, .9f, big: 12, pace: Pace.Starting);
        film.Veil(White, "#fffdf2", White - Open, stays: End - White + .1f);
        return film;
    }

    /// <summary>
    /// A point 880 from the middle in that direction; the angle is in degrees, so 0 gives (880, 0).
    /// </summary>
    static Vector2 Ray(float degrees) => Art.Felt.Shape.V(Art.Felt.Shape.Cos(degrees), Art.Felt.Shape.Sin(degrees)) * 880;

    static void Turning(Film film)
    {
        film.Put(film.Ground(s => Grounds.Warm(s, film.Height, "#f6cf86"), .4f), 0, Prologue);
        film.Camera.Look(0, 540, 1000, 1.06f).Look(.9f, 540, 1120, 1.2f, over: 1.4f);
        Machine(film);
        film.Put(film.Shadow(), 0, Prologue).At(215, 1662, 1.3f);
        film.Put(film.Shadow(), 0, Prologue).At(875, 1662, 1.3f);
        film.Put(Actors.Momo, 0, Prologue, 215, 1660, 1.35f).Do(0, "happy", looking: "SE").Do(1.5f, "surprised", once: true);
        film.Put(Actors.Yuzu, 0, Prologue, 875, 1660, 1.3f).Do(0, "play", looking: "SW");
        // Drops until 1.75, hops left until 2.0 and drops again until 2.25. The last Go touches
        // only the turn, so it runs alongside: 300 degrees backwards, as fits something rolling
        // left. It appears at 1.4, when the machine stops shaking.
        film.Put(film.Draw(-80, -80, 160, 160, s => Marks.Capsule(s, 66, Hex("#f4ead8"))), 1.4f, Prologue).At(646, 1402, .5f).Go(1.4f, .35f, toY: 1560, big: .9f, pace: Pace.Starting).Go(1.75f, .25f, toX: 590, toY: 1450, pace: Pace.Landing)
            .Go(2, .25f, toX: 550, toY: 1570, pace: Pace.Starting).Go(1.4f, 1.1f, turned: -300);
        film.Hear(.25f, "Se/se_decorGacha/capsule_turn");
        film.Hear(1.7f, "Se/se_catMotion/land", .8f);
        film.Hear(1.6f, "Voice/Main/NightAction/voice_chara001_nightAction/surprise", .5f);
        // Takes the camera off the machine, since no later scene moves it and it would stay where
        // the prologue left it.
        film.Camera.Look(Prologue, 540, 960);
        film.Veil(Prologue, half: .16f);
    }

    /// <summary>Its handle is drawn back, turns and snaps in; with that the capsules hop and the cat on the lid wakes up.</summary>
    static void Machine(Film film)
    {
        // The machine shakes in ten steps of .11 seconds, from .3 to 1.4. After eight of them, at
        // 1.18, comes the snap, when the sleeping cover is exchanged for the waking one.
        const int steps = 10, snapStep = 8;
        const float size = 1.2f, start = .3f, step = .11f, snap = start + snapStep * step, tremble = 1.6f;
        CapsuleMachine machine = new(Hex("#f0b47c"), Hex("#8cc4ba"), [1083, 1082, 1103, 1102, 1101, 4053, 2022, 4052, 1091, 1081, 2031, 11042, 4051]);
        Vector2 centre = new(540, 1080), middle = new(0, -400);
        // From the middle of the layers to the dial, in stage units. The handle is a part of its
        // own and needs it to stay on the dial.
        var axle = (CapsuleMachine.Dial - middle) * size;
        // All layers share one box around the same middle, so that equal places and turns keep
        // them in line.
        Drawing Layer(Action<Sketch> draw) => film.Draw(middle.X - 290, middle.Y - 480, 580, 960, draw);

        var body = film.Put(Layer(machine.DrawBody), 0, Prologue);
        var handle = film.Put(film.Draw(-60, -60, 120, 120, CapsuleMachine.DrawHandle), 0, Prologue).At(centre.X + axle.X, centre.Y + axle.Y, size, CapsuleMachine.HandleAtRest);
        var capsules = film.Put(Layer(machine.DrawCapsules), 0, Prologue);
        var asleep = film.Put(Layer(s => machine.DrawCover(s)), 0, snap);
        var awake = film.Put(Layer(s => machine.DrawCover(s, isAwake: true)), snap, Prologue);
        foreach (var layer in new[] { body, capsules, asleep }) layer.At(centre.X, centre.Y, size);
        // It takes over in mid-shake: step 7 left the sleeping cover at -1.6 degrees, so this one
        // has to begin there or the lid would jump.
        awake.At(centre.X, centre.Y, size, -tremble);
        for (var i = 0; i < steps; i++)
        {
            // The turns alternate, 1.6, -1.6 and so on, and the last step returns to 0 so that the
            // machine ends upright.
            var (at, turn) = (start + i * step, i == steps - 1 ? 0 : i % 2 == 0 ? tremble : -tremble);
            foreach (var layer in new[] { body, capsules, i < snapStep ? asleep : awake }) layer.Go(at, step, turned: turn);
            // The layers turn about their middle, but the handle lies off it, so its place is
            // swung around that middle by the same angle. Its own turn is left alone, as the moves
            // below use it.
            var now = centre + Vector2.Transform(axle, Matrix3x2.CreateRotation(turn * MathF.PI / 180));
            handle.Go(at, step, toX: now.X, toY: now.Y);
        }
        handle.Go(.1f, .2f, turned: -52).Go(.3f, .5f, turned: 128).Go(.85f, .45f, turned: 332, pace: Pace.Springy);
        // One hop of 26 and one of 7, over at 1.62. They change only the height, so they do not
        // disturb the shaking.
        capsules.Go(snap, .14f, toY: centre.Y - 26, pace: Pace.Landing).Go(snap + .14f, .14f, toY: centre.Y, pace: Pace.Starting)
            .Go(snap + .28f, .08f, toY: centre.Y - 7, pace: Pace.Landing).Go(snap + .36f, .08f, toY: centre.Y, pace: Pace.Starting);
    }

    /// <summary>The better the find, the more come to see it.</summary>
    static void Friends(Film film, int stars)
    {
        (int Who, float X, float Y, float Size)[] all = [(Actors.Momo, 210, 1700, 1.35f), (Actors.Yuzu, 870, 1700, 1.3f), (Actors.Kuro, 90, 1420, 1.05f), (Actors.Sora, 990, 1420, 1.05f), (Actors.Latte, 540, 1790, 1.35f)];
        // Two, four or all five come. Index is taken before sorting, so i still means the place in
        // the list; sorting by height puts those further down the stage later, in front of the
        // others.
        foreach (var (i, (who, x, y, size)) in all.Take(stars == 1 ? 2 : stars == 2 ? 4 : 5).Index().OrderBy(one => one.Item.Y))
        {
            film.Put(film.Shadow(), Prologue, End).At(x, y + 2, size);
            // Those left and right look to the middle, the fifth to the front. The delays by i
            // keep them from starting at once: surprise runs from 3.6 to 4.0.
            film.Put(who, Prologue, End, x, y, size).Do(Prologue, "hold", looking: i == 4 ? "Front" : x < 540 ? "SE" : "SW").Do(3.6f + i * .1f, "surprised", once: true).Do(4.6f + i * .06f, stars == 1 ? "smile" : "cheer", looking: "Front");
        }
        if (stars > 1) film.Hear(4.7f, "Voice/Main/voice_chara001_main/veryHappy", .5f);
        if (stars > 2) film.Hear(4.8f, "Voice/Main/voice_chara002_main/veryHappy", .5f);
    }

    static void Capsule(Film film, string shell, int stars)
    {
        // The pale capsule leaves at 3.6, the moment the coloured one appears at the same place.
        film.Put(film.Draw(-200, -200, 400, 400, s => Marks.Capsule(s, 170, Hex("#f4ead8"))), Prologue, 3.6f).At(540, 1250, .5f).Go(Prologue, .8f, toY: 900, big: 1, pace: Pace.Springy);
        var coloured = film.Put(film.Draw(-200, -200, 400, 400, s => Marks.Capsule(s, 170, Hex(shell), () => Marks.Star(s, 0, -46, 74))), 3.6f, Open + .2f).At(540, 900, 1.25f).Go(3.6f, .3f, big: 1.05f, pace: Pace.Landing);
        // Twelve swings of .1 seconds to alternating sides, growing from 3 to 11.8 degrees. They
        // end at 5.1, where the swelling below begins.
        for (var i = 0; i < 12; i++) coloured.Go(3.9f + i * .1f, .1f, turned: (i % 2 == 0 ? 1 : -1) * (3 + i * .8f));
        // Swelling and fading both end at 5.4, when the part leaves the stage.
        coloured.Go(Open - .1f, .3f, big: 1.7f, pace: Pace.Starting).Fade(Open, 0, .2f);
        film.Burst(film.Star(26, shell), 3.6f, 540, 900, 6 + 5 * stars, 330 + 90 * stars, 1);
        film.Burst(film.Star(34), Open, 540, 900, 8 + 7 * stars, 620, 1.1f);
        // The row is centred on 540: one star stands at 540, two at 445 and 635, three at 350, 540
        // and 730 with the middle one 46 higher. Dividing by 2f matters, as whole numbers would
        // push two stars off centre.
        for (var i = 0; i < stars; i++)
            film.Put(film.Star(70), 4 + i * .22f, End).At(540 + (i - (stars - 1) / 2f) * 190, 560 - (i == 1 && stars == 3 ? 46 : 0)).Pop(4 + i * .22f, over: .35f);
        film.Hear(3.55f, $"Se/se_decorGacha/chitketChange_{stars}star");
        film.Hear(Open - .1f, "Se/se_decorGacha/capsule_open");
    }
}
