using Hidamari.Client.Domain.Brushing;

namespace Hidamari.Game.Brushing.Play;

/// <summary>Stars on the ribbon of a good brushing, and hearts that float round the cat.</summary>
static class BrushingPraise
{
    const float Apart = .12f, Rise = .34f;

    /// <summary>Three for the best grade, else one. They pop up one after the other once the object becomes active.</summary>
    /// <param name="place">Of their middle.</param>
    public static SceneObject Stars(BrushingResultType result, RectTransform place)
    {
        (float X, float Y, float Size)[] stars = result == BrushingResultType.Success ? [(0, 0, .6f)] : [(-90, 13, .42f), (0, 0, .6f), (90, 13, .42f)];
        var clip = new Clip("Rise", stars.Length * Apart + Rise);
        var row = new SceneObject("Stars", place) { new Animator { Plan = AnimatorPlan.Of(new AnimatorState("Rise", clip)) } };
        foreach (var (i, star) in stars.Index())
        {
            var start = i * Apart;
            clip.Add(ClipTrack.Scale($"Star{i}", (0, 0), (start, 0), (start + .14f, 1.3f), (start + .26f, .95f), (start + Rise, 1)));
            row.Add(new SceneObject($"Star{i}", Place.Center(star.X, star.Y, 0, 0)) { Standing.At(Sprites.LargeStar, 0, 0, star.Size) });
        }
        return row;
    }

    /// <param name="light">Whose sparkles they stand between.</param>
    public static void AddHearts(SceneObject light) => light.Add([Heart(-412, -160, 92, -10, 3.4f), Heart(420, -212, 70, 12, 2.9f)]);

    static SceneObject Heart(float x, float y, float size, float turn, float seconds) => new("Heart", Place.Center(x, y, 0, 0))
    {
        new SceneObject("Floating", Place.Center(size, size))
        {
            Pictures.Of(Sprites.Heart),
            new Animator
            {
                Plan = AnimatorPlan.Of(new AnimatorState("Float", new Clip("Float", seconds, loops: true)
                {
                    ClipTrack.MoveY("", (0, -8), (seconds / 2, 10), (seconds, -8)), ClipTrack.Turn("", (0, -turn - 5), (seconds / 2, -turn + 5), (seconds, -turn - 5)),
                })),
            },
        },
    };
}
