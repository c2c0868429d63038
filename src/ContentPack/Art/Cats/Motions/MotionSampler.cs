using Hidamari.ContentPack.Art.Cats.Baking;
using Hidamari.ContentPack.Art.Cats.Sewing;
using Hidamari.Engine.Skeletons;

namespace Hidamari.ContentPack.Art.Cats.Motions;

/// <summary>Turns a written movement into rows of numbers.</summary>
sealed class MotionSampler(string name, MotionScript written, MotionScript? pose, string[] postures, string[] facings)
{
    /// <summary>A foot that lands must not slide on, so steps take more rows.</summary>
    const float RowsPerSecond = 30, RowsPerSecondOfSteps = 75;
    const int FewestSteps = 16;

    /// <summary>Share of a pass by which the far paw of a galloping pair is behind the near one.</summary>
    const float Together = .1f;

    readonly MotionScript script = pose == null ? written : written.Over(pose with { Curves = [] });
    readonly bool loops = written.Once != true;
    readonly SortedDictionary<int, Func<float, float>> channels = [];
    readonly SortedDictionary<int, Func<float, byte>> looks = [];

    /// <summary>
    /// Places where the drawing falls into three parts, for facings towards the viewer and away from him. Usually a carried thing lies
    /// between body and near arm; a counter hides all but head and arms that reach over it; a standing body shows only its head above one.
    /// </summary>
    static readonly Dictionary<string, (float[] Front, float[] Back)> Cuts = new()
    {
        ["counter"] = ([9, 45], [-50, 45]),
        ["stand"] = ([45, 58], [-50, 45]),
        ["seat"] = ([-3, 40], [-3, 40])
    };

    public Motion Sample()
    {
        var seconds = script.Seconds ?? 1;
        foreach (var (channel, keys) in script.Curves.Concat(pose?.Curves ?? [])) AddCurve(channel, LoopCurve.Parse(keys, loops));
        if (MovesBody)
        {
            AddArm("N", script.Near ?? script.Arms ?? "hang", 1);
            AddArm("F", script.Far ?? script.Arms ?? "hang", -1);
        }
        if (script.Stride > 0)
        {
            AddSteps("legN", 0);
            AddSteps("legF", script.Gallop == true ? Together : .5f);
            if (script.Posture == "four") AddForelegs();
        }
        FollowFeet();
        AddLook("eyes", script.Eyes);
        AddLook("mouth", script.Mouth);
        AddLook("tool", script.Tool);
        foreach (var slot in (string[])["ground", "soleN", "soleF"]) AddLook(slot, script.Shadow);

        var repeat = script.Repeat ?? 1;
        var steps = Math.Max(FewestSteps, (int)MathF.Ceiling(seconds * (script.Stride > 0 ? RowsPerSecondOfSteps : RowsPerSecond)));
        float[] times = [.. Enumerable.Range(0, steps * repeat + 1).Select(i => i == steps * repeat ? 1 : i % steps / (float)steps)];
        return new(name, seconds * repeat, (byte)Math.Max(0, Array.IndexOf(postures, script.Posture)), steps * repeat,
            [.. channels.Keys.Select(k => (ushort)k)], [.. times.SelectMany(t => channels.Values.Select(c => c(t)))],
            [.. looks.Keys.Select(k => (byte)k)], [.. times.SelectMany(t => looks.Values.Select(l => l(t)))],
            [.. Enumerable.Range(0, repeat).SelectMany(i => Events.Select(e => new MotionEvent((i + e.Time) * seconds, e.Value)))],
            script.Cut == null ? null : [.. facings.Select(f => f.StartsWith('N') ? Cuts[script.Cut].Back : Cuts[script.Cut].Front)],
            script.Stride > 0 ? 2 * script.Stride.Value / (Stand * seconds) : 0);
    }

    /// <summary>A movement of the face alone may be laid over any other.</summary>
    bool MovesBody => script.Curves.Count > 0;

    float Stand => script.Stand ?? .56f;
    (float Time, string Value)[] Events => script.Events == null ? [] : LoopCurve.Steps(script.Events);

    void AddCurve(string name, Func<float, float> curve)
    {
        var dot = name.IndexOf('.');
        var (bone, channel) = (name[..dot], Enum.Parse<Channel>(name[(dot + 1)..], ignoreCase: true));
        if (bone is "tail1" or "tail2" or "tail3")
        {
            // Each of the three bends at two links.
            var link = (bone[^1] - '1') * 2 + 1;
            for (var i = 0; i < 2; i++) Add("tail" + (link + i), channel, t => curve(t) / 2);
        }
        else Add(bone, channel, curve);
    }

