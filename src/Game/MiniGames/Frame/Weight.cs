namespace Hidamari.Game.MiniGames.Frame;

/// <summary>Lets a figure that stands on its origin feel the ground: it is drawn out as it leaves and pressed as it comes down, and swings back.</summary>
static class Weight
{
    const float Seconds = .34f, Rise = .12f, Thinner = .55f;

    /// <param name="size">At which the figure rests.</param>
    /// <param name="by">Above 0 it is drawn out, below it is pressed.</param>
    public static void Stretch(SceneObject figure, float size, float by)
    {
        Tween.KillAll(figure.Transform);
        Tween.Run(figure.Transform, Seconds, t =>
        {
            var now = by * Math.Min(t / Rise, 1) * MathF.Cos(Math.Max(0, t - Rise) * MathF.Tau) * (1 - t) * (1 - t);
            figure.Transform.LocalScale = new(size * (1 - now * Thinner), size * (1 + now), 1);
        }, Ease.Linear);
    }
}
