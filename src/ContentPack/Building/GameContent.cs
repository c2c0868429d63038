using Hidamari.Client.Assets;
using Hidamari.ContentPack.Masters;
using Hidamari.ContentPack.Masters.Checks;
using Hidamari.ContentPack.Recipes;

namespace Hidamari.ContentPack.Building;

/// <summary>The rows of the game, for the client through the catalog and for the server beside it.</summary>
sealed class GameContent(DateOnly week) : IFiles
{
    public const string MasterDataFile = "MasterData.bin", RulesFile = "GameRules.json", GapsFile = "gaps.txt";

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
}
