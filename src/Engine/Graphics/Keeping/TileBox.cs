namespace Hidamari.Engine.Graphics.Keeping;

/// <summary>Tiles of a picture, upper ends excluded.</summary>
readonly record struct TileBox(int Left, int Bottom, int Right, int Top)
{
    /// <summary>Pixels along each edge of a tile.</summary>
    public const int Side = 32;

    public bool IsEmpty => Left >= Right || Bottom >= Top;

    /// <summary>All that the box of pixels touches.</summary>
    public static TileBox Around(PixelBox box) => box.IsEmpty ? default : new(box.Left / Side, box.Bottom / Side, Count(box.Right), Count(box.Top));

    public static int Count(int pixels) => (pixels + Side - 1) / Side;
}
