using Hidamari.Client.Domain.Clock;
using Hidamari.Client.Domain.Customers;
using Hidamari.Game.Field;
using Hidamari.Game.Field.Figures;
using Hidamari.Game.Field.Map;
using Hidamari.Game.Field.Plan;
using Hidamari.Game.Hud.Clock;
using Hidamari.Game.Restaurant.Days;
using Hidamari.Game.Restaurant.Service.Figures;
using Hidamari.Game.Restaurant.Service.Hall;
using Hidamari.Game.Restaurant.Service.Kitchen;
using Hidamari.Game.Restaurant.Service.Tables;
using Hidamari.Game.Restaurant.Service.Till;
using Hidamari.Game.Restaurant.Snapshots;

namespace Hidamari.Game.Restaurant.Service.Customers;

/// <summary>Lets the guests of the day in, seats them, has them eat and pay, and sees them off.</summary>
public sealed partial class CustomerAreaManager(
    FloorPlan plan, MainCharacterFactory characters, IMainSceneRepository repository, MainAreaHallNotifier hallNotifier, ServicePlaces places,
    IReadonlyTimeCycle timeCycle, DailySalesManager dailySales, CashierPaymentEffectController paymentEffect, DoorSounds door)
{
    readonly SceneObject root = new("Guests");
    readonly MapMeshArea spawnArea = new(plan.Guests!.Spawn);
    readonly MainMapWaitingQueue waitingQueue = new(plan.Guests!, repository.GetMainCustomerWaitingQueueLength());
    readonly List<MainCharacter> currentCharacters = [];

    /// <summary>Rare guests, and until when they stay away, in Unix seconds.</summary>
    Dictionary<int, long> uniqueCharacters = [];
    Queue<CustomerGroupData> comingGroups = [];
    List<int> guidedGroups = [];
    TableBowls[] bowls = [];
    float customerGoodPoint;

    public MainAreaTable[] Tables { get; private set; } = [];
    public IReadOnlyList<MainCharacter> Characters => currentCharacters;
    public MainMapWaitingQueue WaitingQueue => waitingQueue;

    /// <summary>How many groups of the day have been led to a table.</summary>
    public int Progress => guidedGroups.Count;

    /// <summary>Those who have not been let in yet.</summary>
    public IReadOnlyCollection<CustomerGroupData> ComingGroups => comingGroups;

    /// <summary>While a new day is being planned.</summary>
    public bool SkipUpdate { get; set; }

    /// <summary>Once the field has its furniture.</summary>
    /// <param name="pictures">Filled before the first guest comes.</param>
    public void Prepare(SceneObject area, FieldObjectModel field, CarriedPictures pictures)
    {
        root.Place(area);
        door.Prepare();
        waitingQueue.CameIn = door.Open;
        waitingQueue.IsInside = group => group.CustomerGroupData.CustomerList.Exists(IsHere);
        Tables = [.. plan.Tables.Select(spot => new MainAreaTable(spot, repository.GetTableData(spot.Id)))];
        foreach (var table in Tables)
        {
            table.FurnitureArea?.Prepare(field, area);
            foreach (var seat in table.SeatList) seat.FurnitureModelBase = field.GetFurnitureModelBase(seat.SeatData.PlaceId);
        }
        bowls = [.. Tables.Zip(plan.Tables, (table, spot) => new TableBowls(table, spot, plan, field.GetFurnitureModelBase(spot.Top), pictures, root))];
    }

    /// <param name="groups">Those who are still to come.</param>
    /// <param name="customerGoodPoint">Likes that each guest leaves.</param>
    /// <param name="came">The numbers of those who have been here.</param>
    public void SetGeneratedData(IEnumerable<CustomerGroupData> groups, float customerGoodPoint, IEnumerable<int> came) =>
        (comingGroups, this.customerGoodPoint, guidedGroups) = (new(groups), customerGoodPoint, [.. came]);

    /// <summary>The next so many groups stay away.</summary>
    public void SkipCustomer(int count)
    {
        for (var i = 0; i < count && comingGroups.Count > 0; i++) comingGroups.Dequeue();
    }

    /// <summary>Some of the coming ones have eaten and paid while nobody looked.</summary>
    public void PassOver()
    {
        CustomerGroupData[] over = [.. comingGroups.Where(group => DaySchedule.IsOver(group, repository.CurrentUnixTime))];
        if (over.Length == 0) return;
        comingGroups = new(comingGroups.Except(over));
        guidedGroups.AddRange(over.Select(group => group.Number));
        dailySales.AddOrderInfo(new(over.Sum(group => group.Price), over.Sum(group => group.CustomerList.Count) * customerGoodPoint));
    }

    /// <summary>Open at the present level of the restaurant.</summary>
    public List<MainAreaTable> GetValidTables() => [.. Tables.Where(IsValid)];
    public List<MainAreaTable> GetNonValidTables() => [.. Tables.Where(table => !IsValid(table))];

    bool IsValid(MainAreaTable table) => table.IsValidTable(repository.StoreLevel.CurrentValue);

    /// <summary>Every frame of the day.</summary>
    public void UpdateArea()
    {
        if (SkipUpdate) return;
        SpawnCustomer();
        waitingQueue.OnUpdate();
        CheckWaitingQueue();
        currentCharacters.RemoveAll(static character => character.IsDestroyed);
        for (var i = 0; i < currentCharacters.Count; i++)
        {
            currentCharacters[i].OnUpdate();
            FadeOutside(currentCharacters[i].Body);
        }
        foreach (var table in Tables)
            if (IsValid(table)) UpdateTable(table);
        foreach (var table in bowls) table.Update();
    }

    /// <summary>Where the way before the door ends, guests come into sight and out of it.</summary>
    void FadeOutside(CharacterBody guest)
    {
        const float Rows = 3;
        if (guest.IsDestroyed) return;
        var row = GridController.InCells(guest.Agent.Position).Y;
        guest.View.CurrentMainRig.Opacity = Math.Clamp((row - plan.Guests!.Exit.Cell[1]) / Rows, 0, 1);
    }

    void UpdateTable(MainAreaTable table)
    {
        switch (table.State)
        {
            case TableState.Arrived:
                hallNotifier.AddOrderRequest(table);
                table.State = TableState.Ordered;
                break;
            case TableState.Served:
                for (var i = 0; i < table.SeatList.Count; i++) table.SeatList[i].Customer?.Eat(table.SeatList[i].SeatData.SeatType, i * TableBowls.Slower + Random.Shared.NextSingle() * .25f);
                table.State = TableState.Eating;
                break;
            case TableState.EatFinished:
                ExitRestaurant(table);
                break;
        }
    }

    void SpawnCustomer()
    {
        if (!comingGroups.TryPeek(out var group)) return;
        if (repository.CurrentUnixTime < group.SpawnTime || !HasEmptyTable()) return;
        comingGroups.Dequeue();
        if (group.CustomerList.Exists(StaysAway))
        {
            // Others come first.
            comingGroups.Enqueue(group);
            return;
        }
        waitingQueue.EnqueueSpawn(LetIn(group));
    }

    WaitingGroup LetIn(CustomerGroupData group)
    {
        KeepAway(group);
        return new(group, [.. group.CustomerList.Select(Enter)]);
    }

    /// <summary>Its rare guests do not come a second time while they are here.</summary>
    void KeepAway(CustomerGroupData group)
    {
        foreach (var guest in group.CustomerList)
            if (guest.CustomerType == CustomerType.Unique) uniqueCharacters[guest.Id] = DateTimeUtility.ConvertJstDateTimeToUnixTime(timeCycle.CurrentTimeCycleData.EndTime);
    }

    /// <summary>Seen, or about to follow its friends in.</summary>
    bool IsHere(Customer guest) => currentCharacters.Exists(character =>
        !character.IsDestroyed && (character.AssignedTable != null || character.Body.View.Object.Active) && character.CustomerData?.Id == guest.Id);

    bool StaysAway(Customer guest) => guest.CustomerType == CustomerType.Unique && uniqueCharacters.GetValueOrDefault(guest.Id) > repository.CurrentUnixTime;

    bool HasEmptyTable()
    {
        foreach (var table in Tables)
            if (table.State == TableState.Empty && IsValid(table)) return true;
        return false;
    }

    MainCharacter Enter(Customer customer)
    {
        var character = Spawn(customer, spawnArea.GetRandomPosition());
        character.Body.Agent.SetAvoidanceType(false);
        return character;
    }

    MainCharacter Spawn(Customer customer, System.Numerics.Vector3 position)
    {
        var character = characters.CreateCustomer(customer, root, position);
        currentCharacters.Add(character);
        return character;
    }

    void Remove(MainCharacter character)
    {
        if (character.CustomerData is { CustomerType: CustomerType.Unique } guest) uniqueCharacters[guest.Id] = repository.CurrentUnixTime + repository.MainUniqueCharacterInterval;
        character.DestroyCharacter();
        door.Close();
    }

    public void OnTimeCycleChange(TimeCycle timeCycle)
    {
        root.Active = timeCycle == TimeCycle.Day;
        waitingQueue.SetTimeCycle();
        if (timeCycle == TimeCycle.Night) SendHome();
    }

    /// <summary>Whoever is here, and those who were still to come. The next day's guests have other numbers.</summary>
    public void SendHome()
    {
        comingGroups.Clear();
        guidedGroups.Clear();
        foreach (var character in currentCharacters) character.DestroyCharacter();
        currentCharacters.Clear();
        foreach (var table in Tables) table.Clear();
    }
}
