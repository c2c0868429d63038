using Hidamari.Engine.Frames;
using Hidamari.Engine.Hosting;

namespace Hidamari.Desktop.Gallery;

/// <summary>Any screen, as a new player finds it.</summary>
abstract class ScreenExhibit(string name, string scene) : IExhibit
{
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
