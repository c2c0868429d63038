using System.Reflection;
using Hidamari.Client.Core.Collections;

namespace Hidamari.Client.Core.Settings;

/// <summary>Values that the build sets, so that a release can have its own.</summary>
static class BuildSettings
{
    static readonly AppDictionary<string, string?> values =
        typeof(BuildSettings).Assembly.GetCustomAttributes<AssemblyMetadataAttribute>().ToAppDictionary(a => a.Key, a => a.Value, "settings of the build");

    public static string Get(string name) => values[name] ?? "";
}
