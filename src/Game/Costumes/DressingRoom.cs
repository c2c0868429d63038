/*
 * Builds the surroundings that a costume screen puts its own controls into. The caller creates the
 * figure with Figure, keeps it for its view, and passes it to Build with the name label and the
 * contents of the sheet.
 */
using Hidamari.Client.Presentation.Rigs;

namespace Hidamari.Game.Costumes;

/// <summary>The cat on its mat before the restaurant, over the sheet with the clothes.</summary>
static class DressingRoom
{
    /// <summary>Where the sheet begins.</summary>
    public const float SheetTop = 1060;

    /// <summary>
    /// The sheet waits 300 units off its place until .12 s, overshoots by 12 at .36 s and settles
    /// at .45 s.
    /// </summary>
    static readonly AnimatorPlan rise = AnimatorPlan.Of(new AnimatorState("Rise", new Clip("Rise", .45f) { ClipTrack.MoveY("", (0, -300), (.12f, -300), (.36f, 12), (.45f, 0)) }));

    public static FigureStage Figure() => new(Place.Top(0, 604, 600, 740));

    /// <param name="name">On the ribbon.</param>
    public static SceneObject[] Build(FigureStage figure, Label name, SceneObject[] sheet) =>
    [
        new("Restaurant", Place.Fill()) { new Backdrop(Backgrounds.Portrait) },
        new("Mat", Place.Top(0, 968, 0, 0)) { Standing.At(PropSprites.Mat, 0, 0) },
        figure.Object, new BackArrow().Object, Tag.TitleOf(SceneText.Costume.Title).Object,
        new("Sheet", Place.Fill(0, SheetTop, 0, -100))
        {
            new Animator { Plan = rise }, new Skin(Sprites.Sheet),
            new SceneObject("Name", Place.Top(0, 0, 560, 96)) { new Skin(Sprites.Ribbon), new SceneObject("Text", Place.Fill(44, 0, 44, 4)) { name } },
            sheet,
        },
    ];
}
