using Hidamari.Client.Assets;
using Hidamari.Masters;

namespace Hidamari.ContentPack.Masters;

/// <summary>Takes the rows of all tables, written in one language and with event dates around one day.</summary>
public sealed class MasterRows(AssetLanguage language, EventCalendar events) : IMasterRowSource
{
    readonly Dictionary<Type, object> tables = [];

    public EventCalendar Events { get; } = events;

    public T Add<T>(T row) where T : class
    {
        if (!tables.TryGetValue(typeof(T), out var list)) tables.Add(typeof(T), list = new List<T>());
        ((List<T>)list).Add(row);
        return row;
    }

    public IEnumerable<T> Of<T>() where T : class => tables.TryGetValue(typeof(T), out var list) ? (List<T>)list : [];

    public string Text(Words words) => Text(words.Ja, words.En);

    public string Text(string ja, string en) => language == AssetLanguage.Ja ? ja : en;
}
