using System.Runtime.CompilerServices;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Objects;
using Hidamari.Engine.Ui;

namespace Hidamari.Engine.Rendering;

/// <summary>
/// Gets pictures, shaders and whole screens ready before they are first drawn. Whatever is drawn earlier than that still shows at once,
/// and its frame is longer.
/// </summary>
public sealed class DrawingAhead
{
    /// <summary>Seconds for which a new screen waits for its pictures.</summary>
    const double Patience = 3;

    static readonly ConditionalWeakTable<World, DrawingAhead> worlds = [];

    readonly World world;
    readonly SemaphoreSlim shaderTurn = new(1);
    UploadQueue? uploads;
    Rehearsal? rehearsal;

    DrawingAhead(World world) => this.world = world;

    public static DrawingAhead Of(World world) => worlds.GetValue(world, static w => new(w));

    /// <summary>None in a run without pictures.</summary>
    internal GraphicsDevice? Device
    {
        get;
        set
        {
            field = value;
            (uploads, rehearsal) = value == null ? default : (new UploadQueue(world, value.Textures), new Rehearsal(value.IsProcessor));
        }
    }

    /// <summary>Ends when the picture can be drawn at no cost.</summary>
    public Task PrepareAsync(Texture texture)
    {
        // What merely lies near a new screen has time until the screen is there.
        if (uploads == null || rehearsal!.IsDrawing) return Task.CompletedTask;
        texture.Show(UsualSpread);
        return texture.IsNew || texture.IsFaint ? uploads.UploadAsync(texture) : Task.CompletedTask;
    }

    /// <summary>Ends when a scene that is still switched off can be shown without a long frame.</summary>
    public Task PrepareAsync(Scene scene) => Stage.Of(world).IsCovered ? Task.CompletedTask : PrepareAsync(() => rehearsal!.Draw(scene));

    /// <summary>The same of all that lies below a closed cover.</summary>
    public Task PrepareCoveredAsync() => PrepareAsync(() => rehearsal!.Draw(Stage.Of(world)));

    /// <summary>What takes longer than a moment is left to the frame that shows it: no picture is worth a screen that never comes.</summary>
    async Task PrepareAsync(Func<DrawList> draw)
    {
        if (Device == null) return;
        var (asked, coming, end) = (new HashSet<Texture>(), new List<Task>(), world.Clock.RealTime + Patience);
        uploads!.WaitingScreens++;
        try
        {
            do
            {
                var seen = draw();
                foreach (var texture in seen.Textures)
                {
                    if (!(texture.IsNew || texture.IsFaint || Device.Textures.IsTooSmall(texture)) || !asked.Add(texture)) continue;
                    coming.Add(uploads.UploadAsync(texture));
                    coming[^1].Forget();
                }
                if (coming.TrueForAll(upload => upload.IsCompleted))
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
            rehearsal!.End();
            uploads.WaitingScreens--;
        }
    }

    /// <summary>Lets the graphics finish the shaders that a screen needs, until another one rehearses.</summary>
    async Task TryAsync(DrawList seen, double end)
    {
        // In simulated time no frame is too long.
        if (world.Tasks.KeepsOrder) return;
        var mine = rehearsal!.Count;
        foreach (var list in seen.Sheets.Select(sheet => sheet.Content).Append(seen).ToArray())
        {
            for (var step = 0; mine == rehearsal.Count && world.Clock.RealTime < end; await Wait.NextFrame())
            {
                step = Device!.Try(list, step, isWindow: list == seen, TimeSpan.FromMilliseconds(UploadQueue.LongEnough));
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
        foreach (var texture in Device.Textures.TooSmall) uploads!.UploadAsync(texture).Forget();
    }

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
