/*
 * Checks objects whose look is put together from several renderers or joints. Most tests build a
 * tree, place or copy it, and then read the renderers back or let the world's stage fill a draw
 * list whose steps show order and material. The templates are often checked as well, since copying
 * and combining must leave them as they were. The last test stands apart and sends pixels through
 * a PNG file.
 */
using Hidamari.Engine.Frames;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Objects;
using Hidamari.Engine.Rendering;

namespace Hidamari.Engine.Tests.Rendering;

/// <summary>Things that are made of several pictures.</summary>
public sealed class ManyPartsTests : IDisposable
{
    readonly World world = new();

    public void Dispose() => world.Dispose();

    /// <summary>
    /// Each picture gets a texture of its own, which has no pixels because the draw list is only
    /// inspected.
    /// </summary>
    static Sprite Picture(string name) => new(name, new(name, 8, 8, null), new(0, 0, 8, 8), new(.5f));

    [Fact]
    public void Copies_keep_the_order_of_their_parts_and_change_their_look_alone()
    {
        var shine = new Material(new("shine", ""));
        // Gives a new renderer each time, but all of them share one material, which is what the
        // copy must replace.
        SpriteRenderer Part() => new() { Material = shine };
        var stall = new SceneObject("stall") { new RenderingController(), new SceneObject("roof") { Part() }, new SceneObject("bowl 1") { Part() }, new SceneObject("bowl 2") { Part() } };
        var controller = stall.Get<RenderingController>()!;
        controller.SettingRenderingData([new("^roof", 9), new("^bowl", 4), new("2$", 5)]);
        // "bowl 2" fits three of the four patterns, and the one given last wins with 6.
        controller.SettingRenderingData([new("^bowl 2", 6)]);   // the others stay as they were
        controller.OffsetSortingOrder = 100;

        var copy = stall.CopyInto(null);
        world.Step();

        var parts = copy.AllBelow<SpriteRenderer>();
        // Offset plus rule: 100 + 9, 100 + 4 and 100 + 6, in the order of the tree.
        Assert.Equal([109, 104, 106], parts.Select(part => part.Order));
        // The template was never placed, so rules and offset have not touched its renderers.
        Assert.All(stall.AllBelow<SpriteRenderer>(), part => Assert.Equal((0, shine), (part.Order, part.Material)));
        // One new material serves all three parts, and the controller can still name the one it
        // was made from.
        var own = Assert.Single(parts.Select(part => part.Material).Distinct())!;
        Assert.NotSame(shine, own);
        Assert.Same(shine, copy.Get<RenderingController>()!.GetSrcMaterial(own));
    }

    [Fact]
    public void A_material_colours_its_own_renderer_only()
    {
        var shine = new Material(new("shine", ""));
        new SceneObject("view")
        {
            new Camera(), new SceneObject("plain") { new SpriteRenderer { Sprite = Picture("a") } },
            new SceneObject("shining") { new SpriteRenderer { Sprite = Picture("b"), Material = shine } }, new SceneObject("above") { new SpriteRenderer { Sprite = Picture("c") } },
        }.Place(null);
        var list = new DrawList();
        Stage.Of(world).Draw(list);
        // The middle renderer needs a step of its own, which also parts the two without a
        // material; joining those would change what covers what.
        Assert.Equal([null, shine, null], list.Steps.ToArray().Select(step => step.Material));
    }

    [Fact]
    public void What_stands_further_back_is_drawn_first_among_equal_orders()
    {
        var view = new SceneObject("view") { new Camera { SortAxis = System.Numerics.Vector3.UnitY } };
        // Given in mixed order, so the result cannot come from the order of the tree. Each has its
        // own material, whose shader name tells the steps apart.
        foreach (var (name, order, y) in new[] { ("bowl", 100, -3f), ("street", 0, -5f), ("cat", 100, 1f), ("house", 0, 4f) })
        {
            var part = new SceneObject(name) { new SpriteRenderer { Order = order, Sprite = Picture(name), Material = new(new(name, "")) } };
            part.Transform.LocalPosition = new(0, y, 0);
            view.Add(part);
        }
        view.Place(null);
        var list = new DrawList();
        Stage.Of(world).Draw(list);
        // The order counts before the place: the street at y = -5 comes before the cat at 1, since
        // 0 is less than 100. Only within one order does the higher y go first.
        Assert.Equal(["house", "street", "cat", "bowl"], list.Steps.ToArray().Select(step => step.Material!.Shader.Name));
    }

    [Fact]
    public void Plainer_drawings_serve_all_further_levels()
    {
        Sprite[] stall = [Picture("fine"), Picture("plain"), Picture("blot")];
        var (many, one) = (new SpriteRenderer { Sprite = stall[0] }, new SpriteRenderer { Sprite = stall[0] });
        var lod = new LodModelController { LodLevel = 1 };
        lod.AddModelData(many, stall);
        // This renderer has a single drawing and must keep it at whatever level.
        lod.AddModelData(one, stall[..1]);
        new SceneObject("stall") { lod, new SceneObject("a") { many }, new SceneObject("b") { one } }.Place(null);
        world.Step();
        Assert.Equal((stall[1], stall[0]), (many.Sprite, one.Sprite));
        // A level beyond the list takes the last drawing: index 2 of three, and index 0 of one.
        lod.SetLodLevel(7);
        Assert.Equal((stall[2], stall[0]), (many.Sprite, one.Sprite));
    }

    [Fact]
    public void A_part_hangs_on_the_joints_of_the_body()
    {
        var body = new SceneObject("cat") { new SceneObject("joints") { new SceneObject("back") } };
        body.Find("joints")!.Transform.LocalPosition = new(0, 5, 0);
        var part = new SceneObject("backpack") { new SceneObject("joints") { new SceneObject("strap") }, new SceneObject("look") { new SpriteRenderer() } };
        part.Find("look")!.Transform.LocalPosition = new(2, 1, 0);

        var joined = RigCombiner.Instantiate(body, part, "joints", "look")!;

        Assert.Equal(["back", "strap"], joined.Find("joints")!.Children.Select(child => child.Name));
        // The look keeps its place from the part; the joints' height of 5 is not added to it.
        Assert.Equal(new(2, 1, 0), joined.Find("look")!.Transform.Position);
        Assert.True(joined.Find("look")!.IsActiveInTree);
        // What is left of the part stays in the result but switched off, so the look must have
        // been moved out of it to be active.
        Assert.False(joined.Find("backpack(Clone)")!.Active);
        // The joints were added to a copy, and the body itself still has its one joint.
        Assert.Single(body.Find("joints")!.Children);
        // A name that is not found gives null instead of a half joined figure.
        Assert.Null(RigCombiner.Instantiate(body, part, "wings", "look"));
    }

    [Fact]
    public void A_saved_picture_reads_back()
    {
        var path = Path.Combine(Path.GetTempPath(), Path.GetRandomFileName() + ".png");
        try
        {
            // Four rows of one RGBA pixel, all different, so swapped rows or colours would show.
            // One is fully and one half transparent.
            byte[] pixels = [255, 0, 0, 255, 0, 0, 0, 0, 0, 100, 0, 128, 9, 8, 7, 255];
            new Snapshot(1, 4, pixels).Save(path);
            var read = TextureLoader.PngToTex2D(path);
            Assert.Equal((1, 4), (read.Width, read.Height));
            Assert.Equal(pixels, read.Pixels);
            File.WriteAllText(path, "no picture");
            Assert.Throws<InvalidDataException>(() => TextureLoader.PngToTex2D(path));
        }
        finally { File.Delete(path); }
    }
}
