namespace Hidamari.Client.Assets;

public enum AssetLoadType { AssetDatabase, LoadFromRepository, StreamingAssets, Embed, Download }

public enum AssetPlatform { Android, Ios }

public enum AssetLanguage { Ja, En }

/// <summary>When an item of the catalog is fetched.</summary>
public enum DownloadStep
{
    /// <summary>When it is first used.</summary>
    None,
    /// <summary>By the title screen, before the first play.</summary>
    Required,
}

/// <summary>Where content comes from. Every start-up loads the settings anew; a change reaches the running game with the next one.</summary>
public sealed class AssetSettings
{
    public AssetLoadType LoadType { get; set; }
    public AssetPlatform Platform { get; set; }
    public AssetLanguage Language { get; set; }
}

public static class AssetPlatformExtensions
{
    /// <summary>The platform's folder on the content server.</summary>
    public static string AsString(this AssetPlatform platform) => platform switch
    {
        AssetPlatform.Android => "Android",
        AssetPlatform.Ios => "iOS",
        _ => throw new ArgumentOutOfRangeException(),
    };
}

public static class AssetLanguageExtensions
{
    /// <summary>Follows the load path of content that has a variant in that language.</summary>
    public static string AsSuffix(this AssetLanguage language) => language switch
    {
        AssetLanguage.Ja => "",
        AssetLanguage.En => "__en",
        _ => throw new ArgumentOutOfRangeException(nameof(language), language, null),
    };
}
