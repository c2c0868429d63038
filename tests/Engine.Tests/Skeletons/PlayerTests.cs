/*
 * Checks the skeleton player with the stick figure: which events it tells and when, how motions
 * queue, replace and mix, and where points, areas and feet end up. Each test gets a new player,
 * whose event names go into heard from the constructor on. Listen adds the end of a pass and the
 * end of an entry to the same list, so their order among the events can be compared. Tests set a
 * motion on a track, update by chosen seconds and read the pose.
 */
using System.Numerics;
using System.Reflection;
using System.Runtime.CompilerServices;
using Hidamari.Engine.Skeletons;

namespace Hidamari.Engine.Tests.Skeletons;

public sealed class PlayerTests
{
    readonly SkeletonPlayer player = new(Stick.Make());
    readonly List<string> heard = [];

    public PlayerTests() => player.Happened += (_, moment) => heard.Add(moment.Name);

    TrackEntry Listen(TrackEntry entry)
    {
        entry.Completed += e => heard.Add(e.Name + " done");
        entry.Ended += e => heard.Add(e.Name + " over");
        return entry;
    }

    [Fact]
    public void A_long_step_tells_all_that_it_jumps_over_in_order()
    {
        var wave = Listen(player.Set(0, "wave", loop: true));
        Assert.False(wave.IsComplete);
        // Two passes of half a second fit in, with a swish at .25 and .75 and an end at .5 and 1.
        player.Update(1.1f);
        Assert.Equal(["swish", "wave done", "swish", "wave done"], heard);
        Assert.True(wave.IsComplete);
        heard.Clear();

        player.Speed = 0;
        player.Update(5);
        Assert.Empty(heard);
        player.Speed = 1;
        // The swish at 1.25 is passed over by setting the time, and the next end at 1.5 is not
        // reached.
        wave.Time = 1.4f;   // skips what lies between
        player.Update(.05f);
        Assert.Empty(heard);
    }

    [Fact]
    public void A_loop_goes_on_evenly_after_a_week()
    {
        // A float near 604800 moves in steps of 1/16, so adding a sixtieth to it directly would
        // change nothing. The time must be kept in a way that does not lose such small steps.
        Listen(player.Set(0, "wave", loop: true)).Time = 7 * 24 * 3600;
        for (var frame = 0; frame < 61; frame++) player.Update(1 / 60f);
        Assert.Equal(["swish", "wave done", "swish", "wave done"], heard);
    }

    [Fact]
    public void Queued_motions_follow_at_the_end_of_the_pass()
    {
        Listen(player.Set(0, "wave", loop: true));
        player.Update(.6f);
        heard.Clear();
        var fall = Listen(player.Add(0, "fall", loop: false, delay: .1f));
        Listen(player.Add(0, "lie", loop: true));
        // The wave is at 1.05 now. Its pass ended at 1, but the delay holds the fall back until
        // 1.1.
        player.Update(.45f);
        Assert.Equal("wave", player[0]!.Name);
        player.Update(.26f);
        Assert.Same(fall, player[0]);
        // The wave would be at 1.31, so the fall has already run for .21 seconds; time left over
        // in a step is not lost.
        Assert.Equal(.21f, fall.Time, 3);
        Assert.Equal(["swish", "wave done", "creak", "wave over"], heard);
        // Takes away the queued lie, so the fall stays on even nine seconds later.
        player.DropNext(fall);
        player.Update(9);
        Assert.Same(fall, player[0]);

        player.AddRest(0, mixSeconds: 0);
        player.Update(1);
        // With no mix time the figure is back upright at once, its top at height 10.
        Assert.Equal(new Vector2(0, 10), player.PlaceOf("top"));
    }

    [Fact]
    public void A_callback_may_replace_what_called_it()
    {
        var falls = Listen(player.Set(0, "fall", loop: false));
        player.Happened += (entry, moment) =>
        {
            // Runs while the player is still telling the fall's events, so the entry is replaced
            // in the middle of its own update.
            if (moment.Name == "creak") Listen(player.Set(0, "wave", loop: false));
        };
        falls.Ended += _ => Listen(player.Set(1, "lie", loop: false));
        player.Update(2);
        // The new wave gets nothing of the remaining step either, or its swish would be heard.
        Assert.Equal(["creak", "fall over"], heard);   // neither its thud nor its end of the pass
        Assert.Equal(("wave", "lie"), (player[0]!.Name, player[1]!.Name));
        player.ClearAll();
        Assert.Equal(["creak", "fall over", "wave over", "lie over"], heard);
        Assert.Null(player[0]);
    }

