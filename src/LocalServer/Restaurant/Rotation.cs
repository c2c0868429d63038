namespace Hidamari.LocalServer.Restaurant;

/// <summary>Takes several in turn: each as often as its weight says, and evenly spread instead of by luck.</summary>
sealed class Rotation<T>(IReadOnlyList<(T Choice, int Weight)> choices, Random random)
{
    /// <summary>Turns by which the order may differ from one day to the next.</summary>
    const double Whim = .3;

    readonly double total = choices.Sum(choice => choice.Weight);
    readonly double[] owed = [.. choices.Select(_ => random.NextDouble() / 2)];

    public T Next()
    {
        var next = 0;
        var most = double.MinValue;
        for (var i = 0; i < owed.Length; i++)
        {
            owed[i] += choices[i].Weight / total;
            var claim = owed[i] + Whim * random.NextDouble();
            if (choices[i].Weight > 0 && claim > most) (next, most) = (i, claim);
        }
        owed[next]--;
        return choices[next].Choice;
    }
}
