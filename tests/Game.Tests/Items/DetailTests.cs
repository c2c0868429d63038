/*
 * Opens the dialog of received things over the restaurant, looks at the details of several and
 * closes all again. The blur behind the dialogs is read along the way, as it shows whether the
 * screen still counts a dialog as open.
 */
using Autofac;
using Hidamari.Client.Screens.Dialogs;
using Hidamari.Client.Screens.Effects;
using Hidamari.Client.Screens.Navigation;
using Hidamari.Desktop.Gallery;
using Hidamari.Desktop;
using Hidamari.Engine.Driving;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Hosting;
using Hidamari.Engine.Input;
using Hidamari.Game.Items.Details;
using Hidamari.Game.Restaurant.Screen;

namespace Hidamari.Game.Tests.Items;

public sealed class DetailTests : IClassFixture<ProjectFolder>
{
    [Fact]
    public void A_tap_on_what_was_received_tells_more_and_leads_back()
    {
        using var host = new GameHost(start: SimulatedMachine.Noon);
        host.World.RunUntil(RunningGame.OpenAsync(host.World, SceneName.MainFieldScene));
        var (player, services) = (new Driver(host), host.World.Scenes.Find<MainSceneLifeTimeScope>()!.Container);
        player.Pass(3);
        // Not awaited, because the dialog has to stay open while the player taps on its contents.
        new ReceivedExhibit().Show(services.Resolve<IDialogManager>(), services).Forget();
        // The item comes a second time at the end, to show that its details open again after
        // others were shown.
        foreach (var (icon, dialog) in new[] { ("Item", "ItemDetailDialog"), ("Costume", "CostumeDetailDialog"), ("Decoration", "DecorationDetailDialog"), ("Item", "ItemDetailDialog") })
        {
            player.Click(icon);
            player.WaitFor(dialog);
            player.Pass(.5);
            player.Press(KeyCode.Escape);
            player.WaitUntilGone(dialog);
            // The received things are still open below the closed details, so the blur must stay.
            Assert.Equal(1, host.World.Scenes.Find<BlurEffector>()!.Intensity);
        }
        player.Press(KeyCode.Escape);   // must not take away what the player still looks at
        player.Pass(.5);
        player.Click("common@close_button");
        player.WaitUntilGone("ItemsReceivedDialog");
        player.Pass(.2);
        Assert.Equal(0, host.World.Scenes.Find<BlurEffector>()!.Intensity);
        // The footer must take clicks again once the last dialog is gone.
        player.Click("Character");
        player.WaitFor("Characters");
    }
}
