using System.Numerics;
using Hidamari.Engine.Graphics.Keeping;
using Silk.NET.OpenGL;

namespace Hidamari.Engine.Graphics;

partial class GraphicsDevice
{
    readonly Selection groupParts = new();

    /// <summary>Where things lie: for each corner of the list, for each unit of u, and for all.</summary>
    Vector3 depth;
    float maskDepth;

    /// <summary>All kept pictures share it: whoever paints one begins by clearing it.</summary>
    uint depths;
    (int Width, int Height) sizeOfDepths;

    /// <returns>Whether it was made anew.</returns>
    internal bool FitKept(ref RenderTarget? target, int width, int height)
    {
        if (target is { Texture.IsDisposed: false } && target.Width == width && target.Height == height) return false;
        target?.Dispose();
        target = new(gl, new("kept", width, height, null, TextureKind.Target), FitDepths(width, height));
        return true;
    }

    uint FitDepths(int width, int height)
    {
        if (sizeOfDepths == (width, height)) return depths;
        gl.DeleteRenderbuffer(depths);
        (depths, sizeOfDepths) = (gl.GenRenderbuffer(), (width, height));
        gl.BindRenderbuffer(RenderbufferTarget.Renderbuffer, depths);
        gl.RenderbufferStorage(RenderbufferTarget.Renderbuffer, InternalFormat.DepthComponent24, (uint)width, (uint)height);
        return depths;
    }

    /// <summary>Draws only these groups of a list, each on its place.</summary>
    internal void DrawGroups(DrawList list, HashSet<int> wanted)
    {
        foreach (var sheet in list.Sheets)
        {
            if (!Open(sheet)) continue;
            var (content, step) = (sheet.Content, 0);
            groupParts.Clear(content.Steps.Length);
            for (var i = 0; i < list.Groups.Count; i++)
            {
                if (list.Groups[i].Sheet != sheet || !wanted.Contains(i)) continue;
                while (content.Steps[step].FirstIndex + content.Steps[step].IndexCount <= list.Groups[i].FirstIndex) step++;
                for (var at = list.Groups[i].FirstIndex; at < list.Groups[i].EndIndex;)
                {
                    var end = Math.Min(list.Groups[i].EndIndex, content.Steps[step].FirstIndex + content.Steps[step].IndexCount);
                    groupParts.Add(content, step, at, end - at);
                    if ((at = end) < list.Groups[i].EndIndex) step++;
                }
            }
            Draw(content, groupParts, sheet.Target);
        }
    }

    /// <summary>Lets a pass work on a copy of a picture.</summary>
    internal void Run(DrawList list, int pass, RenderTarget picture, RenderTarget onto)
    {
        Copy(picture, new(0, 0, picture.Width, picture.Height), onto);
        Run(list, pass, onto);
    }

    /// <summary>Paints some tiles of a picture anew. The depth of each says which part of the list belongs there.</summary>
    /// <param name="tiles">Quads with the ground of each tile and, in place of u, the order from which on things lie above it.</param>
    /// <param name="isBelow">Paints what lies below that order instead.</param>
    internal void Repaint(DrawList list, Selection chosen, DrawList tiles, RenderTarget target, bool isBelow)
    {
        // The other way round instead of by another test, for which drivers would compile every shader once more.
        var pace = (isBelow ? -2f : 2f) / BitOperations.RoundUpToPowerOf2((uint)list.VertexCount + 3);
        var first = isBelow ? 1 : -1;
        Aim(target);
        gl.Disable(EnableCap.ScissorTest);
        gl.Enable(EnableCap.DepthTest);
        gl.DepthMask(true);
        gl.ClearDepth(1);
        gl.Clear(ClearBufferMask.DepthBufferBit);
        gl.DepthFunc(DepthFunction.Always);
        depth = new(0, pace, .5f * pace + first);
        Draw(tiles, null, target);
        gl.DepthMask(false);
        gl.DepthFunc(DepthFunction.Greater);
        depth = new(pace, 0, pace + first);
        Draw(list, chosen, target);
        depth = default;
        gl.Disable(EnableCap.DepthTest);
    }

    /// <summary>Brings a picture of the window's size into the window.</summary>
    internal void Show(RenderTarget picture)
    {
        gl.Disable(EnableCap.ScissorTest);
        gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, picture.Frame);
        gl.BindFramebuffer(FramebufferTarget.DrawFramebuffer, 0);
        gl.BlitFramebuffer(0, picture.Height, picture.Width, 0, 0, 0, picture.Width, picture.Height, ClearBufferMask.ColorBufferBit, BlitFramebufferFilter.Nearest);
    }
}
