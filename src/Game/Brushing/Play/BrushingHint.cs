namespace Hidamari.Game.Brushing.Play;

/// <summary>Tells how to brush, and names the place that the cat loves today as soon as the player has found it.</summary>
public sealed class BrushingHint : Component, ICompound
{
    static readonly AnimatorPlan plan = AnimatorPlan.Of(new("Hidden", new Clip("Hidden") { ClipTrack.Alpha("", (0, 0)) }),
        new("Show", new Clip("Show", .3f) { ClipTrack.Alpha("", (0, 0), (.1f, 1)), ClipTrack.Scale("", (0, .7f), (.18f, 1.08f), (.3f, 1)) }));

    readonly Animator animator = new() { Plan = plan };
    readonly Label words = new("", TextLook.Title(38));

    public BrushingHint(RectTransform place) => _ = new SceneObject("Hint", place)
    {
        this, animator, new Skin(Sprites.Pill) { TakesTouches = false }, new SceneObject("Heart", Place.Left(64, 0, 56, 56)) { Pictures.Of(Sprites.Heart) },
        new SceneObject("Words", Place.Fill(104, 0, 40, 4)) { words },
    };

    public void Show(string text)
    {
        words.Text = text;
        animator.Play("Show", 0);
    }
}
