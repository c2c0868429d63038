namespace Hidamari.Engine.Graphics;

enum StepKind : byte { Triangles, Pass, BeginMask, UseMask, EndMask }

/// <summary>Triangles that are drawn by one call, or what happens between them.</summary>
struct DrawStep
{
    public StepKind Kind;
    public int FirstIndex, IndexCount;
    public int FirstTexture, TextureCount;
    /// <summary>For masks: the box around their shape.</summary>
    public PixelBox Clip;
    public Material? Material;
    public IDrawPass? Pass;
}
