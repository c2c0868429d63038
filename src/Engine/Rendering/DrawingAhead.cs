using System.Runtime.CompilerServices;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Ui;

namespace Hidamari.Engine.Rendering;

/// <summary>
/// Gets pictures and shaders ready before they are first drawn: unpacked by a worker, then handed to the graphics card a little in
/// each frame. Whatever is drawn earlier than that still shows at once, and its frame is longer.
/// </summary>
public sealed class DrawingAhead
{
    const int BytesInAFrame = 2 << 20;

    static readonly ConditionalWeakTable<World, DrawingAhead> worlds = [];

    readonly World world;
    readonly SemaphoreSlim turn = new(1);
    readonly Dictionary<Texture, Task> running = [];

    DrawingAhead(World world) => this.world = world;

    public static DrawingAhead Of(World world) => worlds.GetValue(world, static w => new(w));

    /// <summary>None in a run without pictures.</summary>
    internal GraphicsDevice? Device { get; set; }

    /// <summary>Ends when the picture can be drawn at no cost.</summary>
    public Task PrepareAsync(Texture texture)
    {
        if (Device == null || !texture.IsNew) return Task.CompletedTask;
        texture.Show(UsualSpread);
        return UploadOnceAsync(Device, texture);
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

    /// <summary>Once a frame: fetches all pixels of a picture that is seen larger than before.</summary>
    internal void Sharpen()
    {
        if (Device?.TooSmall is { } texture && !running.ContainsKey(texture)) UploadOnceAsync(Device, texture).Forget();
    }

    Task UploadOnceAsync(GraphicsDevice device, Texture texture) =>
        running.TryGetValue(texture, out var known) ? known : running[texture] = UploadAsync(device, texture);

    async Task UploadAsync(GraphicsDevice device, Texture texture)
    {
        await turn.WaitAsync();
        try
        {
            var isNew = texture.IsNew;
            if (!IsWanted()) return;
            using var unpacked = await world.Tasks.Outside(Task.Run(texture.Unpacked));
            if (!IsWanted()) return;
            var rows = Math.Max(1, BytesInAFrame / (texture.Width * texture.BytesPerPixel));
            for (var row = 0; row < texture.Height && (row == 0 || texture.IsComing); row += rows)
            {
                device.Upload(texture, row, Math.Min(rows, texture.Height - row), unpacked == null ? texture.Pixels : unpacked.GetPixelSpan());
                await Wait.NextFrame();
            }

            // It may have been drawn or thrown away while it waited.
            bool IsWanted() => isNew ? texture.IsNew : texture is { IsHalved: true, IsDisposed: false };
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
            turn.Release();
        }
    }

    public async Task PrepareAsync(Shader shader)
    {
        await turn.WaitAsync();
        try
        {
            await Wait.NextFrame();
            Device?.CanUse(shader);
        }
        finally { turn.Release(); }
    }
}
