namespace Hidamari.Masters.Codes;

/// <summary>Which mini-game an entry is.</summary>
public enum MiniGameType
{
    Puzzle = 1,
    CatRun = 2,
    Tower = 3,
    Cooking = 4,
}

/// <summary>Grade of a mini-game medal.</summary>
public enum MedalType
{
    None = 0,
    Bronze = 1,
    Silver = 2,
    Gold = 3,
}

/// <summary>Kind of a cooking phase.</summary>
public enum PhaseType
{
    None = 0,
    Shredding = 1,
    Draining = 2,
    Topping = 3,
}
