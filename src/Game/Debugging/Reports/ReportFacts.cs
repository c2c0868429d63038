/*
 * Gathers the machine's and the program's facts for a report as two ClassLogs. Both methods hand
 * pairs of name and value to Group, which keeps their order. The values are read at the call, so
 * the frame rate, for one, is that of the moment.
 */
using System.Globalization;
using System.Reflection;
using Hidamari.Engine.Hosting;
using Hidamari.Engine.Rendering;

namespace Hidamari.Game.Debugging.Reports;

/// <summary>What a report says of the machine and of the program.</summary>
static class ReportFacts
{
    public static ClassLog CreateSystemInfoClassLog() => Group("SystemInfo", DeviceFacts.Of(World.Current));

    public static ClassLog CreateApplicationClassLog()
    {
        // There is no entry assembly when unmanaged code hosts the program; this class's own then
        // stands in.
        var program = Assembly.GetEntryAssembly() ?? typeof(ReportFacts).Assembly;
        // Missing names become empty text rather than null, because LogFormatter asks each value
        // for its length.
        return Group("Application",
            ("dataPath", AppContext.BaseDirectory), ("streamingAssetsPath", AppFacts.ShippedPath), ("persistentDataPath", AppFacts.PersistentDataPath), ("temporaryCachePath", Path.GetTempPath()),
            ("engineVersion", $"{typeof(World).Assembly.GetName().Version}"), ("version", AppFacts.Version), ("identifier", program.GetName().Name ?? ""),
            ("productName", program.GetCustomAttribute<AssemblyProductAttribute>()?.Product ?? ""), ("companyName", program.GetCustomAttribute<AssemblyCompanyAttribute>()?.Company ?? ""),
            ("targetFrameRate", Stage.Of(World.Current).FrameRate.ToString(CultureInfo.InvariantCulture)), ("consoleLogPath", AppFacts.PersistentDataPath + "/log.txt"),
            ("platform", DeviceFacts.Platform), ("systemLanguage", CultureInfo.InstalledUICulture.EnglishName));
    }

    static ClassLog Group(string name, params (string Name, string Value)[] members) => new(name, [.. members.Select(member => new MemberLog(member.Name, member.Value))]);
}
