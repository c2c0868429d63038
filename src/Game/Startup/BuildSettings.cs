using System.Reflection;

namespace Hidamari.Game.Startup;

/// <summary>Values that the build sets, so that a release can have its own.</summary>
static class BuildSettings
{
    static readonly Dictionary<string, string?> values =
        typeof(BuildSettings).Assembly.GetCustomAttributes<AssemblyMetadataAttribute>().ToDictionary(a => a.Key, a => a.Value);

    public static string Get(string name) => values.GetValueOrDefault(name)
        ?? throw new InvalidOperationException($"The build does not set {name}.");
}
