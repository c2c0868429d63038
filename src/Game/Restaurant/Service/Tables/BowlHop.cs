using System.Numerics;
using Hidamari.Engine.Rendering;

namespace Hidamari.Game.Restaurant.Service.Tables;

/// <summary>Puts a bowl down out of somebody's paws: in a low arc, and with the weight of a full one.</summary>
static class BowlHop
{
    const float Flight = .22f, Settling = .14f, Height = .6f;

    /// <param name="from">Where the paws hold it.</param>
    /// <param name="delay">Seconds, for one after the other.</param>
    public static void Run(SpriteRenderer bowl, Vector2 from, Vector2 to, float delay = 0, Action? landed = null)
    {
        var (place, hasLanded) = (bowl.Transform, false);
        Tween.KillAll(bowl);
        Fly(0);
        Tween.Run(bowl, Flight, Fly, Ease.InOutSine, delay);
        Tween.Run(bowl, Settling, t =>
        {
            place.LocalScale = new(float.Lerp(1.14f, 1, t), float.Lerp(.84f, 1, t), 1);
            if (!hasLanded) landed?.Invoke();
            hasLanded = true;
        }, Ease.OutQuad, delay + Flight);

        void Fly(float t) => place.Position = new(Vector2.Lerp(from, to, t) + new Vector2(0, Height * 4 * t * (1 - t)), 0);
    }
}
