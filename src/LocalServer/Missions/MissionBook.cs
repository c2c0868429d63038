using System.Globalization;
using Hidamari.LocalServer.Restaurant;
using Hidamari.Masters.Codes;

namespace Hidamari.LocalServer.Missions;

/// <summary>The missions of the calling player. An endpoint reports here what the player has done; which missions count it is the book's business.</summary>
sealed partial class MissionBook(Call call)
{
    /// <summary>An event has games, draws and signs of its own, and its missions count no others.</summary>
    static readonly MissionAchieveType[] ofEvents =
    [
        MissionAchieveType.Gacha, MissionAchieveType.MiniGame, MissionAchieveType.MiniGameGold, MissionAchieveType.MiniGameSilver,
        MissionAchieveType.MiniGameBronze, MissionAchieveType.EventGood,
    ];

    IEnumerable<MissionMaster> Open => call.Masters.MissionMasterTable.All.Where(mission => JapanTime.IsWithin(mission.StartAt, mission.EndAt, call.Now));

    /// <param name="eventId">The event to which the game, the draw or the sign belongs.</param>
    public void Count(MissionAchieveType done, decimal times = 1, int eventId = 0)
    {
        foreach (var mission in Open.Where(mission => mission.AchieveType == (int)done))
            if (mission.EventId == 0 || mission.EventId == eventId || !ofEvents.Contains(done)) Reach(mission, Score(mission) + times);
    }

    /// <summary>Opens the pages of the day and the week, and notes what nobody needs to report: that the player is here, and what they own.</summary>
    public void BringUpToDate()
    {
        if (call.Player.User.Only is not { TutorialEndAt: > 0 }) return;
        TurnPages();
        CountVisit();
        Measure(MissionAchieveType.GetDecoType, call.Player.Decorations.Count);
        Measure(MissionAchieveType.DecoDeck, new Effects(call.Player, call.Masters).Deck.EffectValue);
    }

    /// <summary>Once a day for each mission, since an event may open when the player has long been here.</summary>
    void CountVisit()
    {
        var visit = OnceADay.Today(call.Player, "visit", call.Now);
        var uncounted = Open.Where(mission => mission.AchieveType == (int)MissionAchieveType.Login).ExceptBy(visit.Done, mission => mission.Id).ToList();
        if (uncounted.Count == 0) return;
        foreach (var mission in uncounted) Reach(mission, Score(mission) + 1);
        call.Player.OnceADay.Put(visit with { Done = [.. visit.Done, .. uncounted.Select(mission => mission.Id)] });
    }

    void Measure(MissionAchieveType owned, decimal amount)
    {
        foreach (var mission in Open.Where(mission => mission.AchieveType == (int)owned)) Reach(mission, amount);
    }

    void Reach(MissionMaster mission, decimal score)
    {
        var before = Score(mission);
        if (score <= before) return;
        call.Player.Missions.Put(Page(mission) with { Score = score.ToString(CultureInfo.InvariantCulture) });
        // The mission that counts the others does not count itself.
        if (mission.MissionType != (int)MissionCategory.Daily || mission.AchieveType == (int)MissionAchieveType.Daily) return;
        var goal = call.Masters.MissionContentsMasterTable.All.Where(step => step.MissionId == mission.Id).Max(step => step.ClearScore);
        if (before < goal && goal <= score) Count(MissionAchieveType.Daily);
    }

    decimal Score(MissionMaster mission) => Score(Page(mission));

    static decimal Score(UserMission page) => decimal.Parse(page.Score!, CultureInfo.InvariantCulture);

    UserMission Page(MissionMaster mission) => call.Player.Missions.Find(PageOf(mission))
        ?? new UserMission { Id = PageOf(mission), UserId = call.Player.Id, MissionId = mission.Id, Score = "0" };

    /// <summary>A mission that starts anew has a new page.</summary>
    string PageOf(MissionMaster mission) => $"mission-{mission.Id}/" + (MissionCategory)mission.MissionType switch
    {
        MissionCategory.Daily => JapanTime.Date(call.Now),
        MissionCategory.Weekly => JapanTime.Week(call.Now),
        MissionCategory.Event => JapanTime.Date(Runs.BeginningOf(mission.StartAt)),
        _ => 0,
    };
}
