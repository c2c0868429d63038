/*
 * Holds what the films share, in two kinds. Some methods only return a Drawing, which the film
 * then puts on stage and moves; Clouds, Rain, Burst and Love put many parts themselves and fix all
 * their moves at once. Chance comes from a fixed seed, so building a film again gives the same
 * picture. The stall is painted in three pieces around one origin, so that they can be drawn
 * together or dropped in one by one.
 */
using Hidamari.ContentPack.Art.Dishes;
using Hidamari.ContentPack.Art.Interface;
using Hidamari.Engine.Movies.Stage;

namespace Hidamari.ContentPack.Films;

/// <summary>Things that appear in several films, drawn around their own middle.</summary>
static class Things
{
    /// <summary>
    /// The size enlarges the dish within a fixed box, and the size of the part comes on top:
    /// Bowl(1, 1.9f) put at .9 shows it at 1.71.
    /// </summary>
    public static Drawing Bowl(this Film film, int dish = 1, float size = 1.6f) => film.Draw(-110, -100, 220, 200, s => s.At(0, 0, size, () => Menu.Dishes[dish](s)), 1.5f);
    public static Drawing Heart(this Film film) => film.Draw(-50, -50, 100, 100, s => s.At(0, 0, 1.35f, () => Marks.Heart(s, Palette.Coral)));
    /// <summary>
    /// The box leaves .6 of the radius free around the star. The rim is drawn only above a radius
    /// of 30, so the default has one and Star(18) does not.
    /// </summary>
    public static Drawing Star(this Film film, float radius = 34, string? colour = null) =>
        film.Draw(-radius * 1.6f, -radius * 1.6f, radius * 3.2f, radius * 3.2f, s => Marks.Star(s, 0, 0, radius, colour == null ? null : Hex(colour), rim: radius > 30));
    public static Drawing Shadow(this Film film) => film.Draw(-130, -44, 260, 88, s => s.Fill(Oval(0, 0, 92, 22), Plum, .4f, 10), .5f);
    /// <summary>A ball of dust.</summary>
    public static Drawing Puff(this Film film) => film.Draw(-110, -110, 220, 220, s =>
        s.Felt(Art.Felt.Shape.Union([Circle(0, 0, 58), .. Enumerable.Range(0, 7).Select(i => Circle(56 * Art.Felt.Shape.Cos(i * 360 / 7f), 56 * Art.Felt.Shape.Sin(i * 360 / 7f), 34))]), Hex("#fff3df"), 40), .6f);
    public static Drawing Glow(this Film film, string colour, float strength = .8f) => film.Draw(-300, -300, 600, 600, s => s.Fill(Circle(0, 0, 296), Ink.Glow(colour, strength)), .25f);
    public static Drawing Steam(this Film film) => film.Draw(-60, -150, 120, 170, s => Tableware.Steam(s, 0, 10, .95f, 3), .5f);

    /// <summary>Three felt clouds that drift over the sky.</summary>
    public static void Clouds(this Film film, float from, float until, string colour = "#fffdf8")
    {
        // The three clouds share one drawing. Their heights are shares of the film height, and a
        // larger cloud drifts further: 81 for the size 1.35, 48 for .8.
        var cloud = film.Draw(-160, -100, 320, 200, s => Art.Title.Morning.Cloud(s, 0, 0, 1.15f, Hex(colour)));
        foreach (var (x, y, size) in new[] { (190f, .12f, 1.1f), (820, .2f, 1.35f), (430, .3f, .8f) })
            film.Put(cloud, from, until).At(x, film.Height * y, size).Go(from, until - from, toX: x - 60 * size, pace: Pace.Even).Far(.3f).Fade(.92f);
    }

    /// <summary>A balloon of thoughts, 420 wide; its small bubbles lead down to the left, or to the right.</summary>
    public static Drawing Thought(this Film film, Action<Sketch> inside, bool fromRight = false) => film.Draw(-240, -210, 480, 440, s =>
    {
        // Mirrors only the small bubbles; balloon and content stay as they are.
        var side = fromRight ? 1 : -1;
        var cloud = Art.Felt.Shape.Union([Oval(0, 0, 170, 120), Circle(-130, 20, 84), Circle(130, 20, 84), Circle(-66, -70, 84), Circle(70, -72, 86), Circle(0, 72, 84)]);
        foreach (var (x, y, r) in new[] { (130f, 158f, 25f), (172, 196, 15) })
        {
            s.Shadow(Circle(side * x, y, r), 3, 6, 5, .2f);
            s.Fill(Circle(side * x, y, r), "#fffdf8");
        }
        // The circles are joined into one outline first, so the shadow falls around the balloon
        // and not inside it. The content comes last and has its origin in the middle of the
        // balloon.
        s.Shadow(cloud, 4, 10, 9, .24f);
        s.Fill(cloud, Ink.Down((0, "#ffffff"), (1, "#fff4e2")));
        inside(s);
    });

    /// <summary>A small stall with a roof, its counter 300 high; the middle of its foot is the origin.</summary>
    public static void Stall(Sketch s)
    {
        // The posts reach up to -760, where the roof, which hangs down to -668, covers their ends.
        foreach (var x in new[] { -318, 318 }) s.Fill(Box(x - 15, -760, 30, 760, 8), Ink.Across((0, Palette.Chestnut.Lit(.3f)), (1, Palette.Chestnut.Shaded(.35f))));
    }

    public static Drawing StallShadow(this Film film) => film.Draw(-450, -70, 900, 140, s => s.Fill(Oval(20, 0, 380, 40), Plum, .4f, 14), .5f);

