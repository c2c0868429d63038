namespace Hidamari.ContentPack.Art.Props;

/// <summary>The two signs that stand on everything: a paw and a steaming bowl.</summary>
static class Signs
{
    /// <summary>Paw print, 22 wide at size 1.</summary>
    public static void Paw(Sketch s, float x, float y, float size, Ink colour, float turn = 0, float opacity = 1) => s.At(x, y, size, () =>
    {
        s.Fill(Oval(0, 4, 7.6f, 6), colour, opacity);
        s.Fill(Circle(-8.6f, -3, 3.1f), colour, opacity);
        s.Fill(Circle(-3.1f, -7.6f, 3.3f), colour, opacity);
        s.Fill(Circle(3.1f, -7.6f, 3.3f), colour, opacity);
        s.Fill(Circle(8.6f, -3, 3.1f), colour, opacity);
    }, turn);

    /// <summary>The restaurant's mark, 52 wide.</summary>
    public static void Emblem(Sketch s, Ink colour, float size = 1) => s.At(0, 0, size, () =>
    {
        s.Fill("M-26 -4H26A26 26 0 0 1 -26 -4Z", colour);
        s.Line("M-11 -11q5 -6 0 -13M1 -11q5 -6 0 -13M13 -11q5 -6 0 -13", colour, 4);
    });
}
