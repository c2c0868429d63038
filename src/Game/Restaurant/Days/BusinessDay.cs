using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Domain.Clock;
using Hidamari.Client.Screens.Loading;
using Hidamari.Game.Field;
using Hidamari.Game.Hud.Clock;
using Hidamari.Game.Restaurant.Service.Customers;
using Hidamari.Game.Restaurant.Service.Figures;
using Hidamari.Game.Restaurant.Service.Hall;
using Hidamari.Game.Restaurant.Service.Kitchen;
using Hidamari.Game.Restaurant.Service.Tables;
using Hidamari.Game.Restaurant.Service.Till;
using Hidamari.Game.Restaurant.Snapshots;

namespace Hidamari.Game.Restaurant.Days;

/// <summary>Plays back the day that the server planned: asks for it, goes on where the player left it, and changes to night and back.</summary>
public sealed class BusinessDay(
    IMainSceneRepository repository, ITimeCycleRepository timeCycleRepository, DayNightScheduler scheduler, FieldObjectModel fieldObjectModel, ContentDrawOrder drawOrder,
    CustomerAreaManager customers, HallMainAreaManager hall, KitchenMainAreaManager kitchen, RestaurantStaff staff, ServicePlaces places, MainCharacterFactory characters,
    KitchenSounds kitchenSounds, CashierPaymentEffectController paymentEffect, DailySalesManager dailySales, ILoader loader, IAssetManager assetManager) : IDisposable
{
    /// <summary>Seconds without a frame after which the guests who came meanwhile are passed over, as at the opening of the screen.</summary>
    const int LongestPause = 60;

    readonly Subject<GeneratedMainGameDataContainer?> onGenerated = new();
    readonly CancellationTokenSource leaving = new();
    IDisposable? following;
    long lastSeen;

    /// <summary>Each plan as it comes from the server, before anybody acts on it.</summary>
    public Observable<GeneratedMainGameDataContainer?> OnGenerated => onGenerated;

    /// <summary>What was restored or passed over at the last request; none on a day that begins.</summary>
    public RestaurantSnapshot? Snapshot { get; private set; }

    /// <summary>Before the floor is laid, which looks different by night. At the start of the game nobody has told the clock yet.</summary>
    public void SetClock() => scheduler.SetCurrentCycleTime(timeCycleRepository.GetCurrentTimeCycleData());

    /// <summary>Once the field has its furniture. From here on the clock changes between day and night.</summary>
    public async Task PrepareAsync(SceneObject area)
    {
        dailySales.Reset(0, 0);
        places.Prepare(fieldObjectModel, area);
        var carried = characters.Prepare();
        customers.Prepare(area, fieldObjectModel, carried);
        kitchen.Prepare(area);
        kitchenSounds.Prepare(assetManager);
        paymentEffect.Prepare(area);
        places.DishUp.Initialize(area, drawOrder, carried);
        await assetManager.WaitAsync();
        await GenerateAsync();
        SetClock();
        if (scheduler.IsDayTime) customers.ShowWhoCame();
        scheduler.SetNextCycleTime(timeCycleRepository.GetNextTimeCycleData());
        following = scheduler.OnTimeCycleChanged.Subscribe(timeCycle => OnTimeCycleChangeAsync(timeCycle).Forget());
    }

    /// <summary>Once the cats are on the field.</summary>
    public void BeforeRun(SceneObject area)
    {
        staff.BeforeRun(area, scheduler.CurrentTimeCycle);
        if (scheduler.IsNightTime) SetTimeCycle(TimeCycle.Night);
    }

    public List<MainAreaTable> GetLockedTables() => customers.GetNonValidTables();

    /// <summary>Every frame.</summary>
    public void OnUpdate()
    {
        var (now, before) = (repository.CurrentUnixTime, lastSeen);
        lastSeen = now;
        if (!scheduler.IsDayTime) return;
        // Whoever comes back after closing time finds another day in the next frame.
        if (before != 0 && now - before > LongestPause && repository.CurrentTime < scheduler.NextToggleCycleTime) customers.PassOver();
        customers.UpdateArea();
        hall.UpdateArea();
        kitchen.UpdateArea();
    }

    async Task GenerateAsync()
    {
        Snapshot = repository.GetRestaurantSnapshot();
        if (Snapshot != null && repository.CurrentTime < Snapshot.ClosedAt) customers.SetRestaurantData(Snapshot);
        GeneratedMainGameDataContainer? day;
        using (loader.ShowConnection()) day = await repository.RequestGenerateGameApiAsync();
        // The player may have left the restaurant before its day came.
        leaving.Token.ThrowIfCancellationRequested();
        onGenerated.OnNext(day);

        if (day != null && timeCycleRepository.GetCurrentTimeCycle() == TimeCycle.Day)
            for (var i = 0; i < day.UserGame.TappedSuddenlyGoods; i++) dailySales.AddSuddenlyGoodSign(day.UserGame.SuddenlyGoodPoint);
        var schedule = DaySchedule.Of(day, repository, repository.GetTimeCycleInterval(), Snapshot);
        var goodPoint = day?.UserGame.CustomerGoodPoint ?? 0;
        // Those who sit at their tables again have still to pay.
        var (paid, guests) = (schedule.Came.Sum(group => group.Price), schedule.Came.Sum(group => group.CustomerList.Count));
        foreach (var table in customers.Tables) (paid, guests) = (paid - table.Price, guests - table.SeatList.Count(seat => seat.IsUsed));
        dailySales.AddOrderInfo(new(Math.Max(0, paid), Math.Max(0, guests) * goodPoint));
        customers.SetGeneratedData(schedule.Coming, goodPoint, schedule.Came.Select(group => group.Number));
    }

    async Task OnTimeCycleChangeAsync(TimeCycle timeCycle)
    {
        try
        {
            if (timeCycle == TimeCycle.Day)
            {
                repository.ClearRestaurantSnapShot();
                customers.SkipUpdate = hall.SkipUpdate = true;
                // Nobody saw the night, and yesterday's guests still sit there.
                customers.SendHome();
                await GenerateAsync();
            }
        }
        finally
        {
            // Also on a day that could not be planned: then nobody comes, but the cats are at work.
            if (!leaving.IsCancellationRequested) Begin(timeCycle);
        }
    }

    void Begin(TimeCycle timeCycle)
    {
        customers.SkipUpdate = hall.SkipUpdate = false;
        scheduler.SetNextCycleTime(timeCycleRepository.GetNextTimeCycleData());
        SetTimeCycle(timeCycle);
        if (scheduler.IsDayTime && repository.CurrentTime > scheduler.CurrentTimeCycleData.StartTime.AddSeconds(LongestPause)) customers.ShowWhoCame();
    }

    void SetTimeCycle(TimeCycle timeCycle)
    {
        // The clock has done so at dawn, and whoever came before the player did has been added since.
        if (timeCycle == TimeCycle.Night) dailySales.Reset(0, 0);
        customers.OnTimeCycleChange(timeCycle);
        hall.OnTimeCycleChange();
        kitchen.OnTimeCycleChange(timeCycle);
    }

    public RestaurantSnapshot CreateRestaurantSnapShot()
    {
        var snapshot = new RestaurantSnapshot { ClosedAt = scheduler.IsDayTime ? scheduler.NextToggleCycleTime : repository.CurrentTime };
        customers.SetDataToRestaurantSnapShot(snapshot);
        return snapshot;
    }

    public void Dispose()
    {
        leaving.Cancel();
        following?.Dispose();
        onGenerated.Dispose();
    }
}
