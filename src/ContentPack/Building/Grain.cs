namespace Hidamari.ContentPack.Building;

/// <summary>The lowest bit of a colour: nobody sees it and nothing can pack it. Without it pictures take a fifth less room.</summary>
static class Grain
{
    /// <summary>Sets the bit, so that white stays white, in premultiplied RGBA; there a colour never exceeds its alpha.</summary>
    public static void Remove(Span<byte> pixels)
    {
        for (var i = 0; i < pixels.Length; i += 4)
        {
            var alpha = pixels[i + 3];
            for (var color = i; color < i + 3; color++) pixels[color] = Math.Min((byte)(pixels[color] | 1), alpha);
        }
    }
}
