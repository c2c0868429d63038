using Hidamari.ContentPack.Art.Cats.Motions;
using Hidamari.ContentPack.Art.Cats.Resting;
using Hidamari.Engine.Skeletons;

namespace Hidamari.ContentPack.Art.Cats.Baking;

/// <summary>A figure for the restaurant, which can look in four directions.</summary>
public static class RoomFigure
{
    /// <summary>Sharp enough for a cat of 340 px at the usual zoom, and small enough for twenty guests at once.</summary>
    const float Scale = 1.2f, SleepingScale = 1;

    static readonly (string Name, float Yaw)[] Facings = [("SW", -34), ("NW", -146), ("NE", 146), ("SE", 34)];
    static readonly string[] FacingNames = [.. Facings.Select(f => f.Name)], Awake = ["stand"], AwakeAndAsleep = ["stand", "curl"];

    static readonly Lazy<Motion[]> motions = new(() => MotionBook.Sample("motions.json", Awake, FacingNames)),
        sleeperMotions = new(() => MotionBook.Sample("motions.json", AwakeAndAsleep, FacingNames));
    static readonly Lazy<Dictionary<string, string>> names = new(() => MotionBook.Names("names.json"));

    /// <summary>Guests go home to sleep.</summary>
    static readonly Lazy<Dictionary<string, string>> wakefulNames = new(() => new(names.Value) { ["sleep"] = "doze" });

    public static (SkeletonData Data, byte[] Pixels) Bake(Role role)
    {
        var (fur, outfit) = (Cast.All.FurOf(role), Cast.All.OutfitOf(role));
        string[] tools = role.IsCrew ? Anatomy.Tools : ["sticks", "noodles", "sponge"];
        DrawnFacing[] standing = [.. Facings.Select(f => StandingFigure.Draw(fur, outfit, f.Yaw, Scale * fur.Size, tools))];
        return role.IsCrew
            ? FigureBaker.Bake(role.Id.ToString(), fur.Size, FacingNames, AwakeAndAsleep, [standing, Sleeping(fur, outfit)],
                sleeperMotions.Value, names.Value)
            : FigureBaker.Bake(role.Id.ToString(), fur.Size, FacingNames, Awake, [standing], motions.Value, wakefulNames.Value);
    }

    /// <summary>Nobody sleeps with the face to the wall: two drawings serve all facings.</summary>
    static DrawnFacing[] Sleeping(Fur fur, Outfit outfit)
    {
        DrawnFacing left = Draw(false), right = Draw(true);
        return [left, left, right, right];

        DrawnFacing Draw(bool mirrored)
        {
            float side = mirrored ? -1 : 1;
            return RestingFigure.Draw(Postures.Curl(fur, outfit, mirrored), mirrored, SleepingScale * fur.Size,
                [(new(24 * side + 8, 8), 128, 46, .3f, 8)], []);
        }
    }
}
