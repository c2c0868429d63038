using System.Numerics;
using Hidamari.ContentPack.Art.Cats.Sewing;
using Hidamari.ContentPack.Art.Felt;
using Hidamari.Engine.Skeletons;
using SkiaSharp;
using static Hidamari.ContentPack.Art.Felt.Shape;

namespace Hidamari.ContentPack.Art.Cats.Baking;

/// <summary>An upright animal from one side, as loose pictures on bones.</summary>
sealed class StandingFigure
{
    readonly Puppet puppet;
    readonly float yaw, scale, near, side;
    readonly List<Picture> pictures = [];

    StandingFigure(Fur fur, Outfit outfit, float yaw, float scale)
    {
        (this.yaw, this.scale) = (yaw, scale);
        puppet = Puppet.Standing(fur, outfit, yaw);
        near = yaw > 0 ? -1 : 1;   // the right arm is the nearer one when the body turns left
        side = near * MathF.Sign(Cos(yaw));
    }

    public static DrawnFacing Draw(Fur fur, Outfit outfit, float yaw, float scale, IEnumerable<string> tools)
    {
        var figure = new StandingFigure(fur, outfit, yaw, scale);
        foreach (var picture in figure.puppet.Pieces.GroupBy(p => p.Picture)) figure.Sew(picture.Key, [.. picture.OrderBy(p => p.Depth)]);
        if (!figure.puppet.Back) figure.DrawFace();
        foreach (var tool in tools) figure.DrawTool(tool);
        figure.DrawGround();
        return new(figure.Places(), figure.pictures, figure.puppet.Back ? [-50, 40] : [-3, 40], figure.Points(), []);
    }

    /// <summary>"armR" is the near or the far arm, depending on the facing.</summary>
    string Sided(string name) => name.EndsWith('R') ? name[..^1] + (near > 0 ? "N" : "F") : name.EndsWith('L') ? name[..^1] + (near > 0 ? "F" : "N") : name;

    int Right(string sided) => sided.EndsWith('N') == near > 0 ? 1 : -1;

    void Sew(string name, Piece[] pieces)
    {
        var box = pieces.Select(p => p.Shape.TightBounds).Aggregate(SKRect.Union);
        var margin = name == "head" ? 18 : 5;
        box.Inflate(margin, margin);
        using var plush = new Plush(box, scale);
        foreach (var p in pieces) plush.Sew(p.Shape, p.Fill, p.Radius, p.Fibre, p.Drop, p.Inner, p.Over);

        var dot = name.IndexOf('.');
        var (slot, look) = dot < 0 ? (Sided(name), "plain") : (Sided(name[..dot]), name[(dot + 1)..]);
        // What lies lowest throws no shadow: there is only the floor below.
        var lowest = slot.StartsWith("leg") || slot == "tail" && !puppet.Back;
        var drop = slot == "head" ? Drop.Head : lowest || slot.StartsWith("ear") ? Drop.None : Drop.Limb;
        if (slot == "tail") CutTail(plush, box, pieces[0].Depth, drop);
        else if (slot.StartsWith("arm"))
        {
            var arm = Array.Find(Arms.Looks, l => l.Name == look)!;
            Keep(plush, slot, look, slot, Arms.Depth(puppet, arm, Right(slot)), drop, puppet.At(Arms.Hand(arm, Right(slot))));
        }
        else Keep(plush, slot, look, slot, pieces[0].Depth, drop);
    }

    void Keep(Plush plush, string slot, string look, string bone, float depth, Drop drop, Vector2 end = default)
    {
        var (image, corner) = plush.Trim();
        pictures.Add(new Picture(slot, look, bone, depth, image, corner, scale, end).WithShade(drop));
    }

    /// <summary>Links with round ends, cut from one finished tail: no seam in the light.</summary>
    void CutTail(Plush tail, SKRect box, float depth, Drop drop)
    {
        var (line, width) = Tail.Shape(puppet);
        float[] wide = [.. width.Select(w => w + 1.5f)];
        var links = line.Length > 3 ? Anatomy.TailLinks : 1;
        for (var i = 0; i < links; i++)
        {
            using var link = new Plush(box, scale);
            link.Canvas.Clip(Tubes.Tube(line, wide, i / (float)links, (i + 1f) / links), () =>
            {
                link.Canvas.ResetMatrix();
                link.Canvas.DrawBitmap(tail.Image, 0, 0, new SKSamplingOptions());
            });
            var name = "tail" + (i + 1);
            Keep(link, name, "plain", name, depth - i * .1f, drop);
        }
    }

