using Hidamari.ContentPack.Art.Cats.Resting;
using Hidamari.ContentPack.Art.Cats.Sewing;
using Hidamari.ContentPack.Art.Felt;
using Hidamari.Engine.Skeletons;

namespace Hidamari.ContentPack.Art.Cats.Baking;

/// <summary>A cat that lies or sits on four legs, as loose pictures on the same bones.</summary>
static class RestingFigure
{
    public static DrawnFacing Draw(Posed posed, bool mirrored, float scale, (Vector2 At, float Rx, float Ry, float Dark, float Blur)[] ground,
        TouchArea[] areas)
    {
        var puppet = posed.Cat.Doll;
        var cutter = Cut(puppet, posed.Tail, scale);
        if (ground.Length > 0) cutter.KeepGround("ground", ground);

        var links = Tubes.Sample(posed.Tail.Line, posed.Tail.Width, Anatomy.TailLinks);
        var side = mirrored ? -1f : 1;
        var way = new BonePlace(BoneKind.Turn, default, default, V(side, 0), V(0, -1), V(0, .3f), side);
        var places = Anatomy.Bones.Select(b => b.Name).Select(bone => way with
        {
            Joint = bone.StartsWith("tail") ? V(links[bone[^1] - '1'].X, links[bone[^1] - '1'].Y)
                : bone.StartsWith("ear") ? Ears.Root(puppet, bone == "earN" ? 1 : -1)
                : bone == "face" ? puppet.Head.Centre
                : posed.Joints.GetValueOrDefault(bone),
            Turn = bone == "earN" ? 1 : bone == "earF" ? -1 : side
        });
        var top = cutter.Pictures.Min(p => p.Corner.Y);
        return new([.. places], cutter.Pictures, [-3, 200], [default, default, default, default, V(0, top), default], areas);
    }

    /// <summary>The pictures of a cat in nothing but its fur.</summary>
    /// <param name="paws">Free ends of the limbs that are led by them.</param>
    /// <param name="headBehind">How far the head lies behind its usual place in front of the body.</param>
    public static Cutter Cut(Puppet puppet, (Vector2[] Line, float[] Width) tail, float scale, IReadOnlyDictionary<string, Vector2>? paws = null, float headBehind = 0)
    {
        var cutter = new Cutter(puppet, scale);
        foreach (var picture in puppet.Pieces.GroupBy(p => p.Picture))
        {
            var bone = Sided(picture.Key);
            using var plush = cutter.Sew(picture, bone == "head" ? 18 : 6);
            var (depth, drop) = (picture.Min(p => p.Depth), picture.MinBy(p => p.Depth)!.Drop);
            if (bone == "head" || bone.StartsWith("ear")) depth -= headBehind;
            if (bone == "tail") cutter.KeepTail(plush, tail.Line, tail.Width, depth, depth < 0 ? Drop.None : drop);
            else cutter.Keep(plush, bone, bone.StartsWith("arm") ? Arms.Looks[0].Name : "plain", bone, depth, drop, paws?.GetValueOrDefault(bone) ?? default);
        }
        cutter.KeepFace(62);
        return cutter;
    }

    static string Sided(string name) => name.EndsWith('R') ? name[..^1] + "N" : name.EndsWith('L') ? name[..^1] + "F" : name;
}
