using Hidamari.Engine.Graphics;

namespace Hidamari.Engine.Effects;

/// <summary>An effect that is computed in a smaller picture of its own, smoothed there, and then laid over the scene.</summary>
public abstract class LayerEffect : PostProcessComponent
{
    RenderTarget? layer, between;

    /// <summary>The shader's parts: 0 draws the layer, 1 and 2 smooth it across and along, 3 lays it over.</summary>
    /// <param name="name">Under which part 3 knows the layer.</param>
    protected void Render(EffectFrame frame, float scale, int smoothings, string name)
    {
        var drawn = frame.Fit(ref layer, scale);
        frame.Paint(Part(0), frame.Source, drawn);
        for (var i = smoothings; i > 0; i--)
        {
            var half = frame.Fit(ref between, scale);
            frame.Paint(Part(1), drawn.Texture, half);
            frame.Paint(Part(2), half.Texture, drawn);
        }
        Set(Settle(frame, drawn.Texture), name);
        frame.Step(Part(3));
    }

    /// <summary>What is laid over in place of the smooth layer.</summary>
    protected virtual Texture Settle(EffectFrame frame, Texture layer) => layer;

    public override void Dispose()
    {
        layer?.Dispose();
        between?.Dispose();
        base.Dispose();
    }
}
