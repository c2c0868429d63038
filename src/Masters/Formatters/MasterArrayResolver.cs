/*
 * Does for array types what GeneratedResolver does for single records: the helper is asked once
 * per type, and the static field of FormatterCache<T> keeps its answer, null included.
 */
using MessagePack;
using MessagePack.Formatters;

namespace Hidamari.Masters.Formatters;

/// <summary>Knows the formatter of every array of records, and nothing else.</summary>
public sealed class MasterArrayResolver : IFormatterResolver
{
    public static readonly MasterArrayResolver Instance = new();

    MasterArrayResolver() { }

    public IMessagePackFormatter<T>? GetFormatter<T>() => FormatterCache<T>.Formatter;

    static class FormatterCache<T>
    {
        public static readonly IMessagePackFormatter<T>? Formatter = (IMessagePackFormatter<T>?)MasterArrayResolverGetFormatterHelper.GetFormatter(typeof(T));
    }
}
