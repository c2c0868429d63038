using Hidamari.Engine.Hosting;
using Hidamari.Game.Startup.Navigation;

namespace Hidamari.Desktop.Gallery;

/// <summary>A day of business, from a few seconds after a player came until the evening.</summary>
sealed class DayExhibit : IExhibit
{
    public string Name => "day";
    public double Seconds => 10;
    public double[] LaterSeconds => [62, 182, 362, 422];

    public Task BuildAsync(GameHost host) => RunningGame.OpenAsync(host.World, SceneName.MainFieldScene);
}
