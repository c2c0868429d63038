using Hidamari.Protocol;

namespace Hidamari.Client.Domain.Clock;

public interface ITimeCycleRepository
{
    /// <summary>The server's clock.</summary>
    DateTime CurrentTime { get; }
    TimeCycleData GetCurrentTimeCycleData();
    TimeCycleData GetNextTimeCycleData();
    TimeCycle GetCurrentTimeCycle();

    /// <summary>Collects the day that has just ended. None when it was already paid for.</summary>
    Task<ReceiveRevenue?> RequestReceiveRevenueAsync();

    /// <param name="offsetTimeCycle">Halves later.</param>
    TimeCycleData GetTimeCycle(DateTime time, int offsetTimeCycle);

    /// <summary>Sends the good signs that were tapped and not yet told.</summary>
    Task RequestSaveSuddenGoodSignAsync();
    Task RequestGenerateGameApiAsync();
    Task RequestCheckLeaveRevenueAsync();

    List<long> GetSuddenGoodSignTimes();
    (int EventId, List<long> Times) GetEventSuddenGoodSignTimes();
    void SaveSuddenGoodSignTimes(List<long> times);
    void SaveEventSuddenGoodSignTimes(int eventId, List<long> times);

    /// <summary>Unix seconds at which the earnings of an absence are full; 0 before the first payment.</summary>
    long GetNextPushNotificationTime();

    /// <summary>None before the player is logged in.</summary>
    long? GetTutorialEndAt();
}
