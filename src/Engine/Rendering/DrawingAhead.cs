using System.Diagnostics;
using System.Runtime.CompilerServices;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Objects;
using Hidamari.Engine.Ui;

namespace Hidamari.Engine.Rendering;

/// <summary>
/// Gets pictures and shaders ready before they are first drawn: unpacked by a worker, then handed to the graphics card a little in
/// each frame. Whatever is drawn earlier than that still shows at once, and its frame is longer.
/// </summary>
public sealed class DrawingAhead
{
    /// <summary>What the graphics card is handed at once, and how often in a frame. A small picture counts as a whole piece: its smaller copies take time too.</summary>
    const int PieceBytes = 1 << 19, PiecesInAFrame = 4;

    /// <summary>The same while the player waits for a new screen.</summary>
    const int PiecesForAScreen = 48;

    /// <summary>Milliseconds after which a frame hands over nothing more: where the processor draws, that many pieces would stop the sign of waiting.</summary>
    const int LongEnough = 16;

    /// <summary>Pixels up to which many pictures are unpacked side by side. Of larger ones only a few, or a new restaurant would take a hundred megabytes more.</summary>
    const int Small = 1 << 19;

    /// <summary>Seconds for which a new screen waits for its pictures.</summary>
    const double Patience = 3;

    static readonly ConditionalWeakTable<World, DrawingAhead> worlds = [];

    readonly World world;
    readonly SemaphoreSlim shaderTurn = new(1), largeTurns = new(3), smallTurns = new(12);
    readonly Dictionary<Texture, Task> running = [];
    readonly Stopwatch handing = new();
    (int Frame, int Pieces) handed;
    Rehearsal? rehearsal;
    bool isRehearsing;
    int rehearsals, waitingScreens;

    DrawingAhead(World world) => this.world = world;

    public static DrawingAhead Of(World world) => worlds.GetValue(world, static w => new(w));

    /// <summary>None in a run without pictures.</summary>
    internal GraphicsDevice? Device { get; set; }

    /// <summary>Ends when the picture can be drawn at no cost.</summary>
    public Task PrepareAsync(Texture texture)
    {
        // What merely lies near a new screen has time until the screen is there.
        if (Device == null || isRehearsing) return Task.CompletedTask;
        texture.Show(UsualSpread);
        return texture.IsNew || texture.IsFaint ? UploadOnceAsync(Device.Textures, texture) : Task.CompletedTask;
    }

    /// <summary>Ends when a scene that is still switched off can be shown without a long frame.</summary>
    public Task PrepareAsync(Scene scene) => Stage.Of(world).IsCovered ? Task.CompletedTask : PrepareAsync(() => rehearsal!.Draw(scene));

    /// <summary>The same of all that lies below a closed cover.</summary>
    public Task PrepareCoveredAsync() => PrepareAsync(() => rehearsal!.Draw(Stage.Of(world)));

    /// <summary>What takes longer than a moment is left to the frame that shows it: no picture is worth a screen that never comes.</summary>
    async Task PrepareAsync(Func<DrawList> draw)
    {
        if (Device == null) return;
        rehearsal ??= new(Device.IsProcessor);
        var (asked, uploads, end) = (new HashSet<Texture>(), new List<Task>(), world.Clock.RealTime + Patience);
        waitingScreens++;
        try
        {
            do
            {
                var seen = Rehearse(draw);
                foreach (var texture in seen.Textures)
                {
                    if (!(texture.IsNew || texture.IsFaint || Device.Textures.IsTooSmall(texture)) || !asked.Add(texture)) continue;
                    uploads.Add(UploadOnceAsync(Device.Textures, texture));
                    uploads[^1].Forget();
                }
                if (uploads.TrueForAll(upload => upload.IsCompleted))
                {
                    await TryAsync(seen, end);
                    return;
                }
                await Wait.NextFrame();
            }
            while (world.Clock.RealTime < end);
        }
        finally
        {
            rehearsal.End();
            waitingScreens--;
        }
    }

