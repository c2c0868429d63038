using Hidamari.Engine.Objects;
using Hidamari.Game.Startup.Scopes;

namespace Hidamari.Game.Restaurant.Clock;

/// <summary>Keeps the restaurant's clock running on every screen and reports its changes to the server.</summary>
public sealed class TimeCycleObserver : Component, ISharedComponent
{
    /// <summary>Off on screens that report the changes themselves.</summary>
    public bool EnableObserve { get; set; }
}
