using System.Diagnostics.CodeAnalysis;
using System.Text.RegularExpressions;

namespace Hidamari.Engine.Objects;

/// <summary>Something that can be destroyed while others still hold it: ask <see cref="EngineObjects.Exists"/> before use.</summary>
public abstract class EngineObject
{
    public abstract string Name { get; set; }
    public bool IsDestroyed { get; private protected set; }
    public override string ToString() => $"{Name} ({GetType().Name})";
}

public static partial class EngineObjects
{
    /// <summary>False for none and for what was destroyed.</summary>
    public static bool Exists([NotNullWhen(true)] this EngineObject? it) => it is { IsDestroyed: false };

    /// <summary>The object itself, or none when it was destroyed: for "?." and "??".</summary>
    public static T? OrNone<T>(this T? it) where T : EngineObject => it is { IsDestroyed: false } ? it : null;

    /// <summary>The name of what it was copied from, without the mark of a copy and the number of a row.</summary>
    public static string GetNameWithoutCloneSuffix(this EngineObject it) => CloneSuffix().Replace(it.Name, "");

    [GeneratedRegex(@"(\(Clone\)|/\d+)+$")]
    private static partial Regex CloneSuffix();
}
