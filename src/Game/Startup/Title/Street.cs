/*
 * Builds the street behind the title as one object with a child for each layer, the sky first and
 * the light last. The cats stand between the plants and the light, so the light lies over them as
 * well. Layers that live get an animator of their own with one looping clip, whose empty path
 * means the object itself.
 */
namespace Hidamari.Game.Startup.Title;

/// <summary>The shop in the morning: clouds drift, the sun turns, lanterns and curtain sway.</summary>
static class Street
{
    /// <summary>
    /// Each loop ends on the value it began with, so no jump shows; for the sun, 360 degrees is 0
    /// again. The lanterns start to opposite sides and take 3.6 and 4.1 seconds, so they do not
    /// swing as one.
    /// </summary>
    public static SceneObject Build(IEnumerable<SceneObject> crew) => new("Street", Place.Top(0, 960, 1080, 1920))
    {
        Part(TitleSprites.Sky), Moving(TitleSprites.Sun, Loop(90, ClipTrack.Turn("", (0, 0), (90, 360)))),
        Moving(TitleSprites.CloudHigh, Drift(26, 40)), Moving(TitleSprites.CloudRight, Drift(34, -46)),
        Moving(TitleSprites.CloudLeft, Drift(38, 34)), Moving(TitleSprites.CloudLow, Drift(30, -30)),
        Part(TitleSprites.Hills), Part(TitleSprites.Shop),
        Hanging(TitleSprites.Curtain, Loop(4.4f, ClipTrack.Turn("", (0, -.5f), (2.2f, .5f), (4.4f, -.5f)), ClipTrack.ScaleX("", (0, 1), (1.6f, .985f), (4.4f, 1)))),
        Part(TitleSprites.Roof),
        Hanging(TitleSprites.LanternLeft, Loop(3.6f, ClipTrack.Turn("", (0, -2.4f), (1.8f, 2.4f), (3.6f, -2.4f)))),
        Hanging(TitleSprites.LanternRight, Loop(4.1f, ClipTrack.Turn("", (0, 2.2f), (2.05f, -2.2f), (4.1f, 2.2f)))),
        Part(TitleSprites.Paving), Part(TitleSprites.Grass), Part(TitleSprites.Porch), Part(TitleSprites.PlantLeft), Part(TitleSprites.PlantRight),
        crew,
        Part(TitleSprites.Light),
    };

    static SceneObject Part(Layer layer) => new(layer.Sprite, Place.TopLeft(layer.MiddleX, layer.MiddleY, layer.Width, layer.Height)) { Pictures.Of(layer.Sprite) };

    static SceneObject Moving(Layer layer, Clip clip)
    {
        var part = Part(layer);
        part.Add(new Animator { Plan = AnimatorPlan.Of(new AnimatorState("Alive", clip)) });
        return part;
    }

    /// <summary>Swings from its upper edge.</summary>
    static SceneObject Hanging(Layer layer, Clip clip)
    {
        var part = Moving(layer, clip);
        ((RectTransform)part.Transform).WithPivot(.5f, 1);
        return part;
    }

    /// <summary>
    /// Goes out for half the time and back for the other: Drift(26, 40) is 40 away at 13 seconds
    /// and home at 26. A negative way sets out to the other side.
    /// </summary>
    static Clip Drift(float seconds, float way) => Loop(seconds, ClipTrack.MoveX("", (0, 0), (seconds / 2, way), (seconds, 0)));

    /// <summary>
    /// The last key of each track should lie at the given seconds, or the loop would not close
    /// smoothly.
    /// </summary>
    static Clip Loop(float seconds, params ClipTrack[] tracks)
    {
        var clip = new Clip("Alive", seconds, loops: true);
        foreach (var track in tracks) clip.Add(track);
        return clip;
    }
}
