using Hidamari.Engine.Skeletons;

namespace Hidamari.Game.Startup.Title;

/// <summary>The cats before the shop. Now and then one of them greets.</summary>
static class Crew
{
    /// <summary>
    /// Who stands where, from back to front: place of the feet on the stage, size, and how it passes the time. Six cats in one stance
    /// would look like toys on a shelf.
    /// </summary>
    static readonly (int Id, float X, float Y, float Size, string Stance, string Greeting)[] places =
    [
        (DinerCat.Latte, 340, 1236, 1.05f, "idle", "cheer"), (DinerCat.Sora, 752, 1240, 1.05f, "modest", "action"),
        (DinerCat.Kuro, 150, 1418, 1.15f, "modest", "action"), (DinerCat.Yuzu, 922, 1420, 1.15f, "proud", "cheer"),
        (DinerCat.Momo, 562, 1450, 1.3f, "idle", "action"), (DinerCat.Hai, 342, 1470, 1.1f, "fan", "cheer"),
    ];

    const double SecondsOfFirstPages = 4;

    public static IEnumerable<SceneObject> Build()
    {
        foreach (var (id, x, y, size, rest, greeting) in places)
            if (Cat(id, Place.TopLeft(x, y, 0, 0), size, rest, greeting) is { } cat) yield return cat;
    }

    /// <summary>None while the figures of the title are not there, as in tests.</summary>
    public static SceneObject? Cat(int id, RectTransform feet, float size, string rest, string greeting)
    {
        if (World.Current.Content.Find<SkeletonData>(TitleSprites.Figure(id)) is not { } data) return null;
        var figure = new Figure(data);
        return new SceneObject($"Cat {id}", feet)
        {
            figure, new FigureGraphic(figure) { Scale = size, TakesTouches = false }, new Greeter(figure, rest, greeting, SecondsOfFirstPages),
        };
    }
}
