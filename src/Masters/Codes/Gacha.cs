namespace Hidamari.Masters.Codes;

/// <summary>What one draw costs.</summary>
public enum GachaConsumeType
{
    Mix = 1,
    FreeGem = 2,
    PaidGem = 3,
    Ticket = 4,
    Coin = 5,
    Free = 6,
    Ad = 7,
    Subscription = 8,
}

/// <summary>Kind of a gacha group.</summary>
public enum GachaType
{
    Normal = 1,
    Limited = 2,
    Coin = 3,
}

/// <summary>Background of a gacha group on the gacha select screen.</summary>
public enum GachaSelectBackgroundType
{
    None = 0,
    Pattern = 1,
    Single = 2,
}

/// <summary>Particle effect over that background.</summary>
public enum GachaSelectParticleType
{
    None = 0,
    Twinkle = 1,
    VerticalFall = 2,
    RotationalFall = 3,
    SwayFall = 4,
    Rise = 5,
    SteamAndSpark = 6,
    Firework = 7,
}
