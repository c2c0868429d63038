namespace Hidamari.Engine.Graphics;

/// <summary>What a step does with the stencil.</summary>
enum MaskUse : byte
{
    /// <summary>Draws where all open masks allow it.</summary>
    Draw,
    /// <summary>Draws nothing, but marks the shape of a further mask.</summary>
    Mark,
    /// <summary>Takes the marks of the innermost mask away.</summary>
    Unmark,
}

/// <summary>Triangles that are drawn by one call, or a pass.</summary>
struct DrawStep
{
    public int FirstIndex, IndexCount;
    public int FirstTexture, TextureCount;
    public PixelBox Clip;
    public byte Masks;
    public MaskUse Use;
    public Material? Material;
    public IDrawPass? Pass;
}

/// <summary>Whole pixels from the lower left corner, upper ends excluded.</summary>
readonly record struct PixelBox(int Left, int Bottom, int Right, int Top)
{
    public static readonly PixelBox Everything = new(0, 0, int.MaxValue, int.MaxValue);

    public bool IsEmpty => Left >= Right || Bottom >= Top;

    public PixelBox Intersect(PixelBox other) =>
        new(Math.Max(Left, other.Left), Math.Max(Bottom, other.Bottom), Math.Min(Right, other.Right), Math.Min(Top, other.Top));

    public static PixelBox Around(Rect box) =>
        new((int)MathF.Round(box.X), (int)MathF.Round(box.Y), (int)MathF.Round(box.Right), (int)MathF.Round(box.Top));
}
