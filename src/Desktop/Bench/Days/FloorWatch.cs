using System.Numerics;
using Hidamari.Client.Domain.Clock;
using Hidamari.Game.Restaurant.Service.Customers;
using Hidamari.Game.Restaurant.Service.Figures;
using Hidamari.Game.Restaurant.Service.Kitchen;
using Hidamari.Game.Restaurant.Service.Tables;
using Hidamari.Game.Restaurant.Snapshots;
using static Hidamari.Game.Field.MainAreaConstant;

namespace Hidamari.Desktop.Bench.Days;

/// <summary>Counts the meals of a running restaurant, and notices who stays at one thing for longer than it can take.</summary>
sealed class FloorWatch(ILifetimeScope restaurant, Findings findings) : IDisposable
{
    /// <summary>Seconds. A full house may wait long for its bowls, but nobody works, eats or pays for so long.</summary>
    const double LongestWork = 60, LongestWait = 240, LongestStop = 20;

    readonly CustomerAreaManager customers = restaurant.Resolve<CustomerAreaManager>();
    readonly RestaurantStaff staff = restaurant.Resolve<RestaurantStaff>();
    readonly Dictionary<object, (object What, double Since)> doing = [];
    readonly Dictionary<MainCharacter, (Vector3 Place, double Since)> walking = [];
    readonly IReadonlyTimeCycle timeCycle = restaurant.Resolve<IReadonlyTimeCycle>();
    IDisposable? frames;

    static double Now => World.Current.Clock.Time;

    /// <summary>Groups who got their bowls, and how many seconds the slowest of them waited.</summary>
    public int Served { get; private set; }
    public double LongestMeal { get; private set; }

    /// <summary>From now on, at the end of every frame: staff may be free for a single one.</summary>
    public FloorWatch Begin()
    {
        frames = World.Current.Every(FramePhase.End, Look);
        return this;
    }

    void Look()
    {
        if (!timeCycle.IsDayTime)
        {
            doing.Clear();
            walking.Clear();
            return;
        }
        foreach (var table in customers.Tables) Look(table);
        foreach (var cat in staff.All)
        {
            if (HasLasted(cat, cat.IsBusy, LongestWork) && cat.IsBusy) findings.Busy.Add(Tell(cat));
            LookAtWay(cat);
        }
        foreach (var guest in customers.Characters)
        {
            if (!guest.Body.View.Object.Active) continue;
            if (HasLasted(guest, guest.State, LongestWork) && guest.State is MainCharacterState.Exit or MainCharacterState.Payment) findings.Stuck.Add(Tell(guest));
            LookAtWay(guest);
        }
    }

    void Look(MainAreaTable table)
    {
        if (table.State is TableState.Served or TableState.Eating && doing.TryGetValue(table, out var before) && before.What is TableState.Ordered)
        {
            Served++;
            if (double.IsFinite(before.Since)) LongestMeal = Math.Max(LongestMeal, Now - before.Since);
        }
        var isWaiting = table.State is TableState.Assigned or TableState.Arrived or TableState.Ordered;
        if (!HasLasted(table, isWaiting ? TableState.Ordered : table.State, isWaiting ? LongestWait : LongestWork) || table.State == TableState.Empty) return;
        (isWaiting ? findings.Unserved : findings.Stuck).Add($"table {table.TableId} is {table.State} with {string.Join(", ", table.CustomerList.Select(Tell))}");
    }

    /// <summary>True once, when it has been so for the given time.</summary>
    bool HasLasted(object who, object what, double longest)
    {
        if (!doing.TryGetValue(who, out var before) || !what.Equals(before.What)) doing[who] = (what, Now);
        else if (Now - before.Since > longest)
        {
            doing[who] = (what, double.PositiveInfinity);
            return true;
        }
        return false;
    }

    void LookAtWay(MainCharacter character)
    {
        var place = character.Body.Agent.Position;
        if (character.Body.Agent.IsArrived || !walking.TryGetValue(character, out var before) || Vector3.Distance(place, before.Place) > 1) walking[character] = (place, Now);
        else if (Now - before.Since > LongestStop)
        {
            walking[character] = (place, double.PositiveInfinity);
            findings.Stuck.Add($"{Tell(character)} does not get on");
        }
    }

    public void Dispose() => frames?.Dispose();

    static string Tell(MainCharacter character) =>
        $"{character.Body.Model.GetName} ({character.State} at {character.Body.Agent.Position.X:0},{character.Body.Agent.Position.Y:0})";
}
