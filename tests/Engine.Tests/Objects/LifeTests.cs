/*
 * Checks the life of objects and components: waking, steps, switching off, destroying, copying and
 * searching. Teller components write each call into one shared list, and Expect compares that list
 * with a line of text and empties it, so each Expect covers just what happened since the one
 * before. Trees are built by nesting and stay asleep until they are placed; after that the world's
 * steps drive them.
 */
using Hidamari.Engine.Frames;
using Hidamari.Engine.Objects;

namespace Hidamari.Engine.Tests.Objects;

public sealed class LifeTests : IDisposable
{
    readonly World world = new();
    readonly List<string> calls = [];

    public void Dispose() => world.Dispose();

    sealed class Teller(List<string> calls, string name) : Component
    {
        public Action? Waking;

        /// <summary>
        /// The call is noted before Waking runs, so a wake that throws or switches its object off
        /// is still in the list.
        /// </summary>
        protected override void OnWake() { calls.Add($"{name} wake"); Waking?.Invoke(); }
        protected override void OnEnable() => calls.Add($"{name} enable");
        protected override void OnStart() => calls.Add($"{name} start");
        protected override void OnUpdate() => calls.Add($"{name} update");
        protected override void OnLateUpdate() => calls.Add($"{name} late");
        protected override void OnDisable() => calls.Add($"{name} disable");
        protected override void OnDestroy() => calls.Add($"{name} destroy");
    }

    void Expect(string expected)
    {
        Assert.Equal(expected, string.Join(", ", calls));
        calls.Clear();
    }

    [Fact]
    public void A_tree_wakes_when_placed_and_takes_its_steps_in_order()
    {
        var tree = new SceneObject("parent") { new Teller(calls, "a"), new SceneObject("child") { new Teller(calls, "b") } };
        // Building a tree calls nothing.
        Expect("");
        tree.Place(null);
        Expect("a wake, a enable, b wake, b enable");
        world.Step();
        // Each phase goes through the whole tree before the next begins, so a late update may
        // count on all updates being done.
        Expect("a start, b start, a update, b update, a late, b late");

        // Switching off and on is told at once, without waiting for a step, and neither wakes nor
        // starts anything again.
        tree.Active = false;
        Expect("a disable, b disable");
        world.Step();
        tree.Active = true;
        Expect("a enable, b enable");
        // Destroy only marks the tree. It still gets its full next step, then all are disabled,
        // and the child is destroyed before its parent.
        tree.Destroy();
        Expect("");
        world.Step();
        Expect("a update, b update, a late, b late, a disable, b disable, b destroy, a destroy");
        Assert.False(tree.Exists());
    }

    [Fact]
    public void A_component_may_switch_off_its_own_object_while_waking()
    {
        var teller = new Teller(calls, "a");
        // Set after construction, because the action needs the variable it belongs to.
        teller.Waking = () => teller.Object.Active = false;
        var tree = new SceneObject("parent") { teller, new Teller(calls, "second"), new SceneObject("child") { new Teller(calls, "b") } };
        tree.Place(null);
        // Once the object is off, its first component is not enabled, and neither the second one
        // nor the child is woken.
        Expect("a wake");
        world.Step();
        Expect("");
        tree.Active = true;
        // The first component has woken already and is only enabled; the others catch up on their
        // wake.
        Expect("a enable, second wake, second enable, b wake, b enable");
    }

    [Fact]
    public void What_never_woke_still_gives_back_what_it_owns()
    {
        var component = new Teller(calls, "a");
        var tree = new SceneObject("asleep") { component };
        tree.Active = false;
        tree.Place(null);
        var ended = false;
        // The token can be had before any wake, and must be cancelled even though no OnDestroy is
        // called for a component that never woke.
        component.DestroyToken.Register(() => ended = true);
        tree.DestroyNow();
        Assert.True(ended);
        Expect("");
    }

    [Fact]
    public void A_failing_step_is_reported_and_the_frame_goes_on()
    {
        var failures = new List<Exception>();
        world.Failed += e => failures.Add(e);
        var bad = new Teller(calls, "bad") { Waking = () => throw new InvalidOperationException("on purpose") };
        new SceneObject("root") { bad, new Teller(calls, "good") }.Place(null);
        world.Step();
        Assert.Contains(failures, e => e.Message == "on purpose");
        // The failure costs nothing but the rest of that wake: the same component is still
        // enabled, started and updated.
        Expect("bad wake, bad enable, good wake, good enable, bad start, good start, bad update, good update, bad late, good late");
    }

    sealed class Card : Component
    {
        public int Price;
        public SceneObject? Icon;
        public readonly List<Component> Parts = [];
        /// <summary>
        /// The copy must have null here, though the template's field is filled.
        /// </summary>
        [NotCopied] public object? Running;
    }

    [Fact]
    public void A_copy_has_the_settings_and_points_into_itself()
    {
        var outside = new SceneObject("outside");
        // The icon points at an object outside the template, which is the case where a copy must
        // keep the reference as it is.
        var icon = new SceneObject("icon") { new Card { Icon = outside } };
        var card = new Card { Price = 300, Icon = icon, Running = new() };
        card.Parts.Add(icon.Get<Card>()!);
        var template = new SceneObject("card") { card, icon };
        template.Transform.LocalPosition = new(1, 2, 3);

        var copy = template.CopyInto(null);

        var twin = copy.Get<Card>()!;
        Assert.Equal(("card(Clone)", 300), (copy.Name, twin.Price));
        Assert.Equal(new(1, 2, 3), copy.Transform.LocalPosition);
        // References to objects or components inside the template lead to their twins in the copy,
        // also those held in a list.
        Assert.Same(copy.Children[0], twin.Icon);
        Assert.Same(copy.Children[0].Get<Card>(), Assert.Single(twin.Parts));
        Assert.Same(outside, copy.Children[0].Get<Card>()!.Icon);
        Assert.Null(twin.Running);
        Assert.True(twin.IsRunning);
        // Copying wakes the copy but leaves the template asleep.
        Assert.False(card.HasWoken);
    }

    [Fact]
    public void Objects_are_found_far_below()
    {
        var hall = new SceneObject("hall") { new SceneObject("table 1") { new SceneObject("cloth") { new SceneObject("bowl") } }, new SceneObject("table 2") { new SceneObject("bowl") } };
        // Depth 2 leaves out the bowl on the cloth, which is three steps down. Children come right
        // after their parent.
        Assert.Equal(["table 1", "cloth", "table 2", "bowl"], hall.EnumerateChildrenRecursively(2).Select(below => below.Name));
        Assert.Equal("table 2", hall.DeepFind("bowl")?.Parent?.Name);   // the one that is fewer steps away
        // Each name in the path is searched for at any depth below the last, so the cloth is
        // skipped, and "1" is enough to find "table 1".
        Assert.Equal("cloth", hall.DeepFind("1/bowl")?.Parent?.Name);
        Assert.Null(hall.DeepFind("table 2/cloth"));
        hall.SetLayerRecursively(3);
        Assert.All(hall.EnumerateChildrenRecursively(), below => Assert.Equal(3, below.Layer));
    }
}
