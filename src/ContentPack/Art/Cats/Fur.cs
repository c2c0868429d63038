namespace Hidamari.ContentPack.Art.Cats;

/// <summary>An animal without clothes. Any fur goes with any outfit. Colours are "#rrggbb"; what is left out follows from the base colour.</summary>
public sealed record Fur(string Base)
{
    /// <summary>Stripes, patches, end of the tail.</summary>
    public string? Mark { get; init; }
    public string? Mark2 { get; init; }

    /// <summary>Belly and muzzle.</summary>
    public string? Pale { get; init; }
    public string? Sock { get; init; }
    public string? TailTip { get; init; }

    /// <summary>plain, tabby, patch, tux, point.</summary>
    public string Pattern { get; init; } = "plain";

    /// <summary>Further markings of the head, such as a panda's eyes.</summary>
    public Spot[] Spots { get; init; } = [];

    /// <summary>point, big, round, fold, tuft, hare, bear, flop, koala.</summary>
    public string Ear { get; init; } = "point";
    public string? EarLeft { get; init; }
    public string? EarRight { get; init; }
    public string EarInside { get; init; } = "#e9a9a0";

    /// <summary>long, fluffy, bob.</summary>
    public string Tail { get; init; } = "long";

    public string Iris { get; init; } = "#b9783a";
    public string Nose { get; init; } = "#d97f78";
    public float NoseSize { get; init; } = 1;

    /// <summary>Height of the nose in proportion to its width.</summary>
    public float NoseLength { get; init; } = 1;
    public string Ink { get; init; } = "#46292b";
    public string Blush { get; init; } = "#ef9a8c";
    public bool Whiskers { get; init; } = true;

    /// <summary>Half width and half height of the head in px.</summary>
    public float HeadWidth { get; init; } = 108;
    public float HeadHeight { get; init; } = 88;

    /// <summary>1 is a grown cat.</summary>
    public float Size { get; init; } = 1;

    /// <summary>glasses, brows, moustache, beard.</summary>
    public string[] Extras { get; init; } = [];
}

/// <summary>A soft patch on the head: longitude, latitude and half sizes in degrees. Both: mirrored on the other side as well.</summary>
public sealed record Spot(float[] At, float[] Size, string Colour, float Turn = 0, float Soft = 2, bool Both = false);

/// <summary>What an animal wears.</summary>
/// <param name="Kind">apron, happi, vest, dress; none for a bare animal.</param>
public sealed record Outfit(string? Kind = null, string Colour = "#ffffff")
{
    public string Trim { get; init; } = "#fff3df";
    public string? Sleeve { get; init; }
    public string? Sash { get; init; }
    public string? Scarf { get; init; }

    /// <summary>wave, star, dot, stripe.</summary>
    public string? Print { get; init; }
    public string? PrintColour { get; init; }
    public Hat? Hat { get; init; }

    /// <summary>What a cat in dialogs has in its paw while it moves with that; none of the kitchen's tools.</summary>
    public string? Held { get; init; }
}

/// <summary>band, kerchief, toque, beret, bow, flower, straw, cap.</summary>
public sealed record Hat(string Kind, string Colour, string Second = "#fff5e2");
