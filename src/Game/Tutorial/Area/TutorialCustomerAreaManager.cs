/*
 * Runs the people of the tutorial street frame by frame. Prepare has to come first: it builds the
 * tables, their bowls and the pictures. After that UpdateArea spawns walkers, moves those in
 * currentCharacters and pushes the tables on. A table's State is the thread between the methods:
 * EnterCustomer makes it Assigned, SitAsync Arrived, UpdateTable Ordered, Eating and Used, while
 * Served and EatFinished are just read here. ExitAsync then books the price, clears the table and
 * publishes the new count.
 */
using System.Numerics;
using Hidamari.Client.Domain.Tutorials;
using Hidamari.Game.Field;
using Hidamari.Game.Field.Map;
using Hidamari.Game.Field.Plan;
using Hidamari.Game.Hud.Clock;
using Hidamari.Game.Restaurant.Days;
using Hidamari.Game.Restaurant.Service.Figures;
using Hidamari.Game.Restaurant.Service.Hall;
using Hidamari.Game.Restaurant.Service.Tables;
using Hidamari.Game.Restaurant.Snapshots;

namespace Hidamari.Game.Tutorial.Area;

/// <summary>Passers-by in the street, and the guests who sit down at the stall. In the restaurant there is nobody yet.</summary>
public sealed class TutorialCustomerAreaManager(
    FloorPlan plan, MainCharacterFactory characters, FieldObjectModel field, IMainSceneRepository repository, IMainTutorialRepository tutorial,
    MainAreaHallNotifier hallNotifier, DailySalesManager dailySales)
{
    const double CharacterSpawnInterval = 1;

    readonly SceneObject root = new("Street");
    readonly List<MainCharacter> currentCharacters = [];
    readonly Subject<Unit> onSitCustomer = new();
    readonly Subject<int> onCustomerExit = new();
    MainAreaTable[] tables = [];
    TableBowls[] bowls = [];
    double lastSpawnTime;
    int customerCount;

    public bool EnablePasserby { get; set; }

    /// <summary>Guests take free tables.</summary>
    public bool EnableOperation { get; set; }
    public Observable<Unit> OnSitCustomer => onSitCustomer;

    /// <summary>A guest has paid: how many have since the count began.</summary>
    public Observable<int> OnCustomerExit => onCustomerExit;

    static double Now => World.Current.Clock.RealTime;

    public void Prepare(SceneObject area)
    {
        root.Place(area);
        lastSpawnTime = Now;
        var pictures = characters.Prepare();
        // Without a street, tables and bowls stay empty, so the table loops in UpdateArea do
        // nothing and EnterCustomer is not reached, even with EnableOperation on.
        if (plan.Street == null) return;
        tables = [.. plan.Tables.Select(spot => new MainAreaTable(spot, repository.GetTableData(spot.Id)))];
        foreach (var seat in tables.SelectMany(table => table.SeatList)) seat.FurnitureModelBase = field.GetFurnitureModelBase(seat.SeatData.PlaceId);
        bowls = [.. tables.Zip(plan.Tables, (table, spot) => new TableBowls(table, spot, plan, field.GetFurnitureModelBase(spot.Top), pictures, root))];
    }

    public void ResetCustomerCount() => customerCount = 0;

    /// <summary>Every frame.</summary>
    public void UpdateArea()
    {
        if (EnablePasserby) SpawnWalkCharacter();
        currentCharacters.RemoveAll(static character => character.IsDestroyed);
        // Goes by index, so the list may grow or shrink while a character updates; a foreach would
        // throw then.
        for (var i = 0; i < currentCharacters.Count; i++) currentCharacters[i].OnUpdate();
        foreach (var table in tables) UpdateTable(table);
        // Takes one free table per frame. EnterCustomer marks it Assigned at once, so the next
        // frame looks for another one.
        if (EnableOperation && Array.Find(tables, table => table.State == TableState.Empty) is { } free) EnterCustomer(free);
        foreach (var table in bowls) table.Update();
    }

    void SpawnWalkCharacter()
    {
        // Seated guests are in currentCharacters too and use up places for walkers, though
        // EnterCustomer itself doesn't check the limit. The interval is strict: after a spawn at
        // 10.0 nobody comes at 11.0, but somebody may in the first frame later than that.
        if (plan.Street == null || Now <= lastSpawnTime + CharacterSpawnInterval || currentCharacters.Count >= tutorial.MaxCharacterCount) return;
        lastSpawnTime = Now;
        var (from, to) = GetRandomRoute();
        var passer = Spawn(from);
        passer.Move(to).Then(passer.DestroyCharacter);
    }

    /// <summary>From one end of the street to the other.</summary>
    (Vector3 From, Vector3 To) GetRandomRoute()
    {
        // Street is not null here: SpawnWalkCharacter checks it, and the other callers need a
        // table, which exists only with a street.
        MapMeshArea top = new(plan.Street!.Top), bottom = new(plan.Street.Bottom);
        return Random.Shared.Next(2) == 0 ? (top.GetRandomPosition(), bottom.GetRandomPosition()) : (bottom.GetRandomPosition(), top.GetRandomPosition());
    }

    MainCharacter Spawn(Vector3 position)
    {
        // Not twice the same face in the street, while there are others.
        var customer = tutorial.GetRandomCustomer();
        // Gives up after 8 more draws and takes the double, so the loop ends even when every
        // possible face is already about.
        for (var tries = 0; tries < 8 && currentCharacters.Exists(other => other.CustomerData?.CharacterId == customer.CharacterId); tries++) customer = tutorial.GetRandomCustomer();
        var character = characters.CreateCustomer(customer, root, position);
        character.Body.Agent.SetAvoidanceType(false);
        currentCharacters.Add(character);
        return character;
    }

    void EnterCustomer(MainAreaTable table)
    {
        var (guest, seat) = (Spawn(GetRandomRoute().From), table.SeatList[0]);
        (table.State, table.CustomerList, table.MainMenuList, guest.AssignedTable) = (TableState.Assigned, [guest], [tutorial.GetTutorialMenu()], table);
        guest.Move(seat.EnterPosition, redirect: true).Then(() => SitAsync(guest, table, seat).Forget());
    }

    async Task SitAsync(MainCharacter guest, MainAreaTable table, Seat seat)
    {
        guest.Sit(seat);
        // The destroyed check lets the wait end when RemoveCustomer takes the guest away; the
        // table is then left alone, since RemoveCustomer clears it.
        await Wait.Until(() => guest.IsDestroyed || !seat.IsSitting);
        if (guest.IsDestroyed) return;
        table.State = TableState.Arrived;
        onSitCustomer.OnNext(Unit.Default);
    }

    void UpdateTable(MainAreaTable table)
    {
        switch (table.State)
        {
            case TableState.Arrived:
                hallNotifier.AddServeNormalRequest(table);
                table.State = TableState.Ordered;
                break;
            case TableState.Served:
                foreach (var seat in table.SeatList) seat.Customer?.Eat(seat.SeatData.SeatType);
                table.State = TableState.Eating;
                break;
            case TableState.EatFinished:
                // Set before ExitAsync starts: that waits for the guest to stand up, and a table
                // still in EatFinished would start a second exit and be paid twice.
                table.State = TableState.Used;
                ExitAsync(table).Forget();
                break;
        }
    }

    async Task ExitAsync(MainAreaTable table)
    {
        // Read before the wait and before Clear, because the sale and the walk away still need
        // them afterwards.
        var (guest, price) = (table.CustomerList[0], table.Price);
        await guest.StandUpAsync();
        if (guest.IsDestroyed) return;
        dailySales.AddOrderInfo(new(price, 0));
        table.Clear();
        guest.Exit(GetRandomRoute().To).Then(guest.DestroyCharacter);
        // Counts first, so the first payer after ResetCustomerCount is published as 1.
        onCustomerExit.OnNext(++customerCount);
    }

    /// <summary>Everybody goes, and leaves his seat free.</summary>
    public void RemoveCustomer()
    {
        foreach (var character in currentCharacters.ToArray()) character.DestroyCharacter();
        currentCharacters.Clear();
        foreach (var table in tables) table.Clear();
    }
}
