namespace Hidamari.Client.Domain.MiniGames.Tower;

/// <summary>Bounds of what a run of the tower reports to the server.</summary>
public sealed record Setting(int MaxScore, int MaxElapsedTimeSeconds);

public interface IClimberParameter
{
    /// <summary>In world units.</summary>
    float ClimberJumpHeight { get; }

    /// <summary>World units per second and second.</summary>
    float ClimberGravityScale { get; }
    int ClimberRigTemplateId { get; }
}

public interface IObstacleSpawnerParameter
{
    float ObstacleMinSpeed { get; }
    float ObstacleMaxSpeed { get; }
    TowerObstacle[] Obstacles { get; }
    string HandSpritePath { get; }
}

/// <summary>Something that slides in to be climbed.</summary>
/// <param name="SpawnWeight">How often it comes, against the others.</param>
/// <param name="Score">For landing on it.</param>
public sealed record TowerObstacle(int Id, string SpritePath, int SpawnWeight, int Score);

public sealed record Stage : IClimberParameter, IObstacleSpawnerParameter
{
    /// <summary>By how much the game gets faster each second, up to MaxTimeScale.</summary>
    public required float TimeScaleAccel { get; init; }
    public required float MaxTimeScale { get; init; }
    public required float ClimberJumpHeight { get; init; }
    public required float ClimberGravityScale { get; init; }
    public required int ClimberRigTemplateId { get; init; }
    public required float ObstacleMinSpeed { get; init; }
    public required float ObstacleMaxSpeed { get; init; }
    public required string BackgroundSpritePath { get; init; }
    public required string FloorSpritePath { get; init; }
    public required string HandSpritePath { get; init; }
    public required TowerObstacle[] Obstacles { get; init; }
}

public static class ObstacleSpawnerParameterExtensions
{
    public static float GetRandomObstacleSpeed(this IObstacleSpawnerParameter parameter) =>
        float.Lerp(parameter.ObstacleMinSpeed, parameter.ObstacleMaxSpeed, Random.Shared.NextSingle());
}
