using Hidamari.ContentPack.Art.Cats.Motions;
using Hidamari.ContentPack.Art.Cats.Resting;
using Hidamari.Engine.Skeletons;

namespace Hidamari.ContentPack.Art.Cats.Baking;

/// <summary>A figure for the restaurant, which can look in four directions.</summary>
public static class RoomFigure
{
    /// <summary>Sharp enough for a cat of 340 px at the usual zoom, and small enough for twenty guests at once.</summary>
    const float Scale = 1.33f, SleepingScale = 1.1f;

    static readonly (string Name, float Yaw)[] Facings = [("SW", -34), ("NW", -146), ("NE", 146), ("SE", 34)];
    static readonly string[] FacingNames = [.. Facings.Select(f => f.Name)], CrewPostures = ["stand", "curl"], GuestPostures = ["stand"];

    static readonly Lazy<Motion[]> crewMotions = new(() => MotionBook.Sample("motions.json", CrewPostures, FacingNames)), guestMotions = new(() => MotionBook.Sample("motions.json", GuestPostures, FacingNames));
    static readonly Lazy<Dictionary<string, string>> names = new(() => MotionBook.Names("names.json"));

    public static (SkeletonData Data, byte[] Pixels) Bake(Role role)
    {
        var (fur, outfit) = (Cast.All.FurOf(role), Cast.All.OutfitOf(role));
        string[] tools = role.IsCrew ? Anatomy.Tools : ["sticks", "noodles", "sponge"];
        DrawnFacing[] standing = [.. Facings.Select(f => StandingFigure.Draw(fur, outfit, f.Yaw, Scale * fur.Size, tools))];
        return role.IsCrew
            ? FigureBaker.Bake(role.Id.ToString(), fur.Size, FacingNames, CrewPostures, [standing, Sleeping(fur, outfit)], crewMotions.Value, names.Value)
            : FigureBaker.Bake(role.Id.ToString(), fur.Size, FacingNames, GuestPostures, [standing], guestMotions.Value, names.Value);
    }

    /// <summary>Nobody sleeps with the face to the wall: two drawings serve all facings.</summary>
    static DrawnFacing[] Sleeping(Fur fur, Outfit outfit)
    {
        DrawnFacing left = Draw(false), right = Draw(true);
        return [left, left, right, right];

        DrawnFacing Draw(bool mirrored)
        {
            float side = mirrored ? -1 : 1;
            return RestingFigure.Draw(Postures.Curl(fur, outfit, mirrored), mirrored, SleepingScale * fur.Size, [(new(24 * side + 8, 8), 128, 46, .3f, 8)], []);
        }
    }
}
