using System.Globalization;

namespace Hidamari.Client.Server.Users;

/// <summary>Where the device says it is.</summary>
public static class CountryGetter
{
    /// <summary>Two capital letters, or none.</summary>
    public static string? GetCountry()
    {
        // The cultures of containers and of bare accounts name no country.
        var culture = CultureInfo.CurrentCulture;
        return culture.IsNeutralCulture || culture.Name.Length == 0 ? null : new RegionInfo(culture.Name).TwoLetterISORegionName.ToUpperInvariant();
    }
}
