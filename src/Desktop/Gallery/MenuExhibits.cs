using Hidamari.Client.Screens.Navigation;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Hosting;

namespace Hidamari.Desktop.Gallery;

/// <summary>One of the player's own pages, a minute after the diner has opened.</summary>
class MenuExhibit(string name, string scene) : IExhibit
{
    public MenuExhibit() : this("menu", SceneName.Menu) { }

    public string Name => name;
    public virtual double Seconds => 1;

    public async Task BuildAsync(GameHost host)
    {
        await RunningGame.OpenAsync(host.World, scene);
        await Wait.Seconds(1);
        UseAsync(host).Forget();
    }

    /// <summary>What a player does while the time until the picture passes.</summary>
    protected virtual Task UseAsync(GameHost host) => Task.CompletedTask;
}
