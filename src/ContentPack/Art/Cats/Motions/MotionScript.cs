namespace Hidamari.ContentPack.Art.Cats.Motions;

/// <summary>A movement as written in the data file. Times run from 0 to 1 over one pass.</summary>
public sealed record MotionScript
{
    /// <summary>Takes everything over from another movement that is not set here; its curves one by one.</summary>
    public string? Like { get; init; }

    public float? Seconds { get; init; }

    /// <summary>Plays from start to end and stays there, so its curves do not close.</summary>
    public bool? Once { get; init; }

    /// <summary>How far a foot goes before and behind the body, in px; none for standing feet.</summary>
    public float? Stride { get; init; }
    public float? Lift { get; init; }

    /// <summary>Share of the pass that a foot stands on the floor.</summary>
    public float? Stand { get; init; }

    /// <summary>On four legs: both hind legs push, then both forelegs land.</summary>
    public bool? Gallop { get; init; }

    /// <summary>Drawings of both arms, or of one: "hang", "0 hang, .4 hold".</summary>
    public string? Arms { get; init; }
    public string? Near { get; init; }
    public string? Far { get; init; }

    public string? Tool { get; init; }
    public string? Eyes { get; init; }
    public string? Mouth { get; init; }

    /// <summary>"none" where a seat is under the figure instead of the floor.</summary>
    public string? Shadow { get; init; }

    /// <summary>How often the curves run in one pass.</summary>
    public int? Repeat { get; init; }

    /// <summary>Where the drawing is split, see <see cref="MotionSampler"/>.</summary>
    public string? Cut { get; init; }

    /// <summary>"0 footstep, .5 footstep".</summary>
    public string? Events { get; init; }

    public string? Posture { get; init; }

    /// <summary>
    /// By "bone.channel": x towards the near side, y up, z forwards in px; turn in degrees; stretch and size in percent. Hands move from
    /// where their drawing has them.
    /// </summary>
    public Dictionary<string, string> Curves { get; init; } = [];

    public MotionScript Over(MotionScript under) => new()
    {
        Seconds = Seconds ?? under.Seconds, Once = Once ?? under.Once, Stride = Stride ?? under.Stride, Lift = Lift ?? under.Lift,
            Stand = Stand ?? under.Stand, Gallop = Gallop ?? under.Gallop,
        Arms = Arms ?? under.Arms, Near = Near ?? (Arms == null ? under.Near : null), Far = Far ?? (Arms == null ? under.Far : null),
            Tool = Tool ?? under.Tool,
        Eyes = Eyes ?? under.Eyes, Mouth = Mouth ?? under.Mouth, Shadow = Shadow ?? under.Shadow, Repeat = Repeat ?? under.Repeat,
            Cut = Cut ?? under.Cut, Events = Events ?? under.Events,
        Posture = Posture ?? under.Posture,
        Curves = under.Curves.Concat(Curves).GroupBy(c => c.Key).ToDictionary(g => g.Key, g => g.Last().Value)
    };
}
