namespace Hidamari.ContentPack.Tests.Masters.Balance;

/// <summary>How somebody plays.</summary>
/// <param name="Visits">Hour of the day and minutes of each visit.</param>
/// <param name="Games">Mini-games a day.</param>
/// <param name="Care">Share of good signs tapped and brushings that succeed greatly.</param>
/// <param name="SpendsAll">Never saves a coin or a gem.</param>
public sealed record Habits(string Name, (double Hour, int Minutes)[] Visits, int Games, double Care, bool SpendsAll)
{
    public static readonly Habits TenMinutes = new("ten minutes a day", [(20, 10)], 1, .6, false);
    public static readonly Habits Hour = new("an hour a day", [(12.5, 20), (21, 40)], 3, .8, false);
    public static readonly Habits Everything = new("spends everything", [(8, 30), (15, 60), (21, 90)], 6, .9, true);

    public override string ToString() => Name;
}
