namespace Hidamari.Client.Core.Settings;

/// <summary>One deployment of the back end. Roots have no path and no slash at their end.</summary>
public sealed class ServerEnvironment(string label, string apiRootUrl, string assetDownloadRootUrl)
{
    public const string ProductionLabel = "prd", SubMissionLabel = "submission";

    /// <summary>The hosts are settings of the build; a game with a server of its own sets them when it starts.</summary>
    public static ServerEnvironment[] List { get; set; } = [Built("stg", "Staging"), Built(SubMissionLabel, "Submission"), Built(ProductionLabel, "Production")];

    public string Label { get; } = label;
    public string ApiRootUrl { get; } = apiRootUrl;
    public string AssetDownloadRootUrl { get; } = assetDownloadRootUrl;

    static ServerEnvironment Built(string label, string name) =>
        new(label, BuildSettings.Get(name + "ApiRoot"), BuildSettings.Get(name + "AssetRoot"));

    /// <summary>Sends every environment to one server, such as the local one.</summary>
    public static void UseServer(string apiRoot, string assetRoot) => List = [.. List.Select(e => new ServerEnvironment(e.Label, apiRoot, assetRoot))];

    public static ServerEnvironment GetProductionEnvironment() => List.First(e => e.Label == ProductionLabel);
    public static ServerEnvironment GetSubMissionEnvironment() => List.First(e => e.Label == SubMissionLabel);
}
