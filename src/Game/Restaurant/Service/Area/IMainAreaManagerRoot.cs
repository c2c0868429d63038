using Hidamari.Game.Restaurant.Service.Tables;

namespace Hidamari.Game.Restaurant.Service.Area;

/// <summary>The living restaurant, as the screen around it sees it.</summary>
public interface IMainAreaManagerRoot
{
    Task PrepareFromPreviousAsync();
    Task BeforeRunAsync();
    Task AfterRunAsync();
    Task RunAsync();
    Task FadeOutAsync();
    void SaveRestaurantSnapshot();

    /// <summary>Tables that wait for a higher level of the restaurant.</summary>
    List<MainAreaTable> GetLockedTables();

    /// <summary>Every frame while the screen is shown, and once more late in the frame.</summary>
    void OnUpdate();
    void OnLateUpdate();
}
