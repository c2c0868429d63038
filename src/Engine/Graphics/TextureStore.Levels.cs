using System.Numerics;
using Silk.NET.OpenGL;

namespace Hidamari.Engine.Graphics;

/// <summary>Where the processor draws, it is much quicker to read one copy of a picture than to find the best among all for every few pixels.</summary>
partial class TextureStore
{
    /// <summary>One copy of a picture alone.</summary>
    /// <param name="level">How often it is halved.</param>
    public uint Ready(Texture? texture, int level)
    {
        var whole = Ready(texture);
        if (!canShrink || texture is not { Kind: TextureKind.Picture, IsDisposed: false }) return whole;
        var (largest, copies) = (texture.Halvings, CopiesOf(texture.Width, texture.Height));
        level = Math.Clamp(level, largest, Math.Max(largest, copies - 1));
        texture.Levels ??= new uint[copies + 1];
        ref var found = ref texture.Levels[level];
        if (found == 0) found = Part(whole, level - largest);
        return found;
    }

    uint Part(uint whole, int copy)
    {
        var handle = gl.GenTexture();
        gl.TextureView(handle, TextureTarget.Texture2D, whole, SizedInternalFormat.Rgba8, (uint)copy, 1, 0, 1);
        gl.BindTexture(TextureTarget.Texture2D, handle);
        Smooth(gl, TextureMinFilter.Linear);
        return handle;
    }

    /// <summary>Counts the full size in.</summary>
    static int CopiesOf(int width, int height) => BitOperations.Log2((uint)Math.Max(width, height)) + 1;

    /// <summary>They would hold the memory of a picture that is gone.</summary>
    void FreeLevels(Texture texture)
    {
        foreach (var level in texture.Levels ?? []) gl.DeleteTexture(level);
        texture.Levels = null;
    }
}
