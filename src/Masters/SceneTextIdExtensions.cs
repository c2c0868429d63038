namespace Hidamari.Masters;

/// <summary>Reads fixed texts in the language of the loaded master data. Before it is loaded every text is empty.</summary>
public static class SceneTextIdExtensions
{
    /// <summary>The text as it stands; the key itself where it has none, so that a gap can be seen and does no harm.</summary>
    public static string ToText(this SceneTextId textId) =>
        MasterContainer.Instance.Database is not { } database ? "" : database.SceneTextMasterTable.FindByKey(textId.Id)?.Value ?? textId.Id;

    public static string ToText(this SceneTextId textId, object? parameter_1) => Format(textId, parameter_1);

    public static string ToText(this SceneTextId textId, object? parameter_1, object? parameter_2) => Format(textId, parameter_1, parameter_2);

    public static string ToText(this SceneTextId textId, object? parameter_1, object? parameter_2, object? parameter_3) =>
        Format(textId, parameter_1, parameter_2, parameter_3);

    public static string ToText(this SceneTextId textId, params object?[] parameters) => Format(textId, parameters);

    /// <summary>Whether the loaded master data has a text for the key.</summary>
    public static bool HaveValue(this SceneTextId textId) =>
        MasterContainer.Instance.Database is { } database && database.SceneTextMasterTable.TryFindByKey(textId.Id, out _);

    static string Format(SceneTextId textId, params object?[] parameters)
    {
        var text = textId.ToText();
        try
        {
            return string.Format(text, parameters);
        }
        catch (FormatException)
        {
            // A slip in one text must not end the screen that shows it; the content check finds such texts.
            return text;
        }
    }
}
