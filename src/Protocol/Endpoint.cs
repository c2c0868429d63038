using System.Globalization;

namespace Hidamari.Protocol;

public enum ApiRequestMethod
{
    Get = 1,
    Post = 2,
}

/// <summary>A call of the game server. "{0}" in the path stands for an id.</summary>
public sealed record Endpoint(ApiRequestMethod Method, string Path)
{
    public string For(int id) => Path.Replace("{0}", id.ToString(CultureInfo.InvariantCulture), StringComparison.Ordinal);

    public static implicit operator string(Endpoint endpoint) => endpoint.Path;
}
