/*
 * Checks the animator, tweens and shakes by stepping a World by hand with chosen seconds and then
 * reading states, positions and the events heard. Place builds a door with an Animator and a
 * Listener from the shared clip and plan; the tests start a state by trigger or Play, step, and
 * compare Heard. The clip and plan are static and shared by the tests, while xUnit makes a new
 * instance, and so a new World, for each test. Nothing moves between steps, so each expected value
 * follows from the seconds stepped.
 */
using Hidamari.Engine.Animation;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Objects;
using Hidamari.Engine.Ui;

namespace Hidamari.Engine.Tests.Animation;

public sealed class AnimatorTests : IDisposable
{
    readonly World world = new();
    public void Dispose() => world.Dispose();

    sealed class Listener : Component
    {
        public readonly List<string> Heard = [];
        public Action? OnDone;
        /// <summary>
        /// Half and Done are reached only by the names in the clip events, so renaming one silently
        /// cuts it off from its event.
        /// </summary>
        void Half(string text) => Heard.Add(text);
        void Done() { Heard.Add("done"); OnDone?.Invoke(); }
    }

    /// <summary>
    /// Half a second long: at .25 s "Half" gets the text "half", at .5 s the end event calls
    /// "Done". Step sizes in the tests are chosen around these two times.
    /// </summary>
    static readonly Clip open = new("Open", .5f)
    {
        ClipTrack.Alpha("", (0, 0), (.5f, 1)),
        ClipTrack.MoveY("", (0, 0), (.5f, 40)),
        new ClipEvent(.25f, "Half", "half"),
        ClipEvent.End(.5f, "Done"),
    };

    /// <summary>
    /// Rest goes to Open by the trigger Play; Open goes to Loop only at its end and only while Stay
    /// is set. Loop ticks once every .1 s.
    /// </summary>
    static readonly AnimatorPlan door = new(
        [new("Rest"), new("Open", open), new("Loop", new Clip("Loop", .1f, loops: true) { new ClipEvent(.1f, "Half", "tick") })],
        [new("Rest", "Open") { Trigger = "Play" }, new("Open", "Loop") { Bool = "Stay", AtEnd = true }]);

    (Animator, Listener) Place(bool active = true)
    {
        var (animator, listener) = (new Animator { Plan = door }, new Listener());
        // The full name is needed because the method Place hides the type Place inside this class.
        new SceneObject("door", Hidamari.Engine.Ui.Place.Center(100, 100)) { animator, listener }.Place(null);
        animator.Object.Active = active;
        return (animator, listener);
    }

    [Fact]
    public void A_trigger_waits_for_its_way_and_events_come_once_in_order()
    {
        var (animator, listener) = Place(active: false);
        animator.SetTrigger("Play");
        world.Step();
        Assert.Equal("Rest", animator.State);
        animator.Object.Active = true;
        world.Step();
        Assert.Equal("Open", animator.State);
        // Three steps of .24 s make .72 s, past the end at .5 s, so both events are due and
        // neither may come twice.
        world.Step(.24);
        world.Step(.24);
        world.Step(.24);
        Assert.Equal(["half", "done"], listener.Heard);
        Assert.Equal((1, 40), (animator.Object.Get<CanvasGroup>()!.Alpha, animator.Transform.LocalPosition.Y));
        Assert.True(animator.NormalizedTime >= 1);

        // Playing the state that already runs does not restart it. A restart would pass .25 s in
        // the steps below and add a second "half" to the list.
        animator.Play("Open");
        world.Step(.24);
        Assert.Equal(2, listener.Heard.Count);

        animator.SetBool("Stay", true);
        world.Step();
        // Loop is .1 s long, so .24 s passes its end twice and gives two ticks.
        world.Step(.24);
        Assert.Equal(["half", "done", "tick", "tick"], listener.Heard);
    }

    [Fact]
    public void An_end_is_told_also_when_a_frame_falls_a_hair_before_it()
    {
        var (animator, listener) = Place();
        animator.SetBool("Stay", true);
        animator.Play("Open");
        // The fourth step stops about 7 billionths of a second short of .5. Since Stay lets the
        // animator leave Open at its end, "done" must not get lost between that frame and the
        // next.
        foreach (var step in new[] { .125f, .125f, .125f, MathF.BitDecrement(.125f), .01f }) world.Step(step);
        Assert.Contains("done", listener.Heard);
    }

