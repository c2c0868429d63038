using Hidamari.Engine.Graphics;

namespace Hidamari.Engine.Effects.Lights;

/// <summary>Bright places shine over their edges, as lamps do in the eye.</summary>
public sealed class Bloom : PostProcessComponent
{
    /// <summary>Each halves the picture once more; together they reach far with few samples.</summary>
    const int Levels = 5;

    readonly RenderTarget?[] shine = new RenderTarget?[Levels], gathered = new RenderTarget?[Levels - 1];

    public Bloom() => (Threshold, Scatter, Tint) = (.9f, .7f, Color.White);

    /// <summary>Only what is brighter shines.</summary>
    public float Threshold { get => Number(); set => Set(value, 0, 1); }
    public float Intensity { get => Number(); set => Set(value, 0, 10); }

    /// <summary>How far the light reaches.</summary>
    public float Scatter { get => Number(); set => Set(value, 0, 1); }
    public Color Tint { get => Rgba(); set => Set(value); }

    public override bool IsActive => Intensity > 0;

    protected internal override void Render(EffectFrame frame)
    {
        var from = frame.Source;
        for (var i = 0; i < Levels; i++)
        {
            var smaller = frame.Fit(ref shine[i], 1f / (2 << i));
            frame.Paint(Part(i == 0 ? 0 : 1), from, smaller);
            from = smaller.Texture;
        }
        for (var i = Levels - 2; i >= 0; i--)
        {
            Set(from, "wide");
            var larger = frame.Fit(ref gathered[i], 1f / (2 << i));
            frame.Paint(Part(2), shine[i]!.Texture, larger);
            from = larger.Texture;
        }
        Set(from, "wide");
        frame.Step(Part(3));
    }

    public override void Dispose()
    {
        foreach (var target in shine.Concat(gathered)) target?.Dispose();
        base.Dispose();
    }
}
