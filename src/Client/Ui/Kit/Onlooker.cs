using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Core.AssetPaths;
using Hidamari.Engine.Skeletons;

namespace Hidamari.Client.Ui.Kit;

/// <summary>A cat that sits with its back to us on the floor of a room and looks at what hangs on the wall: company for a page with little on it.</summary>
public sealed class Onlooker : Component, ICompound
{
    /// <summary>The posture in which its back is brushed.</summary>
    const int BackPosture = 2;

    /// <summary>Leaves the upper two thirds of the stage to the page.</summary>
    const float Floor = 1624, Size = 1.36f;

    readonly int cat;
    readonly SceneObject seat = new("Seat", Place.Top(0, Floor, 0, 0));

    /// <param name="cat">One of <see cref="DinerCat"/>.</param>
    public Onlooker(int cat)
    {
        this.cat = cat;
        _ = new SceneObject("Onlooker", Place.Fill()) { this, new SceneObject("Shadow", Place.Top(20, Floor + 8, 330, 70)) { Pictures.Of(Sprites.SoftShadow) }, seat };
    }

    void Constructor(IAssetManager assets) =>
        assets.Load<SkeletonData>(AssetPath.Rig.GetBrushingPath(cat, BackPosture), data => seat.Add(DinerCat.Build("Cat", cat, Place.Center(0, 0, 0, 0), Size, "Idle", data)));
}
