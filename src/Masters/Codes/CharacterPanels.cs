namespace Hidamari.Masters.Codes;

/// <summary>Whether a character panel shows the follow button.</summary>
public enum FollowButtonType
{
    None = 0,
    Normal = 1,
}

/// <summary>Which character information a footer character panel offers.</summary>
public enum CharacterInfoType
{
    None = 0,
    Normal = 1,
    VoiceList = 2,
    UnPlayableCharactor = 3,
}

/// <summary>Whether a footer character panel offers the costume change.</summary>
public enum CostumeChangeType
{
    None = 0,
    Normal = 1,
}

/// <summary>Whether a footer character panel offers brushing.</summary>
public enum BrushingType
{
    None = 0,
    Normal = 1,
}
