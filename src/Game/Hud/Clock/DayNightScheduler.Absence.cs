using Hidamari.Client.Domain.Clock;

namespace Hidamari.Game.Hud.Clock;

/// <summary>What happens when the program comes back after it was put away.</summary>
public sealed partial class DayNightScheduler(
    ITimeCycleRepository repository, IDialogManager dialogManager, ISceneController sceneController, DailySalesManager dailySales)
{
    DateTime? suspendTime;
    bool isOnLeaving;

    /// <summary>Only in the frame that takes up the return.</summary>
    public bool IsResumeFrame { get; private set; }

    /// <summary>The next frame looks at how long the absence was.</summary>
    public Task OnResume(DateTime suspendTime)
    {
        this.suspendTime = suspendTime;
        return Task.CompletedTask;
    }

    /// <summary>Lets the clock run again after the notice of a long absence.</summary>
    public void InitializeOnLeaving() => isOnLeaving = false;

    void CheckAbsence()
    {
        IsResumeFrame = suspendTime != null;
        if (suspendTime is not { } since) return;
        suspendTime = null;
        OnLeaveGameAsync(since).Forget();
    }

    async Task OnLeaveGameAsync(DateTime suspendTime)
    {
        if (IsLeavingReward(suspendTime, repository.CurrentTime))
        {
            isOnLeaving = true;
            await dialogManager.TellAsync(SceneText.Common.UpdateDataTitle, SceneText.Common.UpdateDataBody);
            sceneController.GoFirst();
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
