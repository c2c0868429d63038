namespace Hidamari.Game.MiniGames.Puzzle;

/// <summary>The empty place of a piece, as a seam on the board. It lights up when the piece could be let go.</summary>
public sealed class PuzzleSlot : Component, ICompound
{
    static readonly Color quiet = Color.Hex("#b98a6a").WithAlpha(.5f);

    readonly Material seam;
    readonly Image image;

    public PuzzleSlot(Sprite picture, PieceModel piece)
    {
        seam = PieceImage.MaterialOf(JigsawShaders.Seam, piece);
        image = new(picture) { Material = seam, TakesTouches = false };
        var place = Place.TopLeft(piece.CorrectPosition.X, -piece.CorrectPosition.Y, piece.Cell.X, piece.Cell.Y);
        _ = new SceneObject("Slot", place) { this, PieceImage.LayerObject("Seam", image) };
        IsAimedAt = false;
    }

    public bool IsAimedAt
    {
        set
        {
            image.Color = value ? TextLook.Teal : quiet;
            seam.Set("_Grow", value ? .035f : .014f);
        }
    }
}
