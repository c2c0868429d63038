/*
 * Checks the restaurant's floor plan against the navigation that is built from it, so that a
 * changed plan cannot cut off a guest or a cat unnoticed. Two tests build a WalkableFloor from the
 * shared plan and ask NavSearch for routes there and back, one for the plan's named marks, the
 * other for random points in its areas. The search fills a list that the caller hands in, and its
 * last step tells where a route ends. The third test searches nothing and compares furniture ids
 * with the kinds of the pieces.
 */
using System.Numerics;
using Hidamari.ContentPack.Masters.Floor;
using Hidamari.Engine.Navigation;
using Hidamari.Game.Field.Map;
using Hidamari.Game.Field.Plan;

namespace Hidamari.Game.Tests.Restaurant;

public sealed class WalkableFloorTests
{
    static readonly FloorPlan plan = FloorPlan.Restaurant;

    /// <summary>
    /// Pairs each mark with a name that only serves the failure message. Staff, service, guests and
    /// the clerk of a table are taken as present, so a plan without them ends in an exception
    /// instead of a shorter list.
    /// </summary>
    static IEnumerable<(string Name, Mark Mark)> Marks()
    {
        foreach (var table in plan.Tables)
        {
            yield return ($"{table.Name}, server", table.Clerk!);
            foreach (var seat in table.Seats) yield return ($"{table.Name}, seat {seat.Id}", seat.Enter);
        }
        var (staff, service, guests) = (plan.Staff!, plan.Service!, plan.Guests!);
        foreach (var mark in new[] { staff.Chef.Home, staff.Chef.Wait, staff.Chef.Soup, staff.Chef.Drain, staff.Topping.Home, staff.Topping.Wait, staff.Clerk.Home,
            staff.Clerk.Wait, staff.Washer.Wait }) yield return ("staff", mark);
        foreach (var mark in new[] { service.Cashier.Clerk, service.Cashier.Customer, service.DishUp.Clerk, service.DishUp.Topping, service.NoodleMachine.Table,
            service.NoodleMachine.Machine }) yield return ("service", mark);
        foreach (var queue in new[] { guests.Queue, service.Cashier.Queue })
            foreach (var mark in queue.Points.Append(queue.Last)) yield return ("queue", mark);
    }

    /// <summary>A mark that nobody reaches stops the business: it is asked for again and again.</summary>
    [Fact]
    public void Every_mark_can_be_reached_from_the_door()
    {
        var floor = WalkableFloor.Build(plan);
        var search = new NavSearch(floor);
        var (path, door) = (new List<NavStep>(), plan.Guests!.Exit.Position);
        Assert.Empty(Marks().Where(mark => !IsReached(mark.Mark.Position)).Select(mark => $"{mark.Name} at {string.Join(", ", mark.Mark.Cell)}"));

        // The way from the door is searched last, so that path[^1] is the end near the place. A
        // found route alone is not enough: it must also end less than .6 from the mark.
        bool IsReached(Vector3 place) => search.Find(place, door, path) && search.Find(door, place, path) && Vector3.Distance(path[^1].Point, place) < .6f;
    }

    [Fact]
    public void Cats_find_to_every_place_of_the_night_and_back()
    {
        var floor = WalkableFloor.Build(plan);
        var search = new NavSearch(floor);
        var (path, hall) = (new List<NavStep>(), plan.Staff!.Clerk.Home.Position);
        foreach (var area in plan.Areas)
            foreach (var piece in area.Pieces)
                for (var i = 0; i < 20; i++)
                {
                    var place = new MapMeshArea(piece.Cells, piece.Level).GetRandomPosition();
                    // The distance is checked before the way back is searched, because that search
                    // uses the same list. The points are random, so the message names area and
                    // place to make a failure repeatable.
                    Assert.True(search.Find(hall, place, path) && Vector3.Distance(path[^1].Point, place) < 1.5f, $"area {area.Id}: {place}");
                    Assert.True(search.Find(place, hall, path), $"back from area {area.Id}: {place}");
                }
    }

    /// <summary>Any other piece would leave the cat with the orders that it had elsewhere, and so perhaps on top of the table.</summary>
    [Fact]
    public void Who_works_at_a_piece_is_drawn_with_it()
    {
        var (staff, service) = (plan.Staff!, plan.Service!);
        int[] workplaces =
        [
            staff.Chef.SoupFurniture, staff.Chef.DrainFurniture, staff.Topping.PrepareFurniture, staff.Washer.WashFurniture, service.DishUp.Furniture,
            service.NoodleMachine.TableFurniture, service.NoodleMachine.MachineFurniture,
        ];
        Assert.Empty(plan.FurniturePlaces.Where(piece => workplaces.Contains(piece.Id) && piece.Kind is not ("Kitchen" or "Kitchenware")).Select(piece => piece.Name));
    }
}
