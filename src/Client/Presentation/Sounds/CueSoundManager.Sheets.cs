using Hidamari.Client.Assets;

namespace Hidamari.Client.Presentation.Sounds;

public sealed partial class CueSoundManager
{
    readonly List<CueCueSheetData> cueSheetDataList = [];
    readonly List<CueCueSheetData> loading = [];

    public CueSoundKey CreateCueSoundKey() => CueSoundKey.CreateNew();

    /// <summary>Holds a sheet under the key; loads it only when nobody else holds it.</summary>
    public async Task RegisterCueSheet(string resourcePath, string cueSheetName, string acbFilePath, string? awbFilePath, CueSoundKey key)
    {
        var registration = new CueCueSheetData(cueSheetName, acbFilePath, awbFilePath ?? "", key);
        if (!IsKnown(cueSheetDataList, registration))
        {
            var waves = string.IsNullOrEmpty(awbFilePath) ? null : Path.Combine(resourcePath, awbFilePath);
            if (!IsKnown(loading, registration)) Sounds.Sheets.Load(cueSheetName, Path.Combine(resourcePath, acbFilePath), waves);
            loading.Add(registration);
            bool wasCancelled;
            try { await WaitUntil(() => !Sounds.Sheets.IsLoading, "SoundManagerの破棄によって、処理が中断されました。"); }
            finally { wasCancelled = !loading.Remove(registration); }
            if (wasCancelled)
            {
                RemoveUnlessHeld(cueSheetName);
                return;
            }
            if (Sounds.Sheets.Find(cueSheetName) == null)
            {
                // Nobody holds what is not there, so the next one who needs it tries again.
                DamagedFiles.Forget(Path.Combine(resourcePath, acbFilePath));
                DamagedFiles.Forget(waves);
                return;
            }
        }
        cueSheetDataList.Add(registration);
    }

    static bool IsKnown(List<CueCueSheetData> list, CueCueSheetData sheet) => list.Exists(known => known.IsEqualSoundData(sheet, checkKey: false));

    /// <summary>Gives back all sheets of the key. What still sounds from them ends with its release.</summary>
    public void CancelRegisterCueSheetWithKey(CueSoundKey key)
    {
        loading.RemoveAll(sheet => sheet.Key == key);
        var released = cueSheetDataList.FindAll(sheet => sheet.Key == key);
        cueSheetDataList.RemoveAll(sheet => sheet.Key == key);
        foreach (var name in released.Select(sheet => sheet.CueSheetName).Distinct()) RemoveUnlessHeld(name);
    }

    void RemoveUnlessHeld(string cueSheetName)
    {
        if (!cueSheetDataList.Concat(loading).Any(sheet => sheet.CueSheetName == cueSheetName)) Sounds.RemoveSheet(cueSheetName);
    }
}
