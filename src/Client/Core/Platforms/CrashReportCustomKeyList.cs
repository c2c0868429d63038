using Hidamari.Client.Core.Exceptions;

namespace Hidamari.Client.Core.Platforms;

/// <summary>The latest entries of a history, under a fixed set of keys: the first holds the oldest, the last the newest.</summary>
public sealed class CrashReportCustomKeyList
{
    readonly string[] keys, values;
    int count;

    public CrashReportCustomKeyList(string[] keyNames)
    {
        Throw.IfArgumentIsNull(keyNames, nameof(keyNames));
        keys = keyNames;
        values = [.. keyNames.Select(_ => "")];
    }

    /// <summary>Keys that end in 1 to the given number.</summary>
    public static CrashReportCustomKeyList Numbered(string prefix, int count) => new([.. Enumerable.Range(1, count).Select(number => $"{prefix}{number}")]);

    public void Update(string value)
    {
        Throw.IfArgumentIsNull(value, nameof(value));
        if (keys.Length == 0) return;
        if (count < keys.Length) count++;
        else values.AsSpan(1).CopyTo(values);
        values[count - 1] = value;
    }

    /// <summary>All keys, also those without an entry yet.</summary>
    public IEnumerable<KeyValuePair<string, string>> EnumerateCustomKeys() => keys.Select((key, index) => KeyValuePair.Create(key, values[index]));
}
