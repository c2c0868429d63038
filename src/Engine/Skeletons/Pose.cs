using System.Numerics;

namespace Hidamari.Engine.Skeletons;

/// <summary>Numbers of all bones and looks of all slots, and the matrices that follow from them for one facing.</summary>
sealed class Pose
{
    readonly SkeletonData data;
    readonly float[] rest, before;
    readonly float[] turns;
    readonly Push[] pushes;
    readonly Foothold[] feet;
    float mixSeconds, mixLeft;

    public float[] Values { get; }
    public byte[] Looks { get; }

    /// <summary>From rest to now in skeleton space. A reaching limb has that of its free end; see <see cref="Limb"/> for its picture.</summary>
    public Matrix3x2[] Bones { get; }

    public Pose(SkeletonData data)
    {
        this.data = data;
        rest = new float[data.Bones.Length * Motion.PerBone];
        before = new float[rest.Length];
        turns = new float[data.Bones.Length];
        pushes = new Push[data.Bones.Length];
        feet = new Foothold[data.Bones.Length];
        Values = new float[rest.Length];
        Bones = new Matrix3x2[data.Bones.Length];
        Looks = new byte[data.Slots.Length];
        Rest();
    }

    /// <summary>The setup pose, at once.</summary>
    public void Rest()
    {
        rest.CopyTo(Values, 0);
        for (var i = 0; i < Looks.Length; i++) Looks[i] = data.Slots[i].Rest;
        mixLeft = 0;
    }

    /// <summary>From now on the pose slides from what it is to what the tracks say.</summary>
    public void StartMix(float seconds)
    {
        if (seconds <= 0)
        {
            mixLeft = 0;
            return;
        }
        Values.CopyTo(before, 0);
        mixSeconds = mixLeft = seconds;
    }

    /// <summary>Another posture has other drawings, which can't slide.</summary>
    public void StopMix() => mixLeft = 0;

    public void Read(Tracks tracks, float seconds)
    {
        rest.CopyTo(Values, 0);
        for (var i = 0; i < Looks.Length; i++) Looks[i] = data.Slots[i].Rest;
        for (var i = 0; i < tracks.Count; i++)
            if (tracks[i] is { Motion: { } motion } entry) motion.Apply(entry.PassTime, Values, Looks);
        if (mixLeft <= 0) return;
        mixLeft -= seconds;
        if (mixLeft <= 0) return;
        var part = 1 - mixLeft / mixSeconds;
        part = part * part * (3 - 2 * part);
        for (var i = 0; i < Values.Length; i++) Values[i] = before[i] + (Values[i] - before[i]) * part;
    }

    public void Push(int bone, in Push push) => pushes[bone] = push;

    /// <summary>Places all bones, parents first.</summary>
    /// <param name="way">Where feet step; none for straight ahead.</param>
    /// <param name="seconds">Since the last time.</param>
    public void Solve(Facing facing, Vector2? way, float seconds)
    {
        for (var i = 0; i < Bones.Length; i++)
        {
            ref readonly var place = ref facing.Places[i];
            ref readonly var push = ref pushes[i];
            var v = Values.AsSpan(i * Motion.PerBone, Motion.PerBone);
            var step = place.X * v[0] + place.Y * v[1] + push.Step;
            if (place.IsFoot && way is { } led) step += feet[i].Step(led * place.Z.Length(), v[2], seconds);
            else step += place.Z * v[2];
            var bone = data.Bones[i];
            var parent = bone.Parent < 0 ? Matrix3x2.Identity : Bones[bone.Parent];
            var turn = v[3] * place.Turn + push.Turn;
            if (bone.Parent >= 0) turn += turns[bone.Parent] * bone.Follow;
            turns[i] = turn;
            Bones[i] = place.Kind switch
            {
                BoneKind.Reach => Matrix3x2.CreateTranslation(Vector2.Transform(place.End + step, parent) - place.End),
                BoneKind.Stand => Stand(place, step, Vector2.Transform(place.Joint, parent) - place.Joint),
                _ => Turn(place.Joint, Vector2.Transform(place.Joint + step, parent), turn, v[4] + push.Stretch, v[5])
            };
        }
    }

    static Matrix3x2 Turn(Vector2 joint, Vector2 to, float degrees, float stretch, float size)
    {
        float all = 1 + size / 100, tall = 1 + stretch / 100, wide = all / MathF.Sqrt(tall);
        tall *= all;
        var (sin, cos) = degrees == 0 ? (0, 1) : MathF.SinCos(degrees * (MathF.PI / 180));
        var m = new Matrix3x2(wide * cos, wide * sin, -tall * sin, tall * cos, 0, 0);
        m.Translation = to - Vector2.TransformNormal(joint, m);
        return m;
    }

    /// <summary>The sole keeps flat and moves as it is told, the leg above it only leans.</summary>
    static Matrix3x2 Stand(in BonePlace place, Vector2 step, Vector2 hip)
    {
        var lean = (step.X - hip.X) / (place.Joint.Y - place.End.Y);
        return new(1, 0, -lean, 1, hip.X + lean * place.Joint.Y, step.Y);
    }

    /// <summary>Turns and stretches the picture of a limb from its joint to where its end is led.</summary>
    public Matrix3x2 Limb(int bone, in BonePlace place, Vector2 end)
    {
        var parent = data.Bones[bone].Parent;
        var from = parent < 0 ? place.Joint : Vector2.Transform(place.Joint, Bones[parent]);
        Vector2 drawn = end - place.Joint, led = Vector2.Transform(place.End, Bones[bone]) - from;
        float drawnLength = drawn.Length(), ledLength = led.Length();
        if (drawnLength < 1e-3f || ledLength < 1e-3f) return Matrix3x2.CreateTranslation(from - place.Joint);
        drawn /= drawnLength;
        led /= ledLength;
        var stretch = Math.Clamp(ledLength / drawnLength, .7f, 1.4f);
        // Along the limb as drawn, stretched, then along the limb as led.
        float ax = led.X * stretch, ay = led.Y * stretch;
        var m = new Matrix3x2(
            drawn.X * ax + drawn.Y * led.Y, drawn.X * ay - drawn.Y * led.X,
            drawn.Y * ax - drawn.X * led.Y, drawn.Y * ay + drawn.X * led.X, 0, 0);
        m.Translation = from - Vector2.TransformNormal(place.Joint, m);
        return m;
    }
}
