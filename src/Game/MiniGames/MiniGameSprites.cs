namespace Hidamari.Game.MiniGames;

/// <summary>Controls that only the mini games have. One pixel is one unit of the stage.</summary>
public static class MiniGameSprites
{
    public const string Atlas = "Images/SpriteAtlas/MiniGames";

    /// <summary>Cutting: a round board that turns. It is right when the knife on it stands upright, whichever end is up; the face with its marks stays.</summary>
    public const string DialFace = "dial_face", DialKnife = "dial_knife";

    /// <summary>Draining: a long gauge that stretches, the mark on it, the drop that runs to and fro above it and points down.</summary>
    public const string DrainGauge = "drain_gauge", DrainMark = "drain_mark", DrainArrow = "drain_arrow";

    /// <summary>Topping: the ring that the shrinking circle has to meet, 400 wide from line to line.</summary>
    public const string ToppingRing = "topping_ring";

    /// <summary>The bowl that waits within that ring, and the same with all that belongs on it.</summary>
    public const string PlainBowl = "plain_bowl", FullBowl = "full_bowl";

    /// <summary>The three phases of cooking, in the order of their numbers.</summary>
    public static string Phase(int type) => $"phase_{type}";

    /// <summary>Frame of the puzzle's board, which stretches; it reaches out by 26. A small piece for the header.</summary>
    public const string PuzzleFrame = "puzzle_frame", PuzzlePiece = "puzzle_piece";

    /// <summary>A drop of water, a slice of spring onion: they fly while somebody cooks.</summary>
    public const string Drop = "drop", Onion = "onion";

    /// <summary>Round a medal that somebody holds up: 328 wide, for a medal of 256. And what a new high score is given.</summary>
    public const string Frill = "frill", Crown = "crown";

    /// <summary>White, to be coloured: one piece, and a small picture of which one piece still lies beside its place.</summary>
    public const string PuzzlePieceWhite = "puzzle_piece_white", PuzzlePieces = "puzzle_pieces";

    /// <summary>On the action button.</summary>
    public const string Up = "up";
}
