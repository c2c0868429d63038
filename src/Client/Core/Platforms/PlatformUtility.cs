namespace Hidamari.Client.Core.Platforms;

/// <summary>The player's platform as the server knows it.</summary>
public enum PlatformType { Android = 1, Ios }

public static class PlatformUtility
{
    /// <summary>The phone whose abilities a desktop shows, so that people can try them out. Set before the first start-up.</summary>
    public static PlatformType? ActsAs { get; set; }

    public static bool ActsAsPhone => ActsAs != null;

    /// <summary>Everything but a phone of the second kind counts as the first, desktops included.</summary>
    public static PlatformType GetPlatformType() => OperatingSystem.IsIOS() ? PlatformType.Ios : PlatformType.Android;

    public static string GetPlatformName(PlatformType platformType) => platformType switch
    {
        PlatformType.Android => "android",
        PlatformType.Ios => "ios",
        _ => throw new ArgumentOutOfRangeException(nameof(platformType), platformType, "定義されていないPlatformが指定されました"),
    };

    /// <summary>The running system, as told when an account is made.</summary>
    public static string GetUserPlatform() =>
        OperatingSystem.IsMacOS() ? "Mac" : OperatingSystem.IsWindows() ? "Windows" : OperatingSystem.IsIOS() ? "iOS" : OperatingSystem.IsAndroid() ? "Android" : "Unknown";
}
