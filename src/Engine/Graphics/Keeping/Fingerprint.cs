using System.Numerics;
using System.Runtime.CompilerServices;

namespace Hidamari.Engine.Graphics.Keeping;

/// <summary>Numbers that are equal when two things look equal.</summary>
static class Fingerprint
{
    /// <summary>The finest steps in which graphics cards place corners: less is no movement.</summary>
    const float Steps = 256;

    public static ulong Mix(ulong all, ulong next)
    {
        var x = (all ^ next) * 0x9E3779B97F4A7C15;
        return x ^ x >> 32;
    }

    public static ulong Of(Texture? texture) => texture == null ? 1 : (ulong)texture.Id << 32 | texture.Version;

    public static ulong Of(Material? material)
    {
        if (material == null) return 0;
        var all = (ulong)RuntimeHelpers.GetHashCode(material.Shader);
        foreach (var value in material.Values.Values)
        {
            all = Mix(all, (ulong)value.Kind << 32 | (uint)value.Numbers.Length);
            foreach (var number in value.Numbers) all = Mix(all, BitConverter.SingleToUInt32Bits(number));
            all = Mix(all, Of(value.Texture));
        }
        return all;
    }

    /// <param name="looks">What lies behind the numbers of the corner: its texture and material.</param>
    /// <param name="shift">The corner's place on a page of groups, which says nothing about its look.</param>
    public static ulong Of(in Corner corner, ulong looks, Vector2 shift)
    {
        var place = shift == Vector2.Zero ? corner.Position : Vector2.Round((corner.Position - shift) * Steps);
        var all = Mix(looks, BitConverter.SingleToUInt32Bits(place.X) | (ulong)BitConverter.SingleToUInt32Bits(place.Y) << 32);
        all = Mix(all, BitConverter.SingleToUInt32Bits(corner.Uv.X) | (ulong)BitConverter.SingleToUInt32Bits(corner.Uv.Y) << 32);
        all = Mix(all, corner.Color | (ulong)corner.Added << 32);
        return Mix(all, corner.Look & ~Corner.Slot);
    }

    public static ulong Of(PixelBox box) => Mix((uint)box.Left | (ulong)(uint)box.Bottom << 32, (uint)box.Right | (ulong)(uint)box.Top << 32);
}
