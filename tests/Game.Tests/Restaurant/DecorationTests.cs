/*
 * Covers three parts of decorating: at which hour a room can be changed, how pieces are mirrored
 * when a room is laid out the other way round, and how bought decorations are revealed. The first
 * two call the rules directly. The last enters a whole game and builds the reveal screen in a
 * scope of its own, then taps through the cards until the screen has closed.
 */
using Autofac;
using Hidamari.Client.Domain.Clock;
using Hidamari.Client.Domain.Decorating;
using Hidamari.Client.Domain.Restaurant;
using Hidamari.Client.Screens.Effects;
using Hidamari.Client.Screens.Scopes;
using Hidamari.Game.Reveals.Drops;
using Hidamari.Game.Decorating.Editing;
using Hidamari.Game.Reveals;
using Hidamari.Game.Field;
using Hidamari.Game.Field.Furnitures;
using Hidamari.Masters.Codes;

namespace Hidamari.Game.Tests.Restaurant;

public sealed class DecorationTests
{
    [Fact]
    public void Rooms_are_furnished_while_nobody_is_there()
    {
        RoomType[] forGuests = [RoomType.MainArea, RoomType.NoodleMakingRoom];
        foreach (var room in Enum.GetValues<RoomType>())
        {
            var icon = new DecoEditItemIconModel(new Decoration { RoomNumber = room }, null!);
            foreach (var time in Enum.GetValues<TimeCycle>())
            {
                icon.SetTimeCycle(time);
                // The rooms for guests are open by night and the others by day, so a room is open
                // when both comparisons agree.
                var isOpen = forGuests.Contains(room) == (time == TimeCycle.Night);
                // Room and time are compared too, merely so that a failure names the case.
                Assert.Equal((room, time, isOpen), (room, time, !icon.IsDay.CurrentValue && !icon.IsNight.CurrentValue));
            }
        }
    }

    [Fact]
    public void A_room_laid_out_the_other_way_round_keeps_its_pieces_apart()
    {
        // From the centre (2, 3) the cell (5, 4) is 3 and 1 away. Flipping swaps the distances,
        // giving (3, 6). Upside down also turns their signs, giving (1, 0).
        Cell center = new(2, 3);
        Assert.Equal((new(3, 6), new(1, 0)), (FurnitureModelBase.OffsetInvertFlip(center, new(5, 4)), FurnitureModelBase.OffsetInvertUpsideDown(center, new(5, 4))));
        // The bench covers rows 1 to 2 and its neighbour row 3, so they touch without overlapping.
        // Mirroring must keep that, and mirroring twice must give the first rectangle back.
        ContentRect bench = ContentRect.Set(4, 9, 1, 2), beside = ContentRect.Set(4, 9, 3, 3);
        foreach (var mirror in new[] { FurnitureModelBase.InvertRectFlip, FurnitureModelBase.InvertRectUpsideDown })
        {
            Assert.False(DepthRule.IsOverlapRect(mirror(bench, center), mirror(beside, center)));
            Assert.Equal(bench, mirror(mirror(bench, center), center));
        }
    }

    [Fact, Trait("speed", "slow")]
    public void What_came_with_a_purchase_is_revealed_card_by_card_and_the_screen_is_free_again()
    {
        using var game = new PlayedGame();
        game.Enter();
        var scenes = game.Player.Host.World.Scenes;
        var (root, view) = DropPerformanceLayout.Build();
        // The scope hangs below the system scene's, so the model finds the game's services as well
        // as what the view registers. The view is injected before Initialize is called on it.
        using var scope = scenes.Find<SystemSceneLifetimeScope>()!.Container.BeginLifetimeScope(view.Register);
        scope.InjectInto(view);
        root.Place(null);
        view.Initialize();

        const int tree = 102001083;
        var model = scope.Resolve<DropDecorationPerformanceModel>();
        // The calls follow one another without waiting, and their cards are shown in turn. The
        // empty purchase adds none.
        model.ShowDropDecorationPerformance([new(tree, false, 0, 0), new(tree, false, 0, 1), new(tree, false, 2, 3)]);
        model.ShowDropDecorationPerformance([new(tree, false, 6, 7), new(tree, true, 7, 7)]);
        model.ShowDropDecorationPerformance([]);
        // One motion per drop, in the order given: 0 to 0 is new, 0 to 1 the first count, 2 to 3 a
        // later one, 6 to 7 reaches the most, and the last becomes a ticket.
        foreach (var motion in new[] { "NewDecoIn", "DecoCountUpFirstIn", "DecoCountUpIn", "DecoCountUpFirstMaxIn", "TicketIn" })
        {
            game.Until(() => scenes.Find<GachaPerformanceAnimatorView>()?.IconAnimator.State == motion, motion, longest: 10);
            game.Click("TapPrompt/Prompt");
        }
        game.Until(() => !view.Object.Active, "over", longest: 5);
        Assert.Equal(0, scenes.Find<BlurEffector>()!.Intensity);
        Assert.Empty(game.Errors);
    }
}
