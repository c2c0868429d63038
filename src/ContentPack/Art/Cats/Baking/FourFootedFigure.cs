/*
 * Draws a cat on four legs at one yaw and gives each bone its resting place, so that the usual
 * skeleton can carry it. Draw has FourLegs build the pose, RestingFigure.Cut turn it into
 * pictures, and Place find a joint for each entry of Anatomy.Bones. The places carry no bone
 * names, so they must stay in the order of that list.
 */
using Hidamari.ContentPack.Art.Cats.Resting;
using Hidamari.ContentPack.Art.Cats.Sewing;
using Hidamari.ContentPack.Art.Felt;
using Hidamari.Engine.Skeletons;

namespace Hidamari.ContentPack.Art.Cats.Baking;

/// <summary>A cat on four legs from one side, as loose pictures on the same bones: its arms are the forelegs.</summary>
static class FourFootedFigure
{
    /// <summary>Seen from behind, the head lies so far behind the body.</summary>
    const float HeadBehind = 98;

    public static DrawnFacing Draw(Fur fur, float yaw, float scale)
    {
        var cat = new FourLegs(fur, yaw);
        var puppet = cat.Cat.Doll;
        var cutter = RestingFigure.Cut(puppet, cat.Tail, scale, cat.Limbs.ToDictionary(l => l.Key, l => l.Value.Paw), puppet.Back ? HeadBehind : 0);
        cutter.KeepGround("ground", (V(12, 3), 103, 25, .17f, 9), (V(3, 0), 73, 14, .22f, 5));
        // With y downwards the smallest corner is the highest one, so this needs the pictures to
        // be cut already.
        var top = cutter.Pictures.Min(p => p.Corner.Y);
        return new([.. Anatomy.Bones.Select(bone => Place(bone.Name, cat, yaw))], cutter.Pictures, [-3, 200], [default, default, default, default, V(0, top), default], []);
    }

    static BonePlace Place(string bone, FourLegs cat, float yaw)
    {
        var puppet = cat.Cat.Doll;
        // Yaw 46 gives near -1 and ahead 1, and yaw -46 gives 1 and -1.
        float near = -MathF.CopySign(1, yaw), ahead = MathF.Sign(Sin(yaw));
        // A turn lifts the nose, whichever way the cat looks.
        var way = new BonePlace(BoneKind.Turn, default, default, Puppet.Project(new(near, 0, 0), yaw), V(0, -1), Puppet.Project(new(0, 0, 1), yaw), -ahead);
        if (cat.Limbs.TryGetValue(bone, out var limb))
            return way with { Kind = BoneKind.Reach, Joint = limb.Joint, End = limb.Paw, Z = Vector2.Normalize(way.Z), IsFoot = true };
        if (bone.StartsWith("tail"))
        {
            // The last character counts from one: "tail1" takes link 0.
            var link = Tubes.Sample(cat.Tail.Line, cat.Tail.Width, Anatomy.TailLinks)[bone[^1] - '1'];
            return way with { Joint = V(link.X, link.Y) };
        }
        return bone switch
        {
            "earN" or "earF" => way with { Joint = Ears.Root(puppet, bone == "earN" ? 1 : -1), Turn = (bone == "earN" ? 1 : -1) * MathF.Sign(Cos(yaw)) },
            "body" => way with { Joint = cat.Middle },
            "head" => way with { Joint = cat.Neck },
            "face" => way with { Joint = puppet.Head.Centre, X = V(-ahead, 0) },
            _ => way
        };
    }
}
