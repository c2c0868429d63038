using Hidamari.Engine.Animation;
using Hidamari.Engine.Graphics;

namespace Hidamari.Client.Ui.Kit;

/// <summary>Turning rays and sparkles behind something that the player got.</summary>
public static class FestiveLight
{
    static readonly Color gold = Color.Hex("#ffe6a0");

    static readonly AnimatorPlan turning = AnimatorPlan.Of(new AnimatorState("Turning", new Clip("Turning", 60, loops: true) { ClipTrack.Turn("", (0, 0), (60, -360)) }));

    /// <summary>Where sparkles stand, from the middle of the light, and how large they are.</summary>
    static readonly (float X, float Y, float Size)[] sparkles = [(-240, -190, 1), (235, -225, 1.05f), (-325, -50, 1.6f), (325, -90, 1.9f), (-412, 102, 1.15f), (412, 80, 1.05f)];

    /// <param name="place">Of its middle; the light is larger than the screen.</param>
    public static SceneObject Build(RectTransform place) => new("Light", place)
    {
        new SceneObject("Rays", Place.Center(2600, 2600)) { Pictures.Of(Sprites.Rays, gold.WithAlpha(.5f)), new Animator { Plan = turning } },
        sparkles.Select((one, i) => new SceneObject("Sparkle", Place.Center(one.X, one.Y, 64 * one.Size, 64 * one.Size)) { Pictures.Of(Sprites.Sparkle), new Animator { Plan = Twinkle(i) } }),
    };

    /// <summary>Each in its own time.</summary>
    static AnimatorPlan Twinkle(int i)
    {
        var (length, dark) = (1.9f + i * .23f, .3f + i % 3 * .35f);
        return AnimatorPlan.Of(new AnimatorState("Twinkle", new Clip("Twinkle", length, loops: true)
        {
            ClipTrack.Scale("", (0, 1), (dark, .55f), (dark + .5f, 1.1f), (length, 1)), ClipTrack.Alpha("", (0, 1), (dark, .35f), (dark + .5f, 1), (length, 1)),
        }));
    }
}
