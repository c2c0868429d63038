namespace Hidamari.Engine.Movies;

/// <param name="RateNumerator">Pictures for every <paramref name="RateDenominator"/> seconds, such as 30000 and 1001.</param>
public readonly record struct MovieInfo(int Width, int Height, int RateNumerator, int RateDenominator, int Frames)
{
    public double Rate => (double)RateNumerator / RateDenominator;
    public double Seconds => Frames / Rate;

    /// <summary>The picture that is seen at a moment.</summary>
    public int FrameAt(double seconds) => Math.Clamp((int)(seconds * Rate + 1e-6), 0, Frames - 1);
}
