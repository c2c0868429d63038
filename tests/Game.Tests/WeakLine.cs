using System.Collections.Concurrent;
using System.Net;
using Hidamari.Game.Tests.Server;

namespace Hidamari.Game.Tests;

/// <summary>The call never reaches the server; or the server has done its work, and the game does not hear of it.</summary>
public enum Loss { Call, Answer }

/// <summary>Lies between the game and its server, and breaks when it is told to.</summary>
sealed class WeakLine : IDisposable
{
    readonly HttpListener listener = new();
    readonly HttpClient client = new();
    string server = "";

    public WeakLine()
    {
        Address = listener.StartAnywhere();
        _ = ServeAsync();
    }

    string Address { get; }

    /// <summary>Gives the end that the game uses.</summary>
    public string LeadTo(string serverAddress)
    {
        server = serverAddress;
        return Address;
    }

    /// <summary>By path, each for one call.</summary>
    public ConcurrentDictionary<string, Loss> Losses { get; } = [];

    /// <summary>What the server said last, by path, whether it arrived or not.</summary>
    public ConcurrentDictionary<string, string> Answers { get; } = [];

    async Task ServeAsync()
    {
        while (listener.IsListening)
        {
            try { _ = ForwardAsync(await listener.GetContextAsync()); }
            catch (Exception e) when (e is HttpListenerException or ObjectDisposedException) { return; }
        }
    }

    async Task ForwardAsync(HttpListenerContext context)
    {
        var (call, path) = (context.Request, context.Request.Url!.AbsolutePath);
        Loss? loss = Losses.TryRemove(path, out var wanted) ? wanted : null;
        if (loss == Loss.Call)
        {
            context.Response.Abort();
            return;
        }
        using var message = new HttpRequestMessage(new(call.HttpMethod), server + call.RawUrl);
        if (call.HasEntityBody) message.Content = new StreamContent(call.InputStream);
        foreach (var name in call.Headers.AllKeys.Where(name => name is not ("Host" or "Connection" or "Content-Length")))
            if (!message.Headers.TryAddWithoutValidation(name!, call.Headers[name])) message.Content?.Headers.TryAddWithoutValidation(name!, call.Headers[name]);
        using var answer = await client.SendAsync(message);
        var body = await answer.Content.ReadAsByteArrayAsync();
        Answers[path] = System.Text.Encoding.UTF8.GetString(body);
        if (loss == Loss.Answer)
        {
            context.Response.Abort();
            return;
        }
        context.Response.StatusCode = (int)answer.StatusCode;
        foreach (var (name, values) in answer.Headers.Where(header => header.Key != "Transfer-Encoding")) context.Response.AddHeader(name, string.Join(", ", values));
        context.Response.OutputStream.Write(body);
        context.Response.Close();
    }

    public void Dispose()
    {
        listener.Close();
        client.Dispose();
    }
}