    DrawList Rehearse(Func<DrawList> draw)
    {
        isRehearsing = true;
        rehearsals++;
        try { return draw(); }
        finally { isRehearsing = false; }
    }

    /// <summary>Lets the graphics finish the shaders that a screen needs, until another one rehearses.</summary>
    async Task TryAsync(DrawList seen, double end)
    {
        // In simulated time no frame is too long.
        if (world.Tasks.KeepsOrder) return;
        var mine = rehearsals;
        foreach (var list in seen.Sheets.Select(sheet => sheet.Content).Append(seen).ToArray())
        {
            for (var step = 0; mine == rehearsals && world.Clock.RealTime < end; await Wait.NextFrame())
            {
                step = Device!.Try(list, step, isWindow: list == seen, TimeSpan.FromMilliseconds(LongEnough));
                if (step >= list.Steps.Length) break;
            }
        }
    }

    /// <summary>Most pictures are made for a window of this size and a camera at its usual distance.</summary>
    float UsualSpread
    {
        get
        {
            var scale = Stage.Of(world).Area.Width / Canvas.ReferenceSize.X;
            return scale * scale;
        }
    }

    /// <summary>Once a frame: fetches the pixels of pictures that are seen larger than before.</summary>
    internal void Sharpen()
    {
        if (Device == null) return;
        foreach (var texture in Device.Textures.TooSmall) UploadOnceAsync(Device.Textures, texture).Forget();
    }

    Task UploadOnceAsync(TextureStore textures, Texture texture)
    {
        if (running.TryGetValue(texture, out var known)) return known;
        var upload = UploadAsync(textures, texture);
        // A quick worker lets a small one be ready at once.
        if (!upload.IsCompleted) running.Add(texture, upload);
        return upload;
    }

    async Task UploadAsync(TextureStore textures, Texture texture)
    {
        var (isNew, halvings) = (texture.IsNew, textures.HalvingsOf(texture));
        var turns = texture.Width * texture.Height > Small ? largeTurns : smallTurns;
        await turns.WaitAsync();
        try
        {
            if (!IsWanted()) return;
            using var copies = await world.Tasks.Outside(Task.Run(() => textures.Unpack(texture, halvings)));
            if (copies == null) return;
            var (width, height) = texture.SizeAfter(halvings);
            var rows = Math.Max(1, PieceBytes / (width * texture.BytesPerPixel));
            for (var row = 0; row < height; row += rows)
            {
                await TurnAsync();
                if (row == 0 ? !IsWanted() : !texture.IsComing) return;
                handing.Start();
                textures.Upload(texture, halvings, row, Math.Min(rows, height - row), copies);
                handing.Stop();
            }

            // It may have been drawn or thrown away while it waited.
            bool IsWanted() => isNew ? texture.IsNew : !texture.IsDisposed && texture.Halvings > halvings;
        }
        // Its content was closed meanwhile.
        catch (ObjectDisposedException) when (texture.IsDisposed) { }
        catch
        {
            // What can't be read again is not tried in each frame.
            if (!texture.IsNew) texture.Unpack = null;
            throw;
        }
        finally
        {
            running.Remove(texture);
            turns.Release();
        }
    }

    /// <summary>Until the graphics card can take one more piece.</summary>
    async Task TurnAsync()
    {
        while (handed.Frame == world.Clock.Frame && IsFull) await Wait.NextFrame();
        if (handed.Frame != world.Clock.Frame)
        {
            handed = (world.Clock.Frame, 0);
            handing.Reset();
        }
        handed.Pieces++;
    }

    /// <summary>In simulated time the same pictures are ready in the same frame on any machine.</summary>
    bool IsFull => handed.Pieces >= (waitingScreens > 0 ? PiecesForAScreen : PiecesInAFrame) || !world.Tasks.KeepsOrder && handing.ElapsedMilliseconds >= LongEnough;

    public async Task PrepareAsync(Shader shader)
    {
        await shaderTurn.WaitAsync();
        try
        {
            // Leaves every other frame to those who begin something at the same time.
            await Wait.Frames(2);
            Device?.Try(shader);
        }
        finally { shaderTurn.Release(); }
    }
}
