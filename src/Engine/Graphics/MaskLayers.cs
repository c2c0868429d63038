using System.Numerics;

namespace Hidamari.Engine.Graphics;

/// <summary>
/// Draws through masks with soft edges: the shape goes into one picture, the content onto a copy of what lies below, and what comes
/// out is mixed back by the shape's opacity. So every blend sees the true ground.
/// </summary>
sealed class MaskLayers(GraphicsDevice device) : IDisposable
{
    static readonly Shader mix = new("mask", """
        uniform sampler2D shape;
        uniform vec4 part;
        vec4 paint()
        {
            vec2 at = part.xy + uv * part.zw;
            mixing = texture(shape, at).a;
            return texture(picture, at) * mixing;
        }
        """);

    /// <summary>Frames for which a picture waits for its next use.</summary>
    const int Patience = 600;

    /// <summary>Beyond these, the oldest goes at once: it has a size that the window no longer has.</summary>
    const int MostSpare = 8;

    readonly Material material = new(mix) { Blend = ShaderProgram.Mixing };
    readonly List<(RenderTarget Target, int LastUsed)> spare = [];
    readonly Stack<(RenderTarget? Outer, RenderTarget Shape, RenderTarget? Content)> open = new();

    int frame;

    /// <summary>Each is as large as the window, and most screens have no masks.</summary>
    public void BeginFrame()
    {
        frame++;
        while (spare is [var (oldest, lastUsed), ..] && (spare.Count > MostSpare || frame - lastUsed > Patience))
        {
            oldest.Dispose();
            spare.RemoveAt(0);
        }
    }

    /// <summary>Carries out a step that concerns masks.</summary>
    /// <returns>Where the next steps draw.</returns>
    public RenderTarget? Take(in DrawStep step, RenderTarget? target)
    {
        switch (step.Kind)
        {
            case StepKind.BeginMask:
                var shape = Spare(target);
                open.Push((target, shape, null));
                if (!step.Clip.IsEmpty) device.Clear(Color.Clear, shape, step.Clip);
                return shape;
            case StepKind.UseMask:
                var begun = open.Pop();
                var content = Spare(begun.Outer);
                open.Push(begun with { Content = content });
                if (!step.Clip.IsEmpty) device.Copy(begun.Outer, step.Clip.Rect, content, step.Clip.Rect);
                return content;
            default:
                var done = open.Pop();
                if (!step.Clip.IsEmpty) Mix(done.Content!, done.Shape, done.Outer, step.Clip.Rect);
                spare.Add((done.Shape, frame));
                spare.Add((done.Content!, frame));
                return done.Outer;
        }
    }

    void Mix(RenderTarget content, RenderTarget shape, RenderTarget? onto, Rect box)
    {
        material.Set("shape", shape.Texture);
        material.Set("part", new Vector4(box.X / content.Width, (content.Height - box.Top) / content.Height, box.Width / content.Width, box.Height / content.Height));
        device.Paint(material, content.Texture, onto, box);
    }

    /// <summary>A picture of the target's size, so that places are the same in both.</summary>
    RenderTarget Spare(RenderTarget? target)
    {
        var (width, height) = target == null ? (device.Width, device.Height) : (target.Width, target.Height);
        for (var i = 0; i < spare.Count; i++)
        {
            var found = spare[i].Target;
            if (found.Width != width || found.Height != height) continue;
            spare.RemoveAt(i);
            return found;
        }
        return device.NewTarget("mask", width, height);
    }

    public void Dispose()
    {
        foreach (var (target, _) in spare) target.Dispose();
    }
}
