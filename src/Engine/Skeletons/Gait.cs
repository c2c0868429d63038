using System.Numerics;

namespace Hidamari.Engine.Skeletons;

/// <summary>How a figure gets over the floor. Its feet step that way and so fast, and therefore stand where they stand.</summary>
/// <param name="Way">Where a step of one unit leads on the picture.</param>
/// <param name="Speed">Units of the skeleton a second.</param>
public readonly record struct Gait(Vector2 Way, float Speed);
