/*
 * Defines the clips of the reveal card as two plans, one for the card with its light and stars and
 * one for the thing on it. GachaPerformanceAnimatorView plays a state by name to bring a
 * decoration in and sets the Out trigger to send it off. The item's clips start from Base, which
 * puts everything at rest, and add their own tracks on top, where later ones win. Paths are the
 * object names from RevealCardLayout.
 */
using System.Numerics;

namespace Hidamari.Game.Reveals;

/// <summary>
/// How the card and the thing on it move. Every clip sets all that any of them touches, since the next card begins where the last one
/// ended.
/// </summary>
static class RevealMotions
{
    public const string
        Rarity1In = "Rarity1In", Rarity2In = "Rarity2In", Rarity3In = "Rarity3In",
        NewDecoIn = "NewDecoIn", DecoCountUpFirstIn = "DecoCountUpFirstIn", DecoCountUpIn = "DecoCountUpIn", DecoCountUpFirstMaxIn = "DecoCountUpFirstMaxIn",
        TicketIn = "TicketIn", Out = "Out";

    const string Thing = "Window/Thing";

    /// <summary>
    /// Shared by all cards. The coming-in states are played by name; only Out has a trigger, and it
    /// can start from any state.
    /// </summary>
    public static AnimatorPlan Card { get; } = new(
        [new("Rest"), new(Rarity1In, CardIn(1)), new(Rarity2In, CardIn(2)), new(Rarity3In, CardIn(3)), new(Out, CardOut())], [new(null, Out) { Trigger = Out }]);

    /// <summary>
    /// The three count-up states differ in two switches: whether an old number is shown, and
    /// whether the Max mark follows.
    /// </summary>
    public static AnimatorPlan Item { get; } = new(
        [new("Rest"), new(NewDecoIn, New()), new(DecoCountUpFirstIn, CountUp(fromNone: true, toMost: false)), new(DecoCountUpIn, CountUp(false, false)),
            new(DecoCountUpFirstMaxIn, CountUp(false, toMost: true)), new(TicketIn, Ticket()), new(Out, ItemOut())], [new(null, Out) { Trigger = Out }]);

    /// <summary>Places an element that lies at 0 of its parent at rest.</summary>
    static ClipTrack At(string path, Func<float, Vector2> place, params ReadOnlySpan<(float, float)> keys) =>
        ClipTrack.Of<RectTransform>(path, (element, value) => element.AnchoredPosition = place(value), keys);

    static ClipTrack Height(string path, params ReadOnlySpan<(float, float)> keys) => At(path, y => new(0, y), keys);
    static ClipTrack Side(string path, params ReadOnlySpan<(float, float)> keys) => At(path, x => new(x, 0), keys);

    /// <summary>Card, then its stars one by one.</summary>
    static Clip CardIn(int stars)
    {
        var clip = new Clip($"Rarity{stars}In", 1.5f)
        {
            ClipTrack.Alpha("Rays", (0, 0), (.2f, 0), (.6f, stars == 1 ? .45f : stars == 2 ? .7f : 1)),
            ClipTrack.Scale("Rays", (0, .5f), (.6f, stars == 3 ? 1 : .86f)),
            ClipTrack.Alpha("Glow", (0, 0), (.25f, 1), (.5f, stars == 3 ? .75f : .3f)),
            ClipTrack.Alpha("Middle/Card", (0, 0), (.12f, 1)),
            ClipTrack.Scale("Middle/Card", (0, .55f), (.26f, 1.05f), (.4f, .985f), (.5f, 1)),
            Height("Middle/Card", (0, -140), (.26f, 12), (.4f, 0)),
            ClipTrack.Active("Party", (0, 0), (.5f, stars == 3 ? 1 : 0)),
        };
        for (var group = 1; group <= 3; group++)
        {
            // Every group gets its switch, so the stars of the previous decoration vanish when the
            // next has another rarity.
            clip.Add(ClipTrack.Active($"Stars{group}", (0, group == stars ? 1 : 0)));
            for (var star = 0; group == stars && star < stars; star++)
            {
                // Stars land .17 s apart: for three stars at .5, .67 and .84. The last one has
                // settled at .84 + .34 = 1.18, well within the 1.5 s of the clip.
                var at = .5f + star * .17f;
                clip.Add(ClipTrack.Alpha($"Stars{group}/{star}", (at, 0), (at + .06f, 1)));
                clip.Add(ClipTrack.Scale($"Stars{group}/{star}", (at, 2.1f), (at + .16f, .88f), (at + .26f, 1.08f), (at + .34f, 1)));
                // Off first and on as the star lands, because the burst plays only when its object
                // is switched on.
                clip.Add(ClipTrack.Active($"Stars{group}/{star}/Sparks", (at, 0), (at + .15f, 1)));
            }
        }
        return clip;
    }

