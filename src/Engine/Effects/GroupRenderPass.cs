using Hidamari.Engine.Graphics;

namespace Hidamari.Engine.Effects;

/// <summary>Sends the picture through effects, one after the other. One that the graphics card can't do is left out.</summary>
public sealed class GroupRenderPass : IDrawPass, IDisposable
{
    readonly EffectFrame frame = new();

    public List<PostProcessComponent> Effects { get; init; } = [];

    /// <summary>The part of the target that they change, in pixels; none = all of it.</summary>
    public Rect? Area { get; set; }

    /// <summary>The part of the window that the target shows there, when the target is not the window.</summary>
    public Rect? AreaOfWindow { get; set; }

    /// <summary>Seconds, for those that move.</summary>
    public double Time { get; set; }

    public bool IsActive => Effects.Exists(IsOn);
    public bool ReadsMarks => Effects.Exists(effect => IsOn(effect) && effect.ReadsMarks);

    static bool IsOn(PostProcessComponent effect) => effect.Enabled && effect.IsActive;

    public void Run(GraphicsDevice device, RenderTarget? target)
    {
        var area = Area ?? new(0, 0, target?.Width ?? device.Width, target?.Height ?? device.Height);
        bool hasBegun = false, hasMarks = false;
        foreach (var effect in Effects)
        {
            if (!IsOn(effect) || !device.CanUse(effect.Shader)) continue;
            if (!hasBegun) frame.Begin(device, target, area, Time);
            if (effect.ReadsMarks && !hasMarks) frame.TakeMarks(AreaOfWindow ?? area);
            (hasBegun, hasMarks) = (true, hasMarks || effect.ReadsMarks);
            effect.Render(frame);
        }
        if (hasBegun) frame.End(target, area);
    }

    public void Dispose()
    {
        frame.Dispose();
        foreach (var effect in Effects) effect.Dispose();
    }
}
