namespace Hidamari.Engine.Sound;

/// <summary>Stereo samples, one after another. Used while mixing, so it neither fails nor allocates.</summary>
interface ISamples
{
    /// <summary>Fills the span with left and right in turn; gives fewer samples than asked for only at the end.</summary>
    int Read(Span<float> stereo);
}
