using System.Collections;
using System.Numerics;
using Hidamari.Engine.Objects;
using Hidamari.Engine.Ui;

namespace Hidamari.Engine.Animation;

/// <summary>
/// A short animation of an object and what lies below it, written as tracks of keys and events. Paths name children ("Window/Title");
/// an empty path is the object itself.
/// </summary>
public sealed class Clip(string name, float length = 0, bool loops = false) : IEnumerable
{
    internal readonly List<ClipTrack> Tracks = [];
    internal readonly List<ClipEvent> Events = [];

    public string Name { get; } = name;
    public float Length { get; } = length;
    public bool Loops { get; } = loops;

    public void Add(ClipTrack track) => Tracks.Add(track);

    public void Add(ClipEvent happening)
    {
        var at = Events.FindIndex(e => e.Time > happening.Time);
        Events.Insert(at < 0 ? Events.Count : at, happening);
    }

    IEnumerator IEnumerable.GetEnumerator() => Tracks.GetEnumerator();
}

/// <summary>
/// Calls a method of that name on the object's components. An event at the clip's end whose absence would leave somebody waiting is
/// <see cref="Always"/>: it also comes when the object is hidden half-way.
/// </summary>
public sealed record ClipEvent(float Time, string Method, object? Argument = null, bool Always = false)
{
    public static ClipEvent End(float time, string method, object? argument = null) => new(time, method, argument, Always: true);
}

/// <summary>One moving property. "bind" looks the target up once and gives the setter; rest values are taken at that moment.</summary>
public sealed class ClipTrack(string path, Curve curve, Func<SceneObject, Action<float>?> bind)
{
    internal Curve Curve { get; } = curve;

    internal Action<float>? Bind(SceneObject root) =>
        (path.Length == 0 ? root : root.Find(path)) is { } target ? bind(target) : null;

    /// <summary>The opacity of the element with all below it.</summary>
    public static ClipTrack Alpha(string path, params ReadOnlySpan<(float, float)> keys) => new(path, new(keys), target =>
    {
        var group = target.GetOrAdd<CanvasGroup>();
        return value => group.Alpha = value;
    });

    /// <summary>A factor of the size at rest.</summary>
    public static ClipTrack Scale(string path, params ReadOnlySpan<(float, float)> keys) => new(path, new(keys), target =>
    {
        var rest = target.Transform.LocalScale;
        return value => target.Transform.LocalScale = new(rest.X * value, rest.Y * value, rest.Z);
    });

    public static ClipTrack ScaleX(string path, params ReadOnlySpan<(float, float)> keys) => new(path, new(keys), target =>
    {
        var rest = target.Transform.LocalScale;
        return value => target.Transform.LocalScale = target.Transform.LocalScale with { X = rest.X * value };
    });

    /// <summary>Degrees against the clock, added to the turn at rest.</summary>
    public static ClipTrack Turn(string path, params ReadOnlySpan<(float, float)> keys) => new(path, new(keys), target =>
    {
        var rest = target.Transform.LocalAngle;
        return value => target.Transform.LocalAngle = rest + value;
    });

    /// <summary>Units to the right of the place at rest.</summary>
    public static ClipTrack MoveX(string path, params ReadOnlySpan<(float, float)> keys) => Move(path, new(keys), Vector3.UnitX);

    /// <summary>Units above the place at rest.</summary>
    public static ClipTrack MoveY(string path, params ReadOnlySpan<(float, float)> keys) => Move(path, new(keys), Vector3.UnitY);

    static ClipTrack Move(string path, Curve curve, Vector3 direction) => new(path, curve, target =>
    {
        var shift = 0f;   // moves along both directions and by others add up
        return value =>
        {
            target.Transform.LocalPosition += direction * (value - shift);
            shift = value;
        };
    });

    /// <summary>On with a 1, off with a 0, at the very time of the key.</summary>
    public static ClipTrack Active(string path, params ReadOnlySpan<(float, float)> keys) =>
        new(path, Curve.Steps(keys), target => value => target.Active = value >= .5f);

    public static ClipTrack Of<T>(string path, Action<T, float> set, params ReadOnlySpan<(float, float)> keys) where T : class =>
        new(path, new(keys), target => target.Get<T>() is { } component ? value => set(component, value) : null);
}
