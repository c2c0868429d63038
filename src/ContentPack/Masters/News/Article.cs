using Hidamari.Client.Assets;
using Hidamari.Masters.Rules;

namespace Hidamari.ContentPack.Masters.News;

/// <summary>One notice in both languages.</summary>
/// <param name="Genre">As the client knows it: 1 event, 2 update, 3 fault, 4 anything else.</param>
/// <param name="Banner">The picture above the title; it carries words.</param>
sealed record Article(int Id, int Genre, string StartAt, string EndAt, string Banner, Words Title, IReadOnlyList<Block> Blocks)
{
    /// <summary>Below the root of the content.</summary>
    const string Folder = "/Notices/";

    public IEnumerable<string> Pictures => Blocks.Select(block => block.Picture).OfType<string>().Append(Banner).Append(Banner + AssetLanguage.En.AsSuffix());

    public Notice Print() => new(Id, Genre, StartAt, EndAt, Enum.GetValues<AssetLanguage>().ToDictionary(language => $"{language}", Print));

    NoticePage Print(AssetLanguage language)
    {
        return new(Read(Title), PathOf(Banner + language.AsSuffix()), [.. Blocks.Select(Print)]);

        string Read(Words words) => language == AssetLanguage.Ja ? words.Ja : words.En;

        NoticeBlock Print(Block block) => block.Picture is { } picture ? new(null, PathOf(picture)) : new(Read(block.Text), null);
    }

    static string PathOf(string picture) => $"{Folder}{picture}.png";
}

/// <summary>A part of a notice, from top to bottom: words or a picture.</summary>
sealed record Block(Words Text, string? Picture = null)
{
    public static Block Say(string ja, string en) => new((ja, en));

    public static Block Head(string ja, string en) => new(($"<color=#e0694f><size=38>{ja}</size></color>", $"<color=#e0694f><size=38>{en}</size></color>"));

    /// <summary>Leads to a screen of the game.</summary>
    public static Block Link(string scene, string ja, string en) => new((Linked(scene, ja), Linked(scene, en)));

    public static Block Show(string picture) => new(default, picture);

    static string Linked(string scene, string text) => $"<color=#3f8c82><link={scene}>{text} ></link></color>";
}
