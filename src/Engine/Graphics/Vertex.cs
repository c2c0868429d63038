using System.Numerics;
using System.Runtime.InteropServices;

namespace Hidamari.Engine.Graphics;

/// <summary>A corner as the shaders read it: texture × <see cref="Color"/> + <see cref="Added"/> (within the picture's own opacity).</summary>
[StructLayout(LayoutKind.Sequential)]
public struct Vertex(Vector2 position, Vector2 uv, uint color, uint added = 0)
{
    public Vector2 Position = position;
    public Vector2 Uv = uv;
    public uint Color = color;
    public uint Added = added;
}
