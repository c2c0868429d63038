using System.Numerics;
using Hidamari.Engine.Graphics;

namespace Hidamari.Engine.Skeletons;

/// <summary>One picture of a figure, ready to be drawn.</summary>
/// <param name="Place">Takes a unit square (0, 0 = lower left) to skeleton space.</param>
/// <param name="Source">In pixels of the atlas.</param>
/// <param name="Piece">Which of the figure's drawing parts it belongs to.</param>
/// <param name="IsShade">A soft silhouette that darkens what the figure painted so far and nothing else.</param>
/// <param name="IsGround">A shadow on the floor below the figure.</param>
public readonly record struct Quad(Matrix3x2 Place, Rect Source, byte Piece, bool IsShade, bool IsGround);

/// <summary>Gathers the visible pictures of a pose in drawing order.</summary>
sealed class Drawing
{
    /// <summary>Only shadows on the floor lie deeper.</summary>
    const float Ground = -150;

    readonly record struct Item(float Depth, int Part, bool IsShade);

    readonly Item[] items;
    readonly Quad[] quads;
    int count;

    public Drawing(SkeletonData data)
    {
        var most = data.Facings.SelectMany(f => f).Max(f => f.Parts.Length) * 2;
        items = new Item[most];
        quads = new Quad[most];
    }

    public ReadOnlySpan<Quad> Quads => quads.AsSpan(0, count);

    public void Arrange(Facing facing, Pose pose, float[] cuts)
    {
        count = 0;
        for (var i = 0; i < facing.Parts.Length; i++)
        {
            ref readonly var part = ref facing.Parts[i];
            if (pose.Looks[part.Slot] != part.Look) continue;
            var depth = part.Depth + pose.Values[part.Bone * Motion.PerBone + (int)Channel.Z] * facing.Places[part.Bone].DepthByZ;
            Insert(new(depth, i, false));
            // One step lower, so that neighbours of one depth, such as the links of a tail, do not darken each other.
            if (part.Shade.Width > 0) Insert(new(depth - 1, i, true));
        }

        for (var i = 0; i < count; i++)
        {
            var item = items[i];
            ref readonly var part = ref facing.Parts[item.Part];
            ref readonly var place = ref facing.Places[part.Bone];
            var bone = place.Kind == BoneKind.Reach ? pose.Limb(part.Bone, place, part.End) : pose.Bones[part.Bone];
            var box = item.IsShade ? part.ShadeBox : part.Box;
            var m = new Matrix3x2(box.Width * bone.M11, box.Width * bone.M12, box.Height * bone.M21, box.Height * bone.M22, 0, 0)
            {
                Translation = Vector2.Transform(box.Position, bone)
            };
            quads[i] = new(m, item.IsShade ? part.Shade : part.Source, Piece(item.Depth + (item.IsShade ? 1 : 0), cuts), item.IsShade, part.Depth < Ground);
        }
    }

    /// <summary>Pictures lie almost sorted, since only legs change their order.</summary>
    void Insert(Item item)
    {
        var i = count++;
        for (; i > 0 && items[i - 1].Depth > item.Depth; i--) items[i] = items[i - 1];
        items[i] = item;
    }

    static byte Piece(float depth, float[] cuts)
    {
        byte piece = 0;
        while (piece < cuts.Length && depth >= cuts[piece]) piece++;
        return piece;
    }
}
