/*
 * Holds which mission the balloon suggests and whether it is seen. Changes to the user's missions
 * refresh the suggestion after PrepareAsync, while showing it takes a call of Show. Every change
 * of visibility goes through SetVisible, which refuses to show an empty balloon.
 */
using Hidamari.Client.Domain.Clock;
using Hidamari.Client.Domain.Missions;
using Hidamari.Game.Missions;

namespace Hidamari.Game.Restaurant.Screen.Balloons;

public interface INextMissionBalloonController
{
    void UpdateMission();
    void Hide();
    void Show();
}

/// <summary>The hint of this half of the day. Never shown without one.</summary>
public sealed class NextMissionBalloonModel(IMissionRepository repository, IReadonlyTimeCycle timeCycle) : INextMissionBalloonController, IDisposable
{
    readonly ReactiveProperty<Mission?> mission = new();
    readonly ReactiveProperty<bool> isVisible = new();
    /// <summary>
    /// Null until PrepareAsync, so Dispose also works on a model that was never prepared.
    /// </summary>
    IDisposable? updates;

    public ReadOnlyReactiveProperty<Mission?> Mission => mission;
    public ReadOnlyReactiveProperty<bool> IsVisible => isVisible;
    public Observable<TimeCycle> OnTimeCycleChanged => timeCycle.OnTimeCycleChanged;

    public Task PrepareAsync()
    {
        updates = repository.OnUpdateUserMission.Subscribe(_ => UpdateMission());
        return Task.CompletedTask;
    }

    /// <summary>Does not bring back a balloon that the player closed.</summary>
    public void UpdateMission()
    {
        // The choice depends on the current half of the day, so the same missions can give another
        // hint later.
        mission.Value = repository.GetNextMission(timeCycle.CurrentTimeCycle);
        if (mission.Value == null) Hide();
    }

    /// <summary>
    /// A request to show without a mission sets false, which also hides a balloon that was open.
    /// </summary>
    public void SetVisible(bool isVisible) => this.isVisible.Value = isVisible && mission.Value != null;
    public void Hide() => SetVisible(false);

    public void Show()
    {
        // Must come first: SetVisible judges by the mission found here, and an old one could let
        // it through.
        UpdateMission();
        SetVisible(true);
    }

    public void Dispose() => updates?.Dispose();
}
