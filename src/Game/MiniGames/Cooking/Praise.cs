/*
 * Shows a word of praise through an animator with two clips: Rest keeps it invisible, and Pop lets
 * it spring up and fade.
 */
namespace Hidamari.Game.MiniGames.Cooking;

/// <summary>A word for a tap that could not have been better.</summary>
public sealed class Praise : Component, ICompound
{
    const float Length = 1.2f;

    /// <summary>
    /// Pop is fully opaque from .08 to 1 second and ends at alpha 0, so the word is gone without a
    /// return to Rest.
    /// </summary>
    static readonly AnimatorPlan plan = AnimatorPlan.Of(new("Rest", new("Rest") { ClipTrack.Alpha("", (0, 0)) }), new("Pop", new Clip("Pop", Length)
    {
        ClipTrack.Alpha("", (0, 0), (.08f, 1), (Length - .2f, 1), (Length, 0)), ClipTrack.Scale("", (0, .4f), (.14f, 1.2f), (.26f, .96f), (.34f, 1)),
    }));

    readonly Animator animator = new() { Plan = plan };

    public Praise(RectTransform place)
    {
        _ = new SceneObject("Praise", place) { this, animator, new Tag(SceneText.MiniGame.Nice, Sprites.TagMustard, Place.Center(0, 104)) };
        Transform.LocalAngle = 6;
    }

    public void Show() => animator.Play("Pop", 0);
}
