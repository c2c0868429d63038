namespace Hidamari.LocalServer.Account;

static class Terms
{
    /// <summary>The terms that players must have agreed to; 0 when none has started.</summary>
    public static int IdInForce(MemoryDatabase masters, long now) => masters.TermsMasterTable.All
        .Select(terms => (terms.Id, Start: JapanTime.Read(terms.StartAt) ?? long.MaxValue))
        .Where(terms => terms.Start <= now)
        .OrderByDescending(terms => terms.Start).ThenBy(terms => terms.Id)
        .FirstOrDefault().Id;
}
