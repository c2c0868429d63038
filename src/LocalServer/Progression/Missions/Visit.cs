namespace Hidamari.LocalServer.Progression.Missions;

/// <summary>The last day on which the player was here, and the missions that have counted it.</summary>
internal sealed record Visit(int Date, int[] CountedBy)
{
    public string Id => "visit";
}
