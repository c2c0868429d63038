using Hidamari.Masters;

namespace Hidamari.ContentPack.Masters.Checks;

/// <summary>Lists everything in the master data that the game would stumble over.</summary>
public static class MasterCheck
{
    /// <param name="content">The finished pack; without it, pictures, sounds, films and animations are not looked for.</param>
    public static IReadOnlyList<string> FindProblems(MemoryDatabase ja, MemoryDatabase en, IContentIndex? content = null)
    {
        var problems = new ProblemList();
        foreach (var failure in ja.Validate().Failures) problems.Add(failure.Message);
        ReferenceCheck.Run(ja, problems);
        DateCheck.Run(ja, problems);
        LanguageCheck.Run(ja, en, problems);
        FixedTextCheck.Run(ja, en, problems);
        SettingCheck.Run(ja, problems);
        OrderCheck.Run(ja, problems);
        FurnitureCheck.Run(ja, problems);
        EconomyCheck.Run(ja, problems);
        ProgressCheck.Run(ja, problems);
        TutorialCheck.Run(ja, problems);
        if (content is not null) AssetCheck.Run(ja, content, problems);
        return problems.All;
    }
}
