/*
 * Checks which stage a moment falls into for an event, and the order in which an event's mini
 * games are listed. The first test needs nothing but dates around TestDiner.Now. The second adds
 * four mini games to the master data of a TestDiner and asks its EventFactory for the open event
 * and its main page.
 */
using Hidamari.Client.Domain.Events;
using Hidamari.Masters;
using Hidamari.Protocol;

namespace Hidamari.Game.Tests.Domain;

public class EventTests
{
    static readonly DateTime now = TestDiner.Now;

    [Theory]
    [InlineData(-1, PeriodType.Unreleased, PeriodType.Unreleased)]
    [InlineData(0, PeriodType.Open, PeriodType.Open)]
    [InlineData(9, PeriodType.Open, PeriodType.Open)]
    [InlineData(10, PeriodType.CloseAfterDisplayOnly, PeriodType.CloseAfterDisplayOnly)]
    [InlineData(14, PeriodType.CloseAfterDisplayOnly, PeriodType.CloseAfterDisplayOnly)]
    [InlineData(15, PeriodType.CompletelyEnd, PeriodType.CloseAfterDisplayOnly)]
    public void Each_stage_begins_at_its_moment(int hour, PeriodType ofEvent, PeriodType ofMiniGame)
    {
        var at = now.AddHours(hour);
        Assert.Equal(ofEvent, EventPeriodUtility.GetPeriodType(at, now, now.AddHours(10), now.AddHours(15)));
        // No display end is given, so hour 15 is still CloseAfterDisplayOnly here but
        // CompletelyEnd in the call above.
        Assert.Equal(ofMiniGame, EventPeriodUtility.GetPeriodType(at, now, now.AddHours(10)));
        // Closing and display end coincide, which leaves the display-only stage no length: hour 10
        // is already CompletelyEnd.
        if (hour >= 10) Assert.Equal(PeriodType.CompletelyEnd, EventPeriodUtility.GetPeriodType(at, now, now.AddHours(10), now.AddHours(10)));
    }

    [Fact]
    public void One_event_is_always_open_and_its_latest_running_game_comes_first()
    {
        static string Text(DateTime date) => date.ToString("yyyy/MM/dd HH:mm:ss");
        MiniGameMaster Game(int id, DateTime start, DateTime end) => new()
        {
            Id = id, GameType = 1, EventId = 1, Name = "", Description = "", IconPath = "", StartAt = Text(start), EndAt = Text(end),
        };
        using var diner = new TestDiner(rows => rows.Diff([
            Game(901, now.AddDays(-2), now.AddDays(9)), Game(902, now.AddDays(1), now.AddDays(9)),
            Game(903, now.AddHours(-1), now), Game(904, now.AddDays(-7), now.AddDays(-1))]));
        var events = diner.Get<EventFactory>();

        var open = events.GetOpenEvent(now)!;
        Assert.Contains(open, events.GetDisplayableEventAll(now));
        Assert.DoesNotContain(open, events.GetClosedEvents(now));
        var main = events.CreateEventMain(open.EventId, now, 3, RankingState.InProgress, Enumerable.Range(901, 4).Select(id => new MiniGameInfo { MiniGameId = id }));
        // Started games come by latest start: 903 an hour ago, 901 two days, 904 seven days. 902
        // starts tomorrow and goes last.
        Assert.Equal([903, 901, 904, 902], main.MiniGameEvents.Select(game => game.MiniGame.Id));
    }
}
