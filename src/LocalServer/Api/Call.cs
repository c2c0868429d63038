using System.Globalization;
using System.Text.Json;
using Hidamari.LocalServer.Content;
using Hidamari.Masters.Rules;
using Microsoft.AspNetCore.Http;

namespace Hidamari.LocalServer.Api;

/// <summary>One request while it is answered.</summary>
sealed class Call(HttpRequest request, ReadOnlyMemory<byte> body, Edition edition, long now, Random random)
{
    Player? player;

    /// <summary>Unix seconds. Stands still during the request.</summary>
    public long Now => now;

    public Random Random => random;

    public MemoryDatabase Masters => edition.Masters;

    public GameRules Rules => edition.Rules;

    public IReadOnlyList<Notice> Notices => edition.Notices;

    public IHeaderDictionary Headers => request.Headers;

    /// <summary>The number in the path.</summary>
    public int Id => int.Parse((string)request.RouteValues["id"]!, CultureInfo.InvariantCulture);

    /// <summary>Whose records the request may read and change: the holder of its token.</summary>
    public Player Player => player ?? throw new Refusal(StatusCode.API_UNAUTHORIZED);

    public bool HasPlayer => player is not null;

    /// <summary>Whether the answer carries all records of the player, because their client has none yet.</summary>
    public bool TellsEverything { get; private set; }

    /// <summary>The status of an answer whose changes hold. To undo them, throw a <see cref="Refusal"/>.</summary>
    public int Status { get; set; } = StatusCode.OK;

    public void Enter(Player entering, bool tellEverything = false) => (player, TellsEverything) = (entering, tellEverything);

    /// <summary>The player is gone: the answer must tell nothing of him.</summary>
    public void Leave() => player = null;

    /// <summary>What the player can read of something that there is in several languages.</summary>
    public T InLanguage<T>(IReadOnlyDictionary<string, T> versions) => versions.GetValueOrDefault(Headers["X-Language-Code"].ToString()) ?? versions.Values.First();

    public T Read<T>() where T : class
    {
        try
        {
            return JsonSerializer.Deserialize<T>(body.Span, ProtocolJson.Options) ?? throw new BadRequest("the body is null");
        }
        catch (JsonException fault)
        {
            throw new BadRequest($"the body is no {typeof(T).Name} ({fault.Path})");
        }
    }
}
