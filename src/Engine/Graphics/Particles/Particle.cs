using System.Numerics;

namespace Hidamari.Engine.Graphics.Particles;

struct Particle
{
    public Vector2 Position, Velocity;
    public float Age, Life, Size, Rotation, Spin;
    /// <summary>From 0 to 1, its own: picks colour, sprite and the start of its sway.</summary>
    public float Luck;
    public float SwaysPerSecond;
    public Color Color;
}
