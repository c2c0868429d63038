/*
 * Writes two classes that find the formatter for a type, one for single records and one for arrays
 * of them. Helper writes both from one pattern; they differ in class name, type suffix and
 * formatter. In the written code a dictionary turns the type into a number and a switch makes the
 * formatter of that number; a type that is not listed gives null.
 */
using Hidamari.MasterGenerator.Schema;

namespace Hidamari.MasterGenerator.Writers;

static class ResolverWriter
{
    /// <summary>
    /// The numbers are places in the table list, counted separately for the dictionary and the
    /// switch, so both must walk the same list in the same order.
    /// </summary>
    public static string Write(List<Table> tables) => $$"""
        namespace Hidamari.Masters.Formatters
        {
            using System;
            using System.Collections.Generic;

        {{Helper("GeneratedResolver", tables, "", table => $"{table.Record}Formatter")}}

        {{Helper("MasterArrayResolver", tables, "[]", table => $"MasterArrayFormatter<{table.Record}>")}}
        }

        """;

    // One long switch is compiled once; a function for each kind would be compiled for each kind.
    static string Helper(string resolver, List<Table> tables, string suffix, Func<Table, string> formatter) => $$"""
            internal static class {{resolver}}GetFormatterHelper
            {
                private static readonly Dictionary<Type, int> lookup = new({{tables.Count}})
                {
                    {{string.Join("\n            ", tables.Select((table, index) => $"[typeof({table.Record}{suffix})] = {index},"))}}
                };

                public static object? GetFormatter(Type type) => lookup.TryGetValue(type, out var index) ? Create(index) : null;

                private static object Create(int index)
                {
                    switch (index)
                    {
                        {{string.Join("\n                ", tables.Select((table, index) => $"case {index}: return new {formatter(table)}();"))}}
                        default: throw new ArgumentOutOfRangeException(nameof(index));
                    }
                }
            }
        """;
}
