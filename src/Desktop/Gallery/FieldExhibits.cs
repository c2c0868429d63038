using Hidamari.Engine.Hosting;
using Hidamari.Game.Startup.Navigation;

namespace Hidamari.Desktop.Gallery;

/// <summary>The restaurant's hall as it is seen first.</summary>
sealed class FieldExhibit : IExhibit
{
    public string Name => "restaurant-field";
    public Task BuildAsync(GameHost host) => RunningGame.OpenAsync(host.World, SceneName.MainFieldScene);
}
