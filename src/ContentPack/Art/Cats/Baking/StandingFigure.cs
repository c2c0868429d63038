/*
 * Turns an upright puppet into pictures and matching bone places for one yaw. Draw is the only way
 * in: it builds the puppet and its cutter, sends each group of pieces through Cut, adds face,
 * tools and shadows, and only then asks for Places and Points. That order matters, because Points
 * measures the pictures already in the cutter and Places reads Points for the "item" bone. Names
 * ending in R and L belong to the animal's own sides, those ending in N and F to the nearer and
 * farther side in this view.
 */
using Hidamari.ContentPack.Art.Cats.Sewing;
using Hidamari.ContentPack.Art.Felt;
using Hidamari.Engine.Skeletons;

namespace Hidamari.ContentPack.Art.Cats.Baking;

/// <summary>An upright animal from one side, as loose pictures on bones.</summary>
sealed class StandingFigure
{
    readonly Puppet puppet;
    readonly Cutter cutter;
    readonly float yaw, near, side;

    StandingFigure(Fur fur, Outfit outfit, float yaw, float scale)
    {
        this.yaw = yaw;
        puppet = Puppet.Standing(fur, outfit, yaw);
        cutter = new(puppet, scale);
        near = yaw > 0 ? -1 : 1;   // the right arm is the nearer one when the body turns left
        // Turning the back flips this sign while near stays: yaw 34 gives near -1 and side -1, yaw
        // 146 gives near -1 and side 1.
        side = near * MathF.Sign(Cos(yaw));
    }

    public static DrawnFacing Draw(Fur fur, Outfit outfit, float yaw, float scale, IEnumerable<string> tools, TouchArea[]? areas = null)
    {
        var figure = new StandingFigure(fur, outfit, yaw, scale);
        var (puppet, cutter) = (figure.puppet, figure.cutter);
        foreach (var picture in puppet.Pieces.GroupBy(p => p.Picture)) figure.Cut(picture.Key, [.. picture]);
        cutter.KeepFace(62);
        var forward = yaw == 0 ? -1 : MathF.Sign(Anatomy.Floor(yaw).X);
        // Chopsticks and fans pass in front of the face; other things lie under the paw that holds them.
        foreach (var tool in tools) cutter.KeepTool(tool, figure.Hand("armN"), forward, puppet.Back ? -60 : tool is "sticks" or "noodles" or "fan" ? 90 : 56);
        cutter.KeepGround("ground", (V(10, 2), 84, 29, .17f, 9), (V(3, -3), 50, 15, .2f, 6));
        // Each sole gets its own shadow, named by nearness: at yaw 34 near is -1, so the sole at
        // -31 becomes "soleN".
        foreach (var right in (int[])[1, -1])
            cutter.KeepGround(right == figure.near ? "soleN" : "soleF", (puppet.At(right * 31, 0, 8) + V(2, 0), 27, 11, .34f, 3.5f));
        return new(figure.Places(), cutter.Pictures, puppet.Back ? [-50, 40] : [-3, 40], figure.Points(), areas ?? []);
    }

    /// <summary>"armR" is the near or the far arm, depending on the facing.</summary>
    string Sided(string name) => name[^1] switch
    {
        'R' => name[..^1] + (near > 0 ? "N" : "F"),
        'L' => name[..^1] + (near > 0 ? "F" : "N"),
        _ => name
    };

    /// <summary>Place of a paw at rest.</summary>
    Vector2 Hand(string arm) => puppet.At(Arms.Hand(Arms.Looks[0], Right(arm)));

    /// <summary>
    /// Undoes Sided, giving 1 for the right limb and -1 for the left. At yaw 34 "armN" gives -1 and
    /// "armF" gives 1. Names without a side also get a number, which Place leaves unused.
    /// </summary>
    int Right(string sided) => sided.EndsWith('N') == near > 0 ? 1 : -1;

