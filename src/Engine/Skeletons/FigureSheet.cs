using System.Numerics;
using System.Runtime.CompilerServices;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Rendering;

namespace Hidamari.Engine.Skeletons;

/// <summary>
/// Every figure of a frame is first put together on this sheet, in a cell of its own, and then shown as one picture. So a shade falls
/// only on what the figure itself has painted, and a figure fades as a whole.
/// </summary>
public sealed class FigureSheet
{
    public const int Size = 2048;

    /// <summary>Figures on very large screens are put together at this stage height and then stretched.</summary>
    const float SharpHeight = 1920;

    static readonly ConditionalWeakTable<World, FigureSheet> sheets = [];

    int x, y, rowHeight;

    public static FigureSheet Of(World world) => sheets.GetValue(world, static _ => new());

    /// <summary>What must be drawn onto the sheet before the picture that uses it.</summary>
    public DrawList List { get; } = new();

    /// <summary>Without a window nothing is ever drawn onto it.</summary>
    public Texture Texture { get; set; } = new("figures", Size, Size, null, TextureKind.Target);

    /// <summary>Clears the sheet for the next picture.</summary>
    public void Begin()
    {
        List.Clear();
        (x, y, rowHeight) = (0, 0, 0);
    }

    bool TryPlace(int width, int height, out Vector2 corner)
    {
        corner = default;
        if (x + width > Size) (x, y, rowHeight) = (0, y + rowHeight, 0);
        if (width > Size || y + height > Size) return false;
        corner = new(x, y);
        x += width;
        rowHeight = Math.Max(rowHeight, height);
        return true;
    }

    /// <summary>Shows a figure, or one of the pieces that its drawing falls into.</summary>
    /// <param name="list">Its transform is that of the figure's object.</param>
    /// <param name="scale">From units of the skeleton to those of the object.</param>
    public void Paint(DrawList list, SkeletonPlayer player, float scale, int? piece, Color color, Color added, float stageHeight)
    {
        var toWindow = Matrix3x2.CreateScale(scale) * list.Transform;
        var painted = player.BoundsIn(toWindow, piece ?? 0, piece ?? int.MaxValue);
        if (painted.Width <= 0 || painted.Height <= 0) return;
        var box = Whole(player.Quads, toWindow, painted, piece);
        var sharpness = Math.Min(1, SharpHeight / stageHeight);
        int width = (int)MathF.Ceiling(box.Width * sharpness), height = (int)MathF.Ceiling(box.Height * sharpness);
        if (!TryPlace(width, height, out var corner)) return;

        List.Transform = toWindow * Matrix3x2.CreateTranslation(-box.Position) * Matrix3x2.CreateScale(sharpness) * Matrix3x2.CreateTranslation(corner);
        foreach (ref readonly var quad in player.Quads)
        {
            if (!Belongs(quad, piece) || quad.IsShade && !WorldBox.Of(unit, quad.Place * toWindow).Overlaps(painted)) continue;
            List.Blend = quad.IsShade ? Blend.Multiply : Blend.Normal;
            List.Quad(player.Data.Texture, quad.Source, quad.Place, uint.MaxValue);
        }

        var element = list.Transform;
        list.Transform = Matrix3x2.Identity;
        list.Quad(Texture, new(corner.X, Size - corner.Y - height, width, height), new(box.Width, 0, 0, box.Height, box.X, box.Y), color.Packed, added.Packed);
        list.Transform = element;
    }

    static readonly Rect unit = new(0, 0, 1, 1);

    /// <summary>A piece also takes the shades of those above it: the chin darkens the chest when a bowl comes between them.</summary>
    static bool Belongs(in Quad quad, int? piece) => piece is not { } only || quad.Piece == only || quad.IsShade && quad.Piece > only;

    /// <summary>Whole pixels around everything that is drawn, shades included, so that these never fall into a neighbour's cell.</summary>
    static Rect Whole(ReadOnlySpan<Quad> quads, in Matrix3x2 toWindow, Rect painted, int? piece)
    {
        Vector2 low = painted.Position, high = painted.Position + painted.Size;
        foreach (ref readonly var quad in quads)
        {
            if (!quad.IsShade || !Belongs(quad, piece)) continue;
            var shade = WorldBox.Of(unit, quad.Place * toWindow);
            if (!shade.Overlaps(painted)) continue;
            low = Vector2.Min(low, shade.Position);
            high = Vector2.Max(high, shade.Position + shade.Size);
        }
        return Rect.Between(new(MathF.Floor(low.X) - 1, MathF.Floor(low.Y) - 1), new(MathF.Ceiling(high.X) + 1, MathF.Ceiling(high.Y) + 1));
    }
}
