using System.Numerics;
using Hidamari.Client.Domain.MiniGames.Tower;

namespace Hidamari.Game.MiniGames.Tower;

/// <summary>A steamer on its way onto the tower. It stops at its place, or where it runs into the cat.</summary>
/// <param name="speed">World units a second.</param>
public sealed class ObstacleModel(TowerObstacle kind, Vector2 start, Vector2 target, float speed)
{
    float elapsed;
    bool isCollided;

    public TowerObstacle TowerObstacle => kind;

    /// <summary>Of the middle of its foot.</summary>
    public Vector2 Position => IsReached ? target : start + Vector2.Normalize(target - start) * elapsed * speed;

    /// <summary>Known once it is seen.</summary>
    public float Height { get; set; }
    public bool ComesFromRight => start.X > target.X;
    public bool IsStopped => isCollided || IsReached;

    bool IsReached => elapsed * speed >= Vector2.Distance(start, target);

    public void Update(float seconds)
    {
        if (!IsStopped) elapsed += seconds;
    }

    public void Collide() => isCollided = true;
}
