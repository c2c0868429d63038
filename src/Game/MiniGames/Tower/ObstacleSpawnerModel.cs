using System.Numerics;
using Hidamari.Client.Core.Collections;
using Hidamari.Client.Domain.MiniGames.Tower;

namespace Hidamari.Game.MiniGames.Tower;

/// <summary>Sends one steamer after the other. Each is aimed at the top of the one before it, wherever that one came to rest.</summary>
/// <param name="focusPoint">Where the first one goes.</param>
/// <param name="horizontalOffset">How far beside that they start.</param>
public sealed class ObstacleSpawnerModel(IObstacleSpawnerParameter parameter, Vector2 focusPoint, float horizontalOffset) : IDisposable
{
    readonly ReactiveProperty<Vector2> focus = new(focusPoint);
    readonly Subject<ObstacleModel> onSpawn = new();

    /// <summary>Where the next steamer goes.</summary>
    public ReadOnlyReactiveProperty<Vector2> FocusPoint => focus;

    /// <summary>Whoever hears of it tells how high the steamer is.</summary>
    public Observable<ObstacleModel> OnSpawn => onSpawn;

    public ObstacleModel? Newest { get; private set; }

    public void Update(float seconds)
    {
        Newest?.Update(seconds);
        if (Newest is { IsStopped: false }) return;
        if (Newest != null) focus.Value += new Vector2(0, Newest.Height);
        var side = Random.Shared.Next(2) == 0 ? 1 : -1;
        var start = focus.Value + new Vector2(side * horizontalOffset, 0);
        Newest = new(parameter.Obstacles.WeightedPickOne(kind => kind.SpawnWeight), start, focus.Value, parameter.GetRandomObstacleSpeed());
        onSpawn.OnNext(Newest);
    }

    public void Dispose()
    {
        focus.Dispose();
        onSpawn.Dispose();
    }
}