    static Clip CardOut()
    {
        var clip = new Clip(Out, .6f)
        {
            ClipTrack.Alpha("Rays", (0, 1), (.35f, 0)),
            ClipTrack.Alpha("Glow", (0, .5f), (.3f, 0)),
            ClipTrack.Scale("Middle/Card", (0, 1), (.1f, 1.04f), (.4f, .7f)),
            Height("Middle/Card", (0, 0), (.1f, -10), (.45f, 160)),
            ClipTrack.Alpha("Middle/Card", (0, 1), (.15f, 1), (.42f, 0)),
        };
        // One clip serves all rarities, so it moves the 1 + 2 + 3 = 6 stars of all groups. The
        // switches are left alone, and the groups that were off stay unseen.
        for (var group = 1; group <= 3; group++)
            for (var star = 0; star < group; star++)
            {
                clip.Add(ClipTrack.Scale($"Stars{group}/{star}", (0, 1), (.08f, 1.15f), (.3f, .2f)));
                clip.Add(ClipTrack.Alpha($"Stars{group}/{star}", (0, 1), (.1f, 1), (.28f, 0)));
            }
        return clip;
    }

    /// <summary>Only the thing itself, at rest.</summary>
    static Clip Base(string name, float length) => new(name, length)
    {
        ClipTrack.Alpha(Thing, (0, 1)), ClipTrack.Scale(Thing, (0, 1)), Height(Thing, (0, 0)), ClipTrack.Turn(Thing, (0, 0)),
        ClipTrack.Alpha("Ghost", (0, 0)), Side("Ghost", (0, 0)), ClipTrack.Alpha("Flash", (0, 0)), ClipTrack.Scale("Flash", (0, 1)),
        ClipTrack.Alpha("Ticket", (0, 0)), ClipTrack.Alpha("New", (0, 0)), ClipTrack.Alpha("Max", (0, 0)), ClipTrack.Alpha("Count", (0, 0)),
        ClipTrack.Alpha("Description", (0, 0), (.35f, 0), (.6f, 1)),
    };

    /// <summary>Falls onto its ground, and the mark sticks on.</summary>
    static Clip New() => new Clip(NewDecoIn, 1.5f).With(Base(NewDecoIn, 1.5f)).With(
        ClipTrack.Alpha(Thing, (0, 0), (.18f, 0), (.26f, 1)),
        Height(Thing, (0, 300), (.18f, 300), (.46f, 0), (.58f, 34), (.7f, 0)),
        ClipTrack.Scale(Thing, (0, 1), (.44f, 1.04f), (.5f, .93f), (.6f, 1.03f), (.74f, 1)),
        ClipTrack.Active("Puff", (0, 0), (.45f, 1)),
        ClipTrack.Alpha("New", (.95f, 0), (1.02f, 1)),
        ClipTrack.Scale("New", (.95f, 2.4f), (1.1f, .86f), (1.2f, 1.1f), (1.3f, 1)));

