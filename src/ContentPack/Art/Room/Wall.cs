namespace Hidamari.ContentPack.Art.Room;

/// <summary>Draws something flat on a wall. The floor line is at 0, up is negative; u is the place along the wall.</summary>
delegate void WallPicture(Sketch s, float u);

/// <summary>One high wall of a room: plaster, a beam, boards below, and what hangs on it.</summary>
/// <param name="Length">In cells.</param>
/// <param name="Lit">Faces down-left, towards the window light. The other one is in shade.</param>
/// <param name="Pictures">What is painted on it, each at its distance from the room's far corner in px.</param>
sealed record Wall(WallStyle Style, float Length, bool Lit, params (float From, WallPicture Draw)[] Pictures)
{
    public const float Height = 970, BeamAt = 470, BoardsHeight = 128;

    const float Halo = 170;
    static readonly Vector2 WindowLight = new(250, 270);

    static readonly SKColor ShadeOnPlaster = Hex("#eee6e7"), ShadeOnBoards = Hex("#d0d9dd");

    /// <summary>Things that stand out from the wall, drawn in the room's perspective with the room's far corner at cell 0, 0.</summary>
    public Action<Sketch>? InFront { get; init; }

    /// <summary>Middle of each lantern before the wall, in the same place, and how far it shines.</summary>
    public (Vector2 At, float Reach)[] Lanterns { get; init; } = [];

    Vector2 FrontOrigin => Lit ? Iso.Cell(0, 1) : Iso.Cell(1, 0);

    public void Draw(Sketch s)
    {
        if (Lit) s.OnLeft(Iso.Cell(0, 1), () => Face(s, u => u));
        else s.OnRight(Iso.Cell(1, Length), () => Face(s, u => Length * Iso.Side - u));
        FadeTop(s);
        DrawEnd(s);
        if (InFront != null) s.At(FrontOrigin, 1, () => InFront(s));
    }

    /// <summary>Only what the windows show at night.</summary>
    public void DrawNight(Sketch s)
    {
        foreach (var (from, draw) in Pictures)
        {
            if (!OnWall.AtNight.TryGetValue(draw, out var night)) continue;
            if (Lit) s.OnLeft(Iso.Cell(0, 1), () => night(s, from));
            else s.OnRight(Iso.Cell(1, Length), () => night(s, Length * Iso.Side - from));
        }
    }

    /// <summary>Where the night is less dark before it: cool at the windows, warm at the lanterns.</summary>
    public void DrawLight(Sketch shade)
    {
        foreach (var at in Windows) shade.Fill(Oval(at.X, at.Y, WindowLight.X, WindowLight.Y), FieldLight.Pool("#dfe6ff", .95f));
        foreach (var (at, reach) in Lanterns) shade.Fill(Circle(FrontOrigin.X + at.X, FrontOrigin.Y + at.Y, reach), FieldLight.Pool("#ffc98c", .95f));
    }

    public void DrawHalos(Sketch glow)
    {
        foreach (var (at, _) in Lanterns) glow.Fill(Circle(FrontOrigin.X + at.X, FrontOrigin.Y + at.Y, Halo), FieldLight.Pool("#ffb86a", .42f));
    }

    /// <summary>Holds all that <see cref="DrawNight"/> draws; empty for a wall without windows.</summary>
    public SKRect NightBox => Around(Windows.Select(at => (at, V(130, 210))));

    public SKRect LightBox => Around(Windows.Select(at => (at, WindowLight)).Concat(Lanterns.Select(lantern => (FrontOrigin + lantern.At, V(lantern.Reach, lantern.Reach)))));
    public SKRect HaloBox => Around(Lanterns.Select(lantern => (FrontOrigin + lantern.At, V(Halo, Halo))));

    static SKRect Around(IEnumerable<(Vector2 Middle, Vector2 Half)> places) =>
        places.Select(place => SKRect.Create(place.Middle.X - place.Half.X, place.Middle.Y - place.Half.Y, 2 * place.Half.X, 2 * place.Half.Y)).DefaultIfEmpty().Aggregate(SKRect.Union);

