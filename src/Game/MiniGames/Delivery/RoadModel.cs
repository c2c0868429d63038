using Hidamari.Client.Core.Collections;
using Hidamari.Client.Domain.MiniGames.CatRun;

namespace Hidamari.Game.MiniGames.Delivery;

/// <summary>Decides what comes next on the road: some plain pieces, then something to jump over, never the same thing twice running.</summary>
public sealed class RoadModel
{
    readonly SegmentSpawnParameter parameter;
    int plainLeft, lastObstacle;

    public RoadModel(SegmentSpawnParameter parameter)
    {
        this.parameter = parameter;
        plainLeft = CountPlain();
    }

    int CountPlain() => Random.Shared.Next(parameter.MinSpawnPlainSegmentCount, parameter.MaxSpawnPlainSegmentCount + 1);

    /// <summary>Without anything in the way.</summary>
    public SpawnableSegment PickPlain() => parameter.Segments.Where(segment => !segment.IsObstacle).WeightedPickOne(segment => segment.SpawnWeight);

    public SpawnableSegment PickNext()
    {
        if (plainLeft-- > 0) return PickPlain();
        plainLeft = CountPlain();
        var obstacles = parameter.Segments.Where(segment => segment.IsObstacle).ToArray();
        // A road that knows only one has to bring it again.
        if (obstacles.Length > 1) obstacles = Array.FindAll(obstacles, segment => segment.SegmentId != lastObstacle);
        var next = obstacles.WeightedPickOne(segment => segment.SpawnWeight);
        lastObstacle = next.SegmentId;
        return next;
    }
}
