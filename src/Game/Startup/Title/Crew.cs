using Hidamari.Engine.Skeletons;

namespace Hidamari.Game.Startup.Title;

/// <summary>The cats before the shop. Now and then one of them greets.</summary>
static class Crew
{
    /// <summary>Who stands where, from back to front: item of the cat, place of the feet on the stage, size.</summary>
    static readonly (int Id, float X, float Y, float Size)[] places =
    [
        (106050001, 340, 1236, 1.05f), (106040001, 752, 1240, 1.05f), (106030001, 150, 1418, 1.15f),
        (106020001, 922, 1420, 1.15f), (106010001, 562, 1450, 1.3f), (106060001, 342, 1470, 1.1f),
    ];

    public static IEnumerable<SceneObject> Build()
    {
        foreach (var (id, x, y, size) in places)
            if (Cat(id, Place.TopLeft(x, y, 0, 0), size) is { } cat) yield return cat;
    }

    /// <summary>None while the figures of the title are not there, as in tests.</summary>
    public static SceneObject? Cat(int id, RectTransform feet, float size)
    {
        if (World.Current.Content.Find<SkeletonData>(TitleSprites.Figure(id)) is not { } data) return null;
        var figure = new Figure(data);
        return new SceneObject($"Cat {id}", feet) { figure, new FigureGraphic(figure) { Scale = size, TakesTouches = false }, new Greeter(figure) };
    }
}
