using System.IO.Hashing;
using System.Runtime.InteropServices;
using System.Text;

namespace Hidamari.ContentPack.Recipes;

/// <summary>
/// A picture that is described but not painted yet. Two with the same description come out the same as long as the code that paints them
/// stays as it is, so the pack builder paints only what it has never seen.
/// </summary>
public sealed class Painting
{
    /// <param name="description">Everything that decides about the pixels, besides the code of <paramref name="paint"/>.</param>
    /// <param name="paint">Must give the same pixels each time. The caller disposes the bitmap (premultiplied RGBA).</param>
    public Painting(UInt128 description, Func<SKBitmap> paint) : this(description, paint, [paint.Method.DeclaringType!]) { }

    Painting(UInt128 description, Func<SKBitmap> paint, IReadOnlyList<Type> code) => (Description, Paint, Code) = (description, paint, code);

    public UInt128 Description { get; }
    public Func<SKBitmap> Paint { get; }

    /// <summary>Classes that take part in painting.</summary>
    public IReadOnlyList<Type> Code { get; }

    /// <summary>Works on the finished picture.</summary>
    /// <param name="step">Names the step with all that it depends on.</param>
    /// <param name="work">Disposes the picture that it gets, unless it gives it back.</param>
    public Painting Then(string step, Func<SKBitmap, SKBitmap> work) =>
        new(Describe(step, Description), () => work(Paint()), [.. Code, work.Method.DeclaringType!]);

    /// <summary>One description of several things.</summary>
    public static UInt128 Describe(string text, params ReadOnlySpan<UInt128> parts)
    {
        var hash = new XxHash128();
        hash.Append(MemoryMarshal.AsBytes(parts));
        hash.Append(Encoding.UTF8.GetBytes(text));
        return hash.GetCurrentHashAsUInt128();
    }
}
