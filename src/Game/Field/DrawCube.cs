using System.Numerics;
using Hidamari.Client.Domain.Restaurant;
using Hidamari.Engine.Rendering;

namespace Hidamari.Game.Field;

/// <summary>Only the cells on the floor, or the whole box above them.</summary>
public enum DrawType { TwoDimensional = 2, ThreeDimensional }

/// <summary>Outlines the box that a thing fills, to see why one lies before the other.</summary>
public sealed class DrawCube : Renderer
{
    const int SORTING_ORDER = 9999;
    const float LineWidth = .1f;

    static readonly Color[] colors = [Color.Hex("#ff0000"), Color.Hex("#00ff00"), Color.Hex("#ffeb04"), Color.Hex("#0000ff"), Color.Hex("#ff00ff"), Color.White];

    readonly Color color = colors[Random.Shared.Next(colors.Length)];

    // Bit 0 of an index is the far end along x, bit 1 along y, bit 2 the top.
    readonly Vector2[] corners = new Vector2[8], ground = new Vector2[4];
    Rect bounds;
    bool isSetData;
    DrawType? drawn;

    public DrawCube() => Order = SORTING_ORDER;

    public override Rect Bounds => bounds;

    public void UpdateData(Cell cell, ContentSize size, GridController grid)
    {
        for (var i = 0; i < corners.Length; i++)
        {
            var corner = new Cell(cell.X + (i & 1) * size.Width, cell.Y + (i >> 1 & 1) * size.Depth, cell.Z + (i >> 2) * size.Height);
            corners[i] = grid.Cell2World(corner).AsVector2();
            if (i < ground.Length) ground[i] = grid.Cell2World(corner with { Z = 0 }).AsVector2();
        }
        Vector2[] all = [.. corners, .. ground];
        bounds = Rect.Between(all.Aggregate(Vector2.Min), all.Aggregate(Vector2.Max)).Grow(LineWidth);
        isSetData = true;
    }

    /// <summary>Shows it from now on; nothing while no thing was given.</summary>
    public void Draw(DrawType drawType) => drawn = isSetData ? drawType : null;

    public void HideAll() => drawn = null;

    protected override void Draw(DrawList list)
    {
        if (drawn is not { } type) return;
        // The corners are points of the world, wherever the object is.
        if (Matrix3x2.Invert(Transform.Flat, out var toObject)) list.Transform = toObject * list.Transform;
        var points = type == DrawType.ThreeDimensional ? corners : ground;
        for (var from = 0; from < points.Length; from++)
            for (var side = 1; side < points.Length; side <<= 1)
                if ((from & side) == 0) list.Line([points[from], points[from | side]], LineWidth, color);
    }
}
