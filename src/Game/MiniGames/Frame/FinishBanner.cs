using Hidamari.Client.Core.Animation;

namespace Hidamari.Game.MiniGames.Frame;

/// <summary>A way in which a run may end.</summary>
/// <param name="IsFeast">With confetti and a fanfare. Who has just fallen without a medal hears kind words alone.</param>
public sealed record Finish(Caption Words, bool IsFeast);

/// <summary>Words on a ribbon, and cats who come running, when a run is over.</summary>
static class FinishBanner
{
    const float Length = 2.6f, BlurAt = 2.2f;

    static readonly (int Cat, float X, float Size)[] cats = [(DinerCat.Kuro, -356, 1.3f), (DinerCat.Yuzu, 356, 1.3f), (DinerCat.Sora, 0, 1.42f)];

    /// <param name="height">Of the ribbon, from the upper edge.</param>
    /// <param name="player">A cat that plays itself, so that another one comes in its place.</param>
    public static MiniGameClearAnimator Build(float height, int player, Finish[] finishes)
    {
        var confetti = FestiveLight.Confetti();
        var animator = new MiniGameClearAnimator { Finishes = finishes, Confetti = confetti };
        var plan = new AnimatorPlan([new("Rest"), .. finishes.Select((_, i) => new AnimatorState(NameOf(i), ClipOf(i, finishes)))],
            [.. finishes.Select((_, i) => new AnimatorWay("Rest", NameOf(i)) { Trigger = NameOf(i) })]);
        _ = new SceneObject("Cheer", Place.Fill())
        {
            animator, new Animator { Plan = plan }, new AsyncAnimatorTrigger(), new TouchArea(), confetti,
            cats.Select((cat, i) => DinerCat.Build($"Cat{i}", cat.Cat == player ? DinerCat.Latte : cat.Cat, Place.Top(cat.X, 1832, 0, 0), cat.Size, "action")),
            finishes.Select((finish, i) => HoppingWords.OnRibbon(NameOf(i), finish.Words.Text, height, 124)),
        };
        return animator;
    }

    public static string NameOf(int finish) => $"Finish{finish}";

    static Clip ClipOf(int shown, Finish[] finishes)
    {
        var clip = new Clip(NameOf(shown), Length) { new ClipEvent(BlurAt, "AnimationEventShowBlur"), ClipEvent.End(Length, "OnEndAnimation") };
        if (finishes[shown].IsFeast) clip.Add(new ClipEvent(.1f, "AnimationEventPlaySe"));
        for (var i = 0; i < finishes.Length; i++)
            clip.Add(i == shown ? ClipTrack.ScaleX(NameOf(i), (0, 0), (.15f, 0), (.4f, 1.06f), (.52f, 1)) : ClipTrack.ScaleX(NameOf(i), (0, 0)));
        clip.HopIn(NameOf(shown), finishes[shown].Words.Text, .4f);
        for (var i = 0; i < cats.Length; i++)
        {
            var start = .8f + i * .12f;
            clip.Add(ClipTrack.MoveY($"Cat{i}", (0, -620), (start, -620), (start + .3f, 26), (start + .45f, 0)));
        }
        return clip;
    }
}
