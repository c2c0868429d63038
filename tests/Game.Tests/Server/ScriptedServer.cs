/*
 * Listens on a free local port and answers each request from a queue that the test has filled for
 * its path. The constructor starts the loop without awaiting it, so a test can send as soon as it
 * has the object. The loop takes one request after the other, records it and then replies. Test
 * and loop may run on different threads, hence the concurrent collections. Dispose closes the
 * listener, which also ends the loop.
 */
using System.Collections.Concurrent;
using System.Net;
using System.Text;

namespace Hidamari.Game.Tests.Server;

/// <summary>A game server that answers what it is told, also what no good server would.</summary>
sealed class ScriptedServer : IDisposable
{
    /// <param name="Status">HTTP status; 0 hangs up, -1 never answers.</param>
    public sealed record Answer(string Body, int Status = 200, long? ServerTime = 1704078000);

    public sealed record Request(string Method, string Path, string Body, IReadOnlyDictionary<string, string> Headers);

    readonly HttpListener listener = new();
    readonly ConcurrentDictionary<string, ConcurrentQueue<Answer>> answers = [];

    public ScriptedServer()
    {
        // The listener has to run before the loop starts, because the loop ends at once when
        // nothing is listening.
        Root = listener.StartAnywhere();
        _ = ServeAsync();
    }

    public string Root { get; }
    public ConcurrentQueue<Request> Requests { get; } = [];

    /// <summary>The last answer for a path is given again and again.</summary>
    public void On(string path, params Answer[] inOrder) => answers[path] = new(inOrder);

    /// <summary>
    /// The numbers are statuses inside the body, not HTTP ones: On("/profile", 2, 0) scripts two
    /// answers with HTTP 200.
    /// </summary>
    public void On(string path, params int[] statuses) => On(path, [.. statuses.Select(status => new Answer(Status(status)))]);

    public static string Status(int status) => $$$"""{"shared":{"status":{{{status}}}}}""";

    async Task ServeAsync()
    {
        while (listener.IsListening)
        {
            HttpListenerContext context;
            // Closing the listener makes the pending wait throw, which is the normal end of the
            // loop.
            try { context = await listener.GetContextAsync(); }
            catch (Exception e) when (e is HttpListenerException or ObjectDisposedException) { return; }
            var request = context.Request;
            using var reader = new StreamReader(request.InputStream, Encoding.UTF8);
            // Recorded before the reply, so whoever has an answer also finds its request in the
            // list.
            Requests.Enqueue(new(request.HttpMethod, request.RawUrl!, await reader.ReadToEndAsync(), request.Headers.AllKeys.ToDictionary(key => key!, key => request.Headers[key]!)));
            Reply(context.Response, answers.TryGetValue(request.RawUrl!, out var queue) ? Next(queue) : new("", 404));
        }
    }

    static Answer Next(ConcurrentQueue<Answer> queue)
    {
        queue.TryPeek(out var answer);
        // Removes an answer only while another follows: after 2, 0 the first request gets 2 and
        // all later ones 0.
        if (queue.Count > 1) queue.TryDequeue(out _);
        return answer!;
    }

    static void Reply(HttpListenerResponse response, Answer answer)
    {
        // The response is left open on purpose, so the client waits until it gives up by itself.
        if (answer.Status < 0) return;
        if (answer.Status == 0)
        {
            response.Abort();
            return;
        }
        response.StatusCode = answer.Status;
        if (answer.ServerTime is { } time) response.AddHeader("Server-Time", $"{time}");
        // By the HTTP standard a 204 has no body.
        if (answer.Status != 204) response.OutputStream.Write(Encoding.UTF8.GetBytes(answer.Body));
        response.Close();
    }

    public void Dispose() => listener.Close();
}
