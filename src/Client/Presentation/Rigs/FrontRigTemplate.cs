/*
 * Adds animation calls to the shared template for two kinds of figure. Starting a movement goes
 * through Set and may yield null, whereas blending and resting are handed straight to Rig.
 */
using Hidamari.Engine.Skeletons;

namespace Hidamari.Client.Presentation.Rigs;

/// <summary>A figure seen from the front, shown at once.</summary>
public sealed class FrontRigTemplate : RigTemplate
{
    public TrackEntry? SetAnimation(string animationName, bool isLoop) => Set(animationName, isLoop);

    /// <inheritdoc cref="IRigSkeleton.BlendAnimation"/>
    public void BlendAnimation(
        string animationName1, bool isLoop1, int trackIndex1, string animationName2, bool isLoop2, int trackIndex2, float delay, float mixDuration) =>
        Rig.BlendAnimation(animationName1, isLoop1, trackIndex1, animationName2, isLoop2, trackIndex2, delay, mixDuration);

    /// <summary>
    /// Mind the order of the two floats: here the mix comes before the delay, in BlendAnimation
    /// after it, and a swap still compiles.
    /// </summary>
    public void AddEmptyAnimation(int trackIndex, float mixDuration, float delay) => Rig.AddEmptyAnimation(trackIndex, mixDuration, delay);
}

/// <summary>Furniture that moves, shown at once.</summary>
public sealed class FurnitureRigTemplate : RigTemplate
{
    public TrackEntry? SetAnimation(string animationName, bool isLoop) => Set(animationName, isLoop);
}
