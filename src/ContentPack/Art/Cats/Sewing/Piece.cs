using Hidamari.ContentPack.Art.Felt;

namespace Hidamari.ContentPack.Art.Cats.Sewing;

/// <summary>One flat shape of a figure before it becomes plush.</summary>
/// <param name="Picture">Pieces of one picture are sewn together; "armR.hold" is the look "hold" of the right arm.</param>
/// <param name="Depth">Larger is nearer to the viewer.</param>
/// <param name="Radius">Of the form, for the light.</param>
public sealed record Piece(string Picture, float Depth, SKPath Shape, SKColor Fill, float Radius, Fibre Fibre, Drop Drop,
    Action<SKCanvas>? Inner, Action<SKCanvas>? Over);
