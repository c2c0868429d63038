/*
 * Counts the draw calls that a DrawList needs, without a window or device. Each entry of Scenes
 * holds a name, the expected count and a drawing routine; the theory runs the routine on a fresh
 * list and compares DrawCalls. A last test measures memory with Allocations.
 */
using Hidamari.Engine.Graphics;

namespace Hidamari.Engine.Tests.Graphics;

public sealed class DrawListTests
{
    /// <summary>
    /// Ten sprites with a texture each, so the index chooses the texture; pixels are not needed for
    /// counting.
    /// </summary>
    static readonly Sprite[] sprites = [.. Enumerable.Range(0, 10).Select(i => new Sprite($"{i}", new($"{i}", 8, 8, null), new(0, 0, 8, 8), new(0, 0)))];

    readonly DrawList list = new();

    void Draw(int sprite) => list.Sprite(sprites[sprite], new(0, 0, 8, 8), Color.White);

    /// <summary>
    /// Static, as xUnit demands for member data, so each routine gets the test instance and draws
    /// into its list.
    /// </summary>
    public static TheoryData<string, int, Action<DrawListTests>> Scenes => new()
    {
        { "blends, tints, places and up to eight textures", 1, t =>
        {
            for (var i = 0; i < 32; i++)
            {
                t.list.Blend = (Blend)(i % 4);
                t.list.Transform = System.Numerics.Matrix3x2.CreateRotation(i);
                t.Draw(i % 8);
            }
        } },
        { "a ninth texture", 2, t => { for (var i = 0; i < 9; i++) t.Draw(i); } },
        { "clip, back again, and a clip that leaves nothing", 3, t =>
        {
            t.Draw(0);
            t.list.PushClip(new(0, 0, 4, 4));
            t.Draw(0);
            t.list.PushClip(new(6, 6, 4, 4));
            // The two clips do not overlap, so this sprite costs no call. The three calls are
            // before, inside the first clip, and after.
            t.Draw(0);
            t.list.PopClip();
            t.list.PopClip();
            t.Draw(0);
        } },
        { "the same clip again", 1, t =>
        {
            for (var i = 0; i < 3; i++)
            {
                // Leaving a clip and entering an equal one with nothing drawn between does not
                // split the call.
                t.list.PushClip(new(0, 0, 4, 4));
                t.Draw(0);
                t.list.PopClip();
            }
        } },
        { "mask: shape, content, end, and what follows", 4, t =>
        {
            t.list.BeginMask();
            t.Draw(0);
            t.list.UseMask();
            t.Draw(1);
            // Ending the mask is a call of its own, beside the three for the sprites.
            t.list.EndMask();
            t.Draw(2);
        } },
    };

    [Theory, MemberData(nameof(Scenes))]
    public void Neighbours_share_draw_calls(string scene, int calls, Action<DrawListTests> draw)
    {
        draw(this);
        Assert.True(calls == list.DrawCalls, $"{scene}: {list.DrawCalls} calls");
    }

    [Fact]
    public void A_grown_list_needs_no_memory()
    {
        // The least of ten runs counts, so the first one may still grow the buffers.
        Assert.InRange(Allocations.Of(() =>
        {
            list.Clear();
            for (var i = 0; i < 3000; i++) Draw(i % 10);
            list.PushClip(new(0, 0, 9, 9));
            list.Sliced(sprites[0], new(0, 0, 20, 20), Color.White);
            list.PopClip();
        }), 0, 200);
    }
}
