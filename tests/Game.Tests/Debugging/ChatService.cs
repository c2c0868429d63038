/*
 * Runs a web server on the local machine that plays the part of a chat service for the report
 * tests. A file passes through it in steps: a GET promises an upload address and an id, a POST
 * brings the bytes, another shares the file in a channel, and files.info is asked until the
 * sharing message is there. The list Files carries the state between these steps, and tests read
 * it afterwards. Answer and IsForgetful turn the service into one that fails.
 */
using System.Text.Json;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;
using Microsoft.Extensions.Logging;

namespace Hidamari.Game.Tests.Debugging;

/// <summary>A chat service as small as reports need it, which remembers what arrived.</summary>
sealed class ChatService : IDisposable
{
    public const string Token = "a-secret-token", Channel = "C0DINER";

    readonly WebApplication app;

    public ChatService()
    {
        var builder = WebApplication.CreateSlimBuilder();
        builder.Logging.ClearProviders();
        app = builder.Build();
        // Port 0 lets the system choose a free one, so Address is of use only after the start,
        // when Urls holds the real port.
        app.Urls.Add("http://127.0.0.1:0");
        // A set Answer goes before everything, even the token check. The check covers uploads too,
        // and a wrong token gets an ordinary response whose body says ok is false.
        app.Use(next => context => Answer != null ? context.Response.WriteAsync(Answer) : IsKnown(context.Request) ? next(context) : context.Response.WriteAsync("""{"ok":false,"error":"invalid_auth"}"""));
        app.MapGet("/api/files.getUploadURLExternal", (string filename, int length) => Promise(filename, length));
        app.MapPost("/upload/{id:int}", TakeAsync);
        app.MapPost("/api/files.completeUploadExternal", ShareAsync);
        app.MapPost("/api/files.info", TellAsync);
        // Sends the received form fields back as ts, so a caller can see exactly which fields were
        // sent.
        app.MapPost("/api/chat.postMessage", async (HttpRequest request) => Json(new { ok = true, ts = string.Join(' ', (await request.ReadFormAsync()).Select(field => $"{field.Key}={field.Value}")) }));
        // Starting on the thread pool keeps the blocked caller's synchronization context out of
        // it, which could otherwise bring Wait to a standstill.
        Task.Run(() => app.StartAsync()).Wait();
    }

    public string Address => app.Urls.Single();

    /// <summary>In place of all that the service knows to say.</summary>
    public string? Answer { get; set; }

    /// <summary>Files arrive, but no message ever shows them.</summary>
    public bool IsForgetful { get; set; }

    public List<Shared> Files { get; } = [];

    /// <summary>A file with the message that shares it.</summary>
    public sealed record Shared(string Name, int Length)
    {
        /// <summary>
        /// Name and Length are what was promised; the upload fills this, and sharing fills the
        /// channel, comment and thread.
        /// </summary>
        public byte[] Bytes { get; set; } = [];
        public string? Channel { get; set; }
        public string? Comment { get; set; }
        public string? Thread { get; set; }
        public int Questions { get; set; }
    }

    static bool IsKnown(HttpRequest request) => request.Headers.Authorization == "Bearer " + Token;

    static IResult Json(object answer) => Results.Text(JsonSerializer.Serialize(answer), "application/json");

    IResult Promise(string name, int length)
    {
        Files.Add(new(name, length));
        // The count after adding serves as the id, so the first file is F1 and lies at index 0.
        return Json(new { ok = true, upload_url = $"{Address}/upload/{Files.Count}", file_id = $"F{Files.Count}" });
    }

    async Task TakeAsync(int id, HttpRequest request)
    {
        using var bytes = new MemoryStream();
        // Single demands exactly one file in the form.
        await (await request.ReadFormAsync()).Files.Single().CopyToAsync(bytes);
        Files[id - 1].Bytes = bytes.ToArray();
    }

    async Task<IResult> ShareAsync(HttpRequest request)
    {
        var form = await request.ReadFormAsync();
        // The field files holds a JSON array, of which only the first element is read.
        var id = JsonDocument.Parse(form["files"].ToString()).RootElement[0].GetProperty("id").GetString()!;
        (Find(id).Channel, Find(id).Comment, Find(id).Thread) = (form["channel_id"], form["initial_comment"], form["thread_ts"]);
        return Json(new { ok = true, files = new[] { new { id } } });
    }

    /// <summary>The message takes a moment to appear.</summary>
    async Task<IResult> TellAsync(HttpRequest request)
    {
        var id = (await request.ReadFormAsync())["file"].ToString();
        var file = new { id, name = Find(id).Name, size = Find(id).Length };
        // The first question finds 0 and gets no shares; the second gets a ts such as 1700.F1,
        // unless the service is forgetful.
        return Find(id).Questions++ == 0 || IsForgetful ? Json(new { ok = true, file }) : Json(new { ok = true, file, shares = new { ts = $"1700.{id}", thread_ts = "none" } });
    }

    Shared Find(string id) => Files[int.Parse(id[1..]) - 1];

    public void Dispose() => Task.Run(() => app.DisposeAsync().AsTask()).Wait();
}
