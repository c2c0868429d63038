using Hidamari.Desktop;
using Hidamari.Game.Field;
using Hidamari.Masters;

namespace Hidamari.Game.Tests;

/// <summary>The whole game with all its content and a line that can break.</summary>
sealed class PlayedGame : SimulatedGame
{
    public PlayedGame(string? content = null) : this(new(), content ?? ProjectFolder.Pack) { }

    PlayedGame(WeakLine line, string content) : base(content, line.LeadTo) => Line = line;

    /// <summary>Over which the game talks with its server.</summary>
    public WeakLine Line { get; }

    /// <summary>What was called since the last time.</summary>
    public string[] TakePaths() => [.. TakeCalls().Select(call => call.Split(' ')[1])];

    /// <summary>Whether the restaurant shows that decoration.</summary>
    public bool IsStanding(int decorationId)
    {
        var place = MasterContainer.Instance.Loaded.DecorationMasterTable.FindById(decorationId)!.PlaceId;
        return World.Scenes.Find<FieldObjectView>()!.Model.GetDecorationPlaceData(place)!.CurrentDecorationId == decorationId;
    }

    public override void Dispose()
    {
        base.Dispose();
        Line.Dispose();
    }
}
