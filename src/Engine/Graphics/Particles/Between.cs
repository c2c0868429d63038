namespace Hidamari.Engine.Graphics.Particles;

/// <summary>Two numbers between which each particle draws its own; a single number stands for both.</summary>
public readonly record struct Between(float Low, float High)
{
    public static implicit operator Between(float value) => new(value, value);
    public static implicit operator Between((float Low, float High) ends) => new(ends.Low, ends.High);

    public float Draw(Random random) => Low == High ? Low : float.Lerp(Low, High, random.NextSingle());
}
