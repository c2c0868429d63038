/*
 * Checks contacts between box shapes and the geometry of a turned polygon. Box places a named
 * shape with an Ear, which writes what it hears into the shared list; Expect steps the world once,
 * compares the list and empties it. Each Expect therefore covers exactly one step, and the order
 * of the entries counts too.
 */
using System.Numerics;
using Hidamari.Engine.Contacts;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Objects;

namespace Hidamari.Engine.Tests.Contacts;

public sealed class ContactTests : IDisposable
{
    readonly World world = new();
    readonly List<string> heard = [];
    public void Dispose() => world.Dispose();

    sealed class Ear(List<string> heard) : Component, IContactListener
    {
        public void OnContactStart(in Contact c) => heard.Add($"{Name} meets {c.Other.Name} {c.Normal.Y:0}");
        public void OnContactEnd(in Contact c) => heard.Add($"{Name} leaves {c.Other.Name}");
    }

    SceneObject Box(string name, float x, float y, Vector2 size, int group, int meets)
    {
        var box = new SceneObject(name) { new BoxShape { Size = size, Group = group, Meets = meets }, new Ear(heard) };
        box.Place(null).Transform.Position = new(x, y, 0);
        return box;
    }

    void Expect(params string[] expected)
    {
        world.Step();
        Assert.Equal(expected, heard);
        heard.Clear();
    }

    [Fact]
    public void Both_bodies_hear_once_when_they_meet_and_part()
    {
        var cat = Box("cat", 0, 5, new(1, 1), 1, 2);
        var block = Box("block", 0, 0, new(4, 1), 2, 0);
        // Would overlap the cat's resting place, but is inactive and must stay unheard.
        Box("other block", .5f, .5f, new(4, 1), 2, 0).Active = false;
        Expect();
        cat.Transform.Position = new(.2f, 1, 0);   // rests exactly on top
        // The cat's lower edge and the block's upper edge both lie at .5, so touching counts as
        // meeting. Only the cat's Meets names the other's Group, yet both hear it, with opposite
        // normals.
        Expect("cat meets block 1", "block meets cat -1");
        Expect();
        cat.Transform.Position = new(.2f, 1.1f, 0);
        Expect("cat leaves block", "block leaves cat");
        cat.Transform.Position = new(.2f, -6, 0);   // fell through within one step
        // The normal still points up, to the side the cat came from.
        Expect("cat meets block 1", "block meets cat -1");
        block.DestroyNow();
        // Destroying tells the parting at once, without a step.
        Assert.Equal(["cat leaves block", "block leaves cat"], heard);
    }

    [Fact]
    public void A_turned_outline_holds_points_and_gives_its_nearest_one()
    {
        var shape = new PolygonShape { Points = [new(-1, -1), new(1, -1), new(1, 1), new(-1, 1)] };
        var diamond = new SceneObject("diamond") { shape }.Place(null);
        diamond.Transform.LocalAngle = 45;
        // Turned by 45 degrees the corners lie on the axes at about 1.414. So (1.3, 0) is inside,
        // while (.9, .9), inside the unturned square, is now outside.
        Assert.True(shape.Contains(new(1.3f, 0)));
        Assert.False(shape.Contains(new(.9f, .9f)));
        Assert.True(Vector2.Distance(shape.Nearest(new(5, 0)), new(MathF.Sqrt(2), 0)) < 1e-4f);
    }
}
