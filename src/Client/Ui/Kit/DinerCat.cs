using Hidamari.Engine.Skeletons;

namespace Hidamari.Client.Ui.Kit;

/// <summary>One of the crew in front of the screen or behind a card, looking at the player.</summary>
public static class DinerCat
{
    public const int Momo = 106010001, Yuzu = 106020001, Kuro = 106030001, Sora = 106040001, Latte = 106050001, Hai = 106060001;

    public const string Sociable = "sociable";

    /// <param name="feet">None of its size counts.</param>
    /// <param name="motion">"idle" breathes and blinks, "action" greets, "cheer" has won something, <see cref="Sociable"/> does both in turn.</param>
    /// <param name="dressed">The cat in other than its everyday clothes.</param>
    public static SceneObject Build(string name, int id, RectTransform feet, float size, string motion = "idle", SkeletonData? dressed = null)
    {
        var cat = new SceneObject(name, feet);
        // In tests without pictures nobody is there.
        if ((dressed ?? World.Current.Content.Find<SkeletonData>(TitleSprites.Figure(id))) is not { } data) return cat;
        var figure = new Figure(data);
        cat.Add(figure);
        cat.Add(new FigureGraphic(figure) { Scale = size, TakesTouches = false });
        cat.Add((Component)(motion == Sociable ? new Greeter(figure) : new Moving(figure, motion)));
        return cat;
    }

    sealed class Moving(Figure figure, string motion) : Component
    {
        protected override void OnEnable()
        {
            figure.Player.Set(0, motion, loop: true);
            // Cats that breathe in step would look like one machine.
            figure.Player.Update(Random.Shared.NextSingle() * 2);
        }
    }
}
