namespace Hidamari.Client.Assets.Sevrane.Targets;

/// <summary>One file that goes into a content container.</summary>
public sealed record AssetTarget(string LoadPath, string AssetPath)
{
    public override string ToString() => $"LoadPath: {LoadPath}, AssetPath: {AssetPath}";
}

/// <summary>The targets that share a container.</summary>
public sealed record AssetTargetGroup(AssetTarget[] AssetTargets, int DownloadStep)
{
    public string GetJoinedLoadPath() => string.Concat(AssetTargets.Select(target => target.LoadPath).Order(StringComparer.Ordinal));

    public override string ToString() => $"AssetTargets: {string.Join<AssetTarget>(" ", AssetTargets)}, DownloadStep: {DownloadStep}";
}

/// <summary>One file that is delivered as it is.</summary>
public sealed record RawAssetTarget(string LoadPath, string AssetPath, int DownloadStep)
{
    public override string ToString() => $"LoadPath: {LoadPath}, AssetPath: {AssetPath}, DownloadStep: {DownloadStep}";
}
