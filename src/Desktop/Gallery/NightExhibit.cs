using Hidamari.Game.Restaurant.Screen.TurnChange;

namespace Hidamari.Desktop.Gallery;

/// <summary>The night after a player's first day, until the cats are back at work.</summary>
sealed class NightExhibit : IExhibit
{
    public string Name => "night";
    public bool IsWordless => true;
    public double Seconds => 612;
    public double[] LaterSeconds => [632, 662, 698, 782, 902, 1002, 1100, 1214];

    public async Task BuildAsync(GameHost host)
    {
        await RunningGame.OpenAsync(host.World, SceneName.MainFieldScene);
        // It would wait for the report of the day, which nobody closes here.
        host.World.Scenes.Find<TurnChangeAnimator>(includeInactive: true)!.Enabled = false;
    }
}
