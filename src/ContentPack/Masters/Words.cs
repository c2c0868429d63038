namespace Hidamari.ContentPack.Masters;

/// <summary>One text in both languages.</summary>
public readonly record struct Words(string Ja, string En)
{
    public static implicit operator Words((string Ja, string En) pair) => new(pair.Ja, pair.En);
}