    void Add(string bone, Channel channel, Func<float, float> curve)
    {
        var index = Anatomy.BoneOf(bone) * Motion.PerBone + (int)channel;
        channels[index] = channels.TryGetValue(index, out var more) ? t => more(t) + curve(t) : curve;
    }

    void AddLook(string slot, string? text)
    {
        if (text == null) return;
        var index = Anatomy.SlotOf(slot);
        (float Time, byte Look)[] steps = [.. LoopCurve.Steps(text).Select(s => (s.Time, Anatomy.Look(index, s.Value)))];
        looks[index] = t => steps.Last(s => s.Time <= t + 1e-4f || s == steps[0]).Look;
    }

    /// <summary>A hand starts from where its drawing has it. When the drawing changes, the hand gets there in a short glide.</summary>
    void AddArm(string side, string text, int sign)
    {
        const float Glide = .12f;
        AddLook("arm" + side, text);
        (float Time, Vector3 Hand)[] steps = [.. LoopCurve.Steps(text).Select(s =>
            (s.Time, Array.Find(Arms.Looks, l => l.Name == s.Value)!.Hand - Arms.Looks[0].Hand))];
        if (steps.All(s => s.Hand == default)) return;
        var glide = Glide / (script.Seconds ?? 1);
        Add("arm" + side, Channel.X, t => Rest(t).X * sign);
        Add("arm" + side, Channel.Y, t => Rest(t).Y);
        Add("arm" + side, Channel.Z, t => Rest(t).Z);

        Vector3 Rest(float t)
        {
            var rest = steps[0].Hand;
            for (var i = 1; i < steps.Length; i++)
            {
                var part = Math.Clamp((t - steps[i].Time) / glide + .5f, 0, 1);
                rest = Vector3.Lerp(rest, steps[i].Hand, part * part * (3 - 2 * part));
            }
            return rest;
        }
    }

    /// <summary>In a walk each paw follows the one behind it; in a gallop the forelegs land while the hind legs push.</summary>
    void AddForelegs()
    {
        var after = script.Gallop == true ? .5f : .75f;
        AddSteps("armN", after);
        AddSteps("armF", script.Gallop == true ? after + Together : after - .5f);
    }

    /// <summary>
    /// A standing foot goes straight back at walking speed, so it does not slide; a swinging one leaves and lands with that same speed.
    /// </summary>
    void AddSteps(string leg, float shift)
    {
        var reach = script.Stride!.Value;
        Add(leg, Channel.Z, t => Step(t).Forward);
        Add(leg, Channel.Y, t => Step(t).Up);

        (float Forward, float Up) Step(float t)
        {
            t = (t + shift) % 1;
            if (t < Stand) return (reach - 2 * reach * t / Stand, 0);
            float s = (t - Stand) / (1 - Stand), s2 = s * s, s3 = s2 * s, slope = -2 * reach * (1 - Stand) / Stand;
            return ((2 * s3 - 3 * s2 + 1) * -reach + (s3 - 2 * s2 + s) * slope + (3 * s2 - 2 * s3) * reach + (s3 - s2) * slope,
                (script.Lift ?? 9) * MathF.Pow(MathF.Sin(MathF.PI * MathF.Pow(s, .8f)), 1.3f));
        }
    }

    /// <summary>The shadow of a foot stays on the floor and gets smaller while the foot is up; so does that of the body in a jump.</summary>
    void FollowFeet()
    {
        Func<float, float> up = Of("floor", Channel.Y) is { } jump ? t => jump(t) : _ => 0;
        foreach (var side in (string[])["N", "F"])
        {
            foreach (var channel in (Channel[])[Channel.X, Channel.Z])
                if (Of("leg" + side, channel) is { } way) Add("sole" + side, channel, way);
            var lift = Of("leg" + side, Channel.Y);
            if (lift != null || Of("floor", Channel.Y) != null) Add("sole" + side, Channel.Size, t => Shrink((lift?.Invoke(t) ?? 0) + up(t), 16));
        }
        if (Of("floor", Channel.Y) != null) Add("ground", Channel.Size, t => Shrink(up(t), 90));

        Func<float, float>? Of(string bone, Channel channel) => channels.GetValueOrDefault(Anatomy.BoneOf(bone) * Motion.PerBone + (int)channel);
        static float Shrink(float height, float half) => 100 / (1 + MathF.Max(0, height) / half) - 100;
    }
}
