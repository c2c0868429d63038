/*
 * Runs the checks one after another into a single ProblemList and returns what they found. A check
 * that finds problems doesn't stop those after it.
 */
using Hidamari.Masters;

namespace Hidamari.ContentPack.Masters.Checks;

/// <summary>Lists everything in the master data that the game would stumble over.</summary>
public static class MasterCheck
{
    /// <param name="content">The finished pack; without it, pictures, sounds, films and animations are not looked for.</param>
    public static IReadOnlyList<string> FindProblems(MemoryDatabase ja, MemoryDatabase en, IContentIndex? content = null)
    {
        var problems = new ProblemList();
        // Remedy is advice for the checks that follow, until it is set again. A new or moved check
        // must therefore stand below the advice that fits it.
        problems.Remedy = "Add the row that it names, or correct the value.";
        // Only LanguageCheck and FixedTextCheck read the English data. The other checks look at
        // the Japanese rows alone and rely on LanguageCheck to report where English values that
        // aren't texts differ.
        foreach (var failure in ja.Validate().Failures) problems.Add($"{failure.RecordType.Name}: {failure.Message}");
        ReferenceCheck.Run(ja, problems);
        problems.Remedy = "Without it a screen can't open: add or correct the row.";
        NeededRowsCheck.Run(ja, problems);
        problems.Remedy = "Write Japan's time without a zone.";
        DateCheck.Run(ja, problems);
        problems.Remedy = "Make the same rows for both languages; texts for people come from Words.";
        LanguageCheck.Run(ja, en, problems);
        problems.Remedy = "Change the text in Masters/Texts.";
        FixedTextCheck.Run(ja, en, problems);
        problems.Remedy = "Change Masters/Restaurant/GameSettings.cs, or the row that it names.";
        SettingCheck.Run(ja, problems);
        problems.Remedy = "Give the rows ids in the order in which players see them.";
        OrderCheck.Run(ja, problems);
        problems.Remedy = "Make floor plan, furniture and seats agree, see Masters/Floor.";
        FurnitureCheck.Run(ja, problems);
        problems.Remedy = "Change the rows in Masters/Economy.";
        EconomyCheck.Run(ja, problems);
        ProgressCheck.Run(ja, problems);
        problems.Remedy = "Change the step in Masters/Screens/Tutorial.cs.";
        TutorialCheck.Run(ja, problems);
        // Comes last and only with a finished pack, so the rows can be checked before one exists.
        if (content is not null) AssetCheck.Run(ja, content, problems);
        return problems.All;
    }
}
