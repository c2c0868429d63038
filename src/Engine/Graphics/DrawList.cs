using System.Numerics;
using System.Runtime.CompilerServices;

namespace Hidamari.Engine.Graphics;

/// <summary>
/// A picture in the making: triangles and passes in drawing order. It needs no window and no memory once it has grown. Neighbours
/// share a draw call as long as clip, masks and material are the same and no more than <see cref="TexturesAtOnce"/> textures meet.
/// </summary>
public sealed partial class DrawList
{
    public const int TexturesAtOnce = 8;

    Corner[] corners = new Corner[4096];
    uint[] indices = new uint[6144];
    Texture?[] textures = new Texture?[64];
    DrawStep[] steps = new DrawStep[32];
    int cornerCount, indexCount, textureCount, stepCount;
    Texture? lastTexture;
    int lastSlot = -1;
    bool open;

    /// <summary>
    /// The processor draws this list. It reads one known texture several times as fast as one among eight of which it must first find
    /// the right size, so each call draws one texture in one size.
    /// </summary>
    public bool IsForProcessor { get; init; }

    /// <summary>From the units of what is drawn next to pixels of the target, from its lower left corner.</summary>
    public Matrix3x2 Transform { get; set; } = Matrix3x2.Identity;

    public Blend Blend { get; set; }

    /// <summary>Draws with a shader of one's own, none = the usual one.</summary>
    public Material? Material
    {
        get => material;
        set
        {
            if (material == value) return;
            material = value;
            open = false;
        }
    }
    Material? material;

    /// <summary>Effects ask where things are and how they move.</summary>
    public bool KeepsMarks { get; set; }

    /// <summary>Goes with all that is drawn next; see <see cref="KeepsMarks"/>.</summary>
    public PlaceMark Mark { get; set; }

    /// <summary>What is drawn next would look the same with fewer pixels, however large it is.</summary>
    internal bool IsSoft { get; set; }

    public int VertexCount => cornerCount;

    /// <summary>How often the graphics library is called to draw, passes not counted.</summary>
    public int DrawCalls { get; private set; }

    internal ReadOnlySpan<Corner> Corners => corners.AsSpan(0, cornerCount);
    internal ReadOnlySpan<uint> Indices => indices.AsSpan(0, indexCount);
    internal ReadOnlySpan<DrawStep> Steps => steps.AsSpan(0, stepCount);
    internal ReadOnlySpan<Texture?> TexturesOf(in DrawStep step) => textures.AsSpan(step.FirstTexture, step.TextureCount);

    /// <summary>All that it shows, each once.</summary>
    internal List<Texture> Textures => [.. sheets.Select(sheet => sheet.Content).Append(this).SelectMany(list => list.textures.Take(list.textureCount)).OfType<Texture>().Distinct()];

    /// <summary>Back to an empty picture and plain settings.</summary>
    public void Clear()
    {
        // So that a texture of the last screen is not held for ever.
        Array.Clear(textures, 0, textureCount);
        Array.Clear(steps, 0, stepCount);
        cornerCount = indexCount = textureCount = stepCount = DrawCalls = 0;
        (lastTexture, lastSlot, open) = (null, -1, false);
        (Transform, Blend, material, Mark, KeepsMarks, IsSoft) = (Matrix3x2.Identity, Blend.Normal, null, default, false, false);
        ResetClip();
        ResetGroups();
    }

    /// <summary>Triangles of a texture, none = plain white.</summary>
    public void Triangles(Texture? texture, ReadOnlySpan<Vertex> mesh, ReadOnlySpan<ushort> triangles)
    {
        if (IsOutside(mesh)) return;
        // Nobody tells how large a mesh shows the picture.
        if (!IsSoft) texture?.Show(1);
        var look = Reserve(texture, mesh.Length, triangles.Length, LevelOf(texture, mesh));
        var first = (uint)(cornerCount - mesh.Length);
        Copy(mesh, look);
        var to = indices.AsSpan(indexCount - triangles.Length, triangles.Length);
        for (var i = 0; i < to.Length; i++) to[i] = first + triangles[i];
    }

