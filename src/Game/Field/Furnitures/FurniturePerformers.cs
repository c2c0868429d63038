using Hidamari.Engine.Rendering;
using Hidamari.Engine.Skeletons;

namespace Hidamari.Game.Field.Furnitures;

/// <summary>Drops a new piece into its place with a flash.</summary>
/// <param name="figure">Of a piece that moves.</param>
sealed class FurniturePuttingPerformer(Transform target, IReadOnlyList<SpriteRenderer> renderers, FigureRenderer? figure = null)
{
    const float Height = .4f, Seconds = .3f, DropShare = .4f, Flash = .4f;

    float rest;
    Tween? drop, flash;

    public void StartSetAnimation()
    {
        if (drop is not { IsOver: false }) rest = target.LocalPosition.Y;
        drop?.Kill();
        flash?.Kill();
        drop = Tween.Value(target, Height, 0, Seconds * DropShare, height => target.LocalPosition = target.LocalPosition with { Y = rest + height }, Ease.InSine);
        flash = Tween.Value(target, Flash, 0, Seconds, light =>
        {
            var added = new Color(light, light, light, 0);
            foreach (var renderer in renderers) renderer.Added = added;
            if (figure != null) figure.Added = added;
        }, Ease.Linear);
    }
}

/// <summary>Lets a piece come and go, such as a wall.</summary>
sealed class FurnitureFader(SpriteRenderer[] renderers)
{
    /// <summary>For the whole way from unseen to seen.</summary>
    const float DURATION = .5f;

    readonly List<Tween> running = [];

    public void SetVisibleImmediate(bool isVisible)
    {
        Stop();
        foreach (var renderer in renderers) renderer.Color = renderer.Color.WithAlpha(isVisible ? 1 : 0);
    }

    public void StartAnimation(bool isVisible)
    {
        Stop();
        var to = isVisible ? 1f : 0;
        // Windows and clocks of a wall that goes lie over the room like ghosts: most of it is gone at once.
        var ease = isVisible ? Ease.OutQuad : Ease.OutQuint;
        foreach (var renderer in renderers)
        {
            var from = renderer.Color.A;
            if (from != to) running.Add(Tween.Value(renderer, from, to, Math.Abs(to - from) * DURATION, alpha => renderer.Color = renderer.Color.WithAlpha(alpha), ease));
        }
    }

    void Stop()
    {
        foreach (var tween in running) tween.Kill();
        running.Clear();
    }
}
