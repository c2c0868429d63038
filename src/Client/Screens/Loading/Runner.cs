/*
 * Builds a looping picture in code: a sun, speed lines and dust that animate themselves, and a
 * skeleton cat whose bowl follows it. Build puts the parts together, while Line and Puff make the
 * moving pieces and leave their motion to Flying.
 */
using Hidamari.Client.Ui.Kit;
using Hidamari.Engine.Animation;
using Hidamari.Engine.Skeletons;

namespace Hidamari.Client.Screens.Loading;

/// <summary>A cat that runs with a bowl before the sun, for longer waits.</summary>
static class Runner
{
    /// <summary>
    /// Used for both the drawn figure and the bowl's follower; with two different values the bowl
    /// would drift from the cat.
    /// </summary>
    const float Size = 1.75f;

    public static SceneObject Build(RectTransform place)
    {
        var sign = new SceneObject("Runner", place)
        {
            new SceneObject("Sun", Place.Center(680, 680)) { Pictures.Of(TitleSprites.LoadingDisc) },
            Line(-330, -170, 240, .62f), Line(-300, -84, 240, .5f), Line(-350, 14, 200, .71f), Line(-390, 100, 180, .57f),
            Puff(-290, 262, .9f), Puff(-380, 274, 1.2f),
        };
        // Without the skeleton the sign is still usable: sun, lines and dust, but neither cat nor
        // bowl.
        if (World.Current.Content.Find<SkeletonData>(TitleSprites.Runner) is not { } data) return sign;
        // One Figure serves the graphic and the follower, so the bowl moves with the very pose
        // that is drawn.
        var figure = new Figure(data);
        figure.Player.Set(0, "run_tanvel", loop: true);
        var bowl = new SceneObject("Bowl", Place.Center(150, 150)) { Pictures.Of(Sprites.Bowl), new FigureFollower(figure, "ref_tanvel", Size) };
        sign.Add(new SceneObject("Cat", Place.Center(10, 270, 0, 0)) { figure, new FigureGraphic(figure) { Scale = Size, TakesTouches = false }, bowl });
        return sign;
    }

    /// <summary>
    /// The negative way makes MoveX run from 75 down to -75. At .62 seconds the line is fully
    /// visible from .124 to .434, and its alpha is 0 at both ends, which hides the jump back.
    /// </summary>
    static SceneObject Line(float x, float y, float width, float seconds) =>
        new("Line", Place.Center(x, y, width, 14)) { Pictures.Of(TitleSprites.SpeedLine), Flying(seconds, -150) };

    static SceneObject Puff(float x, float y, float seconds) =>
        new("Dust", Place.Center(x, y, 84, 56)) { Pictures.Of(TitleSprites.Dust), Flying(seconds, -80) };

    /// <summary>Flies past and fades, again and again. Different lengths keep the parts out of step.</summary>
    static Animator Flying(float seconds, float way) => new()
    {
        Plan = AnimatorPlan.Of(new AnimatorState("Fly", new Clip("Fly", seconds, loops: true)
        {
            ClipTrack.MoveX("", (0, -way / 2), (seconds, way / 2)), ClipTrack.Alpha("", (0, 0), (seconds * .2f, 1), (seconds * .7f, 1), (seconds, 0)),
        })),
    };
}
