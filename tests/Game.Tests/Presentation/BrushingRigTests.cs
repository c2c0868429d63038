/*
 * Checks how a brushing rig turns finger movements into touch, stroke, rest and leave reports for
 * parts of a cat. The constructor builds a small cat from three square outlines, sets up the rig
 * before a camera and writes its events into one list, so that their order can be compared too.
 * Finger feeds pointer events into the world and steps it; the tests then read the list.
 */
using System.Numerics;
using Hidamari.Client.Presentation.Rigs;
using Hidamari.Client.Presentation.Rigs.Brushing;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Input;
using Hidamari.Engine.Objects;
using Hidamari.Engine.Rendering;
using Hidamari.Engine.Skeletons;
using R3;

namespace Hidamari.Game.Tests.Presentation;

public sealed class BrushingRigTests : IDisposable
{
    readonly World world = new();
    readonly List<string> told = [];

    public BrushingRigTests()
    {
        var camera = new Camera { Size = 10 };
        new SceneObject("camera") { camera }.Place(null);
        var cat = RigTemplate.Around<BrushingRigTemplate>(Cat());
        cat.Place(null);
        var rig = cat.Get<BrushingRigTemplate>()!;
        rig.BrushingRigInitialize(RigType.World, camera, new([]));
        rig.PlayIdle();
        rig.OnHitArea.Subscribe(part => told.Add($"touch {part}"));
        rig.OnHitDragArea.Subscribe(part => told.Add($"stroke {part}"));
        rig.OnHitDragStationaryArea.Subscribe(part => told.Add($"rest {part}"));
        rig.OnHitEndArea.Subscribe(part => told.Add($"leave {part}"));
        rig.Touched.OnDrag.Subscribe(_ => told.Add("move"));
        world.Step();
        // Kept as a function because the camera is local to the constructor, while Finger needs
        // window coordinates for points in the world.
        point = where => camera.WorldToWindow(where);
    }

    readonly Func<Vector2, Vector2> point;

    public void Dispose() => world.Dispose();

    /// <summary>The head in two outlines side by side, the face right of them.</summary>
    static SkeletonData Cat()
    {
        // Squares are two wide and two high, so those at 0, 2 and 4 touch without a gap and x = 1,
        // 3 and 5 are their middles.
        static TouchArea Square(string name, float x) => new(name, 0, [new(x, 0), new(x + 2, 0), new(x + 2, 2), new(x, 2)]);
        return new()
        {
            Name = "cat", UnitsPerWorldUnit = 1, UsualMix = 0,
            Bones = [new("body", -1)], Slots = [new("fur", ["plain"], 0)], Points = [], FacingNames = ["front"], Postures = ["sit"],
            Facings = [[new([new(BoneKind.Turn, default, default, Vector2.UnitX, Vector2.UnitY, default, 1)], [new(0, 0, 0, 0, new(0, 0, 1, 1), new(0, 0, 6, 2), default, default, default)],
                [], [], [Square("HE_left", 0), Square("HE_right", 2), Square("FA", 4)])]],
            Motions = [new("Idle", 1, 0, 1, [], [], [], [], [], null, 0)],
            Borrowed = new Dictionary<string, string>(), Texture = new("cat", 1, 1, new byte[4]),
        };
    }

    void Finger(PointerAction action, float x, int frames = 1)
    {
        world.Input.Add(new InputEvent.Pointer(0, action, point(new(x, 1))));
        for (; frames > 0; frames--) world.Step();
    }

    [Fact]
    public void A_stroke_counts_for_the_part_on_which_it_began()
    {
        Finger(PointerAction.Down, 1);
        Finger(PointerAction.Move, 3);   // the other half of the head
        // On the face now: the head is left, and no stroke of the face begins. Going back to 1
        // does not start the head again either, which leaves a bare "move" as the last entry.
        Finger(PointerAction.Move, 5);
        Finger(PointerAction.Move, 1);
        Finger(PointerAction.Up, 1, frames: 2);
        Assert.Equal(["touch Head", "stroke Head", "move", "leave Head", "move", "move"], told);
    }

    [Theory]
    [InlineData(PointerAction.Up)]
    [InlineData(PointerAction.Cancel)]
    public void A_finger_that_is_gone_strokes_no_more(PointerAction end)
    {
        Finger(PointerAction.Down, 5, frames: 18);
        // Resting is reported repeatedly while the finger stays, hence Distinct.
        Assert.Equal(["touch Face", "rest Face"], told.Distinct());
        Finger(end, 5, frames: 2);
        // At -3 the finger is outside all outlines, so dragging it into the face may add only
        // "move"; a stroke would appear as a new entry.
        Finger(PointerAction.Down, -3);
        Finger(PointerAction.Move, 5);
        Assert.Equal(["touch Face", "rest Face", "leave Face", "move"], told.Distinct());
    }
}