    [Fact]
    public void Unknown_names_fail_only_where_a_motion_is_set()
    {
        Assert.Throws<KeyNotFoundException>(() => player.Set(0, "dance", true));
        Assert.Null(player[0]);
        // An unknown motion counts as one second, while "drop" has the second of the fall it
        // borrows.
        Assert.Equal((1, 1, .5f), (player.Data.SecondsOf("dance"), player.Data.SecondsOf("drop"), player.Data.SecondsOf("wave")));
        Assert.Equal(Vector2.Zero, player.PlaceOf("tail"));
        Assert.Equal("fall", player.Set(0, "drop", false).Motion!.Name);
    }

    [Fact]
    public void Touch_areas_points_and_pieces_follow_the_pose()
    {
        // Both areas hold this point, and the one listed later wins.
        Assert.Equal("FA_front", player.AreaAt(new(1, 7))!.Name);   // of two, the one on top
        Assert.Equal("HE_whole", player.AreaAt(new(3, 7))!.Name);
        player.Set(0, "fall", loop: false);
        player.Update(1);
        Assert.Null(player.AreaAt(new(1, 7)));
        // A quarter turn clockwise takes (x, y) to (y, -x), so the spot at (1, 7) is now at (7,
        // -1).
        Assert.Equal("FA_front", player.AreaAt(new(7, -1))!.Name);
        Assert.True(Vector2.Distance(new(10, 0), player.PlaceOf("top")) < .01f);
        player.Facing = 1;
        // The other facing turns the opposite way, so the stick lies to the left.
        Assert.True(Vector2.Distance(new(-10, 0), player.PlaceOf("top")) < .01f);
        // The face has two looks but shows one at a time, so three pictures make two parts.
        Assert.Equal(2, player.PartCount);
        Assert.Equal([(0, false), (1, false)], player.Quads.ToArray().Select(q => ((int)q.Piece, q.IsShade)));
    }

    [Fact]
    public void Motions_slide_into_each_other()
    {
        player.Data.SetMix("lie", "wave", .4f);
        player.Set(0, "lie", loop: true);
        player.Update(.1f);
        Assert.True(player.PlaceOf("top").X > 9.9f);
        player.Set(0, "wave", loop: true);
        player.Update(.2f);
        // Half of the mix is over: half way from -90 to 0 degrees is -45, and 10 * cos 45 is 7.07.
        Assert.True(Vector2.Distance(new(7.07f, 7.07f), player.PlaceOf("top")) < .01f);
        player.Update(.2f);
        Assert.True(player.PlaceOf("top").Y > 9.99f);
    }

    /// <summary>Straight ahead at its own speed, sideways, slowly up a slanted floor, and round a bend.</summary>
    [Theory]
    [InlineData(.8, .6, 10, false, 0)]
    [InlineData(1, 0, 25, true, 0)]
    [InlineData(0, .7, 5, true, 0)]
    [InlineData(1, 0, 10, true, .6f)]
    public void A_standing_foot_stays_where_it_stands(float x, float y, float speed, bool isLed, float bend)
    {
        Vector2 way = new(x, y);
        // Without a gait the walk goes by itself, so the first row must name its own direction and
        // speed: along (.8, .6) at 10.
        if (isLed) player.Gait = new(way, speed);
        player.Set(0, "walk", loop: true);
        player.Update(.1f);
        var before = player.PlaceOf("foot");
        way = Vector2.Transform(way, Matrix3x2.CreateRotation(bend));
        if (isLed) player.Gait = new(way, speed);
        player.Update(.1f);
        // The body moves on by way * speed * .1, so the foot must go back by as much relative to
        // it.
        Assert.True(Vector2.Distance(before, player.PlaceOf("foot") + way * speed * .1f) < .01f);
    }

    [Fact]
    public void A_written_skeleton_reads_back()
    {
        var data = Stick.Make();
        var bytes = SkeletonFormat.Write(data, [1, 2, 3, 4]);
        var again = SkeletonFormat.Read(bytes);
        Assert.Equal([1, 2, 3, 4], again.Texture.CopyPixels()!);
        // Writing what was read gives the same bytes, so nothing is lost or reordered on the way.
        Assert.Equal(bytes, SkeletonFormat.Write(again, [1, 2, 3, 4]));
        Assert.Equal(data.Find("drop").Values, again.Find("drop").Values);
    }

    /// <summary>Gaps hold whatever was in memory before, and the same figure would be another file each time.</summary>
    [Fact]
    public void What_is_written_as_it_lies_in_memory_has_no_gaps()
    {
        // A type has no gaps when its fields' sizes add up to its own size.
        Assert.All([typeof(BonePlace), typeof(Part), typeof(Vector2)], type => Assert.Equal(SizeOf(type), Fields(type).Sum(field => SizeOf(field.FieldType))));

        static IEnumerable<FieldInfo> Fields(Type type) => type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic);
        // SizeOf takes its type as a type argument, so a type known only at run time has to go
        // through reflection.
        static int SizeOf(Type type) => (int)typeof(Unsafe).GetMethod(nameof(Unsafe.SizeOf))!.MakeGenericMethod(type).Invoke(null, null)!;
    }
}
