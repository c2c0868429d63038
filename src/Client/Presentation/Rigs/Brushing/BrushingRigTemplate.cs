using Hidamari.Client.Domain.Brushing;
using Hidamari.Engine.Rendering;
using Hidamari.Engine.Skeletons;
using Hidamari.Masters.Codes;

namespace Hidamari.Client.Presentation.Rigs.Brushing;

/// <summary>A large cat to be brushed, shown at once. In the world it tells where the finger is; in an interface it only moves.</summary>
public sealed class BrushingRigTemplate : RigTemplate
{
    /// <summary>What the cat likes this time.</summary>
    public BrushingSkeletonAnimationModel? Model { get; private set; }

    public Observable<BrushingAreaPosition> OnHitArea => Touched.OnHitArea;
    public Observable<BrushingAreaPosition> OnHitDragArea => Touched.OnHitDragArea;
    public Observable<BrushingAreaPosition> OnHitDragStationaryArea => Touched.OnHitDragStationaryArea;
    public Observable<BrushingAreaPosition> OnHitEndArea => Touched.OnHitEndArea;

    /// <summary>For what follows the finger itself, such as the brush; in pixels of the window.</summary>
    public BrushingSkeletonAnimation Touched =>
        Rig as BrushingSkeletonAnimation ?? throw new NotSupportedException("Only a cat in the world can be touched.");

    protected override RigSkeletonBase MakeWorldRig() => new BrushingSkeletonAnimation();

    public void BrushingRigInitialize(RigType rigType, Camera? camera, BrushingSkeletonAnimationModel model)
    {
        Initialize(rigType);
        Model = model;
        if (rigType == RigType.World) Touched.Camera = camera;
    }

    public void PlayIdle() => Rig.SetAnimation(BrushingConstant.IDLE_ANIME_NAME, isLoop: true);
    public TrackEntry SetAnimation(string animationName, bool isLoop, int layer) => Rig.SetAnimation(animationName, isLoop, layer);
    public bool IsCompleteAnimation(int trackIndex) => Rig.IsCompleteAnimation(trackIndex);
}

public sealed record BrushingSkeletonAnimationModel(IReadOnlyList<LikeArea> LikeAreas)
{
    public BrushingLike GetLike(BrushingArea area) => LikeAreas.FirstOrDefault(known => known.Area == area)?.Like ?? BrushingLike.Normal;
}
