/*
 * Unpacks one film from the content pack into a temporary file and shows it on a canvas in one of
 * two ways. Where sound can be heard, a single projector plays it in a loop over the whole canvas.
 * Otherwise twelve projectors each open the same file, seek to their own moment and stand still in
 * a grid. The subclasses give just the part of the path by which the film is found.
 */
using Hidamari.ContentPack.Films;
using Hidamari.ContentPack.Recipes;
using Hidamari.Engine.Containers;
using Hidamari.Engine.Movies;

namespace Hidamari.Desktop.Gallery;

/// <summary>One film. As a picture it is a storyboard of twelve moments.</summary>
abstract class FilmExhibit(string name) : IExhibit
{
    const int Columns = 4, Moments = 12;

    /// <summary>
    /// Gathered once for all films, from each IFiles family in the assembly that holds Opening. The
    /// bytes are made later, for the chosen film alone.
    /// </summary>
    static readonly PackFile[] films = [.. SceneLayouts.Find<IFiles>(typeof(Opening).Assembly).SelectMany(family => family.Files).Where(file => file.Path.StartsWith("Movies", StringComparison.Ordinal))];

    /// <summary>
    /// Keeps what follows the last slash: "Tutorial/opening" becomes "film-opening". Without a
    /// slash LastIndexOf gives -1, and the whole name stays.
    /// </summary>
    public string Name => "film-" + name[(name.LastIndexOf('/') + 1)..];
    public bool IsWordless => true;

    public async Task BuildAsync(GameHost host)
    {
        var path = Path.GetTempFileName();
        // Takes the first path that contains the name, and throws if there is none.
        File.WriteAllBytes(path, films.First(film => film.Path.Contains(name)).Make(new FilmPacker()));
        var canvas = new SceneObject("Canvas", new RectTransform()) { new Canvas() };
        var cinema = Cinema.Of(host.World);
        if (cinema.Sounds.IsAudible)
        {
            var film = new Projector(cinema) { Loops = true };
            film.SetFile(path);
            film.Start();
            canvas.Add(new SceneObject("Film", Place.Fill()) { new MovieScreen { Projector = film } });
        }
        for (var i = 0; i < Moments && !cinema.Sounds.IsAudible; i++)
        {
            var (moment, width) = (new Projector(cinema), (int)Canvas.ReferenceSize.X / Columns);
            moment.SetFile(path);
            moment.Prepare();
            await Wait.Until(() => moment.Status == MovieStatus.Ready);
            var info = moment.Info!.Value;
            var height = width * info.Height / info.Width;
            // Takes the middle of each twelfth: of 240 frames the first moment is frame 10 and the
            // last frame 230, so neither end of the film is shown.
            moment.Seek((int)(info.Frames * (i + .5) / Moments));
            // Places are given by their middle. Moment 5 lies in column 1 and row 1, at 1.5 widths
            // and 1.5 heights; the 4 taken off leave a gap.
            canvas.Add(new SceneObject($"Moment {i}", Place.TopLeft((i % Columns + .5f) * width, (i / Columns + .5f) * height, width - 4, height - 4)) { new MovieScreen { Projector = moment } });
        }
        canvas.Place(null);
    }
}

sealed class OpeningFilm() : FilmExhibit("Tutorial/opening");
sealed class BeginnerFilm() : FilmExhibit("Tutorial/beginner");
sealed class DecorationFilm() : FilmExhibit("Tutorial/gacha_deco");
sealed class OneStarFilm() : FilmExhibit("Gacha/gacha_1");
sealed class TwoStarFilm() : FilmExhibit("Gacha/gacha_2");
sealed class ThreeStarFilm() : FilmExhibit("Gacha/gacha_3");
sealed class FirstBowlFilm() : FilmExhibit("Comics/113000001");
sealed class ApprenticeFilm() : FilmExhibit("Comics/113000002");
sealed class MidnightRaceFilm() : FilmExhibit("Comics/113000003");
sealed class RainyGuestFilm() : FilmExhibit("Comics/113000004");
