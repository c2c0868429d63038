using MessagePack;
using MessagePack.Formatters;
using MessagePack.Resolvers;

namespace Hidamari.Masters.Formatters;

public static class MasterResolvers
{
    /// <summary>Arrays of records, records, then the plain values. Each chain remembers what it found.</summary>
    public static IFormatterResolver CreateChain() =>
        CompositeResolver.Create(MasterArrayResolver.Instance, GeneratedResolver.Instance, BuiltinResolver.Instance);

    /// <summary>Equal texts of all rows become one text in memory.</summary>
    internal static IFormatterResolver SharingTexts(IFormatterResolver resolver) => CompositeResolver.Create([new StringInterningFormatter()], [resolver]);
}
