using Hidamari.Engine.Animation;

namespace Hidamari.ContentPack.Art.Cats.Motions;

/// <summary>A smooth line through "time value, time value" over one pass from 0 to 1; in a loop its end runs into its start.</summary>
static class LoopCurve
{
    public static Func<float, float> Parse(string keys, bool loops)
    {
        var parts = Steps(keys).Select(k => (k.Time, Value: float.Parse(k.Value, System.Globalization.CultureInfo.InvariantCulture))).ToArray();
        if (!loops || parts.Length == 1) return new Curve(parts).At;
        return new Curve([.. parts.Select(k => (k.Time - 1, k.Value)), .. parts, .. parts.Select(k => (k.Time + 1, k.Value))]).At;
    }

    /// <summary>Reads "0 open, .4 half": what holds from a time on.</summary>
    public static (float Time, string Value)[] Steps(string text) => [.. text.Split(',').Select(key =>
    {
        var parts = key.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        return parts.Length == 1 ? (0, parts[0]) : (float.Parse(parts[0], System.Globalization.CultureInfo.InvariantCulture), parts[1]);
    })];
}
