namespace Hidamari.Desktop.Bench.Hands;

/// <summary>Lets calls take up to two seconds, and loses one now and then.</summary>
sealed class BadLine(Random dice)
{
    const string Lost = "Lost on a bad line.";

    /// <summary>Of so many calls and answers one is lost.</summary>
    const int LostOf = 500;

    /// <summary>Seconds in each direction.</summary>
    double longest;

    /// <summary>A line is good or bad for a while.</summary>
    public void Change() => longest = dice.Next(4) switch { 0 => 0, 1 => .1, 2 => .3, _ => 1 };

    public async Task CarryAsync(string path)
    {
        if (longest == 0) return;
        var (seconds, isLost) = (dice.NextDouble() * longest, dice.Next(LostOf) == 0);
        await Wait.Seconds((float)seconds);
        if (isLost) throw new HttpRequestException(Lost);
    }

    /// <summary>The game writes down each lost call, which is right.</summary>
    public static bool IsAbout(string error) => error.Contains(Lost, StringComparison.Ordinal);
}
