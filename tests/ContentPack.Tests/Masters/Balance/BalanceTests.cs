/*
 * Plays sixty days for each kind of player and checks the pace of progress. Each day must bring
 * enough level-ups, draws and rewards, the store must end within the range given for the habits,
 * and its rises must not lie too far apart. A table of chosen days goes to the test output.
 */
using Hidamari.ContentPack.Masters;

namespace Hidamari.ContentPack.Tests.Masters.Balance;

/// <summary>Sixty days of three kinds of players. The output shows how far each one comes; look at it after every change of a price.</summary>
public class BalanceTests(ITestOutputHelper output)
{
    public static TheoryData<Habits, int, int> Players => new() { { Habits.TenMinutes, 14, 18 }, { Habits.Hour, 18, 20 }, { Habits.Everything, 20, 20 } };

    [Theory]
    [MemberData(nameof(Players))]
    [Trait("speed", "slow")]
    public void Every_day_brings_something_and_nobody_is_done_too_soon(Habits habits, int leastStore, int mostStore)
    {
        var player = new SimulatedPlayer(MasterData.Build(new(2026, 12, 22)), habits);
        // Day 0 stands in front so that the wait for the first rise is measured too.
        var storeDays = new List<int> { 0 };
        output.WriteLine("day  store  facilities  coins earned  decorations  friendship  effect");
        for (var day = 0; day < 60; day++)
        {
            var store = player.Store;
            player.Play(day);
            // Several store levels gained in one day make one entry.
            if (player.Store > store) storeDays.Add(day);
            if (day + 1 is 1 or 2 or 3 or 7 or 14 or 21 or 30 or 45 or 60)
                output.WriteLine($"{day + 1,3} {player.Store,6} {player.Bag.Facilities.Values.Sum(),11} {player.Earned,13:N0} {player.Bag.Copies.Count,12} {player.Bag.Friends.Values.Sum(friend => friend.Level),11} {player.Bag.Effect,7}");
            Assert.True(player.LevelUps >= 2 && player.Draws >= 2 && player.Rewards >= 4,
                $"day {day + 1}: {player.LevelUps} level-ups, {player.Draws} draws, {player.Rewards} rewards");
        }
        Assert.InRange(player.Store, leastStore, mostStore);
        // Max needs at least one pair. The range check above guarantees it, because a store that
        // ends above level 1 has risen.
        Assert.True(storeDays.Zip(storeDays.Skip(1)).Max(pair => pair.Second - pair.First) <= 10, "a store level takes longer than ten days");
    }
}
