namespace Hidamari.Engine.Frames;

/// <summary>
/// Dice. The game's projects know this class as Random, so whatever they draw from Random.Shared comes out the same in each simulated run.
/// </summary>
public sealed class Chance(int seed) : Random(seed)
{
    [ThreadStatic] static Chance? ofWorker;

    /// <summary>Of the running world; workers have dice of their own.</summary>
    public static new Chance Shared => World.OnThread?.Chance ?? (ofWorker ??= new(Random.Shared.Next()));
}
