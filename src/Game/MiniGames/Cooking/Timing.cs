using Hidamari.Client.Domain.MiniGames.Cooking;

namespace Hidamari.Game.MiniGames.Cooking;

/// <param name="Succeeded">The tap earned everything.</param>
public readonly record struct PhaseResult(int Score, bool Succeeded);

/// <summary>A marker that moves by itself until the player taps. Progress runs from 0 to 1.</summary>
public sealed class Timing(Phase phase, float progress, float target)
{
    const float NearestTarget = .1f, FarthestTarget = .9f;

    float speed = phase.GetRandomSpeed();

    public Timing(Phase phase) : this(phase, Random.Shared.NextSingle(), float.Lerp(NearestTarget, FarthestTarget, Random.Shared.NextSingle())) { }

    public float Progress { get; private set; } = progress;

    /// <summary>Only draining has one; the others aim at a half.</summary>
    public float Target => target;

    public void Advance(float seconds)
    {
        Progress += speed * seconds;
        if (phase.PhaseType != PhaseType.Draining) Progress -= MathF.Floor(Progress);
        else if (Progress is < 0 or > 1)
        {
            Progress = Math.Clamp(Progress < 0 ? -Progress : 2 - Progress, 0, 1);
            speed = -speed;
        }
    }

    /// <summary>Everything within the tolerance; beyond it less and less.</summary>
    public PhaseResult Judge()
    {
        var (miss, most) = phase.PhaseType switch
        {
            PhaseType.Shredding => (MathF.Min(Progress, MathF.Min(MathF.Abs(Progress - .5f), 1 - Progress)) * 4, 1),   // either end of the knife may be up
            PhaseType.Topping => (MathF.Abs(Progress - .5f) * 2, 1),
            _ => (MathF.Abs(Progress - target), Progress < target ? target : 1 - target),
        };
        var tolerance = phase.DifferenceTolerance;
        if (miss <= tolerance) return new(phase.MaxScore, true);
        var points = (int)MathF.Floor(float.Lerp(phase.MaxScore, phase.MinScore, (miss - tolerance) / (most - tolerance)));
        return new(Math.Clamp(points, phase.MinScore, phase.MaxScore), points >= phase.MaxScore);
    }
}