    public static void StallCounter(Sketch s)
    {
        s.Fill(Box(-330, -270, 660, 276, 16), Ink.Down((0, Hex("#c9805c")), (1, Hex("#9a5f48"))));
        // Grooves between boards, from -290 to 291.
        for (var i = 0; i < 8; i++) s.Line($"M{-290 + i * 83} -250V-6", "#7d4a3a", 4, .4f);
        // The shade of the counter top: the same box, 10 lower, painted before it.
        s.Fill(Box(-354, -300, 708, 50, 18), Plum, .35f, 8);
        s.Fill(Box(-354, -310, 708, 48, 18), Ink.Down((0, Palette.Oak.Lit(.4f)), (1, Palette.Oak.Shaded(.2f))));
        s.Fill(Circle(0, -130, 78), "#fff4e0");
        s.Line(Circle(0, -130, 66), "#e9c7a4", 4, dash: [12, 9]);
        s.At(0, -122, 1.8f, () => Signs.Emblem(s, "#e8907f"));
    }

    public static void StallRoof(Sketch s)
    {
        for (var i = 0; i < 7; i++)
        {
            // Seven strips of 110 fill -385 to 385 at the lower edge. At the top each moves in by
            // 8.6 more than the last, so the roof narrows to about -355 to 353. Another number of
            // strips needs new values for both.
            var x = -385 + i * 110;
            var strip = Art.Felt.Shape.Round([new(x + 30 - i * 8.6f, -880), new(x + 110 + 20 - i * 8.6f, -880), new(x + 110, -730), new(x + 104, -690), new(x + 55, -668), new(x + 6, -690), new(x, -730)], 16);
            s.Shadow(strip, 4, 10, 7, .22f);
            s.Felt(strip, i % 2 == 0 ? Palette.CoralCloth : Hex("#f9ead2"), 26);
        }
    }

    /// <summary>Many of one kind that fall, rise or drift over the whole stage for as long as it is seen.</summary>
    /// <param name="seconds">From edge to edge; each takes a little more or less.</param>
    public static void Rain(this Film film, Drawing drop, float from, float until, int count, float seconds, float drift, float sway = 0, float small = .6f, bool up = false, float turn = 0, int seed = 3, float opacity = 1)
    {
        var random = new Random(seed);
        for (var i = 0; i < count; i++)
        {
            // Each takes .8 to 1.2 of the given seconds. Half the drift is taken off the start, so
            // that the slanting paths stay centred on the stage.
            float time = seconds * (.8f + .4f * random.NextSingle()), x = -100 + random.Next(Film.Width + 200) - drift / 2, size = small + (1 - small) * random.NextSingle();
            float top = -80, low = film.Height + 80, turned = random.Next(360);
            // Round repeats after just the time that one way takes, and the random lead spreads
            // them over the height from the first moment. Larger ones follow the camera more: .9
            // at size .6, 1.1 at size 1.
            var part = film.Put(drop, from, until).At(x, up ? low : top, size, turn == 0 ? 0 : turned).Round(time, time * random.NextSingle()).Far(.6f + .5f * size).Fade(opacity);
            // Both ends lie 80 outside the stage, which hides the jump back to the start.
            part.Go(from, time, toY: up ? top : low, pace: Pace.Even);
            if (turn != 0) part.Go(from, time, turned: turned + turn, pace: Pace.Even);
            // With sway, the way is cut into quarters that end right, left, right and on the line.
            // For a drift of -320 and a sway of 70 the stops are -10, -230, -170 and -320 from the
            // start.
            if (sway == 0) part.Go(from, time, toX: x + drift, pace: Pace.Even);
            else
                for (var way = 0; way < 4; way++) part.Go(from + time * way / 4, time / 4, toX: x + drift * (way + 1) / 4 + (way % 2 == 0 ? sway : way == 3 ? 0 : -sway));
        }
    }

    /// <summary>Some small ones fly out of a point and vanish.</summary>
    public static void Burst(this Film film, Drawing bit, float at, float x, float y, int count, float reach, float seconds = .9f, float size = 1, int seed = 2)
    {
        var random = new Random(seed);
        for (var i = 0; i < count; i++)
        {
            // Each gets its own slice of the circle and strays over at most .7 of it, so they
            // spread all round without meeting. They fly .6 to 1 of the reach.
            float angle = (i + random.NextSingle() * .7f) * MathF.Tau / count, far = reach * (.6f + .4f * random.NextSingle()), big = size * (.5f + .5f * random.NextSingle());
            // Flight ends at .8 of the time; the fade runs from .6 to the very end, when the part
            // leaves.
            film.Put(bit, at, at + seconds).At(x, y, big * .3f).Go(at, seconds * .8f, toX: x + MathF.Cos(angle) * far, toY: y + MathF.Sin(angle) * far, big: big, turned: random.Next(-120, 120), pace: Pace.Landing)
                .Fade(at + seconds * .6f, 0, seconds * .4f);
        }
    }

    /// <summary>Hearts that rise from somebody.</summary>
    public static void Love(this Film film, Drawing heart, float at, float x, float y, int count = 4, float size = 1)
    {
        for (var i = 0; i < count; i++)
        {
            // Hearts follow .22 seconds apart, to the left and right in turn and ever further out:
            // -24, 41, -58, 75. Later ones are larger too. The last is gone 1.6 seconds after its
            // start, so five hearts need 2.48 seconds.
            var (start, side) = (at + i * .22f, (i % 2 == 0 ? -1 : 1) * (24 + i * 17));
            film.Put(heart, start, start + 1.6f).At(x + side * .5f, y, 0, side * .3f).Go(start, .3f, big: size * (.7f + .12f * i), pace: Pace.Springy).Go(start, 1.6f, toX: x + side * 1.5f, toY: y - 230 * size, pace: Pace.Landing)
                .Fade(start + 1.1f, 0, .5f);
        }
    }
}
