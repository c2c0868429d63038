namespace Hidamari.Engine.Effects.Lines;

/// <summary>Lines that are drawn anew all the time.</summary>
public abstract class LineEffect : PostProcessComponent
{
    /// <summary>Seconds, for whoever moves the lines himself; none lets them follow the game.</summary>
    public double? GlobalTime { get; set; }

    protected internal override void Render(EffectFrame frame)
    {
        Set((float)((GlobalTime ?? frame.Time) % 3600), 0, 3600, "clock");
        base.Render(frame);
    }
}
