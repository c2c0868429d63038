/*
 * Follows the signs that appear in the restaurant, both ordinary ones and those of an event, from
 * appearing to being tapped. Signs and Likes read the present state at each call, and WaitForSigns
 * lets time pass until enough signs are there. A sign is recognised by the time in its data, which
 * stays the same when the restaurant is opened again.
 */
using Hidamari.Client.Domain.Clock;
using Hidamari.Game.Hud.Clock;
using Hidamari.Game.Restaurant.GoodSigns;
using Hidamari.Game.Restaurant.Service.Area;

namespace Hidamari.Game.Tests.Restaurant;

[Trait("speed", "slow")]
public sealed class GoodSignTests : IDisposable
{
    readonly OpenRestaurant diner = new();

    public void Dispose() => diner.Dispose();

    List<SuddenGoodSignEventIcon> Signs(bool isEvent) => diner.World.Scenes.All<SuddenGoodSignEventIcon>().FindAll(sign => sign.Data.IsEventGoodSign == isEvent);
    float Likes => diner.Get<DailySalesManager>().TotalLike.CurrentValue;

    void WaitForSigns(bool isEvent, int count)
    {
        // Looks before it waits, so signs already there cost no time. After 300 runs of one second
        // it fails.
        for (var left = 300; Signs(isEvent).Count < count; left--)
        {
            Assert.True(left > 0, "No signs appear.");
            diner.Run(1);
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_tapped_like_counts_once_and_never_comes_back(bool isEvent)
    {
        WaitForSigns(isEvent, 2);
        // The data is kept because the tapped icon goes away, and after Reopen the signs are other
        // objects.
        var (tapped, kept) = (Signs(isEvent)[0].Data, Signs(isEvent)[1].Data);
        var before = Likes;
        var icon = Signs(isEvent)[0];
        icon.OnPointerClick(null!);
        // The second tap on the same icon must add nothing.
        icon.OnPointerClick(null!);
        Assert.Equal(before + tapped.GoodPoint, Likes);
        // Signs of an event carry no points, so for them the sum of likes stays as it was.
        Assert.Equal(isEvent, tapped.GoodPoint == 0);
        diner.Run(1);
        Assert.DoesNotContain(Signs(isEvent), sign => sign.Data.Time == tapped.Time);

        // The program is killed before it could tell the server.
        diner.World.Scenes.Find<MainAreaManager>()!.SaveRestaurantSnapshot();
        diner.Reopen(secondsLater: 5);
        diner.Run(3);
        Assert.DoesNotContain(Signs(isEvent), sign => sign.Data.Time == tapped.Time);
        // The sign that was not tapped is there exactly once and in its old place.
        Assert.Equal(kept.Position, Assert.Single(Signs(isEvent), sign => sign.Data.Time == kept.Time).Data.Position);

        diner.RunTo(TimeCycle.Night);
        Assert.Empty(Signs(isEvent: false));
    }

    [Fact]
    public void After_an_absence_the_signs_come_in_handfuls_and_none_is_lost()
    {
        WaitForSigns(isEvent: true, 1);
        // The seventh minute of the next day.
        diner.Reopen(secondsLater: 1500);
        WaitForSigns(isEvent: true, 1);
        diner.Run(4);

        HashSet<long> tapped = [];
        // Taps one handful after another and gives the next two seconds to appear. The loop ends
        // when no sign of the event is left.
        for (; Signs(isEvent: true).Count > 0; diner.Run(2))
        {
            Assert.InRange(Signs(isEvent: true).Count, 1, 6);
            Assert.InRange(Signs(isEvent: false).Count, 1, 6);
            // Signs returns a list of its own, so tapping does not disturb the loop. The ordinary
            // signs are left alone.
            foreach (var sign in Signs(isEvent: true))
            {
                sign.OnPointerClick(null!);
                Assert.True(tapped.Add(sign.Data.Time), "It came again.");
            }
        }
        // With at most 6 at a time, the 30 signs take at least five handfuls.
        Assert.Equal(30, tapped.Count);
    }
}
