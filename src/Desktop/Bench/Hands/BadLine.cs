namespace Hidamari.Desktop.Bench.Hands;

/// <summary>Lets answers of the server take up to two seconds, and loses one now and then.</summary>
sealed class BadLine(Random dice)
{
    const string Lost = "The answer was lost on a bad line.";

    /// <summary>Of so many answers one is lost.</summary>
    const int LostOf = 300;

    double longest;

    /// <summary>A line is good or bad for a while.</summary>
    public void Change() => longest = dice.Next(4) switch { 0 => 0, 1 => .2, 2 => .6, _ => 2 };

    public async Task CarryAsync(HttpResponseMessage answer)
    {
        if (longest == 0) return;
        var (seconds, isLost) = (dice.NextDouble() * longest, dice.Next(LostOf) == 0);
        await Wait.Seconds((float)seconds);
        if (isLost) throw new HttpRequestException(Lost);
    }

    /// <summary>The game writes down each lost answer, which is right.</summary>
    public static bool IsAbout(string error) => error.Contains(Lost, StringComparison.Ordinal);
}
