/*
 * Works out the places for the icons of a draw and creates their views.
 */
namespace Hidamari.Game.Gachas.Result;

/// <summary>Where things lie: one alone large in the middle with its name, ten in rows of three, four and three.</summary>
static class ResultTable
{
    const float Gap = 24, Pitch = 291, LoneSize = 2.3f, LoneTop = 150;

    static readonly int[] rows = [3, 4, 3];

    /// <summary>
    /// Zip ends with the shorter side: fewer than ten things leave the last places empty, and no
    /// more than ten are shown.
    /// </summary>
    public static IEnumerable<GachaResultIconView> Lay(IReadOnlyList<GachaResultIconPresenter> things) =>
        things.Count == 1 ? [new(things[0], Icon(0, LoneTop, LoneSize), LoneSize)] : Places().Zip(things, (place, thing) => new GachaResultIconView(thing, place));

    public static SceneObject NameOf(GachaResultIconPresenter lone) => new("Name", Place.Top(0, 90, 840, 80)) { new Label(lone.Name, TextLook.Title(52)) };

    /// <summary>
    /// Steps are 204 + 24 = 228, centred on 0, so four lie at -342, -114, 114 and 342. The last row
    /// ends at 582 + 267 = 849.
    /// </summary>
    static IEnumerable<RectTransform> Places() => rows.SelectMany((length, row) => Enumerable.Range(0, length)
        .Select(i => Icon((i - (length - 1) / 2f) * (GachaResultIconView.Width + Gap), row * Pitch, 1)));

    static RectTransform Icon(float x, float top, float size) =>
        Place.Top(x, top + GachaResultIconView.Height / 2 * size, GachaResultIconView.Width * size, GachaResultIconView.Height * size);
}
