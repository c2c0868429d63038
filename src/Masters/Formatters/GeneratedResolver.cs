/*
 * Finds the formatter of a record type through the generated helper, once per type: the static
 * field of FormatterCache<T> is filled on first use, and later calls only read it.
 */
using MessagePack;
using MessagePack.Formatters;

namespace Hidamari.Masters.Formatters;

/// <summary>Knows the formatter of every kind of record, and nothing else.</summary>
public sealed class GeneratedResolver : IFormatterResolver
{
    public static readonly GeneratedResolver Instance = new();

    GeneratedResolver() { }

    public IMessagePackFormatter<T>? GetFormatter<T>() => FormatterCache<T>.Formatter;

    static class FormatterCache<T>
    {
        public static readonly IMessagePackFormatter<T>? Formatter = (IMessagePackFormatter<T>?)GeneratedResolverGetFormatterHelper.GetFormatter(typeof(T));
    }
}
