namespace Hidamari.Client.Presentation.Sounds;

/// <summary>A group of sheets that are released together.</summary>
public readonly record struct CueSoundKey(Guid Guid)
{
    public static CueSoundKey CreateNew() => new(Guid.NewGuid());

    public override string ToString() => Guid.ToString();
}

/// <summary>That a sheet is held under a key.</summary>
sealed record CueCueSheetData(string CueSheetName, string AcbFilePath, string AwbFilePath, CueSoundKey Key)
{
    public bool IsEqualSoundData(CueCueSheetData other, bool checkKey) => checkKey ? this == other : this == other with { Key = Key };
}
