/*
 * Lists the films with their paths in the pack, pairing each name with the method that makes it.
 */
using Hidamari.ContentPack.Recipes;

namespace Hidamari.ContentPack.Films;

/// <summary>All films of the game.</summary>
public sealed class FilmFiles : IFiles
{
    public IEnumerable<PackFile> Files =>
    [
        Of("Tutorial/opening", Opening.Make), Of("Tutorial/beginner", Beginner.Make), Of("Tutorial/gacha_deco", DecorationGuide.Make),
        .. Enumerable.Range(1, 3).Select(stars => Of($"Gacha/gacha_{stars}", () => Reveal.Make(stars))),
        Of("Comics/113000001", Comics.FirstBowl), Of("Comics/113000002", Comics.Apprentice), Of("Comics/113000003", Comics.MidnightRace), Of("Comics/113000004", Comics.RainyGuest),
    ];

    /// <summary>
    /// The film is made only when its bytes are asked for, so listing the files costs no drawing.
    /// </summary>
    static PackFile Of(string name, Func<Film> make) => new($"Movies/{name}.usme", () => make().Write());
}
