namespace Hidamari.Masters.Codes;

/// <summary>Kind of brush.</summary>
public enum BrushType
{
    AnimalHair = 1,
    Comb = 2,
    Rubber = 3,
    Slicker = 4,
}

/// <summary>Body area of a brushed cat.</summary>
public enum BrushingArea
{
    Out = 0,
    Head = 1,
    Face = 2,
    Stomach = 3,
    Waist = 4,
    FrontFoot = 5,
    BackFoot = 6,
    Back = 7,
}

/// <summary>How much a cat likes an area.</summary>
public enum BrushingLike
{
    None = 0,
    Good = 1,
    Normal = 2,
    Bad = 3,
}

/// <summary>Posture type of a brushing.</summary>
public enum BrushingPose
{
    SittingForward = 1,
    SittingBackward = 2,
    Supine = 3,
    Prone = 4,
    SideWay = 5,
}
