using Hidamari.ContentPack.Art.Felt;

namespace Hidamari.ContentPack.Art.Cats.Sewing;

/// <summary>
/// A small 3D doll whose pieces are flat soft shapes. Joints are points in px: x right, y up, z forwards; on the picture y grows
/// downwards. The origin is the floor between the feet.
/// </summary>
public sealed class Puppet
{
    /// <summary>How far depth moves things down the picture.</summary>
    public const float Slope = .34f;

    readonly List<Piece> pieces = [];

    public Puppet(Fur fur, Outfit outfit, float yaw)
    {
        (Fur, Outfit, Yaw) = (fur, outfit, yaw);
        // The head turns less than the body: the face stays in view.
        var headYaw = Back ? MathF.CopySign(180, yaw) - .6f * (MathF.CopySign(180, yaw) - yaw) : .56f * yaw;
        Head = new(At(0, 190, 9), fur.HeadWidth, fur.HeadHeight, headYaw);
        Body = new(yaw);
        Colours = new(fur);
    }

    public Fur Fur { get; }
    public Outfit Outfit { get; }
    public float Yaw { get; }
    public bool Back => MathF.Abs(Yaw) > 90;
    public Ball Head { get; init; }
    public Trunk Body { get; }
    public Colours Colours { get; }
    public IReadOnlyList<Piece> Pieces => pieces;

    public static Vector2 Project(Vector3 p, float yaw) => V(p.X * Cos(yaw) + p.Z * Sin(yaw), -p.Y + (-p.X * Sin(yaw) + p.Z * Cos(yaw)) * Slope);

    /// <summary>How near a point is to the viewer.</summary>
    public static float Near(float x, float z, float yaw) => -x * Sin(yaw) + z * Cos(yaw);

    public Vector2 At(float x, float y, float z) => Project(new(x, y, z), Yaw);
    public Vector2 At(Vector3 p) => Project(p, Yaw);
    public float Near(float x, float z) => Near(x, z, Yaw);

    public void Sew(string picture, float depth, SKPath shape, SKColor fill, float radius, Drop? drop = null, Action<SKCanvas>? inner = null,
        Action<SKCanvas>? over = null) =>
        pieces.Add(new(picture, depth, shape, fill, radius, Fibre.Fur, drop ?? Drop.Limb, inner, over));

    public void SewCloth(string picture, float depth, SKPath shape, SKColor fill, float radius, Drop? drop = null,
        Action<SKCanvas>? inner = null, Action<SKCanvas>? over = null) =>
        pieces.Add(new(picture, depth, shape, fill, radius, Fibre.Cloth, drop ?? Drop.Limb, inner, over));

    /// <summary>A standing animal with all its pieces.</summary>
    public static Puppet Standing(Fur fur, Outfit outfit, float yaw)
    {
        var puppet = new Puppet(fur, outfit, yaw);
        Tail.Sew(puppet);
        Legs.Sew(puppet);
        Torso.Sew(puppet);
        Clothes.Wardrobe.Sew(puppet);
        Arms.Sew(puppet);
        Ears.Sew(puppet);
        Face.SewHead(puppet);
        Clothes.Hats.Sew(puppet);
        return puppet;
    }
}

/// <summary>The colours of a fur with those that follow from its base.</summary>
public sealed class Colours(Fur fur)
{
    public SKColor Base { get; } = Hex(fur.Base);
    public SKColor Mark { get; } = Hex(fur.Mark ?? fur.Base);
    public SKColor Mark2 { get; } = Hex(fur.Mark2 ?? fur.Mark ?? fur.Base);
    public SKColor Pale { get; } = fur.Pale is { } pale ? Hex(pale) : Hex(fur.Base).Lit(.5f);
    public SKColor Sock { get; } = Hex(fur.Sock ?? fur.Base);
    public SKColor TailTip { get; } = Hex(fur.TailTip ?? fur.Mark ?? fur.Base);
    public SKColor Ink { get; } = Hex(fur.Ink);
}
