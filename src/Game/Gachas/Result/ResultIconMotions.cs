/*
 * Holds the clips of the result icons and the plan that joins them. GachaResultIconPresenter picks
 * an entrance by name, the view plays it, and the Loop trigger leads on from any state. In is the
 * base of every entrance; Ticket adds the exchange to it.
 */
namespace Hidamari.Game.Gachas.Result;

/// <summary>How a thing comes onto the table, and what it does while it lies there. Every clip sets what any of them touches.</summary>
static class ResultIconMotions
{
    public const string NewIn = "NewIn", CountUpIn = "CountUpIn", FirstMaxIn = "FirstMaxIn", Loop = "Loop";

    /// <summary>
    /// The plan and the presenter both take the names from here, so they cannot drift apart.
    /// </summary>
    public static string TicketIn(Rarity rarity) => rarity switch
    {
        Rarity.OneStar => "TicketR1In",
        Rarity.TwoStar => "TicketR2In",
        Rarity.ThreeStar => "TicketR3In",
        _ => throw new InvalidOperationException($"Rarity'{rarity}'は不正な値です。"),
    };

    /// <summary>
    /// A rarity with the number 1 gives .35 + .12 = .47 seconds until the exchange, and each number
    /// higher adds .12.
    /// </summary>
    public static AnimatorPlan Plan { get; } = new(
    [
        new("Rest"), new(NewIn, In(mark: "New")), new(CountUpIn, In()), new(FirstMaxIn, In(mark: "Max")),
        // The rarer the ticket, the longer it keeps the player waiting.
        .. new[] { Rarity.OneStar, Rarity.TwoStar, Rarity.ThreeStar }.Select(rarity => new AnimatorState(TicketIn(rarity), Ticket(.35f + .12f * (int)rarity))),
        new(Loop, new Clip(Loop, 2.4f, loops: true) { ClipTrack.Scale("Thing", (0, 1), (1.2f, 1.05f), (2.4f, 1)), ClipTrack.Scale("Ticket", (0, 1), (1.2f, 1.05f), (2.4f, 1)) }),
    ], [new(null, Loop) { Trigger = Loop, AtEnd = true }]);

    static Clip In(string? mark = null, float length = .7f)
    {
        var clip = new Clip("In", length)
        {
            ClipTrack.Scale("", (0, .3f), (.14f, 1.12f), (.24f, .96f), (.32f, 1)), ClipTrack.Alpha("", (0, 0), (.08f, 1)), ClipTrack.Alpha("Ticket", (0, 0)),
            ClipTrack.Alpha("Flash", (0, 0), (.08f, .9f), (.4f, 0)), ClipTrack.Alpha("Text", (0, 0), (.24f, 0), (.36f, 1)),
        };
        // Marks are built visible, so an entrance has to hide the one it does not use. Without a
        // mark, both are hidden.
        foreach (var other in new[] { "New", "Max" })
            if (other != mark) clip.Add(ClipTrack.Alpha(other, (0, 0)));
            else
            {
                // Held back until the thing has almost settled; its own bounce ends at .32.
                clip.Add(ClipTrack.Alpha(other, (0, 0), (.3f, 0), (.36f, 1)));
                clip.Add(ClipTrack.Scale(other, (.3f, 2.2f), (.44f, .88f), (.52f, 1.08f), (.6f, 1)));
            }
        return clip;
    }

    /// <summary>The copy that found no room spins away and leaves a ticket.</summary>
    static Clip Ticket(float at)
    {
        // The ticket's last key is at + .32, so .4 leaves it a short rest before the loop may
        // begin.
        var clip = In(length: at + .4f);
        clip.Add(ClipTrack.Scale("Thing", (0, 1), (at - .1f, 1.1f), (at, .1f)));
        clip.Add(ClipTrack.Alpha("Thing", (0, 1), (at - .04f, 1), (at, 0)));
        // Starts just before the thing is gone, so that the place is not empty between them.
        clip.Add(ClipTrack.Alpha("Ticket", (0, 0), (at - .01f, 0), (at + .04f, 1)));
        clip.Add(ClipTrack.Scale("Ticket", (at, .3f), (at + .14f, 1.15f), (at + .24f, .96f), (at + .32f, 1)));
        return clip;
    }
}
