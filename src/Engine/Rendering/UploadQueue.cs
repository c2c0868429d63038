using System.Diagnostics;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Graphics;

namespace Hidamari.Engine.Rendering;

/// <summary>Pictures on their way to the graphics card: unpacked by workers, then handed over a little in each frame.</summary>
sealed class UploadQueue(World world, TextureStore textures)
{
    /// <summary>What the graphics card is handed at once, and how often in a frame. A small picture counts as a whole piece: its smaller copies take time too.</summary>
    const int PieceBytes = 1 << 19, PiecesInAFrame = 4;

    /// <summary>The same while the player waits for a new screen.</summary>
    const int PiecesForAScreen = 48;

    /// <summary>Milliseconds after which a frame hands over nothing more: where the processor draws, that many pieces would stop the sign of waiting.</summary>
    public const int LongEnough = 16;

    /// <summary>Pixels up to which many pictures are unpacked side by side. Of larger ones only a few, or a new restaurant would take a hundred megabytes more.</summary>
    const int Small = 1 << 19;

    readonly SemaphoreSlim largeTurns = new(3), smallTurns = new(12);
    readonly Dictionary<Texture, Task> running = [];
    readonly Stopwatch handing = new();
    (int Frame, int Pieces) handed;

    /// <summary>Screens that the player waits for.</summary>
    public int WaitingScreens { get; set; }

    /// <summary>Ends when the card has as much of the picture as is seen.</summary>
    public Task UploadAsync(Texture texture)
    {
        if (running.TryGetValue(texture, out var known)) return known;
        var upload = UploadOnceAsync(texture);
        // A quick worker lets a small one be ready at once.
        if (!upload.IsCompleted) running.Add(texture, upload);
        return upload;
    }

    async Task UploadOnceAsync(Texture texture)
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
    bool IsFull => handed.Pieces >= (WaitingScreens > 0 ? PiecesForAScreen : PiecesInAFrame) || !world.Tasks.KeepsOrder && handing.ElapsedMilliseconds >= LongEnough;
}
