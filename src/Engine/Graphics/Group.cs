using System.Numerics;

namespace Hidamari.Engine.Graphics;

/// <summary>A picture of its own within a drawing list; see <see cref="DrawList.BeginGroup"/>.</summary>
/// <param name="Corner">The first one of the quad that shows it.</param>
/// <param name="FirstIndex">Of its content on the sheet.</param>
/// <param name="Shift">From its place in the list to that on the sheet, in pixels.</param>
readonly record struct Group(GroupSheet Sheet, uint Corner, int FirstIndex, int EndIndex, Vector2 Shift);
