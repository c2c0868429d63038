using Hidamari.Client.Domain.Missions;

namespace Hidamari.Game.Items.Missions;

public interface IMissionTransitionHandler
{
    /// <summary>Leads to the place where the mission can be fulfilled.</summary>
    void GoNext(Mission mission);
}