    [Fact]
    public void A_loop_goes_on_evenly_after_a_week()
    {
        var (animator, listener) = Place();
        // Starts in the middle of round 6,048,000, a number that a float still holds exactly with
        // its half. 61 frames of 1/60 s are about 10.2 rounds, so ten ticks follow, and none for
        // the rounds skipped.
        animator.Play("Loop", normalizedTime: 7 * 24 * 3600 * 10 + .5f);
        for (var frame = 0; frame < 61; frame++) world.Step();
        Assert.Equal(10, listener.Heard.Count);
    }

    [Fact]
    public void A_part_that_a_clip_switches_on_waits_for_the_time_of_its_key()
    {
        var lamp = new SceneObject("lamp");
        var clip = new Clip("Light", 1) { ClipTrack.Active("lamp", (0, 0), (.5f, 1), (.8f, 0)) };
        new SceneObject("room") { new Animator { Plan = AnimatorPlan.Of(new AnimatorState("Light", clip)) }, lamp }.Place(null);
        var seen = Enumerable.Range(0, 10).Select(_ =>
        {
            world.Step(.1);
            return lamp.Active ? '#' : '.';
        });
        // Switches hold their value from key to key: on at .5, .6 and .7, off again at .8.
        // Contains leaves room for a start one frame later.
        Assert.Contains(".###.", string.Concat(seen));
        Assert.Equal((false, 1f), (lamp.Active, new Curve((0, 0), (1, 1)).At(1)));
    }

    [Theory]
    [InlineData("hide", true)]
    [InlineData("switch off", false)]
    [InlineData("replace", false)]
    [InlineData("destroy", false)]
    public void An_awaited_end_comes_when_the_object_is_hidden_half_way_only(string how, bool heard)
    {
        var (animator, listener) = Place();
        animator.Play("Open");
        world.Step(.1);
        switch (how)
        {
            case "hide": animator.Object.Active = false; break;
            case "switch off": animator.Enabled = false; break;
            case "replace": animator.Play("Rest"); break;
            case "destroy": animator.Object.DestroyNow(); break;
        }
        // Hiding tells the end at once without a further step, and leaves out "half", which was
        // still ahead at .1 s.
        Assert.Equal(heard ? ["done"] : [], listener.Heard);
    }

    [Fact]
    public void An_end_event_may_destroy_its_own_object()
    {
        var (animator, listener) = Place();
        listener.OnDone = animator.Object.DestroyNow;
        animator.Play("Open");
        // Steps go on after the object is gone, so leftovers of the animation would show as an
        // exception or a further event.
        for (var i = 0; i < 5; i++) world.Step(.2);
        Assert.Equal(["half", "done"], listener.Heard);
    }

    [Fact]
    public void Tweens_end_with_their_time_their_target_or_a_kill()
    {
        var target = new SceneObject("target").Place(null);
        float a = 0, b = 0, c = 0;
        var first = Tween.Value(target, 0, 10, 1, v => a = v, Ease.Linear);
        var second = Tween.Value("other", 0, 10, 1, v => b = v, Ease.Linear);
        var third = Tween.Value("third", 5, 10, .25f, v => c = v);
        for (var i = 0; i < 5; i++) world.Step(.1);
        target.DestroyNow();
        second.Kill();
        for (var i = 0; i < 5; i++) world.Step(.1);
        // The first two stop half way at .5 s, one by its target's end and one by Kill. The third
        // reaches 10 after .25 s and is compared without rounding.
        Assert.Equal((5, 5, 10), (MathF.Round(a, 3), MathF.Round(b, 3), c));
        Assert.True(first.IsOver && second.IsOver && third.IsOver);
    }

    [Fact]
    public void A_shake_fades_out_and_leaves_other_movements_alone()
    {
        var shaken = new SceneObject("camera").Place(null).Transform;
        var shake = shaken.Shake(.5f, strength: 3);
        var offsets = new List<float>();
        for (var frame = 1; !shake.IsOver; frame++)
        {
            world.Step();
            // Moves the object by 1 each frame while it shakes. A shake that wrote back a
            // remembered position would swallow this movement, and the offsets would grow.
            shaken.LocalPosition += new System.Numerics.Vector3(1, 0, 0);
            offsets.Add((shaken.LocalPosition - new System.Numerics.Vector3(frame, 0, 0)).Length());
        }
        Assert.InRange(offsets[..15].Max(), 2.5f, 3.01f);
        Assert.InRange(offsets[^6..].Max(), 0, 1.5f);
        Assert.Equal(0, offsets[^1], .001f);
    }
}
