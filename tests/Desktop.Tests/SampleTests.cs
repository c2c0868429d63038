/*
 * Works the sample screens as a user would, by clicks and keys on a simulated host. Open brings up
 * a scene and returns a driver for it; the tests then wait for dialogs by name and look at their
 * size, place or number. xUnit makes a new instance for each test case, so each one starts with
 * its own host, which Dispose ends.
 */
using Autofac;
using Hidamari.Client.Presentation.Sounds;
using Hidamari.Desktop.Gallery;
using Hidamari.Engine.Driving;
using Hidamari.Engine.Hosting;
using Hidamari.Engine.Input;
using Hidamari.Engine.Ui;
using Hidamari.Game.Samples.Dialogs;
using Hidamari.Game.Samples.NestedDialogs;
using Hidamari.Game.Samples.Sounds;

namespace Hidamari.Desktop.Tests;

/// <summary>The screens for those who build screens, used as these would.</summary>
[Collection("records")]
public sealed class SampleTests : IClassFixture<ProjectFolder>, IDisposable
{
    readonly GameHost host = new(start: new(2026, 4, 1, 3, 0, 0, TimeSpan.Zero));

    public void Dispose() => host.Dispose();

    /// <summary>
    /// Returns only after the scene has opened, so a test can click at once.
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
        // Goes through each family in five sizes on the same screen, so each dialog has to be gone
        // before the next click. XL and 2XL share the height of 1800: there the window stops
        // growing.
        foreach (var family in DialogSampleFamily.All)
            foreach (var (size, height) in new[] { ("S", 600), ("M", 1000), ("L", 1400), ("XL", 1800), ("2XL", 1800) })
            {
                player.Click($"{family.Name.Id}/{size}");
                player.WaitFor("CommonButtonDialog");
                var window = (RectTransform)player.Find("CommonButtonDialog/Window")!.Transform;
                Assert.True(height == window.Height, $"{family.Name.Id} {size} is {window.Height} high.");
                player.Pass(.5);
                player.Press(KeyCode.Escape);
                player.WaitUntilGone("CommonButtonDialog");
            }
    }

    [Fact]
    public void Stacked_dialogs_close_one_by_one()
    {
        var player = Open("NestedDialogSample");
        player.Click("sample@open_dialog");
        player.WaitFor("SampleNestedDialog");
        // Taken while only one dialog is open, so that the variable keeps pointing to the lowest
        // one when others of the same name lie above it.
        var lowest = player.Find("SampleNestedDialog/Window")!.Transform;
        var place = lowest.LocalPosition;
        for (var i = 0; i < 2; i++)
        {
            player.Pass(.5);
            player.Click("sample@open_another");
        }
        player.Pass(.5);
        player.Press(KeyCode.Escape);
        // One dialog and two more make three. The first round still expects three after Escape was
        // pressed, so the key must not close any of the stack; only the close button takes one
        // away per round. The lowest must stay where it was throughout.
        for (var left = 3; left > 0; left--)
        {
            Assert.Equal(left, host.World.Scenes.All<SampleNestedDialog>().Count);
            Assert.Equal(place, lowest.LocalPosition);
            player.Click("common@close_button");
            player.Pass(.5);
        }
        // With the stack gone, the screen must be able to open a dialog again.
        player.Click("sample@open_dialog");
        player.WaitFor("SampleNestedDialog");
    }

        [Theory]
    [InlineData("ItemIconSample", "Item ItemDetailDialog, Costume CostumeDetailDialog, Decoration DecorationDetailDialog")]
    [InlineData("RigSample", "sample@main_figure RigSampleDialog, sample@brushing_figure RigSampleDialog, sample@front_figure RigSampleDialog")]
    public void Each_part_opens_its_dialog(string scene, string parts)
    {
        var player = Open(scene);
        // The text holds pairs parted by a comma and a space: "Item ItemDetailDialog" means click
        // Item and wait for ItemDetailDialog. Neither name may contain a space.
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
        // The presenter comes from the container of the scene, as it holds the handles of the
        // voice and the music whose status is asked.
        var sounds = host.World.Scenes.Find<CueSoundSampleLifetimeScope>()!.Container.Resolve<CueSoundSamplePresenter>();
        // Each button is pressed twice in a row: a second play must leave a voice playing, and a
        // second stop must do no harm to one that has already ended.
        foreach (var (button, status) in new[] { ("play_voice", CueSoundStatus.Playing), ("play_voice", CueSoundStatus.Playing), ("stop_voice", CueSoundStatus.Completed), ("stop_voice", CueSoundStatus.Completed) })
        {
            player.Click($"sample@{button}");
            player.Pass(.2);
            Assert.Equal(status, AppCueSoundPlayer.Instance.GetStatus(sounds.Voice));
        }
        // The test never starts the music, so it has to be playing since the screen opened,
        // untouched by the voice's buttons.
        Assert.Equal(CueSoundStatus.Playing, AppCueSoundPlayer.Instance.GetStatus(sounds.Bgm));
    }
}
