/*
 * Turns the calls of IRigSkeleton into calls on one SkeletonPlayer, which holds the tracks, the
 * speed and the pose. Initialize must run first, since it creates the Figure that nearly
 * everything here reaches through Player. Derived classes extend it to add what draws that Figure,
 * and supply the Scale by which bone places are converted.
 */
using System.Numerics;
using Hidamari.Engine.Skeletons;

namespace Hidamari.Client.Presentation.Rigs;

/// <summary>What a figure does wherever it is shown.</summary>
public abstract class RigSkeletonBase : Component, IRigSkeleton
{
    readonly Subject<(TrackEntry, MotionEvent)> onCallBackEvent = new();
    Figure? figure;
    /// <summary>
    /// Set by SetAnimation alone, on whichever track it played last; ClearNext starts from it.
    /// </summary>
    TrackEntry? lastSetAnimationTrack;

    /// <summary>
    /// Fails with the component's name when used before Initialize, rather than with a bare null
    /// reference later.
    /// </summary>
    protected Figure Figure => figure ?? throw new InvalidOperationException($"{Name} is not initialised.");
    public SkeletonPlayer Player => Figure.Player;

    /// <summary>From units of the skeleton to those of this object.</summary>
    protected abstract float Scale { get; }

    /// <summary>Moments of the movements, such as steps.</summary>
    public Observable<(TrackEntry TrackEntry, MotionEvent Event)> OnCallBackEvent => onCallBackEvent;

    public virtual void Initialize(SkeletonData data)
    {
        figure = Object.Add(new Figure(data));
        figure.Player.Happened += (entry, moment) => onCallBackEvent.OnNext((entry, moment));
        Own(onCallBackEvent);
    }

    public abstract int GetPartsCount();
    public abstract void SetPartsOrder(ReadOnlySpan<int> orders);

    public void SetActive(bool isActive) => Object.Active = isActive;
    public void Pause(bool isPause) => Player.Speed = isPause ? 0 : 1;
    public string GetAnimationName() => Player[0]?.Name ?? "";
    public bool IsCompleteAnimation(int trackIndex = 0) => Player[trackIndex]?.IsComplete ?? true;
    public bool IsEqualAnimation(string animationName, int trackIndex = 0) => Player[trackIndex]?.Name == animationName;
    public TrackEntry SetAnimation(string animationName, bool isLoop, int trackIndex = 0) => lastSetAnimationTrack = Player.Set(trackIndex, animationName, isLoop);
    public TrackEntry AddAnimation(string animationName, bool isLoop, int trackIndex = 0, float delay = 0) => Player.Add(trackIndex, animationName, isLoop, delay);

    public void BlendAnimation(
        string animationName1, bool isLoop1, int trackIndex1, string animationName2, bool isLoop2, int trackIndex2, float delay, float mixDuration)
    {
        SetAnimation(animationName1, isLoop1, trackIndex1);
        AddAnimation(animationName2, isLoop2, trackIndex2, delay);
        Player.Data.SetMix(animationName1, animationName2, mixDuration);
    }

    /// <summary>
    /// An empty track counts as not looping, so callers that branch on this treat it like a
    /// movement played once.
    /// </summary>
    public bool IsLoop(int trackIndex = 0) => Player[trackIndex]?.Loop ?? false;
    public void StopAnimation(int trackIndex = 0) => Player.Clear(trackIndex);
    public void StopAllAnimation() => Player.ClearAll();
    public void AddEmptyAnimation(int trackIndex, float mixDuration, float delay) => Player.AddRest(trackIndex, mixDuration, delay);

    public void ClearNext()
    {
        // Queued entries do not move the mark: after setting A and adding B and C, what waits
        // behind A is dropped.
        if (lastSetAnimationTrack != null) Player.DropNext(lastSetAnimationTrack);
    }

    public void ResetAnimation() => Player.Rest();
    public bool ExistAnimation(string? animationName) => !string.IsNullOrEmpty(animationName) && Player.Data.Has(animationName);
    public void SetAnimationSpeed(float timeScale) => Player.Speed = timeScale;
    /// <summary>
    /// Pause writes the same value, so this gives 0 while paused, and copying it to another figure
    /// pauses that one too.
    /// </summary>
    public float GetAnimationSpeed() => Player.Speed;
    public float GetAnimationDuration(string animationName) => Player.Data.SecondsOf(animationName);
    public Vector3 GetWorldPositionByBone(string boneName) => Transform.ToWorld(GetLocalPositionByBone(boneName));
    /// <summary>
    /// With 100 skeleton units to a world unit, Scale is .01 and a bone at (0, 250) gives (0, 2.5,
    /// 0).
    /// </summary>
    public Vector3 GetLocalPositionByBone(string boneName) => new(Player.PlaceOf(boneName) * Scale, 0);
}