    /// <summary>Quads of four corners each, one after the other around the shape.</summary>
    public void Quads(Texture? texture, ReadOnlySpan<Vertex> mesh)
    {
        if (IsOutside(mesh)) return;
        if (!IsSoft) texture?.Show(1);
        var look = Reserve(texture, mesh.Length, mesh.Length / 4 * 6, LevelOf(texture, mesh));
        Copy(mesh, look);
        IndexQuads(mesh.Length / 4);
    }

    void Copy(ReadOnlySpan<Vertex> mesh, uint look)
    {
        var to = corners.AsSpan(cornerCount - mesh.Length, mesh.Length);
        var transform = Transform;
        ref var step = ref steps[stepCount - 1];
        for (var i = 0; i < to.Length; i++)
        {
            ref readonly var vertex = ref mesh[i];
            to[i] = new(Vector2.Transform(vertex.Position, transform), vertex.Uv, vertex.Color, vertex.Added, look);
            step.Tints |= ~vertex.Color | vertex.Added;
        }
    }

    void IndexQuads(int count)
    {
        var corner = (uint)(cornerCount - count * 4);
        var to = indices.AsSpan(indexCount - count * 6, count * 6);
        for (; to.Length >= 6; to = to[6..], corner += 4)
        {
            to[5] = corner + 3;
            to[0] = to[3] = corner;
            to[1] = corner + 1;
            to[2] = to[4] = corner + 2;
        }
    }

    /// <summary>Makes room at the end of the lists and finds the draw call that takes it in.</summary>
    /// <returns>The <see cref="Corner.Look"/> of the new corners.</returns>
    uint Reserve(Texture? texture, int newCorners, int newIndices, int level = 0)
    {
        var slot = open && lastSlot >= 0 && texture == lastTexture && steps[stepCount - 1].Level == level ? lastSlot : FindSlot(texture, level);
        cornerCount += newCorners;
        indexCount += newIndices;
        if (cornerCount > corners.Length) Array.Resize(ref corners, (int)BitOperations.RoundUpToPowerOf2((uint)cornerCount));
        if (indexCount > indices.Length) Array.Resize(ref indices, (int)BitOperations.RoundUpToPowerOf2((uint)indexCount));
        var look = (uint)slot | (texture?.Kind == TextureKind.Glyphs ? Corner.Letters : 0) | (uint)(material?.Blend ?? Blend) << Corner.BlendShift | Mark.Bits << Corner.MarkShift;
        steps[stepCount - 1].IndexCount += newIndices;
        steps[stepCount - 1].Looks |= look;
        return look;
    }

    [MethodImpl(MethodImplOptions.NoInlining)]
    int FindSlot(Texture? texture, int level)
    {
        if (!open && !GoesOn()) Open();
        open = true;
        ref var step = ref steps[stepCount - 1];
        var known = textures.AsSpan(step.FirstTexture, step.TextureCount);
        var slot = 0;
        while (slot < known.Length && known[slot] != texture) slot++;
        // A material's shader knows one picture; the other slots hold its own textures.
        if (slot == (material == null && !IsForProcessor ? TexturesAtOnce : 1) || (step.Level != level && step.TextureCount > 0))
        {
            Open();
            slot = 0;
        }
        if (slot == steps[stepCount - 1].TextureCount)
        {
            if (textureCount == textures.Length) Array.Resize(ref textures, textureCount * 2);
            textures[textureCount++] = texture;
            steps[stepCount - 1].TextureCount++;
            steps[stepCount - 1].Level = level;
        }
        (lastTexture, lastSlot) = (texture, slot);
        return slot;
    }

    void Open()
    {
        NewStep() = new()
        {
            FirstIndex = indexCount, FirstTexture = textureCount, Clip = clip, Material = material,
        };
        DrawCalls++;
    }

    /// <summary>True when settings have changed and come back since the last triangles.</summary>
    bool GoesOn()
    {
        if (stepCount == 0) return false;
        ref readonly var last = ref steps[stepCount - 1];
        return last.Kind == StepKind.Triangles && last.Clip == clip && last.Material == material;
    }

    ref DrawStep NewStep()
    {
        if (stepCount == steps.Length) Array.Resize(ref steps, stepCount * 2);
        return ref steps[stepCount++];
    }

    /// <summary>Lets a pass work on all that was drawn so far.</summary>
    public void Run(IDrawPass pass)
    {
        NewStep() = new() { Kind = StepKind.Pass, Pass = pass };
        open = false;
    }
}
