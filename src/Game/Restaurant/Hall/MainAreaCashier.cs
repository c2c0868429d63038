using Hidamari.Game.Restaurant.Plan;

namespace Hidamari.Game.Restaurant.Hall;

/// <summary>The till: where the cat stands, and where guests pay.</summary>
public sealed record MainAreaCashier(Mark ClerkCashier, Mark CustomerCashier);
