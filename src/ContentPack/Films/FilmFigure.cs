/*
 * Bakes the skeleton and pixels of one figure for one film, cut down to what its acts use. Film
 * collects the motions and facings of all parts of a figure and hands them to Bake when it packs.
 * Bake picks the sides, samples the motions for them, draws each side with the tools those motions
 * show, and passes all to FigureBaker.
 */
using Hidamari.ContentPack.Art.Cats;
using Hidamari.ContentPack.Art.Cats.Baking;
using Hidamari.ContentPack.Art.Cats.Motions;
using Hidamari.Engine.Skeletons;

namespace Hidamari.ContentPack.Films;

/// <summary>A figure as one film needs it: only the sides from which it is seen, and only what it does.</summary>
static class FilmFigure
{
    const float Scale = 1.5f;

    /// <summary>
    /// Yaw in degrees, mirrored left and right; the back views are 180 less 34.
    /// </summary>
    static readonly (string Name, float Yaw)[] sides = [("Front", 0), ("SW", -34), ("SE", 34), ("NW", -146), ("NE", 146)];
    static readonly string[] postures = ["stand"];

    public static (SkeletonData Data, byte[] Pixels) Bake((Looks Looks, string[] Motions, string[] Facings) role)
    {
        var (_, _, fur, outfit) = role.Looks;
        // Front is baked even if no act faces it. The order is that of the table, and names and
        // drawings both follow it, so they stay in step.
        var seen = sides.Where(side => side.Name == "Front" || role.Facings.Contains(side.Name)).ToArray();
        string[] names = [.. seen.Select(side => side.Name)];
        // The film's own movements first: they may have the names of others.
        var motions = ((string[])["film-motions.json", "front-motions.json", "motions.json"])
            .SelectMany(file => MotionBook.Sample(file, postures, names)).DistinctBy(motion => motion.Name)
            .Where(motion => role.Motions.Contains(motion.Name)).ToArray();
        // A misspelt motion stops the packing here. Empty names are let through, as they ask for
        // no motion.
        foreach (var unknown in role.Motions.Where(name => name.Length > 0).Except(motions.Select(motion => motion.Name)))
            throw new InvalidDataException($"No cat in a film can \"{unknown}\".");
        var drawn = seen.Select(side => StandingFigure.Draw(fur, outfit, side.Yaw, Scale * fur.Size, Tools(motions))).ToArray();
        return FigureBaker.Bake(role.Looks.Name, fur.Size, names, postures, [drawn], motions, new Dictionary<string, string>());
    }

    /// <summary>Those that one of the movements handles.</summary>
    static IEnumerable<string> Tools(Motion[] motions)
    {
        var slot = Anatomy.SlotOf("tool");
        // Looks holds one entry per slot, repeated in the order of Slots: with three slots and the
        // tool second, entries 1, 4 and 7 are read. The Contains check also keeps motions without
        // slots away from the modulo by zero.
        return motions.Where(motion => motion.Slots.Contains((byte)slot))
            .SelectMany(motion => motion.Looks.Where((_, i) => motion.Slots[i % motion.Slots.Length] == slot))
            .Where(look => look != Slot.Hidden).Distinct().Order().Select(look => Anatomy.Tools[look]);
    }
}