    /// <summary>Middle of each window, from the room's far corner.</summary>
    public IEnumerable<Vector2> Windows =>
        Pictures.Where(p => OnWall.AtNight.ContainsKey(p.Draw)).Select(p => (Lit ? Iso.Cell(p.From / Iso.Side, 1) : Iso.Cell(1, p.From / Iso.Side)) - V(0, 315));

    /// <summary>The upper end dissolves, so that nobody sees where the wall stops.</summary>
    void FadeTop(Sketch s)
    {
        var fade = Ink.Down((0, SKColors.Black), (1, SKColors.Black.WithAlpha(0)));
        if (Lit) s.OnLeft(Iso.Cell(0, 1), Cut);
        else s.OnRight(Iso.Cell(1, Length), Cut);

        void Cut() => s.Fill(Box(-4, -Height - 4, Length * Iso.Side + 8, 240), fade, mode: SKBlendMode.DstOut);
    }

    /// <summary>The post in which it ends, one cell thick: without it the wall looks like paper.</summary>
    void DrawEnd(Sketch s)
    {
        const float fading = 240 / Height;
        Vector2 Corner(float depth, float height) => Lit ? Iso.Cell(Length, depth, height) : Iso.Cell(depth, Length, height);
        var wood = Lit ? Style.Wood.Shaded(.3f) : Style.Wood.Lit(.1f);
        s.Fill(Felt.Shape.Poly([Corner(1, 0), Corner(0, 0), Corner(0, Height), Corner(1, Height)]),
            Ink.Down((0, wood.WithAlpha(0)), (fading, wood), (1, wood.Shaded(.2f))));
    }

    void Face(Sketch s, Func<float, float> place)
    {
        float width = Length * Iso.Side;
        var plaster = Lit ? Style.Plaster : Multiply(Style.Plaster, ShadeOnPlaster);
        var boards = Lit ? Style.Boards : Multiply(Style.Boards, ShadeOnBoards);
        var wood = Style.Wood;
        s.Clip(Box(0, -Height, width, Height), () =>
        {
            s.Fill(Box(0, -Height, width, Height), Ink.Down((0, plaster.Shaded(.18f)), (.35f, plaster), (1, plaster.Lit(Lit ? .25f : .05f))));
            Boards(s, width, boards);
            s.Fill(Box(0, -BoardsHeight - 15, width, 17, 4), Ink.Down((0, wood.Lit(.35f)), (1, wood.Shaded(.1f))));
            s.Fill(Box(-20, -BoardsHeight + 2, width + 40, 9), Plum, .22f, 3);
            s.Fill(Box(0, -16, width, 16), Ink.Down((0, wood), (1, wood.Shaded(.4f))));
            foreach (var (from, draw) in Pictures) draw(s, place(from));
            s.Fill(Box(-20, -BeamAt + 8, width + 40, 34), Plum, .28f, 8);
            s.Fill(Box(0, -BeamAt, width, 30), Ink.Down((0, wood.Lit(.3f)), (.25f, wood), (1, wood.Shaded(.45f))));
            s.At(0, -BeamAt, () => Wood.Grain(s, width, 30, wood, 4));
            s.Fill(Box(place(width) - 14, -Height, 28, Height), Ink.Across((0, wood.Lit(.25f)), (1, wood)));
            // The corner where two walls meet lies in shade.
            s.Fill(Box(place(0) - 20, -Height, 40, Height), Plum, .16f, 16);
        });
    }

    static void Boards(Sketch s, float width, SKColor colour)
    {
        s.Fill(Box(0, -BoardsHeight, width, BoardsHeight), colour);
        for (float x = 0; x < width; x += 46)
        {
            s.Line($"M{x} {-BoardsHeight}V0", colour.Shaded(.5f), 2.5f, .5f);
            s.Line($"M{x + 2.8f} {-BoardsHeight}V0", colour.Lit(.6f), 2, .5f);
        }
    }
}
