namespace Hidamari.LocalServer.Api;

/// <summary>Ends a request with a status. Whatever the request has changed until then is undone.</summary>
sealed class Refusal(int status) : Exception($"status {status}")
{
    public int Status => status;
}

/// <summary>The request is not one that a client of this protocol sends.</summary>
sealed class BadRequest(string reason) : Exception(reason);
