using Hidamari.Client.Domain.Clock;

namespace Hidamari.Game.Hud.Clock;

/// <summary>
/// Notices that much time has gone by, or that a new day has begun, while the game was open. Pay, gifts, news and festivals all wait behind
/// the title, so there is one way for every cause.
/// </summary>
public sealed partial class DayNightScheduler(
    ITimeCycleRepository repository, IDialogManager dialogManager, ISceneController sceneController, DailySalesManager dailySales)
{
    readonly CancellationTokenSource disposal = new();
    DateTime? suspendTime, firstDay;

    /// <summary>The player is on the way to the title: the clock stands still, and the days are paid there.</summary>
    bool isOnLeaving;

    int games;

    /// <summary>The notice that leads to the title is open, or waits for the end of a game.</summary>
    public bool IsNoticeOpen { get; private set; }

    /// <summary>Only in the frame that takes up the return.</summary>
    public bool IsResumeFrame { get; private set; }

    /// <summary>The next frame looks at how long the absence was.</summary>
    public Task OnResume(DateTime suspendTime)
    {
        this.suspendTime = suspendTime;
        return Task.CompletedTask;
    }

    /// <summary>Lets the clock run again after the notice of a long absence.</summary>
    public void InitializeOnLeaving() => isOnLeaving = IsNoticeOpen = false;

    /// <summary>Until it is disposed nobody is led away: a game that was begun ends first, and its result counts.</summary>
    public IDisposable LetGameEnd()
    {
        games++;
        return Disposable.Create(() => games--);
    }

    /// <summary>
    /// Asked at calm moments. The game goes on with the day on which it was started until the answer is yes, and the restaurant goes on behind the
    /// notice until somebody reads it.
    /// </summary>
    /// <returns>True when the player is on the way to the title.</returns>
    public async Task<bool> BeginNewDayAsync()
    {
        if (IsNoticeOpen) return true;
        if (firstDay is not { } day || repository.CurrentTime.Date <= day) return false;
        await BeginAnewAsync();
        return true;
    }

    void CheckAbsence()
    {
        firstDay ??= repository.CurrentTime.Date;
        IsResumeFrame = suspendTime != null;
        if (suspendTime is not { } since) return;
        suspendTime = null;
        OnLeaveGameAsync(since).Forget();
    }

    async Task OnLeaveGameAsync(DateTime suspendTime)
    {
        if (isOnLeaving) return;
        if (IsLeavingReward(suspendTime, repository.CurrentTime))
        {
            isOnLeaving = true;
            await BeginAnewAsync();
            return;
        }
        isPause = true;
        try
        {
            await repository.RequestSaveSuddenGoodSignAsync();
            await repository.RequestGenerateGameApiAsync();
            await repository.RequestCheckLeaveRevenueAsync();
        }
        finally { isPause = false; }
    }

    async Task BeginAnewAsync()
    {
        if (IsNoticeOpen) return;
        IsNoticeOpen = true;
        await Wait.Until(() => games == 0, disposal.Token);
        await dialogManager.TellAsync(SceneText.Common.UpdateDataTitle, SceneText.Common.UpdateDataBody);
        isOnLeaving = true;
        sceneController.GoFirst();
    }

    /// <summary>Whether a whole business day went by without the player.</summary>
    public bool IsLeavingReward(DateTime suspendTime, DateTime resumeTime)
    {
        var minutes = (resumeTime - suspendTime).TotalMinutes;
        if (minutes is <= 10 or > 30) return minutes > 30;
        return (repository.GetTimeCycle(suspendTime, 0).TimeCycle, repository.GetTimeCycle(resumeTime, 0).TimeCycle) switch
        {
            (TimeCycle.Night, TimeCycle.Night) => true,
            (TimeCycle.Day, TimeCycle.Night) => minutes > 20,
            _ => false,
        };
    }
}
