using Hidamari.Engine.Animation;

namespace Hidamari.Client.Ui.Kit;

/// <summary>Lets an amount run to its new value, so that the player sees what came or went.</summary>
/// <param name="show">Puts a value on the screen.</param>
public sealed class CountingAmount(Action<decimal> show)
{
    const float Seconds = .6f;

    decimal? shown;

    /// <summary>The first value is there at once.</summary>
    /// <param name="delay">Seconds, for an amount that is still to appear.</param>
    public void Set(decimal amount, float delay = 0)
    {
        var from = shown ?? amount;
        Tween.KillAll(this);
        if (from == amount) Show(amount);
        else Tween.Run(this, Seconds, t => Show(t >= 1 ? amount : decimal.Round(from + (amount - from) * (decimal)t)), Ease.OutCubic, delay);
    }

    void Show(decimal amount)
    {
        shown = amount;
        show(amount);
    }
}
