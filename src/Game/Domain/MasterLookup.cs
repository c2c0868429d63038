namespace Hidamari.Game.Domain;

static class MasterLookup
{
    /// <summary>The row that a table was asked for, or an error that names it.</summary>
    public static T Found<T>(this T? row, int id) where T : class => row ?? throw new KeyNotFoundException($"{typeof(T).Name} has no row for {id}.");
}
