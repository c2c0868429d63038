/*
 * Goes through the tutorial steps once and tests each against the lists of step types below, then
 * checks the stall and the beginner movie that the tutorial needs. A new step type is held to
 * these rules only if it is entered in the lists it belongs to.
 */
using Hidamari.Masters;
using Hidamari.Masters.Codes;
using static Hidamari.Masters.Codes.MainTutorialStepType;

namespace Hidamari.ContentPack.Masters.Checks;

/// <summary>One bad step ends the game for every new player.</summary>
static class TutorialCheck
{
    /// <summary>
    /// Ids below 4000 play at the stall, those from 4000 on in the restaurant. The closing step
    /// must have an id of 9999 or more.
    /// </summary>
    const int FirstInRestaurant = 4000, Last = 9999;

    static readonly MainTutorialStepType[] canBeShownAgain =
        [ChangeTimeCycle, DisplayHeader, DisplayIndicator, UpdateCurrency, UpdateStoreLevel, VisibleFurniture, VisibleCharacter, EnablePasserby, SetRestaurant];

    static readonly MainTutorialStepType[] onlyAtTheStall = [ViewStoreOperation, FacilityLevelUp, WaitStoreOperation];

    /// <summary>
    /// Types whose Param1 is read as a whole number; text, an empty value or "1.5" is reported.
    /// </summary>
    static readonly MainTutorialStepType[] withNumber = [WaitGorClickOrTime, ViewStoreOperation, ShowSales, CountUpCurrency, UpdateCurrency, FacilityLevelUp,
        UpdateStoreLevel, VisibleCharacter, ChangeTimeCycle];

    public static void Run(MemoryDatabase db, ProblemList problems)
    {
        var steps = db.MainTutorialStepMasterTable.All;
        // The end must be the last row as the table is ordered. An empty table gives null, which
        // doesn't match the pattern and is reported as well.
        if (steps.LastOrDefault() is not { Id: >= Last, IsServerSaveStep: true, Type: (int)End }) problems.Add("the tutorial has no end");
        foreach (var step in steps)
        {
            var type = (MainTutorialStepType)step.Type;
            // Each of these conditions reads "not this case, or the rule holds", so steps that a
            // rule doesn't concern pass.
            problems.Unless(!step.IsDisplayStep || canBeShownAgain.Contains(type), step, $"{type} can't run a second time");
            problems.Unless(step.Id < FirstInRestaurant || !onlyAtTheStall.Contains(type), step, $"{type} works only at the stall");
            problems.Unless(type != MoveToRestaurant || step.Id >= FirstInRestaurant, step, $"the move must have an id from {FirstInRestaurant} on");
            problems.Unless(!withNumber.Contains(type) || int.TryParse(step.Param1, out _), step, "Param1 must be a number");
            // Asked only of ShowMessage, as && binds before ||. "1,2,3" passes; "1,2" has too few
            // parts and "1, 2,3" has a space.
            problems.Unless(type != ShowMessage || step.Param2.Split(',').Length == 3 && !step.Param2.Contains(' '), step, "Param2 must be figure,sheet,cue");
        }
        // No facility and two are both wrong. The first field is passed only to give the report a
        // row to name.
        problems.Unless(db.FieldFacilityMasterTable.FindByFieldId(1).Count == 1, db.FieldMasterTable.All.First, "the stall needs exactly one facility");
        if (db.TutorialMovieMasterTable.FindByMovieType((int)TutorialMovieType.BeginnerMovie).Count == 0)
            problems.Add("without a beginner movie the tutorial starts again for ever");
    }
}
