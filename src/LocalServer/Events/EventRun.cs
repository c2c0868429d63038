namespace Hidamari.LocalServer.Events;

/// <summary>An event returns some weeks later, and everybody begins at zero. This is one of its turns, in Unix seconds.</summary>
/// <param name="ShownUntil">After its end it can still be looked at.</param>
sealed record EventRun(int EventId, long StartAt, long EndAt, long ShownUntil)
{
    /// <summary>Seconds after the end until everybody has their reward.</summary>
    const int Totalling = 3600;

    public string Id => $"{EventId}/{StartAt}";

    /// <summary>The turn that the calendar has now. None for an event that is not in it.</summary>
    public static EventRun? Find(MemoryDatabase masters, int eventId) =>
        masters.EventMasterTable.FindById(eventId) is { } row && JapanTime.Read(row.StartAt) is { } start && JapanTime.Read(row.EndAt) is { } end
            ? new(eventId, start, end, Math.Max(JapanTime.Read(row.CalcEndAt) ?? end, end)) : null;

    public RankingState StateAt(long time) =>
        time < StartAt ? RankingState.Unreleased
        : time < EndAt ? RankingState.InProgress
        : time < EndAt + Totalling ? RankingState.Aggregating
        : time < ShownUntil ? RankingState.RewardsDistributed : RankingState.CompletelyEnd;

    public bool IsOpenAt(long time) => StateAt(time) == RankingState.InProgress;
}
