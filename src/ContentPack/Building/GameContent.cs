using Hidamari.Client.Assets;
using Hidamari.ContentPack.Art.News;
using Hidamari.ContentPack.Masters;
using Hidamari.ContentPack.Masters.Checks;
using Hidamari.ContentPack.Masters.News;

namespace Hidamari.ContentPack.Building;

/// <summary>A file of a version that is neither in the catalog nor scrambled.</summary>
sealed record PlainFile(string Path, byte[] Bytes);

/// <summary>The rows of the game, for the client through the catalog and for the server beside it.</summary>
sealed class GameContent(DateOnly week) : IFiles
{
    public const string MasterDataFile = "MasterData.bin", RulesFile = "GameRules.json", NoticesFile = "Notices.json", GapsFile = "gaps.txt";

    public IEnumerable<PackFile> Files =>
    [
        new($"{BundleConstant.MasterDataLoadPath}.bin", () => MasterData.BuildFile(week)) { Version = $"{week:O}" },
        new($"{BundleConstant.MasterDataLoadPath}{AssetLanguage.En.AsSuffix()}.bin", () => MasterData.BuildFile(week, AssetLanguage.En)) { Version = $"{week:O}" },
    ];

    public byte[] MasterDataBytes() => MasterData.BuildFile(week);

    /// <summary>What the rows get wrong, and what they name without there being a recipe for it.</summary>
    public IReadOnlyList<string> FindGaps(IContentIndex pack)
    {
        var english = Task.Run(() => MasterData.Build(week, AssetLanguage.En));
        return MasterCheck.FindProblems(MasterData.Build(week), english.GetAwaiter().GetResult(), pack);
    }

    public static byte[] RulesBytes() => MasterData.Rules.ToBytes();

    /// <summary>The notice board and its pictures, which clients fetch by their address.</summary>
    public IReadOnlyList<PlainFile> PrintNews(KeptPictures kept)
    {
        var desk = new NewsDesk(week);
        return [new(NoticesFile, desk.Board.ToBytes()), .. desk.Pictures.AsParallel().AsOrdered().Select(name => new PlainFile($"Notices/{name}.png", kept.Png(NewsPictures.All[name]())))];
    }
}
