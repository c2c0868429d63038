/*
 * Builds a pill with a heart and a label under the given place and lets it pop up with the name of
 * the loved area. Show writes the text first and then plays the clip, so the old name does not
 * appear.
 */
using Hidamari.Client.Domain.Brushing;

namespace Hidamari.Game.Brushing.Play;

/// <summary>Names the place that the cat loves to be brushed at today, as soon as the player has found it.</summary>
public sealed class FoundPlace : Component, ICompound
{
    /// <summary>
    /// The pill is opaque after .1 s, grows from .7 past its size to 1.08 at .18 s and settles at 1
    /// at .3 s.
    /// </summary>
    static readonly AnimatorPlan plan = AnimatorPlan.Of(new("Hidden", new Clip("Hidden") { ClipTrack.Alpha("", (0, 0)) }),
        new("Show", new Clip("Show", .3f) { ClipTrack.Alpha("", (0, 0), (.1f, 1)), ClipTrack.Scale("", (0, .7f), (.18f, 1.08f), (.3f, 1)) }));

    readonly Animator animator = new() { Plan = plan };
    readonly Label name = new("", TextLook.Title(38));

    public FoundPlace(RectTransform place) => _ = new SceneObject("FoundPlace", place)
    {
        this, animator, new Skin(Sprites.Pill) { TakesTouches = false }, new SceneObject("Heart", Place.Left(64, 0, 56, 56)) { Pictures.Of(Sprites.Heart) },
        new SceneObject("Name", Place.Fill(104, 0, 40, 4)) { name },
    };

    public void Show(BrushingArea area)
    {
        name.Text = SceneText.Brushing.LovedPlace.ToText(area.ToText());
        animator.Play("Show", 0);
    }
}
