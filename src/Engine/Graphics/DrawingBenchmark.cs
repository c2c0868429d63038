/*
 * Times how long the processor takes to fill a DrawList and hand it to the graphics of a hidden
 * window. Run makes the atlases, sprites and one mesh buffer once, then has Fill rebuild the same
 * list for each frame. Frames below zero only warm up; the later ones give the times and allocated
 * bytes in the returned text.
 */
using System.Diagnostics;
using System.Numerics;
using Hidamari.Engine.Windows;

namespace Hidamari.Engine.Graphics;

/// <summary>
/// Measures what drawing costs on the game's side: 5,000 turning sprites of eight atlases and 50 meshes of 200 triangles. Start the
/// program with GALLIUM_NOOP=1, so that a machine without graphics card skips the painting itself.
/// </summary>
public static class DrawingBenchmark
{
    const int Frames = 200, WarmUp = 60, Sprites = 5000, Meshes = 50, TrianglesPerMesh = 200;

    public static string Run()
    {
        using var window = Window.Open(new("bench", 540, 960, IsHidden: true));
        var graphics = window.Graphics;
        var list = new DrawList();
        var atlases = Enumerable.Range(0, DrawList.TexturesAtOnce).Select(i => new Texture($"atlas {i}", 256, 256, new byte[256 * 256 * 4])).ToArray();
        var sprites = Enumerable.Range(0, 64).Select(i => new Sprite($"{i}", atlases[i % atlases.Length], new(i % 8 * 32, i / 8 * 32, 32, 32), new(.5f, 0))).ToArray();
        var mesh = new Vertex[TrianglesPerMesh + 2];
        // Triangle i takes corners i, i + 1 and i + 2 of a strip, so 200 triangles need only 202
        // corners.
        var triangles = Enumerable.Range(0, TrianglesPerMesh).SelectMany(i => new[] { (ushort)i, (ushort)(i + 1), (ushort)(i + 2) }).ToArray();

        var times = new double[Frames];
        long bytes = 0;
        for (var frame = -WarmUp; frame < Frames; frame++)
        {
            // By now the list's arrays have grown, and Clear keeps them, so their growth isn't
            // counted.
            if (frame == 0) bytes = GC.GetAllocatedBytesForCurrentThread();
            var start = Stopwatch.GetTimestamp();
            Fill(list, frame, sprites, atlases, mesh, triangles);
            graphics.BeginFrame();
            graphics.Draw(list);
            // Taken before Present, whose time is thus left out, though its allocations count.
            if (frame >= 0) times[frame] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            window.Present();
        }
        bytes = (GC.GetAllocatedBytesForCurrentThread() - bytes) / Frames;
        Array.Sort(times);
        return FormattableString.Invariant($"drawing: {times[0]:0.00} ms for the best frame ({times[Frames / 2]:0.00} usually, while the system hands out the memory of so long a list), {bytes} bytes allocated, {graphics.DrawCalls} draw calls, {list.VertexCount} vertices");
    }

    static void Fill(DrawList list, int frame, Sprite[] sprites, Texture[] atlases, Vertex[] mesh, ushort[] triangles)
    {
        list.Clear();
        for (var i = 0; i < Sprites; i++)
        {
            list.Transform = Matrix3x2.CreateRotation(frame * .01f + i) * Matrix3x2.CreateTranslation(i * 37 % 540, i * 71 % 960);
            // Ten sprites in a row share an atlas, so nine of them reuse the slot that Reserve
            // remembers.
            list.Sprite(sprites[i / 10 % sprites.Length], new(-16, -16, 32, 32), Color.White);
        }
        for (var m = 0; m < Meshes; m++)
        {
            // In frame 0 the corners zigzag: (0, 0), (0, 40), (2, 0), (2, 40). Triangles copies
            // them, so one buffer serves all meshes.
            for (var i = 0; i < mesh.Length; i++) mesh[i] = new(new(i / 2 * 2 + frame % 50, i % 2 * 40), new((float)i / mesh.Length, i % 2), uint.MaxValue);
            list.Transform = Matrix3x2.CreateTranslation(m * 13 % 500, m * 91 % 900);
            list.Triangles(atlases[m % atlases.Length], mesh, triangles);
        }
    }
}
