namespace Hidamari.Engine.Graphics;

enum StepKind : byte { Triangles, Pass, BeginMask, UseMask, EndMask }

/// <summary>Triangles that are drawn by one call, or what happens between them.</summary>
struct DrawStep
{
    public StepKind Kind;
    public int FirstIndex, IndexCount;
    public int FirstTexture, TextureCount;

    /// <summary>Which of the texture's sizes it reads, from the full one down; see <see cref="DrawList.IsForProcessor"/>.</summary>
    public int Level;
    /// <summary>Everything that is set in the look of at least one corner.</summary>
    public uint Looks;
    /// <summary>0 when all corners are white, with nothing added: the texture shows as it is.</summary>
    public uint Tints;

    /// <summary>For masks: the box around their shape.</summary>
    public PixelBox Clip;
    public Material? Material;
    public IDrawPass? Pass;
}
