namespace Hidamari.Client.Domain.Tutorials;

/// <summary>Words that a player's name may not hold. There are none: the server decides about names.</summary>
public sealed class InputPlayerNameFactory
{
    public List<string> GetBlackListStringList() => [];

    /// <summary>For each such word the harmless ones that contain it.</summary>
    public Dictionary<string, List<string>> GetWhiteListStringDictionary() => [];
}
