namespace Hidamari.Client.Ui.Kit;

/// <summary>The words on a control, written as they are or named by their key. The name serves whoever looks for the control.</summary>
public readonly record struct Caption(string Text, string Name)
{
    public static implicit operator Caption(string text) => new(text, text);
    public static implicit operator Caption(SceneTextId id) => new(id.ToText(), id.Id);
}
