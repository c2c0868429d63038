namespace Hidamari.ContentPack.Art.Furniture;

/// <summary>Draws one piece with its far corner at cell 0, 0.</summary>
delegate void PieceDrawing(Sketch s, Piece piece);

/// <summary>One decoration: its look and a drawing for each of its pieces, in the order of their numbers from 1.</summary>
sealed record Suite(Look Look, params PieceDrawing[] Pieces)
{
    /// <summary>How far a drawing may reach above the height that the floor plan gives it, in px.</summary>
    public float Above { get; init; } = 64;

    /// <summary>How far it may reach out to the sides.</summary>
    public float Beside { get; init; } = 46;

    /// <summary>How far it shines at night.</summary>
    public float Light { get; init; }
}
