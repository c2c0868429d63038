/*
 * Works out which half of which business day a time falls in, counted from the end of the player's
 * tutorial, so nothing about the clock is stored. The requests beside it fetch the pay, start the
 * day's game and hand in the good signs that were saved on the device. The pay's answer also
 * brings the time for the push notification, which is kept here for the callers that set it.
 */
using Hidamari.Client.Domain.Clock;
using Hidamari.Client.Domain.Users;
using Hidamari.Client.Server.Requests;
using Hidamari.Protocol;

namespace Hidamari.Game.Hud.Clock;

/// <summary>Reckons the halves of the player's business days, and tells the server of them.</summary>
public sealed class TimeCycleRepository(
    AppDateTime dateTime, UserData userData, IRequestRunnerManager requestRunnerManager, MainSceneLocalSaveData mainSceneLocalSaveData) : ITimeCycleRepository
{
    /// <summary>Seconds of a day or a night.</summary>
    public const int DAY_TIME_SECONDS = 600;

    /// <summary>
    /// From the last answer with revenue; 0 until there was one.
    /// </summary>
    long pushNotificationTime;

    public DateTime CurrentTime => dateTime.Now;
    public TimeCycleData GetCurrentTimeCycleData() => GetTimeCycle(CurrentTime, 0);
    public TimeCycleData GetNextTimeCycleData() => GetTimeCycle(CurrentTime, 1);
    public TimeCycle GetCurrentTimeCycle() => GetCurrentTimeCycleData().TimeCycle;

    /// <summary>
    /// The offset counts halves. With 1500 s since the start and offset 0, 300 s of day 1 are gone:
    /// it is daytime, id 2, from 1200 to 1800. Offset 1 gives 2100 s, so 900 s of day 1 are gone:
    /// night, id 3, from 1800 to 2400.
    /// </summary>
    public TimeCycleData GetTimeCycle(DateTime time, int offsetTimeCycle)
    {
        const int wholeDay = 2 * DAY_TIME_SECONDS;
        // The user must be loaded by now, as every half is measured from this moment.
        var start = userData.User!.TutorialEndAt;
        var now = DateTimeUtility.ConvertJstDateTimeToUnixTime(time) + DAY_TIME_SECONDS * offsetTimeCycle;
        var sinceStart = now - start;
        var sinceDayBegan = sinceStart % wholeDay;
        var isNight = sinceDayBegan >= DAY_TIME_SECONDS;
        var day = (long)Math.Floor(sinceStart / (double)wholeDay);
        var begin = now - sinceDayBegan + (isNight ? DAY_TIME_SECONDS : 0);
        return new(2 * day + (isNight ? 1 : 0), day, ToJapanTime(begin), ToJapanTime(begin + DAY_TIME_SECONDS), isNight ? TimeCycle.Night : TimeCycle.Day);
    }

    static DateTime ToJapanTime(long unixTime)
    {
        DateTimeUtility.TryConvertUnixTimeToJstDateTime(unixTime, out var time);
        return time;
    }

    /// <summary>
    /// A status error becomes null, which DayPay takes as a day that belongs to an absence. Other
    /// errors reach the caller. The notification time changes only with a real answer.
    /// </summary>
    public async Task<ReceiveRevenue?> RequestReceiveRevenueAsync()
    {
        try
        {
            var response = await requestRunnerManager.PostAsync<ReceiveRevenueResponse>(Endpoints.ReceiveRevenue, [StatusCode.STATUS_REVENUE_RECEIVED]);
            pushNotificationTime = response.LeaveMaxAt;
            return response.ReceiveRevenue;
        }
        catch (ApiStatusCodeException) { return null; }
    }

    public async Task RequestSaveSuddenGoodSignAsync()
    {
        // What is sent is noted before the request, because the player can go on tapping while it
        // runs. If 10 and 20 were sent and 30 came meanwhile, only 30 stays. An error other than a
        // status error leaves the lists as they were, so the signs go out with the next call.
        var (times, (eventId, eventTimes)) = (GetSuddenGoodSignTimes(), GetEventSuddenGoodSignTimes());
        if (times.Count == 0 && eventTimes.Count == 0) return;
        try
        {
            await requestRunnerManager.PostAsync<SaveSuddenGoodSignRequest, ApiResponseBase>(
                Endpoints.SaveSuddenlyGood, new(times, eventId, eventTimes), [StatusCode.SAVE_SUDDENLY_EVENT_OUTSIDE_PERIOD]);
        }
        catch (ApiStatusCodeException) { /* The event is over, and its signs with it. */ }
        // What was tapped meanwhile waits for the next call.
        SaveSuddenGoodSignTimes([.. GetSuddenGoodSignTimes().Except(times)]);
        // If another event has begun meanwhile, its times all stay, since none of them were sent.
        // An empty list is saved with event id 0.
        var (laterEventId, laterTimes) = GetEventSuddenGoodSignTimes();
        var left = laterEventId == eventId ? laterTimes.Except(eventTimes).ToList() : laterTimes;
        SaveEventSuddenGoodSignTimes(left.Count == 0 ? 0 : laterEventId, left);
    }

    public Task RequestGenerateGameApiAsync() => requestRunnerManager.PostAsync<GenerateGameResponse>(Endpoints.GenerateGame);
    public Task RequestCheckLeaveRevenueAsync() => requestRunnerManager.PostAsync<CheckLeaveRevenueResponse>(Endpoints.CheckRevenue);

    public List<long> GetSuddenGoodSignTimes() => mainSceneLocalSaveData.GetSuddenGoodSignTimes();
    public (int EventId, List<long> Times) GetEventSuddenGoodSignTimes() => mainSceneLocalSaveData.GetEventSuddenGoodSignTimes();
    public void SaveSuddenGoodSignTimes(List<long> times) => mainSceneLocalSaveData.SaveSuddenGoodSignCount(times);
    public void SaveEventSuddenGoodSignTimes(int eventId, List<long> times) => mainSceneLocalSaveData.SaveEventSuddenGoodSignCount(eventId, times);

    public long GetNextPushNotificationTime() => pushNotificationTime;
    /// <summary>
    /// Null while no user is loaded, where GetTimeCycle would fail.
    /// </summary>
    public long? GetTutorialEndAt() => userData.User?.TutorialEndAt;
}
