/*
 * Enters a whole game through TestGame and looks at what a new player owns, by way of the same
 * container that the running game uses. The user data is read first, then the factories that turn
 * it into models for the screens.
 */
using Autofac;
using Hidamari.Client.Domain.Brushing;
using Hidamari.Client.Domain.Characters;
using Hidamari.Client.Domain.Decorating;
using Hidamari.Client.Domain.Facilities;
using Hidamari.Client.Domain.Items;
using Hidamari.Client.Domain.Users;
using Hidamari.Client.Screens.Scopes;
using Hidamari.Game.Tests.Startup;

namespace Hidamari.Game.Tests.Domain;

public class NewPlayerTests
{
    [Fact]
    public void What_the_server_gives_a_new_player_is_there_on_the_first_screen()
    {
        using var game = new TestGame();
        game.Enter();
        var services = game.Find<SystemSceneLifetimeScope>()!.Container;
        var user = services.Resolve<UserData>();
        Assert.Equal((true, true, 1), (user.Coin.CurrentValue > 0, user.PaidGem.CurrentValue > 0, user.StoreLevel.CurrentValue));

        var panel = services.Resolve<CharacterFactory>().CreateCharaInfoPanelDataList();
        // A cell has a Friendship when its cat is the player's, so the cells that have one must be
        // as many as the user's characters.
        Assert.Equal(user.UserCharacters.Count, panel.Count(cell => cell.Friendship != null));
        Assert.NotEmpty(services.Resolve<FacilityFactory>().CreateUserFacilities());
        Assert.NotEmpty(services.Resolve<BrushingFactory>().CreateUserBrushes());
        Assert.NotEmpty(services.Resolve<TicketFactory>().GetAllUserTickets());
        // The moment decides IsNewDecoration, which holds for about a week after a copy is made,
        // so it has to lie near the day on which the game gave the decorations.
        var decorations = services.Resolve<DecorationFactory>().GetUserDecorations(new(2026, 4, 1, 12, 0, 0));
        Assert.NotEmpty(decorations);
        Assert.All(decorations, item => Assert.True(item is { BreakLimitCount: > 0, IsNewDecoration: true } && item.EffectValue >= item.EffectMin));
    }
}
