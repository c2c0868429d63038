/*
 * Checks that baked figures can play the movements that the game asks for, and that baking is
 * repeatable. The first test looks up a role in the cast, bakes its looks and steps a
 * SkeletonPlayer through each name in four facings. The second bakes one doll twice and compares
 * the descriptions.
 */
using Hidamari.ContentPack.Art.Cats;
using Hidamari.ContentPack.Art.Cats.Baking;
using Hidamari.Engine.Skeletons;

namespace Hidamari.ContentPack.Tests.Art;

public class FigureTests
{
    /// <summary>Movements that the restaurant asks for by name and would wait for; guests need the first line.</summary>
    static readonly string[][] asked =
    [
        ["idle", "walk", "run", "sit", "sit_idle", "sit_move", "stand_up", "eat_counter", "eat_box", "jump_1", "jump_2", "open_door", "wash1",
            "wash2"],
        [
            "stand1", "walk1", "run1", "walk_Mask", "walk_tanvel", "run_tanvel", "walk_tray", "tanvel_jump_1", "tray_jump_2", "cut", "pour1",
                "pour2", "yugiri1", "yugiri2", "yugiri3", "arrange", "topping",
            "knead_Mask", "make_noodle_Mask", "cut_noodle_Mask", "put2_Mask", "use_machine1_Mask", "serve1_1", "serve1_2", "serve2_1",
                "serve2_2", "serve3_1", "serve3_2",
            "tutorial_serve_1", "tutorial_serve_2", "tutorial_sit", "tutorial_stand_up", "bill", "sleep", "happy",
        ],
    ];

    [Theory]
    [InlineData(103010001)]
    [InlineData(103010004)]
    [InlineData(900000016)]
    public void Figures_of_the_room_can_do_all_that_the_game_asks_for(int id)
    {
        // Single fails when the cast lacks the id or has it twice.
        var role = Cast.All.Figures.Single(f => f.Id == id);
        var data = RoomFigure.Bake(Cast.All.LooksOf(role)).Data;
        var player = new SkeletonPlayer(data);
        // A guest is asked for the 14 names of the first line, a member of the crew for all 49.
        foreach (var name in asked.Take(role.IsCrew ? 2 : 1).SelectMany(names => names))
        {
            player.Set(0, name, loop: false);
            // Leaves from inside at facing 3, before the increment, so the player is asked for 0
            // to 3 and is not given a 4.
            for (player.Facing = 0; ; player.Facing++)
            {
                // Time moves on with each facing, so the four views also show different moments of
                // the movement.
                player.Update(.2f);
                Assert.Equal(3, player.PartCount);
                Assert.True(player.Quads.Length > 10, $"{name} shows hardly anything");
                if (player.Facing == 3) break;
            }
        }
        // The cooking game stops these at set moments.
        if (role.IsCrew) Assert.All([("yugiri2", 2.7f), ("cut", .6f), ("arrange", .3f)], m => Assert.True(data.SecondsOf(m.Item1) > m.Item2));
    }

    [Fact]
    public void The_same_figure_gives_the_same_bytes()
    {
        // Starts from a new BrushedFigures, so that the second result isn't merely kept by the
        // first object.
        string Bake()
        {
            var (data, pixels) = new BrushedFigures().Dolls.First().Figure.Bake();
            return SkeletonFormat.Describe(data, pixels);
        }
        Assert.Equal(Bake(), Bake());
    }
}
