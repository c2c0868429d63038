using Hidamari.Client.Core.Times;

namespace Hidamari.Client.Domain.Restaurant;

/// <summary>A dish of the restaurant.</summary>
/// <param name="Price">Coins that a guest pays for it.</param>
/// <param name="Weight">How often it is ordered, beside the others.</param>
public sealed record MainMenu(int Id, string Name, int Price, int ReleaseStoreLevel, int Weight, DateTime StartAt, DateTime EndAt, bool IsSide, bool IsLimited);

public sealed class MainMenuFactory(MasterContainer masterContainer)
{
    public MainMenu GetMainMenuData(int menuId) => CreateData(masterContainer.Loaded.MenuMasterTable.FindById(menuId).Found(menuId));
    public List<MainMenu> GetAllMainMenuData() => [.. masterContainer.Loaded.MenuMasterTable.All.Select(CreateData)];

    public static MainMenu CreateData(MenuMaster row) => new(
        row.Id, row.Name, row.Price, row.ReleaseStoreLevel, row.Weight, DateTimeUtility.ConvertStringToDateTime(row.StartAt),
        DateTimeUtility.ConvertStringToDateTime(row.EndAt), row.IsSide, row.IsLimited);
}
