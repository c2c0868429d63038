namespace Hidamari.LocalServer.Api;

/// <summary>What a call needs from its sender.</summary>
enum Access
{
    /// <summary>Nothing: there may be no account yet.</summary>
    Anyone,

    /// <summary>A token, which may have expired.</summary>
    Renewal,

    /// <summary>A valid token. The session begins with this call.</summary>
    Login,

    /// <summary>A valid token and a session of the same player.</summary>
    Player,
}
