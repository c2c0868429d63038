using Hidamari.Engine.Input;

namespace Hidamari.Game.Tests.Restaurant;

[Trait("speed", "slow")]
public sealed class DecoratingWalk : IDisposable
{
    /// <summary>Both belong to every new player and stand on the main floor, which is furnished by night.</summary>
    const int Mat = 1071, Plant = 1081;

    readonly PlayedGame game = new();

    public void Dispose() => game.Dispose();

    /// <summary>Which of them the restaurant shows.</summary>
    (bool Mat, bool Plant) Standing => (game.IsStanding(Mat), game.IsStanding(Plant));

    [Fact]
    public void A_new_player_furnishes_the_restaurant_and_finds_it_so_another_day()
    {
        game.Enter();
        game.Click("Deco");
        game.Click($"decoration_{Mat}");
        Assert.Equal((false, false), Standing);   // guests still sit there
        game.Click("Close");
        game.Until(() => game.Player.Sees("SalesReportDialog"), "told of the sales", longest: 600);
        game.Click("common@close_button");
        game.Player.Pass(6);

        game.Click("Deco");
        game.Click($"decoration_{Mat}");
        game.Player.Pass(1);
        Assert.Equal((true, false), Standing);
        game.Click("common@ok_button");

        // A second thought is asked about before it is dropped.
        game.Click($"decoration_{Plant}");
        game.Player.Press(KeyCode.Escape);
        game.Until(() => game.Player.Sees("CommonButtonDialog"), "asked");
        game.Click("Close");
        game.Player.Pass(1);
        Assert.Equal((true, true), Standing);
        game.Click("Close");
        game.Click("Positive");
        game.Until(() => game.Player.Sees("Indicator"), "back in the restaurant");
        Assert.Equal((true, false), Standing);

        game.ComeBackAfter(TimeSpan.FromMinutes(1));
        game.Enter();
        Assert.Equal((true, false), Standing);
        Assert.Empty(game.Errors);
    }
}
