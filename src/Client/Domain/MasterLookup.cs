using Hidamari.Engine.Logging;

namespace Hidamari.Client.Domain;

static class MasterLookup
{
    /// <summary>The row that a table was asked for, or an error that names it.</summary>
    public static T Found<T>(this T? row, int id) where T : class => row ?? throw new KeyNotFoundException($"{typeof(T).Name} has no row for {id}.");

    /// <summary>
    /// Makes something of each entry of a list that players see. One that the master data can't complete is left out: a slip in a single
    /// row, or a record of something that is gone, must not take the whole screen with it.
    /// </summary>
    public static IEnumerable<TResult> CreateEach<T, TResult>(this IEnumerable<T> entries, Func<T, TResult> create)
    {
        foreach (var entry in entries)
        {
            TResult result;
            try { result = create(entry); }
            catch (Exception e)
            {
                Log.Warning($"Left out of a list: {entry}. {e.GetType().Name}: {e.Message}");
                continue;
            }
            yield return result;
        }
    }
}
