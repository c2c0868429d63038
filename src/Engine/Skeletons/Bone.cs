using System.Numerics;
using System.Runtime.InteropServices;

namespace Hidamari.Engine.Skeletons;

/// <summary>A joint with what hangs on it. Parents come before their children.</summary>
/// <param name="Parent">Index, or -1 for a bone that stands on the floor of the skeleton.</param>
/// <param name="Follow">Share of the parent's turn that the bone takes over.</param>
public sealed record Bone(string Name, int Parent, float Follow = 1);

/// <summary>What a bone's place, turn and size do to its pictures.</summary>
public enum BoneKind
{
    /// <summary>Moves, turns and grows about its joint.</summary>
    Turn,

    /// <summary>A limb whose free end is led: it turns and stretches from the joint to there. Steps move the free end.</summary>
    Reach,

    /// <summary>A leg on the floor: the lower end is led and never turns, the upper end follows the parent.</summary>
    Stand
}

/// <summary>How a bone lies in one facing, in skeleton space (y upwards).</summary>
/// <param name="Joint">Where it turns; of a standing leg the upper end.</param>
/// <param name="End">The free end at rest.</param>
/// <param name="X">Where a step along each of the body's own axes leads on the picture: towards the near side, up, forwards.</param>
/// <param name="Turn">1 or -1: the sense of its turns, so that one motion serves every facing.</param>
/// <param name="DepthByZ">How far a step forwards brings the pictures to the front of the drawing order.</param>
/// <param name="IsFoot">Steps where the figure walks, see <see cref="Gait"/>, and not straight ahead.</param>
/// <remarks>It lies in files as in memory, where gaps would hold whatever was there before.</remarks>
[StructLayout(LayoutKind.Sequential, Pack = 1)]
public readonly record struct BonePlace(BoneKind Kind, Vector2 Joint, Vector2 End, Vector2 X, Vector2 Y, Vector2 Z, float Turn, float DepthByZ = 0,
    bool IsFoot = false);

/// <summary>The numbers that a motion sets for each bone.</summary>
public enum Channel : byte
{
    X, Y, Z,

    /// <summary>Degrees.</summary>
    Turn,

    /// <summary>Percent of the height, gained at the cost of the width.</summary>
    Stretch,

    /// <summary>Percent more in both directions.</summary>
    Size
}

/// <summary>What something from outside does to a bone, on top of all motions: a hand that strokes, a gaze that follows it.</summary>
/// <param name="Step">In skeleton space.</param>
/// <param name="Turn">Degrees against the clock.</param>
/// <param name="Stretch">Percent of the height, gained at the cost of the width.</param>
public readonly record struct Push(Vector2 Step, float Turn = 0, float Stretch = 0);
