/*
 * Starts the game as a new player and then plays it by itself, one step every two and a half
 * seconds. BuildAsync prepares and opens the game, then lets PlayAsync run on beside it.
 */
using Hidamari.Client.Screens.Dialogs;
using Hidamari.Client.Ui.Buttons;
using Hidamari.Engine.Streams;
using Hidamari.Game.Restaurant.Screen.Facilities;
using Hidamari.Game.Startup;

namespace Hidamari.Desktop.Gallery;

/// <summary>A player's first evening, by a player who reads each text for a moment. A film strip shows all of it: ./gallery first-evening --strip=0,300,40</summary>
sealed class FirstEveningExhibit : IExhibit
{
    const double Reading = 2.5;

    public string Name => "first-evening";
    public double Seconds => 60;

    public async Task BuildAsync(GameHost host)
    {
        await OwnPlayer.ComeAsync(host.World, isNew: true);
        await GameStart.PrepareAsync(host.World);
        await GameStart.OpenAsync(host.World, SceneName.MainFieldScene);
        // Not awaited, because PlayAsync loops without end and BuildAsync would not return.
        PlayAsync(host.World).Forget();
    }

    static async Task PlayAsync(World world)
    {
        while (true)
        {
            await Wait.Seconds(Reading);
            // One thing is done per round, and the order matters: the last open dialog is answered
            // first, then the level popup, and the button that lies on the field comes last.
            if (world.Scenes.All<DialogViewBase>().LastOrDefault() is { } dialog) await dialog.OnClickAndroidBackKey();
            else if (world.Scenes.Find<FacilityLevelPopup>() is { } popup) Press(popup.LevelUpButton.Object);
            else if (world.Scenes.Find<FacilityButton>() is { } pill) Press(pill.Object);
        }
    }

    /// <summary>
    /// Does nothing if the object or its ExpandButton is missing, so the loop just tries again in
    /// the next round.
    /// </summary>
    static void Press(SceneObject? button) => button?.Get<ExpandButton>()?.OnPointerClick(null!);
}