    void Cut(string name, Piece[] pieces)
    {
        // The sewn plush is disposed on return, so every branch below has to hand it to the cutter
        // before that.
        using var plush = cutter.Sew(pieces, name == "head" ? 18 : 5);
        var dot = name.IndexOf('.');
        var (slot, look) = dot < 0 ? (Sided(name), "plain") : (Sided(name[..dot]), name[(dot + 1)..]);
        var depth = pieces.Min(p => p.Depth);
        // What lies lowest throws no shadow: there is only the floor below.
        var lowest = slot.StartsWith("leg") || slot == "tail" && !puppet.Back;
        var drop = slot == "head" ? Drop.Head : lowest || slot.StartsWith("ear") ? Drop.None : Drop.Limb;
        if (slot == "tail")
        {
            var (line, width) = Tail.Shape(puppet);
            cutter.KeepTail(plush, line, width, depth, drop);
        }
        else if (slot.StartsWith("arm"))
        {
            // The look after the dot must be a name in Arms.Looks, because depth and paw are both
            // taken from that entry. The paw becomes the free end of the limb, which the other
            // slots leave at zero.
            var arm = Array.Find(Arms.Looks, l => l.Name == look)!;
            cutter.Keep(plush, slot, look, slot, Arms.Depth(puppet, arm, Right(slot)), drop, puppet.At(Arms.Hand(arm, Right(slot))));
        }
        else cutter.Keep(plush, slot, look, slot, depth, drop);
    }

    BonePlace[] Places()
    {
        var (tail, tailWidth) = Tail.Shape(puppet);
        var links = Tubes.Sample(tail, tailWidth, Anatomy.TailLinks);
        // Shared start for all bones: X is the drawn direction of the nearer side, Y points up,
        // and Z is the drawn direction in which the animal looks. Each case below changes only
        // what differs.
        var way = new BonePlace(BoneKind.Turn, default, default, Puppet.Project(new(near, 0, 0), yaw), V(0, -1),
            Puppet.Project(new(0, 0, 1), yaw), side);
        // Legs and soles move along the floor, so their axes come from the floor and a plain
        // sideways step instead of the projected body.
        var onFloor = way with { X = V(side, 0), Z = Anatomy.Floor(yaw), IsFoot = true };
        return [.. Anatomy.Bones.Select(bone => Place(bone.Name))];

        BonePlace Place(string bone)
        {
            if (bone.StartsWith("tail"))
            {
                var link = links[bone[^1] - '1'];
                return way with { Joint = V(link.X, link.Y), Turn = near };
            }
            var right = Right(bone);
            // Cutting the last character lets one case serve both N and F. Names without a side,
            // such as "body", become "bod", match nothing here and are looked up whole in the
            // inner switch. Heights of hip and foot count upwards, hence the minus signs.
            return bone[..^1] switch
            {
                "ear" => way with { Joint = Ears.Root(puppet, right), Turn = right * MathF.Sign(Cos(yaw)) },
                "arm" => way with { Kind = BoneKind.Reach, Joint = puppet.At(Arms.Shoulder(right)), End = Hand(bone) },
                "hand" => way with { Joint = Hand(bone) },
                "leg" => onFloor with { Kind = BoneKind.Stand, Joint = V(0, -Legs.Hip(right).Y), End = V(0, -Legs.Foot(right).Y),
                    DepthByZ = .1f * MathF.Sign(Cos(yaw)) },
                "sole" => onFloor with { Joint = puppet.At(right * 31, 0, 8) },
                _ => bone switch
                {
                    "body" => way with { Joint = V(0, -34) },
                    "head" => way with { Joint = puppet.At(0, 124, 2) },
                    "face" => way with { Joint = puppet.Head.Centre, X = V(side, 0) },
                    "item" => way with { Joint = Points()[2] },
                    _ => way
                }
            };
        }
    }

    /// <summary>In the order of <see cref="Anatomy.Points"/>.</summary>
    Vector2[] Points()
    {
        // From behind, a carried thing must still show beside the body.
        var beside = puppet.Back ? V(Anatomy.Floor(yaw).X * 24, 22) : default;
        // Only head and ears count, so a tool held high does not move this point. A figure without
        // such pictures would make Min throw.
        var top = cutter.Pictures.Where(p => p.Slot.StartsWith("ear") || p.Slot == "head").Min(p => p.Corner.Y);
        return [default, V(0, -30), puppet.At(0, 92, 66) + beside, puppet.At(0, 88, 68) + beside, V(0, top), default];
    }
}
