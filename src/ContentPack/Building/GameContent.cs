using Hidamari.ContentPack.Masters;
using Hidamari.ContentPack.Recipes;
using Hidamari.Game.Assets;

namespace Hidamari.ContentPack.Building;

/// <summary>The rows of the game, for the client through the catalog and for the server beside it.</summary>
sealed class GameContent(DateOnly week) : IFiles
{
    public const string MasterDataFile = "MasterData.bin", RulesFile = "GameRules.json";

    public IEnumerable<PackFile> Files =>
    [
        new($"{BundleConstant.MasterDataLoadPath}.bin", () => MasterData.BuildFile(week)) { Version = $"{week:O}" },
        new($"{BundleConstant.MasterDataLoadPath}{AssetLanguage.En.AsSuffix()}.bin", () => MasterData.BuildFile(week, AssetLanguage.En)) { Version = $"{week:O}" },
    ];

    public byte[] MasterDataBytes() => MasterData.BuildFile(week);

    public static byte[] RulesBytes() => MasterData.Rules.ToBytes();
}
