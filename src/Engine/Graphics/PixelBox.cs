/*
 * Does the whole-number sums for boxes of pixels: rounding, moving and cutting.
 */
namespace Hidamari.Engine.Graphics;

/// <summary>Whole pixels from the lower left corner, upper ends excluded.</summary>
readonly record struct PixelBox(int Left, int Bottom, int Right, int Top)
{
    public static readonly PixelBox Everything = new(0, 0, int.MaxValue, int.MaxValue);

    public bool IsEmpty => Left >= Right || Bottom >= Top;
    public Rect Rect => new(Left, Bottom, Right - Left, Top - Bottom);

    /// <summary>
    /// Boxes that don't meet give crossed ends: 0 to 4 with 6 to 9 gives Left 6 and Right 4, which
    /// IsEmpty reports.
    /// </summary>
    public PixelBox Intersect(PixelBox other) =>
        new(Math.Max(Left, other.Left), Math.Max(Bottom, other.Bottom), Math.Min(Right, other.Right), Math.Min(Top, other.Top));

    public PixelBox Move(int x, int y) => new(Left + x, Bottom + y, Right + x, Top + y);

    /// <summary>
    /// Rounds the ends, not the size, so that boxes with a common edge keep it.
    /// </summary>
    public static PixelBox Around(Rect box) =>
        new((int)MathF.Round(box.X), (int)MathF.Round(box.Y), (int)MathF.Round(box.Right), (int)MathF.Round(box.Top));
}
