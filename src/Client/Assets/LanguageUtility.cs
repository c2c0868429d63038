namespace Hidamari.Client.Assets;

public static class LanguageUtility
{
    /// <summary>The languages that a player can choose, in the order in which they are listed.</summary>
    public static (AssetLanguage Language, string Name)[] CreateSortedLanguages() =>
    [
        .. new[] { (Language: AssetLanguage.Ja, Name: SceneText.Common.Japanese.ToText()), (Language: AssetLanguage.En, Name: SceneText.Common.English.ToText()) }
            .OrderBy(pair => pair.Name, StringComparer.InvariantCulture),
    ];
}
