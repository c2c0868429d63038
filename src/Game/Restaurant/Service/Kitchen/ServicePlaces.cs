/*
 * Turns the floor plan into the marks and furniture areas that hall and kitchen use. The
 * constructor only notes which furniture belongs to each area; Prepare connects them to the field
 * later, and has to run before the furniture models are used.
 */
using Hidamari.Game.Field;
using Hidamari.Game.Field.Map;
using Hidamari.Game.Field.Plan;
using Hidamari.Game.Restaurant.Service.Hall;

namespace Hidamari.Game.Restaurant.Service.Kitchen;

/// <summary>All places at which the staff works and waits.</summary>
public sealed class ServicePlaces
{
    public ServicePlaces(FloorPlan plan)
    {
        // A plan without staff or service cannot be used here and fails on the lines below.
        var (staff, service) = (plan.Staff!, plan.Service!);
        ChefWait = staff.Chef.Wait;
        ToppingWait = staff.Topping.Wait;
        WasherWait = staff.Washer.Wait;
        Chef = new(staff.Chef.Soup, Area(staff.Chef.SoupFurniture), staff.Chef.Drain, Area(staff.Chef.DrainFurniture));
        PrepareFurniture = Area(staff.Topping.PrepareFurniture);
        WashFurniture = Area(staff.Washer.WashFurniture);
        ClerkWaitArea = new([.. staff.Clerk.Stroll.Select(cells => new MapMeshArea(cells))], []);
        Cashier = new(service.Cashier);
        DishUp = new(service.DishUp);
        // The counter makes its own area instead of going through Area, so it is added by hand for
        // Prepare to reach it.
        areas.Add(DishUp.DishUpFurniture);
        var machine = service.NoodleMachine;
        NoodleMachine = new(machine.Table, Area(machine.TableFurniture), machine.Machine, Area(machine.MachineFurniture));
    }

    /// <summary>
    /// Field initializers run before the constructor's body, so the list exists when Area first
    /// adds to it.
    /// </summary>
    readonly List<HeightFurnitureArea> areas = [];

    public Mark ChefWait { get; }
    public Mark ToppingWait { get; }
    public Mark WasherWait { get; }
    public ChefPlaces Chef { get; }
    public HeightFurnitureArea PrepareFurniture { get; }
    public HeightFurnitureArea WashFurniture { get; }

    /// <summary>Where the clerk walks about while there is nothing to do.</summary>
    public CompositeMapMeshArea ClerkWaitArea { get; }
    public MainAreaCashier Cashier { get; }
    public MainAreaDishUp DishUp { get; }
    public MainAreaMakeNoodleMachine NoodleMachine { get; }

    /// <summary>
    /// Creates and lists in one step; an area made without it would be left out by Prepare.
    /// </summary>
    HeightFurnitureArea Area(int furniturePlace)
    {
        var area = new HeightFurnitureArea(furniturePlace);
        areas.Add(area);
        return area;
    }

    /// <summary>Once the field has its furniture.</summary>
    public void Prepare(FieldObjectModel field, SceneObject root)
    {
        foreach (var area in areas) area.Prepare(field, root);
    }
}
