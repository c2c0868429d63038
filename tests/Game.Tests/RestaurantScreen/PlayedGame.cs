using Hidamari.Desktop;
using Hidamari.Game.Tests.Restaurant;

namespace Hidamari.Game.Tests.RestaurantScreen;

/// <summary>The whole game from its title on, played as a person would, with the real server and faster than real time.</summary>
sealed class PlayedGame() : SimulatedGame(OpenRestaurant.Pack)
{
    /// <summary>Calls since the last time, without their status.</summary>
    public string[] TakeCalls()
    {
        lock (Calls)
        {
            string[] taken = [.. Calls.Select(call => call.Split(' ')[1])];
            Calls.Clear();
            return taken;
        }
    }
}
