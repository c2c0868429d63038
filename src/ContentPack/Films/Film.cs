using Hidamari.ContentPack.Art.Cats;
using Hidamari.Engine.Movies;
using Hidamari.Engine.Movies.Stage;

namespace Hidamari.ContentPack.Films;

/// <summary>A film in the making: drawings and figures, who of them is on the stage when, and what is heard.</summary>
sealed class Film(float seconds, int height = 1920)
{
    public const int Width = 1080;
    const int Rate = 60;

    /// <summary>A little longer than a picture, so that at the end of a film its last one holds nothing but the veil.</summary>
    const float Gap = 1.2f / Rate;

    readonly List<(StageContent Place, Func<FilmPacker, byte[]> Make)> contents = [];
    readonly Dictionary<int, (int Content, List<Part> Parts)> figures = [];
    readonly List<Part> parts = [], veils = [];
    readonly List<(string File, float At, float Gain)> sounds = [];

    public int Height => height;
    public Camera Camera { get; } = new(Width / 2f, height / 2f);

    /// <summary>A drawing that can be put on the stage any number of times.</summary>
    /// <param name="scale">Pixels for one unit: soft and small things need fewer.</param>
    public Drawing Draw(float left, float top, float width, float height, Action<Sketch> draw, float scale = 1, bool full = false)
    {
        contents.Add((new(false, Scale: 1 / scale), packer =>
            packer.Pack(full ? Sketch.Scene(left, top, width, height, scale, draw) : Sketch.Picture(left, top, width, height, scale, draw))));
        return new(contents.Count - 1, left + width / 2, top + height / 2);
    }

    /// <summary>A drawing over the whole stage and beyond, so that the camera may move.</summary>
    public Drawing Ground(Action<Sketch> draw, float scale = .75f, float beyond = 60) =>
        Draw(-beyond, -beyond, Width + 2 * beyond, height + 2 * beyond, draw, scale, full: true);

    public Part Put(Drawing drawing, float from, float until) => Add(new(drawing.Content, from, until)).At(drawing.X, drawing.Y);

    /// <param name="id">One of the figures of the <see cref="Cast"/>.</param>
    /// <param name="x">With the next the floor between the feet.</param>
    /// <param name="size">A cat is 340 high at size 1.</param>
    public Part Put(int id, float from, float until, float x, float y, float size)
    {
        if (!figures.TryGetValue(id, out var figure))
        {
            var looks = Cast.All.LooksOf(Cast.All.Figures.First(role => role.Id == id));
            var played = new List<Part>();
            figures[id] = figure = (contents.Count, played);
            contents.Add((new(true), packer => packer.Pack(FigureRecipe.Of((looks, Names(played, act => act.Motion), Names(played, act => act.Facing)), FilmFigure.Bake))));
        }
        var part = Add(new(figure.Content, from, until)).At(x, y, size);
        figure.Parts.Add(part);
        return part;
    }

    static string[] Names(List<Part> played, Func<StageAct, string> name) => [.. played.SelectMany(part => part.Acts).Select(name).Distinct().Order(StringComparer.Ordinal)];

    Part Add(Part part)
    {
        part.Index = parts.Count;
        parts.Add(part);
        return part;
    }

    /// <summary>
    /// A colour that covers everything and goes away again, to change the scene under it. At the end of a film it stays, as the last
    /// picture: the screen then fades out without anybody shining through.
    /// </summary>
    /// <param name="half">How long it takes to come, and to go.</param>
    /// <param name="stays">How long it hides all in between.</param>
    public void Veil(float at, string colour = "#fff6e4", float half = .35f, float stays = Gap)
    {
        var veil = Draw(0, 0, 8, 8, s => s.Fill(Forms.Box(-4, -4, 16, 16), colour));
        veils.Add(new Part(veil.Content, at - half, at + stays + half).At(Width / 2f, height / 2f, 300).Still().Fade(0).Fade(at - half, 1, half).Fade(at + stays, 0, half));
    }

    /// <param name="file">A recording of the sound pack, such as "Se/se_main/coin_acquisition".</param>
    public void Hear(float at, string file, float gain = 1) => sounds.Add((file, at, gain));

    /// <param name="name">Path below the folder of films.</param>
    public static PackFile File(string name, Func<Film> make) => new($"Movies/{name}.usme", packer => make().Write(packer));

    byte[] Write(FilmPacker packer)
    {
        var writer = new MovieWriter(Width, height, Rate);
        foreach (var (file, at, gain) in sounds) writer.AddSound(Sounds.SoundPack.Recording(file), at, gain);
        // Whoever waits here helps: other films are made at the same time.
        var packed = new byte[contents.Count][];
        Parallel.For(0, packed.Length, i => packed[i] = contents[i].Make(packer));
        foreach (var content in packed) writer.AddContent(content);
        return writer.Write(Camera.Over(new StageScript
        {
            Contents = [.. contents.Select(content => content.Place)], Parts = [.. parts.Concat(veils).Select(part => part.ToStage())],
        }), (int)(seconds * Rate) + 1);
    }
}

/// <summary>A drawing of a film and the middle of where it was drawn.</summary>
readonly record struct Drawing(int Content, float X, float Y);
