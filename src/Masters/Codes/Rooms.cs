namespace Hidamari.Masters.Codes;

/// <summary>Room that a decoration belongs to.</summary>
public enum RoomType
{
    MainArea = 1,
    StaffRoom = 2,
    NoodleMakingRoom = 3,
    LargeRoom = 4,
    Balcony = 5,
    VellorRoom = 11,
    TolvinRoom = 12,
    SubRoom = 13,
    PirelAndZathriRoom = 14,
}

/// <summary>Kind of furniture.</summary>
public enum FurnitureType
{
    Default = 1,
    Kitchenware = 2,
    Chair = 3,
    LongChair = 4,
    Kitchen = 5,
    Table = 6,
    Box = 7,
}

/// <summary>Kind of seat.</summary>
public enum SeatType
{
    None = 0,
    Counter = 1,
    Sofa = 2,
    TutorialCounterLeft = 3,
    TutorialCounterRight = 4,
}

/// <summary>Kind of customer.</summary>
public enum CustomerType
{
    Normal = 1,
    Unique = 2,
}
