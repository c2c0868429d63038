using Hidamari.Game.Field.Map;
using Hidamari.Game.Field.Plan;

namespace Hidamari.Game.Restaurant.Service.Kitchen;

/// <summary>Where the chef pours the soup and drains the noodles.</summary>
public sealed record ChefPlaces(Mark Soup, HeightFurnitureArea SoupFurniture, Mark Drain, HeightFurnitureArea DrainFurniture);

/// <summary>Where the noodle maker works.</summary>
public sealed record MainAreaMakeNoodleMachine(Mark TablePoint, HeightFurnitureArea TableFurniture, Mark MachinePoint, HeightFurnitureArea MachineFurniture);
