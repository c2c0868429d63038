using Hidamari.Desktop;
using Hidamari.Game.Field;
using Hidamari.Game.Tests.Restaurant;
using Hidamari.Masters;

namespace Hidamari.Game.Tests.RestaurantScreen;

/// <summary>The whole game from its title on, played as a person would, with the real server and faster than real time.</summary>
sealed class PlayedGame : SimulatedGame
{
    public PlayedGame() : this(new()) { }

    PlayedGame(WeakLine line) : base(OpenRestaurant.Pack, line.LeadTo) => Line = line;

    /// <summary>Over which the game talks with its server.</summary>
    public WeakLine Line { get; }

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

    /// <summary>Whether the restaurant shows that decoration.</summary>
    public bool IsStanding(int decorationId)
    {
        var place = MasterContainer.Instance.Loaded.DecorationMasterTable.FindById(decorationId)!.PlaceId;
        return Player.Host.World.Scenes.Find<FieldObjectView>()!.Model.GetDecorationPlaceData(place)!.CurrentDecorationId == decorationId;
    }

    public override void Dispose()
    {
        base.Dispose();
        Line.Dispose();
    }
}
