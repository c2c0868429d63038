using System.Numerics;
using Hidamari.Engine.Skeletons;
using TouchArea = Hidamari.Engine.Skeletons.TouchArea;

namespace Hidamari.Client.Presentation.Rigs.Brushing;

/// <summary>
/// Lets a cat answer the hand itself, on top of its movements: what is stroked gives way and springs back, the head leans into the hand,
/// ears fold under it, and the eyes look where it is.
/// </summary>
public sealed class TouchResponse(SkeletonPlayer player) : Component
{
    const float Stiffness = 210, Damping = 15, LongestStep = 1 / 30f;

    /// <summary>Of the hand's way in a second, and at most so many units of the skeleton.</summary>
    const float Give = .035f, MostGive = 12;

    const float PurrsPerSecond = 23, PurrStrength = .7f;

    readonly Spring[] springs = new Spring[player.Data.Bones.Length];
    readonly int body = BoneOf(player, "body"), head = BoneOf(player, "head"), face = BoneOf(player, "face");
    readonly int[] ears = [BoneOf(player, "earN"), BoneOf(player, "earF")];

    Vector2 last;

    Vector2? hand;
    TouchArea? touched;

    /// <param name="at">Of the hand, in skeleton space.</param>
    /// <param name="part">What it strokes.</param>
    public void Feel(Vector2 at, TouchArea? part) => (hand, touched) = (at, part);

    public bool IsPurring { get; set; }

    static int BoneOf(SkeletonPlayer player, string name) => Array.FindIndex(player.Data.Bones, bone => bone.Name == name);

    protected override void OnLateUpdate()
    {
        var seconds = Math.Min(World.Clock.Delta, LongestStep);
        if (seconds <= 0) return;
        Span<Pull> pulls = stackalloc Pull[springs.Length];
        if (hand is { } at) Answer(at, seconds, pulls);
        for (var bone = 0; bone < springs.Length; bone++)
        {
            ref var spring = ref springs[bone];
            spring.Follow(pulls[bone], seconds);
            var purr = bone == body && IsPurring ? PurrStrength * MathF.Sin((float)(World.Clock.Time * PurrsPerSecond % 1) * MathF.Tau) : 0;
            player.Push(bone, new(spring.At.Step, spring.At.Turn, spring.At.Stretch + purr));
        }
    }

    void Answer(Vector2 hand, float seconds, Span<Pull> pulls)
    {
        var way = (hand - last) / seconds;
        last = hand;
        var fromHead = hand - player.PlaceOf("face");
        var isOnHead = touched?.Bone == head;
        // A cat rubs its head against the hand; otherwise it only turns to it.
        pulls[head] = new(Limited(fromHead * (isOnHead ? .09f : .02f), isOnHead ? 9 : 4), Math.Clamp(-fromHead.X * (isOnHead ? .07f : .014f), -6, 6), 0);
        pulls[face] = new(Limited(fromHead * .045f, 7), 0, 0);
        if (touched == null) return;
        if (isOnHead) FoldEars(hand, pulls);
        pulls[touched.Bone] += new Pull(Limited(way * Give, MostGive), 0, -2.5f);
    }

    void FoldEars(Vector2 hand, Span<Pull> pulls)
    {
        const float Reach = 110, Fold = 26;
        foreach (var ear in ears)
        {
            var away = player.PlaceOf(player.Data.Bones[ear].Name) - hand;
            pulls[ear] = new(default, -MathF.Sign(away.X) * Fold * Math.Max(0, 1 - away.Length() / Reach), 0);
        }
    }

    static Vector2 Limited(Vector2 way, float most) => way.LengthSquared() > most * most ? Vector2.Normalize(way) * most : way;

    readonly record struct Pull(Vector2 Step, float Turn, float Stretch)
    {
        public static Pull operator +(Pull a, Pull b) => new(a.Step + b.Step, a.Turn + b.Turn, a.Stretch + b.Stretch);
        public static Pull operator -(Pull a, Pull b) => a + b * -1;
        public static Pull operator *(Pull a, float b) => new(a.Step * b, a.Turn * b, a.Stretch * b);
    }

    /// <summary>Overshoots a little, as something stuffed does.</summary>
    struct Spring
    {
        public Pull At;
        Pull speed;

        public void Follow(Pull target, float seconds)
        {
            speed += (target - At) * (Stiffness * seconds) - speed * (Damping * seconds);
            At += speed * seconds;
        }
    }
}
