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
    static readonly string[] FacingNames = [.. Facings.Select(f => f.Name)], Awake = ["stand"], AwakeAndAsleep = ["stand", "curl"],
        AtHome = ["stand", "curl", "four"];

    /// <summary>On four legs a cat is longer than wide, so it is seen more from the side.</summary>
    static readonly float[] FourFootedYaws = [-46, -134, 134, 46];

    /// <summary>The same four again, in nothing but fur: the crew takes off its work clothes for the night.</summary>
    static readonly string[] DressedAndBare = [.. FacingNames, .. FacingNames.Select(name => name + " bare")];

    static readonly Lazy<Motion[]> motions = new(() => MotionBook.Sample("motions.json", Awake, FacingNames)),
        sleeperMotions = new(() => MotionBook.Sample("motions.json", AwakeAndAsleep, FacingNames)),
        homeMotions = new(() => MotionBook.Sample("motions.json", AtHome, DressedAndBare));
    static readonly Lazy<Dictionary<string, string>> names = new(() => MotionBook.Names("names.json"));

    /// <summary>Guests go home to sleep.</summary>
    static readonly Lazy<Dictionary<string, string>> wakefulNames = new(() => new(names.Value) { ["sleep"] = "doze" });

    public static (SkeletonData Data, byte[] Pixels) Bake(Looks looks)
    {
        var (name, role, fur, outfit) = looks;
        if (!role.IsCrew)
            return FigureBaker.Bake(name, fur.Size, FacingNames, Awake, [Standing(outfit, ["sticks", "noodles", "sponge"])], motions.Value,
                wakefulNames.Value);

        var (standing, sleeping) = (Standing(outfit, Anatomy.Tools), Sleeping(fur, outfit));
        if (!role.IsEveryday) return FigureBaker.Bake(name, fur.Size, FacingNames, AwakeAndAsleep, [standing, sleeping], sleeperMotions.Value, names.Value);
        // At night the crew is on its four legs, and never in clothes.
        DrawnFacing[] prowling = [.. FourFootedYaws.Select(yaw => FourFootedFigure.Draw(fur, yaw, Scale * fur.Size))];
        return FigureBaker.Bake(name, fur.Size, DressedAndBare, AtHome,
            [[.. standing, .. Standing(new(), [])], [.. sleeping, .. sleeping], [.. prowling, .. prowling]], homeMotions.Value, names.Value);

        DrawnFacing[] Standing(Outfit worn, string[] tools) => [.. Facings.Select(f => StandingFigure.Draw(fur, worn, f.Yaw, Scale * fur.Size, tools))];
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
