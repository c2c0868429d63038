using System.Globalization;

namespace Hidamari.Client.Presentation.Sounds;

/// <summary>
/// Lets animation clips play sounds. The text of the event holds, with &lt; between them: sheet, cue, number of the category, key id,
/// what the form adds, then the sheet's file and, when there is one, its wave bank.
/// </summary>
public sealed class CueSoundAnimationPlayer : Component
{
    const char Delimiter = '<';

    ICueSoundPlayer? cueSoundPlayer;

    public void Initialized(ICueSoundPlayer player) => cueSoundPlayer = player;

    public void Play(string soundData) => Play(soundData, CueSoundSettingType.None);
    public void Play_Selector(string soundData) => Play(soundData, CueSoundSettingType.Selector);
    public void Play_GameVariable(string soundData) => Play(soundData, CueSoundSettingType.GameVariable);

    void Play(string text, CueSoundSettingType settingType) => cueSoundPlayer?.Play(ConvertCueSoundData(text, settingType)).Forget();

    public static CueSoundData ConvertCueSoundData(string soundDataText, CueSoundSettingType settingType)
    {
        var fields = soundDataText.Split(Delimiter);
        var hasChoice = settingType is CueSoundSettingType.Selector or CueSoundSettingType.GameVariable;
        var files = hasChoice ? 6 : 4;
        if (fields.Length <= files) throw new FormatException($"The event of an animation names no file of its sound: {soundDataText}");

        var sound = new CueSoundData(fields[0], fields[1], fields[files], fields.ElementAtOrDefault(files + 1) ?? "", (CueSoundCategory)Number(fields[2]), Number(fields[3]));
        return settingType switch
        {
            CueSoundSettingType.Selector => sound.SetSelectorLabel(fields[4], fields[5]),
            CueSoundSettingType.GameVariable => sound.SetGameVariable(fields[4], float.Parse(fields[5], CultureInfo.InvariantCulture)),
            _ => sound,
        };
    }

    static int Number(string field) => int.Parse(field, CultureInfo.InvariantCulture);
}
