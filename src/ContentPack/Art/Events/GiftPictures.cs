/*
 * Lists a rays backdrop and four gift logos as pictures whose drawing is handed over as lambdas;
 * each read of Pictures builds a new set. The logos share one frame, 940 x 340 around the origin,
 * and one set of four colours.
 */
using Hidamari.ContentPack.Art.Title;

namespace Hidamari.ContentPack.Art.Events;

/// <summary>The daily gifts: their logos and the rays behind them.</summary>
public sealed class GiftPictures : IPictures
{
    static readonly SKColor[] colours = [Hex("#ee8b77"), Hex("#ecb84f"), Hex("#62b3a6"), Hex("#7ba3d6")];

    public IEnumerable<Picture> Pictures =>
    [
        new("Images/LoginBonus/Backgrounds/login_bonus_bg_1", () => Sketch.Scene(0, 0, 1080, 1920, .5f, Rays)) { PixelsPerUnit = .5f },
        Logo("login_bonus_logo_1", s =>
        {
            FeltLogo.Gift.Plate(s, Palette.CoralCloth, Hex("#fffaf0"), Hex("#e9b9a0"));
            // The modulus is the length of colours: letter 4 starts again at colours[0], and a
            // shorter array would be read past its end.
            for (var i = 0; i < FeltLogo.Gift.Letters; i++) FeltLogo.Gift.Letter(s, i, colours[i % 4]);
        }),
        Logo("login_bonus_logo_1__en", s => FeltWords.Draw(s, Palette.CoralCloth, new FeltLine("Daily Gifts", colours[0], 132) { Colours = colours })),
        Logo("login_bonus_logo_2", s => FeltWords.Draw(s, Palette.MustardCloth, new("ようこそ", colours[0], 120), new("プレゼント", colours[2], 104))),
        Logo("login_bonus_logo_2__en", s => FeltWords.Draw(s, Palette.MustardCloth, new("Welcome", colours[0], 118), new("Gifts", colours[2], 118)))
    ];

    static Picture Logo(string name, Action<Sketch> draw) => new($"Images/LoginBonus/Logos/{name}", () => Sketch.Fine(-470, -170, 940, 340, 1, draw).Graded());

    /// <summary>Warm rays over the dimmed restaurant.</summary>
    static void Rays(Sketch s)
    {
        s.Fill(Box(-200, -200, 1480, 2320), "#3d2433", .54f);
        for (var i = 0; i < 16; i++)
        {
            // Sixteen steps of 22.5 degrees close the circle. Each ray reaches 5.5 degrees to
            // either side of a, so 11 are lit and 11.5 stay dark: ray 1 runs from 22 to 33.
            var a = i * 22.5f + 5;
            var reach = V(Cos(a - 5.5f), Sin(a - 5.5f)) * 1500;
            s.Fill(Poly([V(540, 420), V(540, 420) + reach, V(540, 420) + V(Cos(a + 5.5f), Sin(a + 5.5f)) * 1500]), "#ffe6a0", i % 2 == 0 ? .2f : .13f, 3);
        }
        s.Fill(Circle(540, 420, 620), Ink.Glow("#ffdf9e", .5f));
    }
}
