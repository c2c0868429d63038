/*
 * Opens the restaurant hall, sets three sample signs and taps one of them while the pictures are
 * being taken.
 */
using Hidamari.Game.Restaurant.GoodSigns;
using Hidamari.Game.Restaurant.Service.Area;

namespace Hidamari.Desktop.Gallery;

/// <summary>Likes over the hall; one of them is tapped and flies away.</summary>
sealed class GoodSignExhibit : IExhibit
{
    public string Name => "good-sign";
    public bool IsWordless => true;
    public double Seconds => 2;
    public double[] LaterSeconds => [2.15, 2.3, 2.5, 2.65];

    public async Task BuildAsync(GameHost host)
    {
        await RunningGame.OpenAsync(host.World, SceneName.MainFieldScene);
        host.World.Scenes.Find<NormalMainAreaLifeTimeScope>()!.Container.Resolve<SuddenGoodSignEventController>().SetGoodSignsSnapShot(
            [new(new(-6, 9, 0), false, 0, 1, 2), new(new(-13, 21, 0), true, 1, 2, 0), new(new(-17, 14, 0), false, 0, 3, 2)]);
        // Not awaited, since picture times count from the end of the build. The tap comes after
        // two seconds, about when the first picture is due, and the later ones up to 2.65 seconds
        // follow the flight.
        TapAsync(host.World).Forget();
    }

    static async Task TapAsync(World world)
    {
        await Wait.Seconds(2);
        world.Scenes.Find<SuddenGoodSignEventIcon>()!.OnPointerClick(null!);
    }
}
