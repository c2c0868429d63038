/*
 * Checks how the tutorial repository joins the step known to the server with the one saved on the
 * device, and when a new step or name takes effect. A scripted server gives the prepared answers,
 * the chain supplies masters, user data and user, and the device data is read directly to see what
 * was stored.
 */
using Hidamari.Client.Core.GameSettings;
using Hidamari.Client.Domain.Restaurant;
using Hidamari.Client.Domain.Tutorials;
using Hidamari.Game.Restaurant.Service.Customers;
using Hidamari.Game.Tests.Server;
using Hidamari.Game.Tutorial;
using Hidamari.Masters.Codes;
using Hidamari.Protocol;

namespace Hidamari.Game.Tests.Tutorial;

public sealed class ProgressTests : IDisposable
{
    readonly ScriptedServer server = new();
    readonly TestChain chain;
    readonly TutorialLocalSaveData device = new();
    readonly MainTutorialRepository progress;

    public ProgressTests()
    {
        // The chain needs the root of the server, which the field initializer has created by now.
        chain = new(server.Root);
        var settings = new GameSettingFactory(chain.Masters);
        progress = new(chain.Manager, new(chain.UserData, chain.Masters, settings), device, new CustomerFactory(chain.Masters), new MainMenuFactory(chain.Masters), settings, chain.User);
    }

    public void Dispose()
    {
        // The chain goes before the server that it talks to.
        chain.Dispose();
        server.Dispose();
    }

    /// <summary>
    /// The higher step wins: 4200 on the server and 3990 on the device give 4200. The tutorial
    /// lasts until the server has the video as played, and the field follows the device, so 9999 on
    /// the server alone still means the stall.
    /// </summary>
    [Theory]
    [InlineData(0, false, 0, true, 0, FieldId.Stall)]
    [InlineData(9999, true, 0, false, 9999, FieldId.Stall)]
    [InlineData(9999, false, 9999, true, 9999, FieldId.Restaurant)]
    [InlineData(3000, true, 9999, false, 9999, FieldId.Restaurant)]
    [InlineData(4200, false, 3990, true, 4200, FieldId.Stall)]
    public void Device_and_server_each_know_a_part(int onServer, bool isPlayed, int onDevice, bool isTutorial, int step, FieldId field)
    {
        chain.UserData.Update(new() { Shared = new() { ApiUserData = new() { UserTutorial = new() { Id = "1", Step = onServer, IsPlayedVideo = isPlayed } } } });
        device.MainTutorialStep = onDevice;
        // Read before UpdateLocalStep, which raises the step on the device and with it could
        // change the field.
        Assert.Equal((isTutorial, step, field), (progress.IsTutorial, progress.TutorialStep, progress.CurrentFieldId));
        progress.UpdateLocalStep();
        Assert.Equal(Math.Max(onServer, onDevice), device.MainTutorialStep);
    }

    [Fact]
    public void A_step_counts_on_the_device_once_the_server_has_it()
    {
        static MainTutorialStepData Step(int step, bool isSaved) => new(step, true, isSaved, default(MainTutorialStepType), "", "");
        // The first request succeeds and the second gets a 500.
        server.On("/tutorial", new ScriptedServer.Answer("""{"leave_max_at":1704090000,"shared":{"status":0}}"""), new ScriptedServer.Answer("", 500));
        // A step that is not marked as saved sends no request.
        chain.Run(progress.TutorialStepUpdateAsync(Step(110, isSaved: false)));
        Assert.Empty(server.Requests);
        chain.Run(progress.TutorialStepUpdateAsync(Step(120, isSaved: true)));
        // The time for the notification is the leave_max_at of the answer.
        Assert.Equal((120, 1704090000), (device.MainTutorialStep, progress.GetNextPushNotificationTime()));
        // The failed request ends as a cancellation, and step 130 does not reach the device, which
        // stays at 120.
        Assert.ThrowsAny<OperationCanceledException>(() => chain.Run(progress.TutorialStepUpdateAsync(Step(130, isSaved: true))));
        Assert.Equal(120, device.MainTutorialStep);
    }

    [Fact]
    public void A_refused_name_changes_nothing()
    {
        chain.User.Set("7", "session", "Momo", "token");
        // The answers are used in order: the first name is refused, the second accepted.
        server.On("/tutorial/users/me/settings", StatusCode.USER_INVALID_NAME, 0);
        Assert.False(chain.Run(progress.RequestChangeUserNameApiAsync("!")));
        Assert.Equal("Momo", chain.User.GetUserName());
        Assert.True(chain.Run(progress.RequestChangeUserNameApiAsync("Hana")));
        // An accepted name replaces Momo and keeps the id and the token of the session.
        Assert.Equal(("Hana", "7", "token"), (chain.User.GetUserName(), chain.User.GetUserId(), chain.User.GetAuthToken()));
    }
}
