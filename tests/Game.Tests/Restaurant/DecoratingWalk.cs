using Hidamari.Engine.Driving;
using Hidamari.Engine.Input;
using Hidamari.Game.Restaurant.Field;
using Hidamari.Masters;

namespace Hidamari.Game.Tests.Restaurant;

[Trait("speed", "slow")]
public sealed class DecoratingWalk : IDisposable
{
    /// <summary>Both belong to every new player and stand on the main floor, which is furnished by night.</summary>
    const int Mat = 1071, Plant = 1081;

    readonly OpenRestaurant diner = new(hasDialogs: true);

    public void Dispose() => diner.Dispose();

    /// <summary>What the restaurant shows in the place of a decoration.</summary>
    int Standing(int decorationId) =>
        diner.World.Scenes.Find<FieldObjectView>()!.Model.GetDecorationPlaceData(MasterContainer.Instance.Loaded.DecorationMasterTable.FindById(decorationId)!.PlaceId)!.CurrentDecorationId;

    [Fact]
    public void A_new_player_furnishes_the_restaurant_and_finds_it_so_another_day()
    {
        diner.Reopen(secondsLater: 490);
        Assert.NotEqual(Mat, Standing(Mat));
        var player = new Driver(diner.Host);
        player.Click("Deco");
        player.Click($"decoration_{Mat}");
        player.Pass(1);
        Assert.Equal(Mat, Standing(Mat));
        player.Click("common@ok_button");

        // A second thought that is not confirmed is asked about, and dropped.
        player.Click($"decoration_{Plant}");
        player.Press(KeyCode.Escape);
        player.WaitFor("CommonButtonDialog");
        player.Click("Close");
        player.WaitUntilGone("CommonButtonDialog");
        Assert.Equal(Plant, Standing(Plant));
        player.Click("Close");
        player.Click("Positive");
        player.WaitUntilGone("decoration_1071");
        player.Pass(3);
        Assert.Equal((Mat, false), (Standing(Mat), Standing(Plant) == Plant));

        diner.Reopen(secondsLater: 60);
        Assert.Equal((Mat, false), (Standing(Mat), Standing(Plant) == Plant));
        Assert.Empty(diner.Errors);
    }
}
