using Hidamari.Engine.Graphics;

namespace Hidamari.Engine.Skeletons;

/// <summary>A jointed figure: bones, the pictures on them for each facing, and its motions. Shared by all that show the figure.</summary>
public sealed class SkeletonData
{
    public required string Name { get; init; }

    /// <summary>Units of skeleton space for one unit of the world; in an interface they are its own units.</summary>
    public required float UnitsPerWorldUnit { get; init; }

    public required Bone[] Bones { get; init; }
    public required Slot[] Slots { get; init; }
    public required SkeletonPoint[] Points { get; init; }

    /// <summary>Names of the directions to look in.</summary>
    public required string[] FacingNames { get; init; }

    /// <summary>Names of the postures that need drawings of their own, such as standing and lying.</summary>
    public required string[] Postures { get; init; }

    /// <summary>By posture, then by facing.</summary>
    public required Facing[][] Facings { get; init; }

    public required Motion[] Motions { get; init; }

    /// <summary>Further names by which a motion is known.</summary>
    public required IReadOnlyDictionary<string, string> Borrowed { get; init; }

    public required Texture Texture { get; init; }

    /// <summary>Seconds in which one motion changes into the next where no pair says otherwise.</summary>
    public float UsualMix { get; set; } = .15f;

    float pixelsPerArea;

    /// <summary>Pixels of the texture for a square of one unit, where it has most of them.</summary>
    internal float PixelsPerArea => pixelsPerArea > 0 ? pixelsPerArea : pixelsPerArea = MostPixels();

    /// <summary>Without queries: it runs in the frame that shows a figure for the first time.</summary>
    float MostPixels()
    {
        var most = 0f;
        foreach (var posture in Facings)
            foreach (var facing in posture)
                foreach (ref readonly var part in facing.Parts.AsSpan())
                    if (part.Box.Width * part.Box.Height is > 0 and var area) most = Math.Max(most, part.Source.Width * part.Source.Height / area);
        return most;
    }

    Dictionary<string, Motion>? byName;
    readonly Dictionary<(Motion, Motion), float> mixes = [];

    public bool Has(string motion) => Names.ContainsKey(motion);

    /// <summary>Fails for a name that the figure does not know; <see cref="Has"/> tells.</summary>
    public Motion Find(string motion) => Names.TryGetValue(motion, out var found)
        ? found : throw new KeyNotFoundException($"{Name} has no motion \"{motion}\".");

    /// <summary>1 for a motion that the figure does not know.</summary>
    public float SecondsOf(string motion) => Names.TryGetValue(motion, out var found) ? found.Seconds : 1;

    /// <summary>Applies to every player of this figure from now on.</summary>
    public void SetMix(string from, string to, float seconds) => mixes[(Find(from), Find(to))] = seconds;

    internal float MixOf(Motion? from, Motion to) => from != null && mixes.TryGetValue((from, to), out var seconds) ? seconds : UsualMix;

    Dictionary<string, Motion> Names
    {
        get
        {
            if (byName != null) return byName;
            var names = Motions.ToDictionary(m => m.Name);
            foreach (var (name, motion) in Borrowed) names.TryAdd(name, names[motion]);
            return byName = names;
        }
    }
}
