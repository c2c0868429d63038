namespace Hidamari.Engine.Graphics.Keeping;

/// <summary>What is painted or left out as a whole: a quad, a triangle, or a mask with all that shows through it.</summary>
/// <param name="Order">The number of its first corner. Triangles that share corners have one order.</param>
/// <param name="Steps">Those of the list that it needs.</param>
/// <param name="Groups">Those of the list that it shows.</param>
readonly record struct Part(uint Order, TileBox Tiles, Range Steps, int FirstIndex, int IndexCount, Range Groups);
