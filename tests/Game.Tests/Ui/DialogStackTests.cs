/*
 * Runs small dialogs on a real dialog manager above a screen that counts its taps. A test shows
 * plans and keeps hold of them: a plan decides when its dialog is prepared, how it ends and how
 * often its background was tapped. TapsOnScreen then tells whether a tap came through to the
 * screen or was held back by a dialog. Results and taps are checked after some time has passed,
 * because the stack works with the frames of the host.
 */
using Hidamari.Client.Screens.DialogManagement;
using Hidamari.Client.Screens.Dialogs;
using Hidamari.Engine.Driving;
using Hidamari.Engine.Hosting;
using Hidamari.Engine.Objects;
using Hidamari.Engine.Ui;
using Hidamari.Engine.Ui.Pointers;

namespace Hidamari.Game.Tests.Ui;

/// <summary>Whatever dialogs do, the one on top can be used, and the screen below is free again when the last one is gone.</summary>
public sealed class DialogStackTests : IDisposable
{
    readonly GameHost host = new(start: DateTimeOffset.UnixEpoch);
    readonly IDialogManager dialogs;
    readonly TapCounter screen = new();
    readonly Driver player;

    public DialogStackTests()
    {
        player = new Driver(host);
        // The touch area fills the ground, so a tap anywhere that no dialog holds back reaches the
        // counter.
        new SceneObject("screen", new RectTransform()) { new Canvas { Order = 0 }, new SceneObject("ground", Place.Fill()) { new TouchArea(), screen } }.Place(null);
        var stack = DialogManager.Build(300, [new PlainLayout()]).Place(null);
        dialogs = stack.Get<IDialogManager>()!;
    }

    public void Dispose() => host.Dispose();

    Task<string> Show(PlainDialog.Plan plan) => dialogs.ShowAsync(plan);

    /// <summary>
    /// The tap is at the corner, beside the dialogs of 100 by 100 in the middle. It also has an
    /// effect on an open stack: the top dialog counts it as a tap on its background.
    /// </summary>
    int TapsOnScreen()
    {
        var before = screen.Taps;
        player.ClickAt(new(5, 5));
        return screen.Taps - before;
    }

    [Theory]
    [InlineData(0, 1, 2)]
    [InlineData(2, 1, 0)]
    [InlineData(1, 2, 0)]
    public void Dialogs_close_in_any_order(params int[] order)
    {
        PlainDialog.Plan[] plans = [new("0"), new("1"), new("2")];
        // All three are shown before any time passes, so they are stacked in the order 0, 1, 2.
        var results = plans.Select(Show).ToArray();
        var open = new List<int> { 0, 1, 2 };
        foreach (var next in order)
        {
            player.Pass(.1);
            Assert.Equal(0, TapsOnScreen());
            Assert.Equal(open.Select(i => $"{i}"), plans.Where(plan => player.Sees(plan.Name)).Select(plan => plan.Name));
            // The tap made above went to the last dialog still open. For the order 1, 2, 0 the
            // taps go to 2, again to 2, and then to 0.
            Assert.Equal(1, plans[open[^1]].BackgroundTaps);
            // Set back because the same dialog can be on top in the next round too, where one tap
            // is expected again.
            plans[open[^1]].BackgroundTaps = 0;
            plans[next].Result.SetResult($"result {next}");
            open.Remove(next);
            player.Pass(.1);
            Assert.Equal($"result {next}", results[next].Result);
        }
        Assert.Equal(1, TapsOnScreen());
    }

    /// <summary>
    /// The first text picks the fault, the second must appear in the message that the caller gets.
    /// </summary>
    public static TheoryData<string, string> Faults => new()
    {
        { "prepare", "broken" }, { "run", "broken" }, { "wrong type", "System.String" }, { "nothing", "null" },
    };

