namespace Hidamari.ContentPack.Art.Drawing;

/// <summary>
/// The room's perspective. Cell 0, 0 is the far corner of a drawing; a runs down-right, b down-left, z up in px.
/// Flat drawings are put on a face by one matrix, so that grain, panels and lettering follow the perspective.
/// </summary>
static class Iso
{
    public const float Across = 24, Down = 13.8564f, Level = 13.8564f;

    /// <summary>Length of a cell's side on a flat face.</summary>
    public const float Side = 27.7128f;

    public static Vector2 Cell(float a, float b, float z = 0) => V((a - b) * Across, (a + b) * Down - z);

    /// <summary>The face that looks down-left; u runs along a, v down.</summary>
    public static void OnLeft(this Sketch s, Vector2 corner, Action draw) => s.Through(new(.866f, 0, corner.X, .5f, 1, corner.Y, 0, 0, 1), draw);

    /// <summary>The face that looks down-right; u runs against b, v down.</summary>
    public static void OnRight(this Sketch s, Vector2 corner, Action draw) => s.Through(new(.866f, 0, corner.X, -.5f, 1, corner.Y, 0, 0, 1), draw);

    /// <summary>Floors and tops; u runs along a, v along b.</summary>
    public static void OnTop(this Sketch s, Vector2 corner, Action draw) => s.Through(new(.866f, -.866f, corner.X, .5f, .5f, corner.Y, 0, 0, 1), draw);

    /// <summary>A rectangle of floor.</summary>
    public static Vector2[] Area(float a, float b, float width, float depth, float z = 0) =>
        [Cell(a, b, z), Cell(a + width, b, z), Cell(a + width, b + depth, z), Cell(a, b + depth, z)];
}
