using Hidamari.Engine.Input;

namespace Hidamari.Desktop.Gallery;

/// <summary>Any screen, as a new player finds it.</summary>
abstract class ScreenExhibit(string name, string scene) : IExhibit
{
    public string Name => name;
    public virtual double Seconds => 1;
    protected string Scene => scene;

    public async Task BuildAsync(GameHost host)
    {
        await OpenAsync(host.World);
        await Wait.Seconds(1);
        UseAsync(host).Forget();
    }

    /// <summary>For players who have come further: gives them what they have, and leads them there.</summary>
    protected virtual Task OpenAsync(World world) => RunningGame.OpenAsync(world, scene);

    /// <summary>What a player does while the time until the picture passes.</summary>
    protected virtual Task UseAsync(GameHost host) => Task.CompletedTask;

    protected static async Task TapAsync(GameHost host, SceneObject element)
    {
        var at = element.GetAbove<Canvas>()!.ToWindow(((RectTransform)element.Transform).WorldRect.Center);
        foreach (var action in new[] { PointerAction.Down, PointerAction.Up })
        {
            host.Input.Add(new InputEvent.Pointer(0, action, at));
            await Wait.Frames(3);
        }
    }
}
