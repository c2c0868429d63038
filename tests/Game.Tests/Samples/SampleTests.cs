/*
 * Drives the sample screens in a simulated game with clicks, drags and keys, then reads dialogs,
 * sprites and sounds to see what came of it. A test begins with Open, which runs the world until
 * the scene is there and returns a Driver for it. What the driver does not show is looked up
 * through host.World, which belongs to the same game. The test framework makes a new instance for
 * each test, so no game is shared between tests, and Dispose ends it.
 */
using System.Numerics;
using Autofac;
using Hidamari.Client.Core.Platforms;
using Hidamari.Client.Presentation.Sounds;
using Hidamari.Client.Screens.Navigation;
using Hidamari.Desktop.Gallery;
using Hidamari.Desktop;
using Hidamari.Engine.Driving;
using Hidamari.Engine.Hosting;
using Hidamari.Engine.Input;
using Hidamari.Engine.Rendering;
using Hidamari.Engine.Ui;
using Hidamari.Game.Samples.Dialogs;
using Hidamari.Game.Samples.Fading;
using Hidamari.Game.Samples.LoadingAssets;
using Hidamari.Game.Samples.NestedDialogs;
using Hidamari.Game.Samples.Sounds;

namespace Hidamari.Game.Tests.Samples;

/// <summary>The screens for those who build screens, used as these would.</summary>
public sealed class SampleTests : IClassFixture<ProjectFolder>, IDisposable
{
    readonly GameHost host = new(start: SimulatedMachine.Noon);

    public void Dispose() => host.Dispose();

    /// <summary>
    /// The scene has to be open before the driver is handed out, since the tests click without
    /// waiting first.
    /// </summary>
    Driver Open(string scene)
    {
        host.World.RunUntil(RunningGame.OpenAsync(host.World, scene));
        return new(host);
    }

    [Fact]
    public void Messages_grow_with_their_texts()
    {
        var player = Open("DialogSample");
        // XL and 2XL both expect 1800, so the window stops growing there. Every size of every
        // family is opened, measured and closed in turn.
        foreach (var family in DialogSampleFamily.All)
            foreach (var (size, height) in new[] { ("S", 600), ("M", 1000), ("L", 1400), ("XL", 1800), ("2XL", 1800) })
            {
                player.Click($"{family.Name.Id}/{size}");
                player.WaitFor("CommonButtonDialog");
                var window = (RectTransform)player.Find("CommonButtonDialog/Window")!.Transform;
                Assert.True(height == window.Height, $"{family.Name.Id} {size} is {window.Height} high.");
                player.Pass(.5);
                player.Press(KeyCode.Escape);
                // The next round waits for a dialog of the same name. If this one were still
                // there, that wait would be over at once and the old window would be measured.
                player.WaitUntilGone("CommonButtonDialog");
            }
    }

    [Fact]
    public void Stacked_dialogs_close_one_by_one()
    {
        var player = Open("NestedDialogSample");
        player.Click("sample@open_dialog");
        player.WaitFor("SampleNestedDialog");
        var lowest = player.Find("SampleNestedDialog/Window")!.Transform;
        // Kept to prove later that dialogs stacked above do not move the lowest one.
        var place = lowest.LocalPosition;
        for (var i = 0; i < 2; i++)
        {
            player.Pass(.5);
            player.Click("sample@open_another");
        }
        player.Pass(.5);
        // Three dialogs are open now, one from the screen and two from dialogs. The loop still
        // counts three right after this key, so Escape must not close any of them; only the close
        // button does, leaving 3, 2, 1.
        player.Press(KeyCode.Escape);
        for (var left = 3; left > 0; left--)
        {
            Assert.Equal(left, host.World.Scenes.All<SampleNestedDialog>().Count);
            Assert.Equal(place, lowest.LocalPosition);
            player.Click("common@close_button");
            player.Pass(.5);
        }
        // Opening once more shows that the screen below can be used again after the last dialog
        // has closed.
        player.Click("sample@open_dialog");
        player.WaitFor("SampleNestedDialog");
    }

