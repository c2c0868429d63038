namespace Hidamari.ContentPack.Masters;

/// <summary>Each language has a master data file of its own.</summary>
public enum TextLanguage
{
    Ja,
    En,
}
