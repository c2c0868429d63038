using System.Numerics;
using Hidamari.Engine.Skeletons;

namespace Hidamari.Client.Presentation.Rigs;

/// <summary>
/// A figure as it is loaded. Copy its object to where it shall stand, say where it is shown, then move it. A movement that the figure
/// does not know under the given name is also looked for with a "1" behind it.
/// </summary>
public abstract class RigTemplate : Component
{
    SkeletonData? data;
    RigSkeletonBase? rig;

    public SkeletonData Data => data ?? throw new InvalidOperationException($"{Name} has no figure.");

    public RigType RigType { get; private set; }

    /// <summary>The figure that plays; none before the first step.</summary>
    protected RigSkeletonBase Rig => rig ?? throw new InvalidOperationException($"{Name} is not initialised.");
    public Observable<(TrackEntry TrackEntry, MotionEvent Event)> OnCallBackEvent => Rig.OnCallBackEvent;

    /// <summary>What loading a figure gives.</summary>
    public static SceneObject Around<T>(SkeletonData data) where T : RigTemplate, new() => new(data.Name) { new T { data = data } };

    protected virtual RigSkeletonBase MakeWorldRig() => new RigSkeletonAnimationBase();

    public virtual void Initialize(RigType rigType)
    {
        RigType = rigType;
        rig = rigType == RigType.World ? MakeWorldRig() : new RigSkeletonGraphicBase();
        var figure = new SceneObject(rigType.ToString(), rigType == RigType.World ? null : new RectTransform { StoredSize = Vector2.Zero }) { rig };
        rig.Initialize(Data);
        figure.Place(Object);
    }

    /// <summary>None, and nothing changes, for a movement that the figure lacks.</summary>
    protected TrackEntry? Set(string animationName, bool isLoop)
    {
        if (!Rig.ExistAnimation(animationName)) animationName += "1";
        return Rig.ExistAnimation(animationName) ? Rig.SetAnimation(animationName, isLoop) : null;
    }

    public TrackEntry? AddAnimation(string animationName, bool isLoop) => Rig.ExistAnimation(animationName) ? Rig.AddAnimation(animationName, isLoop) : null;

    /// <summary>One order for each piece, the farthest first.</summary>
    public void SetOrderInLayer(ReadOnlySpan<int> partsOrder) => Rig.SetPartsOrder(partsOrder);

    public bool ExistAnimation(string? animationName) => Rig.ExistAnimation(animationName);
    public void PauseAnimation(bool isPause) => Rig.Pause(isPause);
    public bool IsCompleteAnimation() => Rig.IsCompleteAnimation();
    public void StopAnimation(int trackIndex = 0) => Rig.StopAnimation(trackIndex);
    public void StopAllAnimation() => Rig.StopAllAnimation();
    public void ResetAnimation() => Rig.ResetAnimation();
    public void ClearNext() => Rig.ClearNext();
    public void SetAnimationSpeed(float timeScale) => Rig.SetAnimationSpeed(timeScale);
    public float GetAnimationDuration(string animationName) => Rig.GetAnimationDuration(animationName);
    public Vector3 GetWorldPositionByBone(string boneName) => Rig.GetWorldPositionByBone(boneName);
    public Vector3 GetLocalPositionByBone(string boneName) => Rig.GetLocalPositionByBone(boneName);
}
