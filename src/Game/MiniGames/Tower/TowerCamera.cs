using System.Numerics;
using Hidamari.Engine.Rendering;

namespace Hidamari.Game.MiniGames.Tower;

/// <summary>Rises with the tower, and never looks below its lowest place.</summary>
public sealed class TowerCamera(float lowest) : Component
{
    const float MoveDuration = .5f;

    public void SetPosition(Vector2 position) => Transform.Position = new(position.X, Math.Max(position.Y, lowest), Transform.Position.Z);

    public void MoveSmooth(Vector2 position)
    {
        var from = Transform.Position.AsVector2();
        Tween.Run(this, MoveDuration, t => SetPosition(Vector2.Lerp(from, position, t)), Ease.InOutSine);
    }
}

/// <summary>Stays where it is in the world, but is taken along rather than let the camera look past its edge.</summary>
public sealed class TowerBackground(Camera camera) : Component
{
    Vector3 rest;

    protected override void OnStart() => rest = Transform.Position;

    protected override void OnLateUpdate()
    {
        Transform.Position = rest;
        var (seen, own) = (camera.View, Object.Get<SpriteRenderer>()!.Bounds);
        Transform.Position = rest + new Vector3(Beyond(seen.X - own.X, seen.Right - own.Right), Beyond(seen.Y - own.Y, seen.Top - own.Top), 0);
    }

    static float Beyond(float low, float high) => Math.Min(low, 0) + Math.Max(high, 0);
}
