using Hidamari.Masters;
using Hidamari.Masters.Tables;

namespace Hidamari.ContentPack.Masters.Checks;

/// <summary>Rows with a common key come in an order that only the sort of the runtime knows. Where the game uses it as it comes, it must be that of the ids.</summary>
static class OrderCheck
{
    public static void Run(MemoryDatabase db, ProblemList problems)
    {
        Ascending(db.MiniGameCookingPhaseSetMasterTable.All, row => row.PhaseSetId, db.MiniGameCookingPhaseSetMasterTable.FindByPhaseSetId, row => row.Id, problems);
        Ascending(db.TutorialMovieMasterTable.All, row => row.MovieType, db.TutorialMovieMasterTable.FindByMovieType, row => row.Id, problems);

        // The first reward of a day decides who hands it over; alike rewards make the order harmless.
        foreach (var day in db.LoginBonusSheetMasterTable.All.GroupBy(row => (row.LoginBonusId, row.Day)))
            problems.Unless(day.Select(row => (row.RigResourceId, row.LoginBonusSheetVoiceId, row.BackgroundId)).Distinct().Count() == 1, day.First(),
                "the rewards of one day differ in character, voice or background");
    }

    static void Ascending<T>(MasterRowView<T> rows, Func<T, int> group, Func<int, MasterRowView<T>> find, Func<T, int> id, ProblemList problems) where T : class
    {
        foreach (var key in rows.Select(group).Distinct())
            if (!find(key).Select(id).SequenceEqual(find(key).Select(id).Order()))
                problems.Add(find(key).First, "its group is not shown in the order of the ids; keep the table short or sorted by group");
    }
}