        [Fact]
    public void The_first_screen_asks_something_and_leads_on()
    {
        var player = Open(SceneName.BasicSample);
        player.Click("sample@open_dialog");
        player.WaitFor("test_body");
        player.Click("Negative");
        player.WaitUntilGone("test_body");
        player.Click("sample@next_scene");
        player.WaitFor("sample@loading_asset");
        // The wait above only proves that the next screen stands; the sprite proves that its
        // picture was loaded too.
        Assert.NotNull(host.World.Scenes.Find<LoadingAssetSampleView>()!.FruitImage.Sprite);
    }

    /// <summary>Pictures fade with their distance from the camera, which goes against the finger.</summary>
    [Fact]
    public void The_finger_drags_the_world_and_what_is_far_away_fades()
    {
        var player = Open("FadeSample");
        player.Pass(.2);
        var camera = host.World.Scenes.Find<ObjectMove>()!.Transform;
        // Takes the picture nearest to a point of the world, not of the screen, so the same place
        // can be compared before and after the camera has moved.
        float Alpha(float x) => host.World.Scenes.All<FendererFade>().MinBy(fruit => Vector3.Distance(fruit.Transform.Position, new(x, 0, 0)))!.Object.Get<SpriteRenderer>()!.Color.A;
        Assert.Equal((1, 0), (Alpha(0), Alpha(15)));
        // Two drags of 400 to the left must bring the camera to the right, to about 15. The
        // picture at 15 then becomes opaque and the one at 0 fades out, the reverse of the start.
        player.Drag(new(500, 500), new(100, 500));
        player.Drag(new(500, 500), new(100, 500));
        Assert.InRange(camera.Position.X, 12, 18);
        Assert.Equal((0, 1), (Alpha(0), Alpha(15)));
    }

    [Fact]
    public void A_film_that_was_left_can_be_tried_again()
    {
        // This setting is static and would outlast the test, so the finally block takes it back
        // even when an assertion fails.
        PlatformUtility.ActsAs = PlatformType.Android;
        try
        {
            var player = Open("AdvertisingSample");
            player.Click("sample@play_film");
            player.Click("common@close_button");
            player.Click("Positive");
            player.WaitFor("DesktopFilmDialog");
            // The first film was closed at once and the question after it answered with Positive.
            // The second one gets time to run before it is closed, so no further question may
            // appear and the button must work again.
            player.Pass(12);
            player.Click("common@close_button");
            player.Pass(2);
            Assert.False(player.Sees("CommonButtonDialog"));
            Assert.True(player.CanClick("sample@play_film"));
        }
        finally { PlatformUtility.ActsAs = null; }
    }

    [Theory]
    [InlineData("ItemIconSample", "Item ItemDetailDialog, Costume CostumeDetailDialog, Decoration DecorationDetailDialog")]
    [InlineData("RigSample", "sample@main_figure RigSampleDialog, sample@brushing_figure RigSampleDialog, sample@front_figure RigSampleDialog")]
    public void Each_part_opens_its_dialog(string scene, string parts)
    {
        var player = Open(scene);
        // "Item ItemDetailDialog" becomes the button "Item" and the dialog "ItemDetailDialog". The
        // figures of the rig sample share one dialog name, so each dialog must be gone before the
        // next click.
        foreach (var part in parts.Split(", ").Select(part => part.Split(' ')))
        {
            player.Click(part[0]);
            player.WaitFor(part[1]);
            player.Pass(.5);
            player.Press(KeyCode.Escape);
            player.WaitUntilGone(part[1]);
        }
    }

    [Fact]
    public void A_voice_begins_anew_and_stops_while_the_music_goes_on()
    {
        var player = Open("CueSoundSample");
        var sounds = host.World.Scenes.Find<CueSoundSampleLifetimeScope>()!.Container.Resolve<CueSoundSamplePresenter>();
        // Each button is pressed twice: a second play must leave the voice playing, and a second
        // stop must do no harm. The voice is read from the presenter in each round, so the status
        // belongs to the one it holds at that moment.
        foreach (var (button, status) in new[] { ("play_voice", CueSoundStatus.Playing), ("play_voice", CueSoundStatus.Playing), ("stop_voice", CueSoundStatus.Completed), ("stop_voice", CueSoundStatus.Completed) })
        {
            player.Click($"sample@{button}");
            player.Pass(.2);
            Assert.Equal(status, AppCueSoundPlayer.Instance.GetStatus(sounds.Voice));
        }
        Assert.Equal(CueSoundStatus.Playing, AppCueSoundPlayer.Instance.GetStatus(sounds.Bgm));
    }
}
