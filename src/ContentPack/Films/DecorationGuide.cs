/*
 * Builds a 16.5 second film in three scenes on one shared Film: capsules open and show three
 * decorations, taps furnish a plain hall in steps, and guests enjoy the result. Make runs the
 * scenes in order, and the end of one is the start of the next. Each scene keeps its parts within
 * its own span, sets the camera anew and closes with a veil that hides the cut.
 */
using Hidamari.ContentPack.Art.Decorating;
using Hidamari.ContentPack.Art.Interface;
using Hidamari.ContentPack.Art.Scenes;

namespace Hidamari.ContentPack.Films;

/// <summary>What comes out of capsules belongs into the restaurant, and guests like it there.</summary>
public sealed class DecorationGuide : IFiles
{
    public IEnumerable<PackFile> Files => [Film.File("Tutorial/gacha_deco", Make)];

    static Film Make()
    {
        var film = new Film(16.5f);
        film.Hear(0, "Films/bright");
        Unpacking(film, 0, 5);
        Furnishing(film, 5, 11.6f);
        Joy(film, 11.6f, 16.5f);
        return film;
    }

    static readonly (int Place, int Variant, string Shell)[] finds = [(108, 3, "#f0c375"), (110, 3, "#ee9a8c"), (105, 2, "#9db4d6")];

    /// <summary>
    /// Measures the decoration first and scales it so that its longer side becomes 340 units, which
    /// leaves 30 on either side of the 400 unit box. Bounds of 170 by 85 give size 2, thus 340 by
    /// 170. Shifting by the scaled middle puts it on the origin, so that At places it by its
    /// centre.
    /// </summary>
    static Drawing Find(Film film, int place, int variant) => film.Draw(-200, -200, 400, 400, s =>
    {
        var all = Fitted.Bounds(Arrangement.Reach, one => Arrangement.Draw(one, place, variant));
        var size = 340 / MathF.Max(all.Width, all.Height);
        s.At(-all.MidX * size, -all.MidY * size, size, () => Arrangement.Draw(s, place, variant));
    });

    static void Unpacking(Film film, float start, float end)
    {
        film.Put(film.Ground(s => Grounds.Warm(s, film.Height, "#c9b4e6"), .4f), start, end);
        film.Camera.Look(start, 540, 1000, 1.08f).Look(start + .1f, 540, 960, 1, over: 3);
        film.Put(film.Shadow(), start, end).At(540, 1702, 1.6f);
        // The surprise at one second meets the opening of the first capsule. Motion names must
        // exist in the motion books, or FilmFigure.Bake throws.
        film.Put(Actors.Momo, start, end, 540, 1700, 1.7f).Do(start, "hold").Do(start + 1, "surprised", once: true).Do(start + 1.9f, "cheer");
        foreach (var (i, (place, variant, shell)) in finds.Index())
        {
            // Gives x 220, 540 and 860 with the middle one higher, opening 1, 1.7 and 2.4 seconds
            // after the start.
            var (x, y, at) = (220 + i * 320f, i == 1 ? 620f : 820, start + 1 + i * .7f);
            // The second turn fills the time left until the opening, only .2 seconds for the first
            // capsule, so no capsule may open within .8 seconds of the start.
            film.Put(film.Draw(-130, -130, 260, 260, s => Marks.Capsule(s, 110, Hex(shell))), start, at + .15f).At(x, y).Go(start, .8f, turned: 8).Go(start + .8f, at - start - .8f, turned: -10).Go(at, .15f, big: 1.3f).Fade(at + .05f, 0, .1f);
            film.Burst(film.Star(24), at, x, y, 9, 210, .8f);
            film.Put(Find(film, place, variant), at, end).At(x, y).Pop(at, 1, .5f);
            film.Hear(at, "Se/se_decorGacha/capsule_open", .7f);
        }
        film.Veil(end);
    }

    /// <summary>Where the paw taps, and the places of the floor plan that are furnished then.</summary>
    static readonly (float X, float Y, int[] Places)[] taps = [(260, 1150, [104, 105, 106]), (740, 930, [102, 103, 110]), (440, 1320, [107, 108, 109])];

    /// <summary>A tap for each thing: the plain hall becomes a lovely one.</summary>
    static void Furnishing(Film film, float start, float end)
    {
        var at = HouseView.World(-9, 15);
        Drawing Hall(HouseView view) => film.Draw(at.X - 600, at.Y - 1040, 1200, 2080, view.Draw, .75f, full: true);
        film.Put(Hall(Moments.Noon with { Guests = [], Bowls = [] }), start, end).At(540, 960, 1.2f);
        film.Camera.Look(start, 540, 960).Look(start + .1f, 540, 940, 1.08f, over: 6);
        foreach (var i in Enumerable.Range(0, taps.Length))
        {
            // Places add up: three after the first tap, six after the second, nine after the
            // third. Drawing happens only when the film is packed, so each hall needs a set of its
            // own; one growing set would show all nine in every hall.
            HashSet<int> done = [.. taps.Take(i + 1).SelectMany(tap => tap.Places)];
            var hall = Hall(Moments.Decorated with { Guests = [], Variant = place => done.Contains(place) ? Moments.Decorated.Variant(place) : 0 });
            film.Put(hall, At(i), end).At(540, 960, 1.2f).Fade(0).Fade(At(i) + .05f, 1, .15f);
        }
        var paw = film.Put(Beginner.Pointer(film), start + .3f, start + 5.4f).At(920, 1760, 1.1f);
        foreach (var (i, (x, y, _)) in taps.Index())
        {
            film.Burst(film.Puff(), At(i), x, y, 7, 190, .7f, .7f, seed: i + 4);
            film.Burst(film.Star(22), At(i) + .1f, x, y, 9, 260, .9f);
            film.Hear(At(i), "Se/se_deko/installation", .9f);
            // The paw arrives .15 seconds before the tap, presses until it and then springs back.
            // That takes from .7 before to .16 after, which must fit into the 1.2 seconds between
            // taps.
            paw.Go(At(i) - .7f, .55f, toX: x + 40, toY: y + 74).Go(At(i) - .1f, .1f, big: .92f).Go(At(i) + .02f, .14f, big: 1.1f);
        }

        film.Veil(end);

        // Taps fall at 6.5, 7.7 and 8.9 seconds when the scene starts at 5.
        float At(int tap) => start + 1.5f + tap * 1.2f;
    }

    static void Joy(Film film, float start, float end)
    {
        var at = HouseView.World(-9, 17);
        film.Put(film.Draw(at.X - 600, at.Y - 1040, 1200, 2080, (Moments.Decorated with { Guests = Moments.Noon.Guests, Bowls = Moments.Noon.Bowls }).Draw, .75f, full: true), start, end).At(540, 960, 1.2f);
        film.Camera.Look(start, 540, 900, 1.15f).Look(start + .1f, 540, 960, 1, over: 3.5f);
        foreach (var (i, (x, y)) in new[] { (300f, 700f), (720, 860), (460, 1080), (830, 1240), (240, 1330) }.Index())
        {
            film.Love(film.Heart(), start + .6f + i * .5f, x, y, 4, 1.2f);
            film.Hear(start + .6f + i * .5f, "Se/se_main/favorite_appearance", .6f);
        }
        film.Rain(film.Star(20), start, end, 12, 4, 0, sway: 40, turn: 160, opacity: .9f);
        // Begins to cover at 16 seconds and is complete at 16.5, the film's last picture.
        film.Veil(end, half: .5f);
    }
}
