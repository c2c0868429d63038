using Hidamari.Engine.Animation;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Graphics.Particles;

namespace Hidamari.Client.Ui.Kit;

/// <summary>Turning rays and sparkles behind something that the player got, and confetti before it.</summary>
public static class FestiveLight
{
    static readonly Color gold = Color.Hex("#ffe6a0");

    static readonly AnimatorPlan turning = AnimatorPlan.Of(new AnimatorState("Turning", new Clip("Turning", 60, loops: true) { ClipTrack.Turn("", (0, 0), (60, -360)) }));

    /// <summary>Where sparkles stand, from the middle of the light, and how large they are.</summary>
    static readonly (float X, float Y, float Size)[] sparkles = [(-240, -190, 1), (235, -225, 1.05f), (-325, -50, 1.6f), (325, -90, 1.9f), (-412, 102, 1.15f), (412, 80, 1.05f)];

    /// <param name="place">Of its middle; the light is larger than the screen.</param>
    public static SceneObject Build(RectTransform place) => new("Light", place)
    {
        new SceneObject("Glow", Place.Center(1900, 1900)) { Pictures.Of(Sprites.Glow, gold.WithAlpha(.5f)) },
        new SceneObject("Rays", Place.Center(2600, 2600)) { Pictures.Of(Sprites.Rays, gold.WithAlpha(.5f)), new Animator { Plan = turning } },
        Sparkles(sparkles),
    };

    /// <summary>Small lights that come and go round something.</summary>
    /// <param name="places">From the middle of the parent, and how large each is.</param>
    public static SceneObject[] Sparkles(params (float X, float Y, float Size)[] places) =>
        [.. places.Select((one, i) => new SceneObject("Sparkle", Place.Center(one.X, one.Y, 64 * one.Size, 64 * one.Size)) { Pictures.Of(Sprites.Sparkle), new Animator { Plan = Twinkle(i) } })];

    /// <summary>Each in its own time.</summary>
    static AnimatorPlan Twinkle(int i)
    {
        var (length, dark) = (1.9f + i * .23f, .3f + i % 3 * .35f);
        return AnimatorPlan.Of(new AnimatorState("Twinkle", new Clip("Twinkle", length, loops: true)
        {
            ClipTrack.Scale("", (0, 1), (dark, .55f), (dark + .5f, 1.1f), (length, 1)), ClipTrack.Alpha("", (0, 1), (dark, .35f), (dark + .5f, 1), (length, 1)),
        }));
    }

    /// <summary>Falls over the whole screen.</summary>
    public static SceneObject Confetti() => new("Confetti", Place.Top(0, -40, 0, 0))
    {
        new ParticleGraphic(new ParticleEmitter(new()
        {
            IsLoop = true, StartsFull = true, Rate = 13, Shape = BirthShape.Box, BoxSize = new(1180, 20), Speed = 0, Gravity = new(0, -90), Drag = .5f, Sway = 40,
            SwaysPerSecond = new(.3f, .8f), Life = 7, Size = new(12, 26), Rotation = new(0, 360), Spin = new(-160, 160),
            Colors = new((.25f, Color.Hex("#f0846f")), (.5f, Color.Hex("#7ea6dc")), (.75f, Color.Hex("#7cc3b4")), (1, Color.Hex("#fff3cf"))) { IsStepped = true },
            Sprites = World.Current.Content.Sprite(Sprites.Confetti) is { } piece ? [piece] : [],
        })) { PlaysOnEnable = true },
    };
}
