using System.Numerics;
using Hidamari.Engine.Graphics;

namespace Hidamari.Engine.Skeletons;

/// <summary>One picture of a slot. Boxes are in skeleton space, sources in pixels of the atlas.</summary>
/// <param name="Look">The picture shows while its slot has this look.</param>
/// <param name="Shade">Small soft silhouette that darkens only what the figure already painted; empty if the part throws no shadow.</param>
/// <param name="End">Free end of a reaching limb as this picture shows it.</param>
public readonly record struct Part(int Slot, int Look, int Bone, float Depth, Rect Source, Rect Box, Rect Shade, Rect ShadeBox, Vector2 End);

/// <summary>An outline that follows a bone and can be touched.</summary>
public sealed record TouchArea(string Name, int Bone, Vector2[] Outline);

/// <summary>The skeleton as seen from one side in one posture.</summary>
/// <param name="Parts">In drawing order at rest.</param>
/// <param name="Cuts">Depths at which the drawing is split, so that others can draw between.</param>
/// <param name="Points">Places of <see cref="SkeletonData.Points"/>.</param>
/// <param name="Areas">In drawing order.</param>
public sealed record Facing(BonePlace[] Places, Part[] Parts, float[] Cuts, Vector2[] Points, TouchArea[] Areas);

/// <summary>A named point that follows a bone, such as the place of a carried thing.</summary>
public sealed record SkeletonPoint(string Name, int Bone);

/// <summary>Something that shows one of several pictures, such as the eyes. A look of 255 shows none.</summary>
public sealed record Slot(string Name, string[] Looks, byte Rest)
{
    public const byte Hidden = 255;
}
