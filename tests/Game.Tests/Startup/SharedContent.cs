using System.Text;
using Hidamari.ContentPack.Recipes;
using SkiaSharp;

namespace Hidamari.Game.Tests.Startup;

/// <summary>What the shared parts of the interface load when the game starts, as small as it can be.</summary>
public sealed class SharedContent : IPictures, IFiles
{
    public IEnumerable<Picture> Pictures =>
    [
        Blank("Images/Characters/Icons/icon_chara106010001", 4), Blank("Images/word", 4), Blank("Images/word__en", 6),
    ];

    static Picture Blank(string path, int width) => new(path, () => new((UInt128)width, () => new SKBitmap(width, 4)));

    public IEnumerable<PackFile> Files =>
    [
        .. from name in new[] { "Sounds/Se/se_main.acb", "Terms/terms_of_use.txt", "Terms/privacy_policy.txt" }
           select new PackFile(name, () => Encoding.ASCII.GetBytes("silence")),
    ];
}
