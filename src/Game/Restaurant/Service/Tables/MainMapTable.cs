using System.Numerics;
using Hidamari.Client.Domain;

namespace Hidamari.Game.Restaurant.Service.Tables;

/// <param name="IsCounter">The cook behind it serves it himself.</param>
/// <param name="SeatCount">A group only sits down where every seat is taken.</param>
/// <param name="OpenStoreLevel">From which level of the restaurant on it is in use.</param>
public sealed record MainMapTable(int Id, bool IsCounter, int SeatCount, int OpenStoreLevel, List<MainMapSeat> SeatList);

/// <param name="PremiseSeat">The seat past which this one is reached, as on a bench along the wall.</param>
/// <param name="PlaceId">The furniture place of the seat.</param>
/// <param name="SitPositionData">Where each character sits; 0 stands for all others.</param>
public sealed record MainMapSeat(int Id, int TableId, SeatType SeatType, MainMapSeat? PremiseSeat, int PlaceId, Dictionary<int, Vector3> SitPositionData);

public sealed class MainTableFactory(MasterContainer masterContainer)
{
    const int None = -1;

    MemoryDatabase Masters => masterContainer.Loaded;

    public List<MainMapTable> GetAllMainMapTable() => [.. Masters.MainMapTableMasterTable.All.Select(GetMainMapTable)];
    public MainMapTable GetMainMapTable(int tableId) => GetMainMapTable(Masters.MainMapTableMasterTable.FindById(tableId).Found(tableId));
    public MainMapTable GetMainMapTable(MainMapTableMaster row) => new(row.Id, row.IsCounter, row.SeatCount, row.OpenStoreLevel, GetSeatsByTableId(row.Id));

    public List<MainMapSeat> GetSeatsByTableId(int tableId) => [.. Masters.MainMapSeatMasterTable.All.Where(row => row.TableId == tableId).Select(CreateData)];
    public MainMapSeat GetMainMapSeat(int seatId) => CreateData(Masters.MainMapSeatMasterTable.FindById(seatId).Found(seatId));

    public Dictionary<int, Vector3> GetSitPosition(int seatId) => Masters.MainMapSitPositionMasterTable.All.Where(row => row.SeatId == seatId)
        .ToDictionary(row => row.CharacterId, row => new Vector3(row.PositionX, row.PositionY, 0));

    public MainMapSeat CreateData(MainMapSeatMaster row) => new(
        row.Id, row.TableId, (SeatType)row.SeatType, row.PremiseSeatId == None ? null : GetMainMapSeat(row.PremiseSeatId), row.SeatPlaceId, GetSitPosition(row.Id));
}
