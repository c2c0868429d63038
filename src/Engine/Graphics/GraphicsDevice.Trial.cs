using System.Diagnostics;
using Silk.NET.OpenGL;

namespace Hidamari.Engine.Graphics;

partial class GraphicsDevice
{
    /// <summary>
    /// Draws a triangle of each thing where nobody sees it. Drivers finish a shader only when it meets a new kind of picture; where the
    /// processor draws, that takes up to seventy milliseconds, and a new screen brings several.
    /// </summary>
    /// <param name="first">The step of the list to begin with.</param>
    /// <param name="isWindow">The list will be drawn into the kept picture of the window.</param>
    /// <returns>The step to go on with, when the time is over.</returns>
    internal int Try(DrawList list, int first, bool isWindow, TimeSpan time)
    {
        // Pages of groups exist once they are drawn. A white pixel stands for them.
        foreach (var sheet in list.Sheets)
            if (sheet.Texture.Handle == 0) sheet.Texture.Handle = Textures.Ready(null);
        RenderTarget? trial = null;
        if (isWindow) FitKept(ref trial, Width, Height);
        else trial = NewTarget("trial", 1, 1);

        gl.DepthMask(false);
        gl.DepthFunc(DepthFunction.Greater);
        isLoaded = false;
        Aim(trial);
        var (start, step, target) = (Stopwatch.GetTimestamp(), first, trial);
        for (; step < list.Steps.Length && (step == first || target != trial || Stopwatch.GetElapsedTime(start) < time); step++)
        {
            ref readonly var thing = ref list.Steps[step];
            if (IsMissing(list.TexturesOf(thing))) continue;
            if (isWindow && thing.Kind != StepKind.Pass) gl.Enable(EnableCap.DepthTest);
            else gl.Disable(EnableCap.DepthTest);
            target = Draw(list, step, new(thing.FirstIndex, thing.Kind == StepKind.Triangles ? 3 : 1, 0), list.Indices, target);
        }
        gl.Disable(EnableCap.DepthTest);
        trial!.Dispose();
        return step;
    }

    /// <summary>The same for a shader that makes one picture of another.</summary>
    public void Try(Shader shader)
    {
        if (!CanUse(shader)) return;
        // Drivers tell sizes that are a power of two from others, which nearly all windows have.
        using RenderTarget from = NewTarget("trial", 3, 3), to = NewTarget("trial", 3, 3);
        Paint(new(shader), from.Texture, to);
    }

    /// <summary>A picture that could not be read is not to be read again here.</summary>
    static bool IsMissing(ReadOnlySpan<Texture?> textures)
    {
        foreach (var texture in textures)
            if (texture is { IsNew: true }) return true;
        return false;
    }
}
