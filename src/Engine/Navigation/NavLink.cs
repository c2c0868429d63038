using System.Numerics;

namespace Hidamari.Engine.Navigation;

/// <summary>A way between two places that no floor joins, such as a jump or a door, walked from start to end.</summary>
/// <param name="Owner">What the game knows about this link.</param>
public sealed record NavLink(Vector3 Start, Vector3 End, object? Owner = null);

/// <summary>A point where a path bends. A link begins here when one is named.</summary>
public readonly record struct NavStep(Vector3 Point, NavLink? Link = null);
