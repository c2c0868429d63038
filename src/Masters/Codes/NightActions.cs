namespace Hidamari.Masters.Codes;

/// <summary>How a cat acts during a night action.</summary>
public enum NightActionStyle
{
    Wait = 0,
    Move = 1,
    Walk = 2,
    Run = 3,
    Other = 9,
}

/// <summary>How a night action animates.</summary>
public enum NightActionAnimationStyle
{
    StyleOnly = 1,
    PlayOnly = 10,
    PlayWithMove = 11,
    PlayAfterGather = 12,
    PlayByScript = 21,
    PlayAfterGatherByScript = 22,
}

/// <summary>Where a night action happens.</summary>
public enum NightActionRoomType
{
    None = 0,
    SharedSpace = 1,
    OwnRoom = 2,
    RoommateRoom = 3,
    SameRoom = 4,
}

/// <summary>Movement style.</summary>
public enum MoveStyle
{
    None = 0,
    Walk = 1,
    Run = 2,
}

/// <summary>Body state of a character.</summary>
public enum PhysicalState
{
    Standing = 0,
    Sitting = 1,
    OnBack = 2,
    OnStomach = 3,
    Sleeping = 4,
}

/// <summary>Gait of a character.</summary>
public enum WalkingStyle
{
    None = 0,
    Bipedal = 2,
    Quadrupedal = 4,
}
