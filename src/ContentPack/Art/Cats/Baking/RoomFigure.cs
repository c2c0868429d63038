using Hidamari.ContentPack.Art.Cats.Motions;
using Hidamari.Engine.Skeletons;

namespace Hidamari.ContentPack.Art.Cats.Baking;

/// <summary>A figure for the restaurant, which can look in four directions.</summary>
public static class RoomFigure
{
    /// <summary>Sharp enough for a cat of 340 px at the usual zoom, and small enough for twenty guests at once.</summary>
    const float Scale = 1.33f;

    static readonly string[] Postures = ["stand"];
    static readonly (string Name, float Yaw)[] Facings = [("SW", -34), ("NW", -146), ("NE", 146), ("SE", 34)];
    static readonly Lazy<Motion[]> motions = new(() => MotionBook.Sample("motions.json", Postures, [.. Facings.Select(f => f.Name)]));

    static readonly Lazy<Dictionary<string, string>> names = new(() => MotionBook.Names("names.json"));

    public static (SkeletonData Data, byte[] Pixels) Bake(Role role)
    {
        Fur fur = Cast.All.FurOf(role);
        var outfit = Cast.All.OutfitOf(role);
        string[] tools = role.IsCrew ? Anatomy.Tools : ["sticks", "noodles"];
        DrawnFacing[] standing = [.. Facings.Select(f => StandingFigure.Draw(fur, outfit, f.Yaw, Scale * fur.Size, tools))];
        return FigureBaker.Bake(role.Id.ToString(), fur.Size, [.. Facings.Select(f => f.Name)], Postures, [standing], motions.Value, names.Value);
    }
}
