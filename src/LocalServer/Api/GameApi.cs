using System.Globalization;
using System.Text.Json;
using Hidamari.LocalServer.Account;
using Hidamari.LocalServer.Content;
using Hidamari.LocalServer.Items;
using Hidamari.LocalServer.Missions;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Routing;
using Endpoint = Hidamari.Protocol.Endpoint;

namespace Hidamari.LocalServer.Api;

/// <summary>Answers the calls of the protocol: one at a time, each in a transaction of its own.</summary>
sealed class GameApi(Database database, Credentials credentials, ContentFolder content, ServerClock clock, Random random, Action<string>? log)
{
    /// <summary>
    /// What gets through from players whose content is old: the questions that tell them so, and what they did when the new content came. Their next
    /// call hears of it.
    /// </summary>
    static readonly Endpoint[] ofAnyContent =
        [Endpoints.Version, Endpoints.SubmissionRedirect, Endpoints.MiniGameResult, Endpoints.EventMiniGameResult, Endpoints.BrushingFinish];

    readonly Lock oneAtATime = new();
    readonly Dictionary<Endpoint, (Access Access, Func<Call, ApiResponseBase> Answer)> answers = [];
    readonly List<Action<Call>> catchingUp = [];

    public Credentials Credentials => credentials;

    /// <summary>While set, every call is answered with this status; players see the maintenance notice.</summary>
    public bool IsInMaintenance { get; set; }

    public void On(Endpoint endpoint, Func<Call, ApiResponseBase> answer, Access access = Access.Player) => answers.Add(endpoint, (access, answer));

    /// <summary>What time alone changes. It comes before every answer to a player, so that no client goes on with what has run out.</summary>
    public void Before(Action<Call> catchUp) => catchingUp.Add(catchUp);

    public void Map(IEndpointRouteBuilder routes)
    {
        foreach (var endpoint in Endpoints.All)
        {
            var path = endpoint.Path.Replace("{0}", "{id:int}", StringComparison.Ordinal);
            routes.MapMethods(path, [endpoint.Method == ApiRequestMethod.Get ? "GET" : "POST"], context => AnswerAsync(context, endpoint));
        }
    }

    /// <summary>Work that no client asks for, between two calls.</summary>
    public T Do<T>(Func<long, T> work)
    {
        lock (oneAtATime) return database.InTransaction(() => work(clock.Now));
    }

    async Task AnswerAsync(HttpContext context, Endpoint endpoint)
    {
        using var body = new MemoryStream();
        await context.Request.Body.CopyToAsync(body, context.RequestAborted);
        var answer = Answer(context.Request, endpoint, body.GetBuffer().AsMemory(0, (int)body.Length));
        log?.Invoke($"{context.Request.Method} {context.Request.Path} {answer.Shared!.Status}");

        var text = JsonSerializer.SerializeToUtf8Bytes(answer, answer.GetType(), ProtocolJson.AnswerOptions);
        context.Response.ContentType = "application/json; charset=utf-8";
        context.Response.ContentLength = text.Length;
        await context.Response.Body.WriteAsync(text);
    }

    ApiResponseBase Answer(HttpRequest request, Endpoint endpoint, ReadOnlyMemory<byte> body)
    {
        lock (oneAtATime)
        {
            var edition = content.Current;
            var call = new Call(request, body, edition, clock.Now, random);
            try
            {
                return database.InTransaction(() =>
                {
                    var answer = Answer(endpoint, call, edition);
                    answer.Shared = Envelope(call, edition);
                    return answer;
                });
            }
            catch (Refusal refusal)
            {
                return new ApiResponseBase { Shared = Versions(refusal.Status, edition, call.Now) };
            }
            catch (Exception fault) when (fault is not BadRequest)
            {
                log?.Invoke($"{endpoint.Path} failed: {fault}");
                return new ApiResponseBase { Shared = Versions(StatusCode.NG, edition, call.Now) };
            }
        }
    }

    ApiResponseBase Answer(Endpoint endpoint, Call call, Edition edition)
    {
        if (IsInMaintenance) throw new Refusal(StatusCode.MAINTENANCE_ANDROID);
        if (!answers.TryGetValue(endpoint, out var known)) throw new Refusal(StatusCode.FEATURE_NOT_OPEN);
        if (known.Access != Access.Anyone) call.Enter(credentials.Check(call, known.Access));
        // A renewal must get through to players whose content is old: they need the new token to hear that.
        if (known.Access != Access.Renewal && !ofAnyContent.Contains(endpoint)) CheckVersions(call, edition);
        // Clients don't read records in the answer to a renewal.
        if (known.Access is Access.Login or Access.Player)
        {
            if (credentials.TellsOfMove(call)) return TellOfMove(call);
            catchingUp.ForEach(catchUp => catchUp(call));
        }
        return known.Answer(call);
    }

    static ApiResponseBase TellOfMove(Call call)
    {
        call.Leave();
        call.Status = StatusCode.STATUS_MOVED_AWAY;
        return new ApiResponseBase();
    }

    static void CheckVersions(Call call, Edition edition)
    {
        if (call.Headers.TryGetValue("X-Resource", out var resource) && resource != edition.Version) throw new Refusal(StatusCode.VERSION_INVALID_RESOURCE);
        if (int.TryParse(call.Headers["X-Terms"], CultureInfo.InvariantCulture, out var agreed) && agreed < Terms.IdInForce(call.Masters, call.Now))
            throw new Refusal(StatusCode.VERSION_INVALID_TERMS);
    }

    static Shared Envelope(Call call, Edition edition)
    {
        var shared = Versions(call.Status, edition, call.Now);
        if (!call.HasPlayer) return shared;
        new MissionBook(call).BringUpToDate();
        shared.ApiUserData = call.Player.Tell(call.TellsEverything);
        shared.Badge = Badges.Of(call);
        return shared;
    }

    static Shared Versions(int status, Edition edition, long now) => new()
    {
        Status = status,
        ResourceVersion = edition.Version,
        TermVersion = Terms.IdInForce(edition.Masters, now).ToString(CultureInfo.InvariantCulture),
        ApplicationVersion = typeof(GameApi).Assembly.GetName().Version!.ToString(3),
    };
}
