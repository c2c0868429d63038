/*
 * Opens one thing after another in the restaurant and checks that a key closes just that, and that
 * Escape leaves the scene once nothing is open. The order matters, since all steps share one host
 * and each needs the floor that the step before has cleared. The helper Escape presses the key and
 * makes sure that the restaurant is still the current scene. Celebrate does the same around a
 * level-up with two reward cards and also watches the blur.
 */
using Autofac;
using Hidamari.Client.Domain.Items;
using Hidamari.Client.Screens.DialogManagement;
using Hidamari.Client.Screens.Dialogs;
using Hidamari.Client.Screens.Effects;
using Hidamari.Client.Screens.Loading;
using Hidamari.Client.Screens.Navigation;
using Hidamari.Desktop.Gallery;
using Hidamari.Desktop;
using Hidamari.Engine.Driving;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Hosting;
using Hidamari.Engine.Input;
using Hidamari.Game.Hud.Footer;
using Hidamari.Game.Restaurant.Screen;
using Hidamari.Game.Restaurant.Screen.Facilities;
using Hidamari.Game.Restaurant.Screen.StoreLevelUp;
using Hidamari.Masters;

namespace Hidamari.Game.Tests.Ui;

public sealed class EscapeTests : IClassFixture<ProjectFolder>
{
    readonly GameHost host = new(start: SimulatedMachine.Noon);

    [Fact]
    public void Escape_closes_what_is_open_and_leaves_only_the_bare_floor()
    {
        // Opening the scene takes frames, so the world is run until the task has ended. The
        // services can be looked up after that.
        host.World.RunUntil(RunningGame.OpenAsync(host.World, SceneName.MainFieldScene));
        var (player, services) = (new Driver(host), host.World.Scenes.Find<MainSceneLifeTimeScope>()!.Container);
        var (facilities, footer) = (services.Resolve<FacilityLevelManager>(), services.Resolve<FooterModel>());
        player.Pass(3);

        // The button's handler is called directly, so the test does not depend on where the
        // facility lies on the screen.
        facilities.FacilityButtonParent.GetBelow<FacilityButton>()!.Button.OnPointerClick(null!);
        player.Pass(.5);
        Escape(player);
        Assert.False(facilities.IsOpenedPopup);

        player.Click("Character");
        player.Pass(.5);
        Escape(player);
        Assert.False(footer.IsVisibleCharacterPanel.CurrentValue);

        var message = services.Resolve<IDialogManager>().TellAsync("Ready", "The soup is hot.");
        player.Pass(.5);
        // This dialog belongs to the manager in the loader's scene, not to the one of the
        // restaurant. Enter must close it first and leave the message below it open.
        var question = host.World.Scenes.Find<LoaderView>()!.Object.Scene!.Find<DialogManager>()!.TellAsync("Offline", "The server does not answer.");
        player.Pass(.5);
        player.Press(KeyCode.Enter);
        player.WaitUntil(() => question.IsCompleted, "for Enter to close what lies on top");
        player.Pass(.5);
        Assert.False(message.IsCompleted);
        player.Press(KeyCode.Enter);
        player.WaitUntil(() => message.IsCompleted, "for Enter to close a message");

        Celebrate(player, services);
        player.Pass(2);
        Assert.Equal(SceneName.MainFieldScene, SceneManager.Instance.CurrentSceneName);
        // Pressed without the helper, which would demand that the scene stays.
        player.Press(KeyCode.Escape);
        player.WaitUntil(() => SceneManager.Instance.CurrentSceneName != SceneName.MainFieldScene, "to leave");
        host.Dispose();
    }

    void Escape(Driver player)
    {
        player.Press(KeyCode.Escape);
        // Time for a wrongly started move to another scene to show before the check.
        player.Pass(.6);
        Assert.Equal(SceneName.MainFieldScene, SceneManager.Instance.CurrentSceneName);
    }

    /// <summary>Two cards come whatever the player presses before, over a screen that stays soft in between.</summary>
    void Celebrate(Driver player, ILifetimeScope services)
    {
        var gem = services.Resolve<MasterContainer>().Loaded.StoreRewardMasterTable.All.First;
        var (celebration, blur) = (services.Resolve<IndicatorAnimator>(), host.World.Scenes.Find<BlurEffector>()!);
        // Two entries of the same item, with counts 1 and 2, give two cards one after the other.
        celebration.Play(new(13, DisableBlur: false, services.Resolve<ItemFactory>().CreateItemDataByRewardItems([new() { ItemId = gem.ItemId, Count = 1 }, new() { ItemId = gem.ItemId, Count = 2 }]), []));
        player.Pass(.5);
        // Escape neither leaves the restaurant nor skips the reward, because the first card is
        // still awaited next.
        Escape(player);
        player.WaitFor("StoreLevelUpRewardDialog");
        player.Pass(1);
        var softest = blur.Intensity;
        // The lowest blur at the end of any frame is kept while the first card gives way to the
        // second. A dip in a single frame would bring it below 1.
        using (host.World.Every(FramePhase.End, () => softest = Math.Min(softest, blur.Intensity)))
        {
            player.Click("common@ok_button");
            player.Pass(1);
            player.WaitFor("StoreLevelUpRewardDialog");
        }
        Assert.Equal(1, softest);
        player.Click("common@ok_button");
        player.WaitUntil(() => !celebration.IsPlaying, "for the end of the celebration");
        // The key comes right after the celebration, while the blur may still be fading, and must
        // not leave the scene.
        Escape(player);
        player.Pass(.4);
        Assert.Equal(0, blur.Intensity);
    }
}
