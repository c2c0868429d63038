using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Core.AssetPaths;
using Hidamari.Engine.Skeletons;

namespace Hidamari.Game.Events.Rankings.History;

/// <summary>A cat that sits with its back to us and looks at what hangs on the wall.</summary>
public sealed class Onlooker(int cat, float size) : Component
{
    /// <summary>The posture in which its back is brushed.</summary>
    const int BackPosture = 2;

    void Constructor(IAssetManager assets) => assets.Load<SkeletonData>(AssetPath.Rig.GetBrushingPath(cat, BackPosture), data => Object.Add(DinerCat.Build("Cat", cat, Place.Center(0, 0, 0, 0), size, "Idle", data)));
}
