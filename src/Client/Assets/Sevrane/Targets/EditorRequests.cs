namespace Hidamari.Client.Assets.Sevrane.Targets;

/// <summary>One object for a source that reads the project's own files, before there is a catalog of them.</summary>
public readonly record struct EditorAssetRequest(AssetTarget AssetTarget, Type Type);

/// <summary>The same for a raw file.</summary>
public readonly record struct EditorRawAssetRequest(RawAssetTarget Target, bool WithData)
{
    public override string ToString() => $"Target: {Target}, WithData: {WithData}";
}

/// <summary>The project holds no such object.</summary>
public sealed class EditorNullAssetException(string message, AssetTarget assetTarget, Type type, Exception? inner = null)
    : Exception($"{message}{Environment.NewLine}AssetTarget:{assetTarget}, Type:{type}", inner)
{
    public AssetTarget AssetTarget { get; } = assetTarget;
    public Type Type { get; } = type;
}
