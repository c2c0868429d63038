/*
 * Looks for rows whose absence, or in a few cases presence, would spoil a screen. Run checks the
 * fixed ids and then what each cat, brushing posture and Catrun stage needs; CheckHelp covers the
 * help pages and CheckNight the nightly actions of one cat. The checks don't depend on each
 * other's order.
 */
using Hidamari.Masters;
using Hidamari.Masters.Codes;

namespace Hidamari.ContentPack.Masters.Checks;

/// <summary>Rows that screens ask for by a fixed id, or need for each of something.</summary>
static class NeededRowsCheck
{
    /// <summary>Belly, back and side; each posture shows one of them.</summary>
    const int FurTypes = 3;

    /// <summary>
    /// The TargetActionId of the rows with which a night begins.
    /// </summary>
    const int Start = 0;

    public static void Run(MemoryDatabase db, ProblemList problems)
    {
        for (var stars = 1; stars <= 3; stars++)
            if (db.GachaMovieMasterTable.FindById(stars) is null) problems.Add($"GachaMovieMaster {stars} is missing: a draw of that rarity shows no film");
        if (db.LeavingReportImageMasterTable.FindById(1) is null) problems.Add("LeavingReportImageMaster 1 is missing: it is shown when no other is due");
        if (db.TermsMasterTable.Count == 0) problems.Add("TermsMaster is empty: nobody could agree to the terms");
        if (db.HelpMasterTable.FindById(0) is { } own) problems.Add(own, "would lie within itself; ids begin at 1");

        CheckHelp(db, problems);

        foreach (var cat in db.PlayableCharacterMasterTable.All)
        {
            // As a set, repeated rows for a type pass, but a missing type and one beyond the range
            // are both reported.
            var furs = db.BrushingFurMasterTable.FindByPlayableCharacterId(cat.Id).Select(row => row.FurType).ToHashSet();
            problems.Unless(furs.SetEquals(Enumerable.Range(1, FurTypes)), cat, $"needs a BrushingFurMaster row for each fur type from 1 to {FurTypes}");
            CheckNight(db, cat, problems);
        }
        foreach (var posture in db.BrushingPostureMasterTable.All)
            problems.Unless(db.BrushingBackgroundMasterTable.FindByBrushingPostureId(posture.Id) is not null, posture, "needs a BrushingBackgroundMaster row");
        foreach (var stage in db.MiniGameCatrunStageMasterTable.All)
        {
            // A segment that isn't found gives null, which counts neither as an obstacle nor as
            // plain road: true, true, false passes, but true, null, false doesn't.
            var kinds = db.MiniGameCatrunSpawnSegmentSetMasterTable.FindBySpawnSegmentSetId(stage.SpawnSegmentSetId)
                .Select(row => db.MiniGameCatrunSegmentMasterTable.FindById(row.SpawnSegmentId)?.IsObstacle).ToArray();
            problems.Unless(kinds.Count(isObstacle => isObstacle == true) >= 2 && kinds.Contains(false), stage, "needs two kinds of obstacles and a plain road");
        }
    }

    /// <summary>What the help screen would never show.</summary>
    static void CheckHelp(MemoryDatabase db, ProblemList problems)
    {
        foreach (var block in db.HelpContentMasterTable.All)
            problems.Unless(string.IsNullOrEmpty(block.Text) || string.IsNullOrEmpty(block.ImagePath), block, "shows its text only: a picture needs a block of its own");
        // Comparing the two with != demands exactly one of them, so an entry with neither blocks
        // nor pages below it is reported as well.
        foreach (var entry in db.HelpMasterTable.All.Where(entry => entry.ContentType == (int)HelpContentType.Help))
            problems.Unless(db.HelpContentMasterTable.FindByHelpId(entry.Id).Any() != db.HelpMasterTable.FindByParentHelpId(entry.Id).Any(), entry,
                "needs either blocks or pages below it, not both");
    }

    /// <summary>A night begins somewhere, and from everywhere it goes on.</summary>
    static void CheckNight(MemoryDatabase db, PlayableCharacterMaster cat, ProblemList problems)
    {
        var ways = db.NightActionRateMasterTable.All.Where(row => row.CharacterId == cat.Id).ToArray();
        // TargetActionId is the action that a row leads away from, NextActionId the one it leads
        // to. This set thus holds the actions that the cat can leave.
        var known = ways.Select(row => row.TargetActionId).ToHashSet();
        problems.Unless(known.Contains(Start), cat, "does nothing at night: needs NightActionRateMaster rows with TargetActionId 0");
        // With rows from 0 to 3 and from 3 to 5 but none from 5, the second row is reported. A
        // night needn't return to 0; a circle between 3 and 5 is enough.
        foreach (var way in ways) problems.Unless(known.Contains(way.NextActionId), way, $"the cat would stay in action {way.NextActionId} for ever: it has no row from there");
    }
}
