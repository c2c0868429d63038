/*
 * Builds its own small object with a label and an animator, and replays one clip each time Show is
 * called.
 */
namespace Hidamari.Game.MiniGames.Tower;

/// <summary>"+1" that rises and fades where the points were made.</summary>
public sealed class ScoreFloater : Component, ICompound
{
    /// <summary>
    /// Rest keeps the text invisible until the first Show. The text is full from .08 to .6, then
    /// fades while it still rises, 130 in all.
    /// </summary>
    static readonly AnimatorPlan plan = AnimatorPlan.Of(new("Rest", new("Rest") { ClipTrack.Alpha("Text", (0, 0)) }), new("Floating", new Clip("Floating", .9f)
    {
        ClipTrack.Alpha("Text", (0, 0), (.08f, 1), (.6f, 1), (.9f, 0)), ClipTrack.MoveY("Text", (0, 0), (.9f, 130)), ClipTrack.Scale("Text", (0, .5f), (.14f, 1.25f), (.26f, 1)),
    }));

    readonly Animator animator = new() { Plan = plan };
    readonly Label text = new("", TextLook.Title(84, TextLook.Cream) with { Paint = new(TextLook.Cream) { Outline = 9, OutlineColor = TextLook.Price } });

    public ScoreFloater(RectTransform place) => _ = new SceneObject("Floater", place) { this, animator, new SceneObject("Text", Place.Fill()) { text } };

    /// <param name="speed">As fast as the game.</param>
    public void Show(int points, float speed = 1)
    {
        text.Text = $"+{points}";
        animator.Speed = speed;
        // Starts from time 0, so points made during a running clip begin it anew with the new
        // text.
        animator.Play("Floating", 0);
    }
}
