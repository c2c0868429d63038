using Hidamari.Client.Domain.Clock;
using Hidamari.Client.Screens.Loading;
using Hidamari.Game.Restaurant.Days;
using Hidamari.Game.Restaurant.Snapshots;

namespace Hidamari.Game.Restaurant.GoodSigns;

/// <summary>Takes the times of the signs from the plan of the day, and those of an event from the event. An event's signs stay through the night.</summary>
public sealed class GoodSignsOfTheDay(
    BusinessDay businessDay, IMainSceneRepository repository, SuddenGoodSignEventController signs, IReadonlyTimeCycle timeCycle, ITimeCycleRepository timeCycleRepository,
    ILoader loader) : IDisposable
{
    readonly CompositeDisposable disposables = [];

    /// <summary>Before the first plan comes.</summary>
    public void Prepare(SceneObject area)
    {
        signs.Prepare(area);
        businessDay.OnGenerated.Subscribe(day => SetAsync(day).Forget()).AddTo(disposables);
        timeCycle.OnTimeCycleChanged.Subscribe(OnTimeCycleChanged).AddTo(disposables);
    }

    void OnTimeCycleChanged(TimeCycle now)
    {
        signs.ResetIcons(isEvent: false);
        if (now == TimeCycle.Day) signs.ResetIcons(isEvent: true);
    }

    async Task SetAsync(GeneratedMainGameDataContainer? day)
    {
        var snapshot = day != null && businessDay.Snapshot is { } stored && DaySchedule.IsOf(day, repository.GetTimeCycleInterval(), stored) ? stored : null;
        if (day != null && timeCycleRepository.GetCurrentTimeCycle() == TimeCycle.Day)
        {
            signs.SetGoodSignsSnapShot(snapshot?.GoodSigns ?? []);
            signs.SetEventQueue(0, day.GeneratedMainGameData?.WinningData?.SuddenlyGoodTimeline ?? [], day.UserGame.SuddenlyGoodPoint);
        }
        if (repository.GetOpenEvent(repository.CurrentTime)?.EventId is not { } eventId) return;
        // Nobody would take a tap on the sign of an event that is over.
        signs.SetGoodSignsSnapShot(snapshot?.EventGoodSigns.Where(sign => sign.EventId == eventId) ?? []);
        using (loader.ShowConnection()) signs.SetEventQueue(eventId, (await repository.RequestGenerateEventApiAsync(eventId)).EventSuddenlyGoodTimeline, 0);
    }

    /// <summary>Every frame.</summary>
    public void OnUpdate() => signs.OnUpdate(repository.CurrentUnixTime);

    public void SetDataToRestaurantSnapShot(RestaurantSnapshot snapshot) =>
        (snapshot.GoodSigns, snapshot.EventGoodSigns) = (signs.GetGoodSignsSnapShot(isEvent: false), signs.GetGoodSignsSnapShot(isEvent: true));

    public void Dispose() => disposables.Dispose();
}
