namespace Hidamari.Engine.Graphics.Keeping;

/// <summary>
/// Lets everything below a blur rest for a moment. Fifteen pictures a second look as even there as sixty, and a dialog over a full
/// room costs a quarter.
/// </summary>
sealed class Pause
{
    /// <summary>Seconds; just below four frames, of which none is exactly as long as the other.</summary>
    const double Longest = .062;

    double rested = double.PositiveInfinity;
    int look;

    public void End() => rested = double.PositiveInfinity;

    /// <param name="surface">Changes with whatever lets everything be painted anew.</param>
    /// <returns>The pass below which all stays as it is, or -1.</returns>
    public int Find(DrawList list, double seconds, int surface)
    {
        var (hiding, now) = (-1, new HashCode());
        now.Add(surface);
        for (var i = 0; i < list.Steps.Length; i++)
        {
            if (list.Steps[i].Pass is not { } pass) continue;
            now.Add(pass);
            if (!pass.HidesMotion) continue;
            now.Add(pass.Look);
            hiding = i;
        }
        var (last, before) = (look, rested);
        look = now.ToHashCode();
        rested = before + seconds;
        if (hiding >= 0 && look == last && rested < Longest) return hiding;
        rested = 0;
        return -1;
    }

    /// <summary>Of what lies above a pass.</summary>
    public static int FirstGroup(DrawList list, int pass)
    {
        var step = pass + 1;
        while (step < list.Steps.Length && list.Steps[step].Kind != StepKind.Triangles) step++;
        if (step == list.Steps.Length) return list.Groups.Count;
        var (corner, group) = (list.Indices[list.Steps[step].FirstIndex], 0);
        while (group < list.Groups.Count && list.Groups[group].Corner < corner) group++;
        return group;
    }
}
