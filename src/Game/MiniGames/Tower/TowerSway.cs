using System.Numerics;

namespace Hidamari.Game.MiniGames.Tower;

/// <summary>The tower gives way under a landing and swings back: most at its top, not at all farther down. Only the eye is told; the steamers stay where they are.</summary>
public sealed class TowerSway : Component
{
    const int Reach = 8;
    const float Seconds = .8f, PressSeconds = .3f, Pressed = .3f, Lean = .12f, SwingsInAll = 1.75f;

    readonly List<ObstacleView> steamers = [];

    /// <summary>How far the top is from its place.</summary>
    public Vector2 Top { get; private set; }

    public void Add(ObstacleView steamer) => steamers.Add(steamer);

    public void Land(ObstacleModel on)
    {
        var top = steamers.FindIndex(steamer => steamer.Model == on);
        var side = on.ComesFromRight ? -1 : 1;
        Tween.KillAll(this);
        Tween.Run(this, Seconds, t =>
        {
            var press = Math.Min(t * Seconds / PressSeconds, 1);
            Bend(top, Pressed * MathF.Sin(press * MathF.PI) * (1 - press), side * Lean * MathF.Sin(t * MathF.Tau * SwingsInAll) * (1 - t) * (1 - t));
        }, Ease.Linear);
    }

    void Bend(int top, float press, float lean)
    {
        var sunk = 0f;
        for (var i = Math.Max(0, top - Reach + 1); i <= top; i++)
        {
            var share = 1 - (top - i) / (float)Reach;
            share *= share;
            steamers[i].Bend(new(lean * share, -sunk), press * share);
            sunk += press * share * steamers[i].Model.Height;
        }
        Top = new(lean, -sunk);
    }
}
