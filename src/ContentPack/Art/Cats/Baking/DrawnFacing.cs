using Hidamari.Engine.Skeletons;

namespace Hidamari.ContentPack.Art.Cats.Baking;

/// <summary>One posture seen from one side: places of all bones and the finished pictures. y downwards, as drawn.</summary>
sealed record DrawnFacing(BonePlace[] Places, List<Picture> Pictures, float[] Cuts, Vector2[] Points, TouchArea[] Areas);
