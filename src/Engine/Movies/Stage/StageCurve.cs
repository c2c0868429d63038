/*
 * Finds the value of a keyed curve at a moment by blending the two keys around it, at the pace of
 * the later one; the keys must be sorted by time.
 */
namespace Hidamari.Engine.Movies.Stage;

static class StageCurve
{
    /// <summary>The value at a moment; before the first key and after the last one it stays.</summary>
    public static float At(this StageKey[] keys, float time, float otherwise)
    {
        if (keys.Length == 0) return otherwise;
        var next = 0;
        while (next < keys.Length && keys[next].At <= time) next++;
        if (next == 0) return keys[0].Value;
        if (next == keys.Length) return keys[^1].Value;
        var (from, to) = (keys[next - 1], keys[next]);
        // Soft keys of 10 at 0 s and 20 at 2 s give t = .25 at .5 s, paced to .156, so about
        // 11.56.
        return from.Value + (to.Value - from.Value) * Paced(to.Pace, (time - from.At) / (to.At - from.At));
    }

    /// <summary>
    /// Springy goes about a tenth beyond 1 on its way and comes back; Jump holds the former value
    /// until the moment of its own key.
    /// </summary>
    static float Paced(Pace pace, float t) => pace switch
    {
        Pace.Soft => t * t * (3 - 2 * t),
        Pace.Starting => t * t,
        Pace.Landing => 1 - (1 - t) * (1 - t),
        Pace.Springy => 1 + 2.7f * MathF.Pow(t - 1, 3) + 1.7f * (t - 1) * (t - 1),
        Pace.Jump => 0,
        _ => t
    };
}
