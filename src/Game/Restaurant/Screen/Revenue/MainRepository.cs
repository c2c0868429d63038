/*
 * Supplies the restaurant's screen with its earnings: it asks the server about an absence, turns a
 * day's revenue into the input of the sales report, and hands the likes on to the time cycle
 * repository. Both requests about the absence also store the time that GetNextPushNotificationTime
 * returns, so one of them has to come first.
 */
using System.Globalization;
using Hidamari.Client.Core.GameSettings;
using Hidamari.Client.Core.Values;
using Hidamari.Client.Domain.Clock;
using Hidamari.Client.Domain.Events;
using Hidamari.Client.Domain.Restaurant;
using Hidamari.Client.Server.Requests;
using Hidamari.Game.Restaurant.Screen.SalesReport;
using Hidamari.Protocol;

namespace Hidamari.Game.Restaurant.Screen.Revenue;

public sealed class MainRepository(
    IRequestRunnerManager requestRunnerManager, MainMenuFactory menuFactory, ITimeCycleRepository timeCycleRepository, GameSettingFactory gameSettingFactory,
    EventFactory eventFactory, AppDateTime dateTime) : IMainRepository
{
    /// <summary>Seconds for which the sales report stays open.</summary>
    const float SalesReportDuration = 30;

    /// <summary>
    /// Overwritten by each answer about the absence. A request that throws leaves the former time
    /// in place.
    /// </summary>
    long pushNotificationTime;

    /// <summary>
    /// A missing Breakdown gives a report without lines instead of an exception. The lines keep the
    /// order in which they came, each with its dish looked up by MenuId.
    /// </summary>
    public SalesReportDialog.Input CreateSalesReportDialogInputFromReceiveRevenue(ReceiveRevenue receiveRevenue) => new(
        (receiveRevenue.Visitors ?? "").ToInt(),
        [.. (receiveRevenue.Breakdown ?? []).Select(line => new SalesReportDialog.Order(menuFactory.GetMainMenuData(line.MenuId), line.Sum))],
        Coins(receiveRevenue.Sales), receiveRevenue.Good, receiveRevenue.TotalEffect, Coins(receiveRevenue.Total), SalesReportDuration);

    /// <summary>
    /// Without a LeaveRevenue in the answer Coins gets null and the result is 0, on which
    /// RevenueCollection opens no report. The time is stored in either case.
    /// </summary>
    public async Task<decimal> RequestCheckLeaveRevenueAsync()
    {
        var response = await requestRunnerManager.PostAsync<CheckLeaveRevenueResponse>(Endpoints.CheckRevenue);
        pushNotificationTime = response.LeaveMaxAt;
        return Coins(response.LeaveRevenue?.Total);
    }

    public async Task RequestReceiveLeaveRevenueAsync() =>
        pushNotificationTime = (await requestRunnerManager.PostAsync<ReceiveLeaveRevenueResponse>(Endpoints.ReceiveLeaveRevenue)).LeaveMaxAt;

    public Task RequestSaveSuddenGoodSignAsync() => timeCycleRepository.RequestSaveSuddenGoodSignAsync();
    public List<long> GetSuddenGoodSignTimes() => timeCycleRepository.GetSuddenGoodSignTimes();
    public (int EventId, List<long> Times) GetEventSuddenGoodSignTimes() => timeCycleRepository.GetEventSuddenGoodSignTimes();
    public void SaveSuddenGoodSignTimes(List<long> times) => timeCycleRepository.SaveSuddenGoodSignTimes(times);
    public void SaveEventSuddenGoodSignTimes(int eventId, List<long> times) => timeCycleRepository.SaveEventSuddenGoodSignTimes(eventId, times);

    public long GetNextPushNotificationTime() => pushNotificationTime;
    public float GetSettingDialogDurationTime() => gameSettingFactory.GetFloat("dialog_open_duration_second", 0);
    public Event? GetOpenEvent() => eventFactory.GetOpenEvent(dateTime.Now);

    /// <summary>
    /// Amounts arrive as text. With the invariant culture "1,250.5" is 1250.5 whatever the language
    /// of the machine; null, "1E6" or a number too large for decimal gives 0.
    /// </summary>
    static decimal Coins(string? text) => decimal.TryParse(text, NumberStyles.Number, CultureInfo.InvariantCulture, out var coins) ? coins : 0;
}
