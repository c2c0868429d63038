namespace Hidamari.Game.Shops.Adverts;

/// <summary>What the developers' menu changes for those who try out films.</summary>
public sealed class DebugAdvertisingSettings
{
    public static DebugAdvertisingSettings Instance { get; } = new();

    /// <summary>No film is found on a desktop that acts as a phone.</summary>
    public bool FailurePlayMovieInDummy { get; set; }
}
