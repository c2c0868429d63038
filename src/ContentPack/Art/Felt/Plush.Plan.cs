using System.IO.Hashing;
using System.Runtime.InteropServices;

namespace Hidamari.ContentPack.Art.Felt;

public sealed unsafe partial class Plush
{
    /// <summary>What is drawn and sewn while nothing is painted yet, see <see cref="Describe"/>.</summary>
    public bool IsPlan => image == null;

    Plush(SKRect box, float scale, SKPictureRecorder recorder)
    {
        Box = box;
        Scale = scale;
        // Drawings may leave out what lies outside; a little more than the picture is sure to hold all that it shows.
        Canvas = recorder.BeginRecording(SKRect.Inflate(SKRect.Create(Size.Width, Size.Height), 8, 8));
        Aim(Canvas, 0, 0);
    }

    /// <summary>
    /// A fingerprint of everything that a drawing draws and sews, in its order. It takes a thirtieth of the time that painting takes.
    /// Shapes that are there twice may be written down once or twice, by chance; then a known picture is painted once more, which does no harm.
    /// </summary>
    public static UInt128 Describe(SKRect box, float scale, Action<Plush> draw)
    {
        using var recorder = new SKPictureRecorder();
        using var plan = new Plush(box, scale, recorder);
        draw(plan);
        using var commands = recorder.EndRecording();
        using var bytes = commands.Serialize();
        var hash = new XxHash128();
        hash.Append(bytes.AsSpan());
        hash.Append(MemoryMarshal.AsBytes<float>([box.Left, box.Top, box.Right, box.Bottom, scale]));
        return hash.GetCurrentHashAsUInt128();
    }

    /// <summary>Notes something among the commands that they do not know themselves.</summary>
    internal static void Note(SKCanvas plan, string kind, ReadOnlySpan<byte> what)
    {
        using var data = SKData.CreateCopy(what);
        plan.DrawAnnotation(default, kind, data);
    }

    void PlanSewing(SKPath shape, SKColor fill, float radius, Fibre fibre, Drop drop, Action<SKCanvas>? inner, Action<SKCanvas>? over)
    {
        Note(Canvas, "felt", MemoryMarshal.AsBytes<float>([radius, fibre.Shade, fibre.Light, fibre.Rim, fibre.Fuzz, fibre.Grain, drop.X, drop.Y, drop.Blur, drop.Opacity]));
        Canvas.Save();
        Aim(Canvas, 0, 0);
        using (var paint = new SKPaint { Color = fill }) Canvas.DrawPath(shape, paint);
        inner?.Invoke(Canvas);
        Canvas.Restore();
        Note(Canvas, "sewn", []);
        over?.Invoke(Canvas);
    }
}
