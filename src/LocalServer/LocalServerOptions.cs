namespace Hidamari.LocalServer;

public sealed record LocalServerOptions
{
    /// <summary>Where the players' progress is kept.</summary>
    public required string DataFolder { get; init; }

    /// <summary>The published content: the file "current" names the version in force, which is a folder beside it.</summary>
    public required string ContentFolder { get; init; }

    /// <summary>0 takes a free port.</summary>
    public int Port { get; init; }

    public TimeProvider Clock { get; init; } = TimeProvider.System;

    /// <summary>What luck decides is drawn from here.</summary>
    public Random Random { get; init; } = Random.Shared;

    /// <summary>New players skip the first steps: they own their restaurant, which opened two minutes ago.</summary>
    public bool StartAfterTutorial { get; init; }

    /// <summary>Plays the providers too whose accounts phones have. Whoever reaches this machine then signs in as anybody: for trying it out.</summary>
    public bool HasSignInPage { get; init; }

    /// <summary>Receives a line for each call and each failure. No line holds a token or what a player sent.</summary>
    public Action<string>? Log { get; init; }
}
