using Hidamari.MasterGenerator.Schema;

namespace Hidamari.MasterGenerator.Writers;

internal static class ResolverWriter
{
    public static string Write(List<Table> tables) => $$"""
        namespace Hidamari.Masters.Formatters
        {
            using System;
            using System.Collections.Generic;

            internal static class GeneratedResolverGetFormatterHelper
            {
                private static readonly Dictionary<Type, Func<object>> lookup = new({{tables.Count}})
                {
                    {{string.Join("\n            ", tables.Select(table => $"[typeof({table.Record})] = static () => new {table.Record}Formatter(),"))}}
                };

                public static object? GetFormatter(Type type) => lookup.TryGetValue(type, out var create) ? create() : null;
            }

            internal static class MasterArrayResolverGetFormatterHelper
            {
                private static readonly Dictionary<Type, Func<object>> lookup = new({{tables.Count}})
                {
                    {{string.Join("\n            ", tables.Select(table => $"[typeof({table.Record}[])] = static () => new MasterArrayFormatter<{table.Record}>(),"))}}
                };

                public static object? GetFormatter(Type type) => lookup.TryGetValue(type, out var create) ? create() : null;
            }
        }

        """;
}
