/*
 * Tests interface parts in which a new wish meets one that is still being served: faders, button
 * groups, handler groups, toggle groups and a button inside a scrolling list. Most tests place
 * their parts in the shared World, step it so that time passes, and then look at what came of the
 * wishes. The test framework makes a new instance for each case, so no case sees the World of
 * another.
 */
using Hidamari.Client.Ui.Buttons;
using Hidamari.Client.Ui.Fading;
using Hidamari.Client.Ui.Toggles;
using Hidamari.Engine.Animation;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Input;
using Hidamari.Engine.Objects;
using Hidamari.Engine.Rendering;
using Hidamari.Engine.Ui;
using Hidamari.Engine.Ui.Pointers;
using Hidamari.Engine.Ui.Scrolling;
using R3;

namespace Hidamari.Game.Tests.Ui;

/// <summary>Parts that must sort out several wishes at once.</summary>
public sealed class WishTests : IDisposable
{
    readonly World world = new();

    public void Dispose() => world.Dispose();

    /// <summary>
    /// Steps until the clock has reached the end, so the time passed can be longer than asked by a
    /// part of one step.
    /// </summary>
    void Pass(double seconds)
    {
        for (var end = world.Clock.Time + seconds; world.Clock.Time < end;) world.Step();
    }

    /// <summary>
    /// Both ways must behave alike. Alpha 1 means that the cover is shown, so the clip Out, from 0
    /// to 1, serves ShowAsync, and In serves HideAsync.
    /// </summary>
    public static TheoryData<string, Func<CanvasGroup, FaderBase>> Faders => new()
    {
        { "by opacity", group => new ParametricFader(group) },
        { "by clips", _ => new AnimationFader(new Clip("Out", .5f) { ClipTrack.Alpha("", (0, 0), (.5f, 1)) }, new Clip("In", .5f) { ClipTrack.Alpha("", (0, 1), (.5f, 0)) }) },
    };

    [Theory, MemberData(nameof(Faders))]
    public void A_fader_follows_the_newest_wish_and_forgets_none(string way, Func<CanvasGroup, FaderBase> make)
    {
        var group = new CanvasGroup();
        var fader = make(group);
        var cover = new SceneObject(way, Place.Fill()) { group, fader };
        // The clips play only through an Animator that has the fader's own plan; the parametric
        // fader works on the group directly.
        if (fader is AnimationFader clips) cover.Add(new Animator { Plan = clips.Plan });
        cover.Place(null);
        world.Step();
        fader.HideImmediately();

        var shown = fader.ShowAsync();
        Pass(.2);
        // Comes while showing is under way. The newer wish decides the opacity, but the older task
        // must end too, or whoever awaits it would wait for ever.
        var hidden = fader.HideAsync();
        Pass(1);
        Assert.True(shown.IsCompleted && hidden.IsCompletedSuccessfully);
        Assert.Equal(0, group.Alpha);

        using var giveUp = new CancellationTokenSource();
        shown = fader.ShowAsync(giveUp.Token);
        Pass(.2);
        // Giving up ends the task and leaves the opacity where it was, neither jumping back to 0
        // nor running on to 1.
        giveUp.Cancel();
        Pass(.1);
        Assert.True(shown.IsCompleted);
        Assert.InRange(group.Alpha, .01f, .99f);
        shown = fader.ShowAsync();
        Pass(.2);
        // Cuts into a running fade; the step after it shows that the fade no longer writes its own
        // opacity over the 1.
        fader.ShowImmediately();
        world.Step();
        Assert.Equal(1, group.Alpha);
    }

    [Fact]
    public void Of_a_group_of_buttons_one_works_at_a_time_and_none_stays_locked_by_chance()
    {
        ExpandButton first = new(), second = new();
        var group = new AppButtonExclusivePresenter(first, second);
        SceneObject below = new("first", Place.Fill()) { first }, above = new("second", Place.Fill()) { second };
        new SceneObject("group", Place.Fill()) { group, below, above }.Place(null);
        var clicks = 0;
        second.OnClickAsObservable.Subscribe(_ => clicks++);
        world.Step();

        // The first button is pressed and not let go, which locks the second one out.
        first.OnPointerDown(null!);
        Tap(second);
        Assert.Equal(0, clicks);
        // Hiding the pressed button must free the group, as no OnPointerUp will come to do it.
        below.Active = false;   // and the finger's end is never told
        world.Step();
        Tap(second);
        Assert.Equal(1, clicks);
        // A click that went through keeps the group locked, so this tap is lost until
        // OnResetExclusiveState opens it again.
        Tap(second);
        Assert.Equal(1, clicks);
        group.OnResetExclusiveState();
        Tap(second);
        Assert.Equal(2, clicks);

        static void Tap(ExpandButton button)
        {
            button.OnPointerDown(null!);
            button.OnPointerUp(null!);
            button.OnPointerClick(null!);
        }
    }

