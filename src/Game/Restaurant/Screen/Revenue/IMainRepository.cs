using Hidamari.Client.Domain.Events;
using Hidamari.Game.Restaurant.Screen.SalesReport;
using Hidamari.Protocol;

namespace Hidamari.Game.Restaurant.Screen.Revenue;

/// <summary>What the restaurant earned, and the likes that the player tapped.</summary>
public interface IMainRepository
{
    SalesReportDialog.Input CreateSalesReportDialogInputFromReceiveRevenue(ReceiveRevenue receiveRevenue);

    /// <summary>Coins that wait since the player went away; 0 when there are none.</summary>
    Task<decimal> RequestCheckLeaveRevenueAsync();
    Task RequestReceiveLeaveRevenueAsync();

    /// <summary>Sends the likes that were tapped and not yet told.</summary>
    Task RequestSaveSuddenGoodSignAsync();

    List<long> GetSuddenGoodSignTimes();
    (int EventId, List<long> Times) GetEventSuddenGoodSignTimes();

    /// <summary>Unix seconds at which the earnings of an absence are full; 0 before the first answer.</summary>
    long GetNextPushNotificationTime();

    void SaveSuddenGoodSignTimes(List<long> times);
    void SaveEventSuddenGoodSignTimes(int eventId, List<long> times);

    /// <summary>Seconds for which the report of an absence stays open.</summary>
    float GetSettingDialogDurationTime();
    Event? GetOpenEvent();
}
