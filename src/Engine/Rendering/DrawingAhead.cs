using System.Runtime.CompilerServices;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Graphics;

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
        return running.TryGetValue(texture, out var known) ? known : running[texture] = UploadAsync(Device, texture);
    }

    async Task UploadAsync(GraphicsDevice device, Texture texture)
    {
        await turn.WaitAsync();
        try
        {
            // It may have been drawn or thrown away while it waited.
            if (!texture.IsNew) return;
            using var unpacked = await world.Tasks.Outside(Task.Run(texture.Unpacked));
            var rows = Math.Max(1, BytesInAFrame / (texture.Width * texture.BytesPerPixel));
            for (var row = 0; row < texture.Height && texture.IsNew; row += rows)
            {
                device.Upload(texture, row, Math.Min(rows, texture.Height - row), unpacked == null ? texture.Pixels : unpacked.GetPixelSpan());
                await Wait.NextFrame();
            }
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
