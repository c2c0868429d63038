namespace Hidamari.Client.Domain.MiniGames.CatRun;

/// <summary>A road without end.</summary>
public sealed record Stage
{
    /// <summary>At the start.</summary>
    public required float MinSpeed { get; init; }
    public required float MaxSpeed { get; init; }

    /// <summary>Speed gained each second.</summary>
    public required float AccelFactor { get; init; }

    /// <summary>In world units, at any speed.</summary>
    public required float JumpHeight { get; init; }

    /// <summary>Grows with the speed, so that a fast cat jumps as high in less time.</summary>
    public required float GravityScale { get; init; }

    /// <summary>Points for each second.</summary>
    public required float ScoreFactor { get; init; }
    public required float MaxScore { get; init; }
    public required Appearance Appearance { get; init; }
    public required SegmentSpawnParameter SegmentSpawnParameter { get; init; }
}

public sealed record Appearance(int RunnerRigTemplateId, int TilesetId);

/// <summary>What the road is made of, and how many plain pieces lie between two obstacles; both numbers can come.</summary>
public sealed record SegmentSpawnParameter(IReadOnlyList<SpawnableSegment> Segments, int MinSpawnPlainSegmentCount, int MaxSpawnPlainSegmentCount);

/// <param name="SpawnWeight">How often it comes, against others of its kind.</param>
public sealed record SpawnableSegment(int SegmentId, string Name, bool IsObstacle, float SpawnWeight);
