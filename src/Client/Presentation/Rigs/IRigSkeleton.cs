using System.Numerics;
using Hidamari.Engine.Skeletons;

namespace Hidamari.Client.Presentation.Rigs;

/// <summary>A figure to be moved, the same in the world and in an interface. Tracks that are not named are track 0.</summary>
public interface IRigSkeleton
{
    /// <summary>Pieces that the drawing falls into, so that other things fit between.</summary>
    int GetPartsCount();

    /// <summary>One order for each piece, the farthest first.</summary>
    void SetPartsOrder(ReadOnlySpan<int> orders);

    void SetActive(bool isActive);

    /// <summary>Going on restores the usual speed, not an earlier one.</summary>
    void Pause(bool isPause);

    /// <summary>Empty while nothing plays.</summary>
    string GetAnimationName();

    /// <summary>Also true while nothing plays.</summary>
    bool IsCompleteAnimation(int trackIndex = 0);
    bool IsEqualAnimation(string animationName, int trackIndex = 0);

    /// <summary>Fails for a movement that the figure lacks; <see cref="ExistAnimation"/> tells.</summary>
    TrackEntry SetAnimation(string animationName, bool isLoop, int trackIndex = 0);
    TrackEntry AddAnimation(string animationName, bool isLoop, int trackIndex = 0, float delay = 0);

    /// <summary>Plays one movement and then another. The seconds between them count for this pair from now on.</summary>
    void BlendAnimation(string animationName1, bool isLoop1, int trackIndex1, string animationName2, bool isLoop2, int trackIndex2, float delay, float mixDuration);

    bool IsLoop(int trackIndex = 0);
    void StopAnimation(int trackIndex = 0);
    void StopAllAnimation();

    /// <summary>Lets the track go back to rest after what it plays.</summary>
    void AddEmptyAnimation(int trackIndex, float mixDuration, float delay);

    /// <summary>Drops what waits behind the movement that was set last.</summary>
    void ClearNext();
    void ResetAnimation();
    bool ExistAnimation(string? animationName);
    void SetAnimationSpeed(float timeScale);
    float GetAnimationSpeed();

    /// <summary>Seconds; 1 for a movement that the figure lacks.</summary>
    float GetAnimationDuration(string animationName);

    Vector3 GetWorldPositionByBone(string boneName);
    Vector3 GetLocalPositionByBone(string boneName);
}