    void DrawFace()
    {
        var box = puppet.Head.Outline(1.1f).TightBounds;
        foreach (var look in Expressions.Eyes) DrawOnFace("eyes", look, 70, c => Expressions.DrawEyes(c, puppet, look));
        foreach (var look in Expressions.Mouths) DrawOnFace("mouth", look, 71, c => Expressions.DrawMouth(c, puppet, look));
        if (puppet.Fur.Extras.Length > 0) DrawOnFace("extra", "plain", 72, c => Expressions.DrawExtras(c, puppet));

        void DrawOnFace(string slot, string look, float depth, Action<SKCanvas> draw)
        {
            using var plush = new Plush(box, scale);
            draw(plush.Canvas);
            Keep(plush, slot, look, "face", depth, Drop.None);
        }
    }

    void DrawTool(string tool)
    {
        using var plush = new Plush(Tools.Box, scale);
        new Tools(plush.Canvas, yaw == 0 ? -1 : Anatomy.Floor(yaw).X > 0 ? 1 : -1).Draw(tool);
        // Chopsticks pass in front of the face; other things lie under the paw that holds them.
        var depth = puppet.Back ? -60 : tool is "sticks" or "noodles" ? 90 : 56;
        Keep(plush, "tool", tool, "handN", depth, Drop.None);
    }

    /// <summary>A wide weak shadow of the body, a tight dark one under each foot.</summary>
    void DrawGround()
    {
        Blob("ground", -200, V(10, 2), 84, 29, .17f, 9, V(3, -3), 50, 15, .2f, 6);
        foreach (var right in (int[])[1, -1])
            Blob(right == near ? "soleN" : "soleF", -199, puppet.At(right * 31, 0, 8) + V(2, 0), 27, 11, .34f, 3.5f);

        void Blob(string slot, float depth, Vector2 at, float rx, float ry, float dark, float blur, Vector2 second = default, float rx2 = 0, float ry2 = 0, float dark2 = 0, float blur2 = 0)
        {
            const float Soft = .25f;
            using var plush = new Plush(new(at.X - rx - 30, at.Y - ry - 30, at.X + rx + 30, at.Y + ry + 30), Soft);
            plush.Canvas.Fill(Ellipse(at, rx, ry), Tint.Plum, blur, dark);
            if (rx2 > 0) plush.Canvas.Fill(Ellipse(second, rx2, ry2), Tint.Plum, blur2, dark2);
            var (image, corner) = plush.Trim();
            pictures.Add(new(slot, "plain", slot, depth, image, corner, Soft));
        }
    }

    BonePlace[] Places()
    {
        var (tail, tailWidth) = Tail.Shape(puppet);
        var links = Tubes.Sample(tail, tailWidth, Anatomy.TailLinks);
        return [.. Anatomy.Bones.Select(bone => Place(bone.Name))];

        BonePlace Place(string bone)
        {
            var way = Way();
            if (bone.StartsWith("tail"))
            {
                var link = links[bone[^1] - '1'];
                return way with { Joint = V(link.X, link.Y), Turn = near };
            }
            var right = Right(bone);
            return bone[..^1] switch
            {
                "ear" => way with { Joint = Ears.Root(puppet, right), Turn = right * MathF.Sign(Cos(yaw)) },
                "arm" => way with { Kind = BoneKind.Reach, Joint = puppet.At(Arms.Shoulder(right)), End = puppet.At(Arms.Hand(Arms.Looks[0], right)) },
                "leg" => OnFloor() with { Kind = BoneKind.Stand, Joint = V(0, -Legs.Hip(right).Y), End = V(0, -Legs.Foot(right).Y), DepthByZ = .1f * MathF.Sign(Cos(yaw)) },
                "sole" => OnFloor() with { Joint = puppet.At(right * 31, 0, 8) },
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

        BonePlace Way() => new(BoneKind.Turn, default, default, Puppet.Project(new(near, 0, 0), yaw), V(0, -1), Puppet.Project(new(0, 0, 1), yaw), side);
        BonePlace OnFloor() => Way() with { X = V(side, 0), Z = Anatomy.Floor(yaw) };
    }

    /// <summary>In the order of <see cref="Anatomy.Points"/>.</summary>
    Vector2[] Points()
    {
        // From behind, a carried thing must still show beside the body.
        var beside = puppet.Back ? V(Anatomy.Floor(yaw).X * 24, 22) : default;
        var top = pictures.Where(p => p.Slot.StartsWith("ear") || p.Slot == "head").Min(p => p.Corner.Y);
        return [default, V(0, -30), puppet.At(0, 92, 66) + beside, puppet.At(0, 88, 68) + beside, V(0, top), default];
    }
}
