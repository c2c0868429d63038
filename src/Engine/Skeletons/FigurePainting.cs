using System.Numerics;
using Hidamari.Engine.Graphics;

namespace Hidamari.Engine.Skeletons;

/// <summary>Draws figures as groups: so a shade falls only on what the figure itself has painted, and a figure fades as a whole.</summary>
static class FigurePainting
{
    /// <summary>What a full shade leaves of each colour: a warm plum.</summary>
    static readonly uint Plum = new Color(.40f, .27f, .36f).Packed;

    /// <summary>The triangles of a shape with up to eight corners.</summary>
    static readonly ushort[] Fan = [0, 1, 2, 0, 2, 3, 0, 3, 4, 0, 4, 5, 0, 5, 6, 0, 6, 7];

    /// <param name="list">Its transform is that of the figure's object.</param>
    /// <param name="scale">From units of the skeleton to those of the object.</param>
    /// <param name="piece">One of the pieces that the drawing falls into, or none for the whole figure.</param>
    /// <param name="hasGround">With its shadows on the floor.</param>
    public static void Paint(DrawList list, SkeletonPlayer player, float scale, int? piece, Color color, Color added, bool hasGround = true)
    {
        if (color.A <= 0) return;
        var element = list.Transform;
        list.Transform = Matrix3x2.CreateScale(scale) * element;
        var painted = player.BoundsIn(Matrix3x2.Identity, piece ?? 0, piece ?? int.MaxValue);
        if (painted.Width > 0 && painted.Height > 0)
        {
            var group = list.BeginGroup(painted);
            Assemble(group, player, piece, painted, hasGround);
            group.Blend = Blend.Normal;
            list.EndGroup(color, added);
        }
        list.Transform = element;
    }

    static void Assemble(DrawList group, SkeletonPlayer player, int? piece, Rect painted, bool hasGround)
    {
        var atlas = player.Data.Texture;
        atlas.Show(Math.Abs(group.Transform.GetDeterminant()) / player.Data.PixelsPerArea);
        // The shadows at its feet have few pixels and are drawn large.
        group.IsSoft = true;
        foreach (ref readonly var quad in player.Quads)
        {
            if (quad.IsGround && !hasGround) continue;
            // A piece also takes the shades of those above it: the chin darkens the chest when a bowl comes between them.
            if (piece is { } only && quad.Piece != only && !(quad.IsShade && quad.Piece > only)) continue;
            group.Blend = quad.IsShade ? Blend.Multiply : Blend.Normal;
            if (quad.IsShade) Shade(group, atlas, quad, painted);
            else group.Quad(atlas, quad.Source, quad.Place, uint.MaxValue);
        }
        group.IsSoft = false;
    }

    /// <summary>Cut to what the figure covers; beyond it, a shade would darken the neighbour on the page of groups.</summary>
    static void Shade(DrawList group, Texture atlas, in Quad quad, Rect painted)
    {
        const int Most = 8;
        Span<Vector4> shape = stackalloc Vector4[Most], cut = stackalloc Vector4[Most];   // place in the skeleton, place in the atlas
        var (source, count) = (quad.Source, 4);
        for (var i = 0; i < 4; i++)
        {
            Vector2 corner = new(i is 1 or 2 ? 1 : 0, i >= 2 ? 1 : 0), at = Vector2.Transform(corner, quad.Place);
            shape[i] = new(at, (source.X + corner.X * source.Width) / atlas.Width, (source.Y + (1 - corner.Y) * source.Height) / atlas.Height);
        }
        for (var edge = 0; edge < 4 && count > 0; edge++)
        {
            var kept = 0;
            for (var i = 0; i < count; i++)
            {
                Vector4 a = shape[i], b = shape[(i + 1) % count];
                float insideA = Inside(a, painted, edge), insideB = Inside(b, painted, edge);
                if (insideA >= 0) cut[kept++] = a;
                if (insideA >= 0 != insideB >= 0) cut[kept++] = Vector4.Lerp(a, b, insideA / (insideA - insideB));
            }
            count = kept;
            cut[..count].CopyTo(shape);
        }
        if (count < 3) return;
        Span<Vertex> mesh = stackalloc Vertex[count];
        for (var i = 0; i < count; i++) mesh[i] = new(new(shape[i].X, shape[i].Y), new(shape[i].Z, shape[i].W), Plum);
        group.Triangles(atlas, mesh, Fan.AsSpan(0, (count - 2) * 3));
    }

    /// <summary>How far a corner lies within one edge of the box.</summary>
    static float Inside(Vector4 corner, Rect box, int edge) => edge switch
    {
        0 => corner.X - box.X, 1 => box.Right - corner.X, 2 => corner.Y - box.Y, _ => box.Top - corner.Y
    };
}
