using System.Collections.Concurrent;
using System.Net;
using Hidamari.Game.Tests.Server;

namespace Hidamari.Game.Tests.Assets;

/// <summary>A content server on this machine whose answers can go wrong like real ones.</summary>
public sealed class ContentHost : IDisposable
{
    public enum Fault
    {
        None, NotFound, ServerError,
        /// <summary>Half of the file, honestly announced: no transport notices.</summary>
        CutShort,
        /// <summary>The server dies in the middle of the file.</summary>
        Killed,
        /// <summary>Accepts the request and never answers.</summary>
        Mute,
        /// <summary>Falls silent in the middle of the file and keeps the connection.</summary>
        Stalled,
    }

    readonly HttpListener listener = new();
    int active;

    public ContentHost()
    {
        Root = listener.StartAnywhere();
        _ = ServeAsync();
    }

    public string Root { get; }

    /// <summary>By path with the version, such as "/Assets/catalog.asset?v=1".</summary>
    public ConcurrentDictionary<string, byte[]> Files { get; } = [];
    public ConcurrentQueue<string> Requests { get; } = [];
    public int MostAtOnce { get; private set; }

    /// <summary>Asked for each request, with the file's path and how often it was asked for before.</summary>
    public Func<string, int, Fault> Faults { get; set; } = (_, _) => Fault.None;

    public TimeSpan Delay { get; set; }

    public string[] TakeRequests()
    {
        string[] taken = [.. Requests.Order(StringComparer.Ordinal)];
        Requests.Clear();
        return taken;
    }

    async Task ServeAsync()
    {
        while (listener.IsListening)
        {
            HttpListenerContext context;
            try { context = await listener.GetContextAsync(); }
            catch (Exception e) when (e is HttpListenerException or ObjectDisposedException) { return; }
            _ = Task.Run(() => AnswerAsync(context));
        }
    }

    async Task AnswerAsync(HttpListenerContext context)
    {
        var path = context.Request.RawUrl!;
        lock (listener) MostAtOnce = Math.Max(MostAtOnce, ++active);
        var before = Requests.Count(one => one == path);
        Requests.Enqueue(path);
        if (Delay > TimeSpan.Zero) await Task.Delay(Delay);
        var fault = Files.ContainsKey(path) ? Faults(path, before) : Fault.NotFound;
        var body = fault is Fault.NotFound or Fault.ServerError ? "<html>Sorry</html>"u8.ToArray() : Files[path];
        context.Response.StatusCode = fault switch { Fault.NotFound => 404, Fault.ServerError => 500, _ => 200 };
        context.Response.ContentLength64 = fault == Fault.CutShort ? body.Length / 2 : body.Length;
        // Counted out before the last byte leaves: the client may ask for the next file at once.
        lock (listener) active--;
        if (fault == Fault.Mute) return;
        await context.Response.OutputStream.WriteAsync(body.AsMemory(0, fault is Fault.CutShort or Fault.Killed or Fault.Stalled ? body.Length / 2 : body.Length));
        if (fault == Fault.Stalled) return;
        if (fault == Fault.Killed) context.Response.Abort();
        else context.Response.Close();
    }

    public void Dispose() => listener.Close();
}
