namespace Hidamari.Engine.Skeletons;

/// <summary>A named moment of a motion.</summary>
public readonly record struct MotionEvent(float Time, string Name);

/// <summary>
/// A movement, sampled at even steps so that playing it means mixing two rows of numbers. What it does not name stays at rest, or as
/// tracks below leave it.
/// </summary>
/// <param name="Posture">Index into <see cref="SkeletonData.Postures"/>.</param>
/// <param name="Steps">Rows - 1; the last row is the end, for a loop the same as the first.</param>
/// <param name="Channels">What the columns of <paramref name="Values"/> set: bone × <see cref="Motion.PerBone"/> + <see cref="Channel"/>.</param>
/// <param name="Slots">What the columns of <paramref name="Looks"/> set.</param>
/// <param name="Cuts">Splits the drawing elsewhere than the facing does, by facing; none to keep its cuts.</param>
/// <param name="FloorSpeed">Skeleton units per second at which standing feet do not slide; 0 if the motion stays in place.</param>
public sealed record Motion(
    string Name, float Seconds, byte Posture, int Steps, ushort[] Channels, float[] Values, byte[] Slots, byte[] Looks, MotionEvent[] Events,
    float[]?[]? Cuts, float FloorSpeed)
{
    public const int PerBone = 6;

    /// <summary>Writes the state at a time from 0 to <see cref="Seconds"/> over what is there.</summary>
    public void Apply(float time, Span<float> pose, Span<byte> looks)
    {
        var at = Math.Clamp(time / Seconds, 0, 1) * Steps;
        var row = Math.Min((int)at, Steps - 1);
        var part = at - row;
        var from = Values.AsSpan(row * Channels.Length, Channels.Length * 2);
        for (var i = 0; i < Channels.Length; i++)
        {
            var value = from[i];
            pose[Channels[i]] = value + (from[i + Channels.Length] - value) * part;
        }
        var shown = Looks.AsSpan((part > .999f ? row + 1 : row) * Slots.Length, Slots.Length);
        for (var i = 0; i < Slots.Length; i++) looks[Slots[i]] = shown[i];
    }
}