    [Theory, MemberData(nameof(Faults))]
    public void A_dialog_that_fails_tells_its_caller_and_leaves_the_others_alone(string fault, string told)
    {
        var lower = new PlainDialog.Plan("lower");
        var first = Show(lower);
        var plan = new PlainDialog.Plan("faulty");
        // The fault is laid into the plan before the dialog is shown, so it strikes during the
        // preparation or as soon as the dialog runs.
        if (fault == "prepare") plan.Prepared = Task.FromException(new InvalidDataException("broken"));
        if (fault == "run") plan.Result.SetException(new InvalidDataException("broken"));
        if (fault == "wrong type") plan.Result.SetResult(7);
        if (fault == "nothing") plan.Result.SetResult(null);
        var second = Show(plan);
        player.Pass(.1);
        // The task wraps its error in an AggregateException, so the message to compare is in the
        // inner one.
        Assert.Contains(told, second.Exception!.InnerException!.Message);
        Assert.False(player.Sees("faulty"));
        Assert.Equal(0, TapsOnScreen());
        // The tap one line above landed on the lower dialog, so that one is on top again and in
        // use.
        Assert.Equal(1, lower.BackgroundTaps);
        lower.Result.SetResult("done");
        player.Pass(.1);
        Assert.True(first.IsCompletedSuccessfully);
        Assert.Equal(1, TapsOnScreen());
    }

    [Fact]
    public void While_a_dialog_prepares_nothing_else_reacts()
    {
        var loading = new TaskCompletionSource();
        PlainDialog.Plan lower = new("lower"), upper = new("upper") { Prepared = loading.Task };
        _ = Show(lower);
        _ = Show(upper);
        player.Pass(.1);
        Assert.False(player.Sees("upper"));
        // The left side is evaluated first, so the tap has happened before the lower dialog's
        // count is read. The sum is 0 only if neither screen nor dialog got it.
        Assert.Equal(0, TapsOnScreen() + lower.BackgroundTaps);
        loading.SetResult();
        player.Pass(.1);
        Assert.True(player.Sees("upper"));
    }

    /// <summary>Below a screen that is gone it would wait for ever, and keep the blur.</summary>
    [Fact]
    public void A_dialog_that_comes_after_its_screen_has_gone_ends_at_once()
    {
        ((Component)dialogs).Object.Destroy();
        player.Pass(.1);
        // The task is already canceled when ShowAsync returns; no time passes in between.
        Assert.True(Show(new("late")).IsCanceled);
    }

    sealed class TapCounter : Component, IPointerClick
    {
        public int Taps { get; private set; }
        public void OnPointerClick(PointerEvent e) => Taps++;
    }

    /// <summary>Does what its input says.</summary>
    sealed class PlainDialog : Client.Screens.DialogManagement.DialogBase
    {
        /// <summary>
        /// Input and remote control in one: the test keeps the plan and can finish the preparation
        /// or the dialog later.
        /// </summary>
        public sealed record Plan(string Name) : IDialogInput<string>
        {
            public Task Prepared { get; set; } = Task.CompletedTask;
            /// <summary>
            /// Typed as object, although the caller expects a string, so that a test can also hand
            /// over a number or null.
            /// </summary>
            public TaskCompletionSource<object?> Result { get; } = new();
            public int BackgroundTaps { get; set; }
        }

        /// <summary>
        /// Set by Initialize, which has to run before the other members use it.
        /// </summary>
        Plan plan = null!;

        /// <summary>
        /// The object takes the name of the plan, by which the player finds it on the screen.
        /// </summary>
        public override void Initialize(object? input) => Name = (plan = (Plan)input!).Name;
        public override Task PrepareAsync() => plan.Prepared;
        public override Task<object?> RunAsync() => plan.Result.Task;
        public override void OnBackgroundButton() => plan.BackgroundTaps++;
    }

    sealed class PlainLayout : IDialogLayout
    {
        public Type Dialog => typeof(PlainDialog);
        public SceneObject Build() => new("dialog", Place.Center(100, 100)) { new PlainDialog(), new TouchArea() };
    }
}
