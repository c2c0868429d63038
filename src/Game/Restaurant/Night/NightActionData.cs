using Hidamari.Game.Field.Map;

namespace Hidamari.Game.Restaurant.Night;

/// <summary>Something that cats do at night.</summary>
/// <param name="RequiredNumber">Of cats who take part.</param>
/// <param name="MinSeconds">It lasts at least so long.</param>
/// <param name="AnimationName">Empty when the posture is all.</param>
/// <param name="AnimationName2">Follows the first one. Actions of <see cref="ScriptableNightActionType"/> use it on their way to the place.</param>
/// <param name="VoiceName">Empty for a silent one.</param>
public sealed record NightActionData(
    int Id, WalkingStyle WalkingStyle, int RequiredNumber, NightActionStyle ActionStyle, MoveStyle MoveStyle, PhysicalState PhysicalState, NightActionAnimationStyle AnimationStyle,
    NightActionRoomType RoomType, int MinSeconds, string AnimationName, string AnimationName2, string VoiceName)
{
    /// <summary>Takes two cats.</summary>
    public bool IsGathering => AnimationStyle is NightActionAnimationStyle.PlayAfterGather or NightActionAnimationStyle.PlayAfterGatherByScript;

    public bool IsSleep => Enum.IsDefined((SleepingActionType)Id);
}

/// <summary>Who sleeps does not answer touches.</summary>
public enum SleepingActionType { OnBackSleep = 7, OnStomachSleep, Sleeping }

/// <summary>Actions that have a course of their own.</summary>
public enum ScriptableNightActionType { RunAroundAlone = 24, RunAround, Wave, TouchReaction }

/// <summary>What a cat does next, and where.</summary>
/// <param name="Game">Shared by the two cats who play together.</param>
public sealed record CharacterNightActionData(NightActionData NightActionData, MainMapArea? MainMapArea, NightGame? Game = null);
