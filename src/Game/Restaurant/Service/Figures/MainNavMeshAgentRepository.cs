using Hidamari.Client.Core.GameSettings;
using Hidamari.Game.Field;

namespace Hidamari.Game.Restaurant.Service.Figures;

public interface IMainNavMeshAgentRepository
{
    /// <summary>How much faster a run is than a walk.</summary>
    float RunSpeed { get; }
}

public sealed class MainNavMeshAgentRepository(GameSettingFactory gameSettingFactory) : IMainNavMeshAgentRepository
{
    public float RunSpeed => gameSettingFactory.GetFloat(MainAreaConstant.MainRunSpeed, 0);
}