    [Fact]
    public void Handlers_of_one_group_run_one_after_the_other_also_after_a_failure()
    {
        using var exclusion = new ObserverExclusion();
        Subject<int> plain = new(), slow = new();
        // The open task keeps the slow handler running until the test ends it with an exception.
        var (handled, failures, work) = (new List<int>(), 0, new TaskCompletionSource());
        exclusion.Add(plain, handled.Add);
        exclusion.Add(slow, async number =>
        {
            handled.Add(number);
            await work.Task;
        }, _ => failures++);
        plain.OnNext(1);
        // This 2 is dropped, not queued, and so is the 4 that comes while the handler of 3 still
        // waits. Hence only 1, 3 and 5 are handled.
        slow.OnNext(2);   // in the same frame
        world.Step();
        world.Step();
        slow.OnNext(3);
        plain.OnNext(4);
        // A failed handler must release the group like one that finished, or the 5 would be lost
        // as well.
        work.SetException(new InvalidDataException());
        world.Step();
        plain.OnNext(5);
        Assert.Equal([1, 3, 5], handled);
        Assert.Equal(1, failures);
    }

    [Fact]
    public void Several_toggles_of_a_group_can_be_on_when_the_manager_allows_it()
    {
        var group = new ExpandToggleGroup { Toggles = [new(), new(), new()] };
        var manager = new ExpandToggleManager(group);
        foreach (var toggle in group.Toggles.ToArray()) new SceneObject("toggle", Place.Fill()) { toggle }.Place(null);
        // Goes through a copy, so the loop holds even if joining the group changes its Toggles.
        foreach (var toggle in group.Toggles.ToArray()) toggle.ExpandToggleGroup = group;
        new SceneObject("group", Place.Fill()) { group, manager }.Place(null);
        world.Step();
        // Before anything is chosen, exactly one toggle is on.
        Assert.Single(manager.GetOnToggleIndexList());
        manager.Init([0, 2]);
        Assert.Equal([0, 2], manager.GetOnToggleIndexList());
        // Taking the permission away leaves the first of the toggles that were on, here 0 out of 0
        // and 2.
        manager.EnableMultipleToggles = false;
        Assert.Equal([0], manager.GetOnToggleIndexList());
    }

    [Theory, InlineData(0, true), InlineData(2, false)]
    public void A_button_is_not_held_by_a_finger_that_scrolls_its_list(float way, bool isHeld)
    {
        Stage.Of(world).Fit(Canvas.ReferenceSize);
        var pointers = new Pointers(world.Input, Stage.Of(world).Pick, () => 1);
        var button = new ExpandButton { IsHoldable = true };
        // The content is five times as high as the list, so there is room to scroll.
        var content = Place.Top(0, 0, 1000, 5000).WithPivot(.5f, 1);
        new SceneObject("canvas", new RectTransform())
        {
            new Canvas(), new SceneObject("list", Place.Center(1000, 1000)) { new TouchArea(), new ScrollArea { Content = content }, new SceneObject("content", content) { new SceneObject("cell", Place.Top(0, 500, 800, 800)) { new TouchArea(), button } } },
        }.Place(null);
        world.Step();
        var holds = 0;
        button.OnHoldStartAsObservable.Subscribe(_ => holds++);

        var finger = ((RectTransform)button.Transform).WorldRect.Center;
        // The finger goes down once and never lifts. With 2 per frame it has moved 198 by the last
        // of the 100 frames, which makes it a scroll; with 0 it rests for about 1.7 seconds, long
        // enough for a hold.
        for (var frame = 0; frame < 100; frame++, finger.Y += way)
        {
            world.Input.Add(new InputEvent.Pointer(0, frame == 0 ? PointerAction.Down : PointerAction.Move, finger));
            // The input's frame must begin before the pointers run, so that they see the event
            // added just above.
            world.Step(1 / 60.0, () => { world.Input.BeginFrame(); pointers.Run(); });
        }
        Assert.Equal(isHeld, holds > 0);
    }
}
