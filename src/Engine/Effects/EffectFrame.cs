using Hidamari.Engine.Graphics;

namespace Hidamari.Engine.Effects;

/// <summary>The picture on its way through the effects: each step reads what the last one left and paints a new one.</summary>
public sealed class EffectFrame : IDisposable
{
    static readonly Shader plain = new("plain", "vec4 paint() { return vec4(texture(picture, uv).rgb, 1.); }");

    readonly Material copy = new(plain);
    GraphicsDevice device = null!;
    RenderTarget? source, destination, marks, marksOfWindow;

    /// <summary>Seconds.</summary>
    public double Time { get; private set; }

    public int Width => source!.Width;
    public int Height => source!.Height;

    /// <summary>What the next step reads.</summary>
    public Texture Source => source!.Texture;

    internal void Begin(GraphicsDevice device, RenderTarget? target, Rect area, double time)
    {
        (this.device, Time) = (device, time);
        device.Fit(ref source, "effects", (int)area.Width, (int)area.Height);
        device.Fit(ref destination, "effects", (int)area.Width, (int)area.Height);
        device.Copy(target, area, source!);
    }

    internal void End(RenderTarget? target, Rect area) => device.Paint(copy, Source, target, area);

    /// <param name="area">The part of the window that the picture shows.</param>
    internal void TakeMarks(Rect area)
    {
        device.Fit(ref marksOfWindow, "marks", device.Width, device.Height);
        device.Fit(ref marks, "marks", (int)area.Width, (int)area.Height);
        device.DrawMarks(marksOfWindow!);
        device.Copy(marksOfWindow, area, marks!);
    }

    /// <summary>Paints the whole picture anew.</summary>
    public void Step(Material material)
    {
        Paint(material, Source, destination!);
        (source, destination) = (destination, source);
    }

    /// <summary>Goes on with a picture that an effect has painted apart, stretched to the whole size.</summary>
    public void Show(Texture picture)
    {
        Paint(copy, picture, destination!);
        (source, destination) = (destination, source);
    }

    /// <summary>Paints onto a picture of the effect's own, which <see cref="Fit"/> makes.</summary>
    public void Paint(Material material, Texture from, RenderTarget onto)
    {
        material.Set("time", (float)(Time % 3600));
        material.Set("marks", marks?.Texture);
        device.Paint(material, from, onto);
    }

    /// <summary>A picture that is kept from frame to frame, as long as its size stays.</summary>
    /// <param name="scale">Of the whole picture.</param>
    public RenderTarget Fit(ref RenderTarget? target, float scale)
    {
        device.Fit(ref target, "effect", (int)(Width * scale), (int)(Height * scale));
        return target!;
    }

    public void Dispose()
    {
        foreach (var target in new[] { source, destination, marks, marksOfWindow }) target?.Dispose();
    }
}
