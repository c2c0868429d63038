using System.Numerics;
using System.Runtime.InteropServices;

namespace Hidamari.Engine.Graphics;

/// <summary>A vertex on its way to the graphics card.</summary>
/// <param name="Look">Slot of its texture, <see cref="Letters"/>, the blend from <see cref="BlendShift"/> on and the <see cref="PlaceMark"/> from <see cref="MarkShift"/> on: all in one number, so that neighbours of any look share a draw call.</param>
[StructLayout(LayoutKind.Sequential)]
readonly record struct Corner(Vector2 Position, Vector2 Uv, uint Color, uint Added, uint Look)
{
    public const int Bytes = 28;
    public const uint Slot = 7, Letters = 8, Blends = 15;
    public const int BlendShift = 4, MarkShift = 8;
}
