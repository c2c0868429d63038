namespace Hidamari.ContentPack.Masters.Texts;

/// <summary>Texts that travel with the program, for the time before any master data is there.</summary>
public static class BuiltInTexts
{
    public static IReadOnlyDictionary<string, Words> All { get; } = FixedTexts.Load<Dictionary<string, Words>>("builtin-texts.json");
}
