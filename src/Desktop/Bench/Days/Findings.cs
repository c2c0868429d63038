namespace Hidamari.Desktop.Bench.Days;

/// <summary>What went wrong in a run, by kind. None of it should happen.</summary>
sealed class Findings
{
    /// <summary>Of each kind only so many are told in full.</summary>
    const int Told = 5;

    readonly (string Kind, List<string> Found)[] all;

    public Findings() => all =
    [
        ("stuck walkers", Stuck), ("guests not served", Unserved), ("staff busy for ever", Busy), ("lost revenue", LostRevenue), ("errors", Errors),
    ];

    public List<string> Stuck { get; } = [];
    public List<string> Unserved { get; } = [];
    public List<string> Busy { get; } = [];
    public List<string> LostRevenue { get; } = [];
    public List<string> Errors { get; } = [];

    public int Count => all.Sum(one => one.Found.Count);

    public override string ToString() => string.Join('\n', all.Select(one =>
        $"{one.Found.Count,5} {one.Kind}" + string.Concat(one.Found.Take(Told).Select(found => $"\n      {found.Replace("\n", "\n      ")}"))));
}
