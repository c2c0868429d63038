using System.Numerics;

namespace Hidamari.Game.Restaurant.Snapshots;

/// <summary>How far a table is with its guests.</summary>
public enum TableState { Empty, Assigned, Arrived, Ordered, Served, Eating, EatFinished, Used }

/// <summary>A like that waits to be tapped.</summary>
/// <param name="Time">Unix seconds.</param>
public sealed record GoodSignData(Vector3 Position, bool IsEventGoodSign, int EventId, long Time, float GoodPoint);

/// <summary>A day in progress, so that it goes on where the player left it. Tables are named by their places in the lists.</summary>
public sealed class RestaurantSnapshot
{
    public List<int> CustomerGroupIdList { get; set; } = [];
    public List<int> TableIdList { get; set; } = [];
    public List<TableState> TableStateList { get; set; } = [];

    /// <summary>When the guests of each table were led to it, in Unix seconds. Older saves lack it.</summary>
    public List<long> TakenAtList { get; set; } = [];

    /// <summary>The dishes on each table.</summary>
    public List<List<int>> MainMenuIdData { get; set; } = [];

    /// <summary>When each rare guest was here last, in Unix seconds.</summary>
    public Dictionary<int, long> UniqueCharacterData { get; set; } = [];

    /// <summary>How many groups of the day have come.</summary>
    public int GenerateProgress { get; set; }

    /// <summary>Which they were: guests on their own pass those who wait for a larger table. Older saves lack it.</summary>
    public List<int> GuidedGroups { get; set; } = [];

    /// <summary>Japan time.</summary>
    public DateTime ClosedAt { get; set; }
    public List<GoodSignData> GoodSigns { get; set; } = [];
    public List<GoodSignData> EventGoodSigns { get; set; } = [];
}