    /// <summary>The second copy flies into the first one, and the number turns over.</summary>
    static Clip CountUp(bool fromNone, bool toMost)
    {
        // The ghost draws back from 430 to 470, then reaches 0 at 1.12. Puff, flash and the
        // swelling of the thing are timed to that moment, and the new number appears from 1.35.
        // Without an old number, Before and Arrow stay hidden and After stands in the middle.
        var clip = new Clip("CountUp", 2.7f).With(Base("CountUp", 2.7f)).With(
            ClipTrack.Alpha("Ghost", (0, 0), (.35f, 0), (.5f, .85f), (1.1f, .85f), (1.16f, 0)),
            Side("Ghost", (0, 430), (.5f, 430), (.75f, 470), (1.12f, 0)),
            ClipTrack.Scale(Thing, (0, 1), (1.08f, 1), (1.16f, 1.2f), (1.3f, .95f), (1.45f, 1)),
            ClipTrack.Alpha("Flash", (1.05f, 0), (1.14f, 1), (1.5f, 0)),
            ClipTrack.Scale("Flash", (1.05f, .4f), (1.5f, 1.5f)),
            ClipTrack.Active("Puff", (0, 0), (1.1f, 1)),
            ClipTrack.Alpha("Description", (0, 0)),
            ClipTrack.Alpha("Count", (.5f, 0), (.65f, 1)),
            ClipTrack.Alpha("Count/Before", (0, fromNone ? 0 : 1)),
            ClipTrack.Alpha("Count/Arrow", (0, 0), (1.25f, 0), (1.4f, fromNone ? 0 : 1)),
            At("Count/After", x => new(x, 0), (0, fromNone ? 0 : 150)),
            ClipTrack.Alpha("Count/After", (1.35f, 0), (1.42f, 1)),
            ClipTrack.Scale("Count/After", (1.35f, 2.2f), (1.55f, .9f), (1.7f, 1)));
        return toMost ? clip.With(
            ClipTrack.Alpha("Max", (1.8f, 0), (1.88f, 1)),
            ClipTrack.Scale("Max", (1.8f, 2.4f), (1.98f, .86f), (2.1f, 1.08f), (2.2f, 1))) : clip;
    }

    /// <summary>The thing spins away, and a ticket comes out of the cloud.</summary>
    static Clip Ticket() => new Clip(TicketIn, 2).With(Base(TicketIn, 2)).With(
        ClipTrack.Scale(Thing, (0, 1), (.55f, 1), (.7f, 1.12f), (1, .1f)),
        ClipTrack.Turn(Thing, (.6f, 0), (1, -200)),
        ClipTrack.Alpha(Thing, (.85f, 1), (1, 0)),
        ClipTrack.Alpha("Flash", (.85f, 0), (.98f, 1), (1.35f, 0)),
        ClipTrack.Scale("Flash", (.85f, .4f), (1.35f, 1.5f)),
        ClipTrack.Active("Puff", (0, 0), (.92f, 1)),
        ClipTrack.Alpha("Ticket", (.95f, 0), (1.05f, 1)),
        ClipTrack.Scale("Ticket", (.95f, .2f), (1.2f, 1.15f), (1.35f, .96f), (1.5f, 1)));

    /// <summary>
    /// Moves only the thing; all the rest goes with the card, which holds it and fades in CardOut.
    /// Both clips last .6 s and start on the same trigger name.
    /// </summary>
    static Clip ItemOut() => new(Out, .6f) { ClipTrack.Scale(Thing, (0, 1), (.1f, 1.08f), (.4f, .8f)) };

    /// <summary>Later tracks of the same element win; only switches may not be set twice, since they would go off and on in each frame.</summary>
    static Clip With(this Clip clip, params ClipTrack[] tracks)
    {
        foreach (var track in tracks) clip.Add(track);
        return clip;
    }

    /// <summary>
    /// Takes over only the tracks of the other clip; its name and length are dropped, which is why
    /// callers state them twice.
    /// </summary>
    static Clip With(this Clip clip, Clip other) => clip.With([.. other.Cast<ClipTrack>()]);
}
