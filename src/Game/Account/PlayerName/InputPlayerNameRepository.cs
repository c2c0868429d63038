using Hidamari.Client.Core.GameSettings;
using Hidamari.Client.Domain.Tutorials;

namespace Hidamari.Game.Account.PlayerName;

public interface IInputPlayerNameRepository
{
    /// <summary>In the encoding that gives a kana or kanji two bytes and a Latin letter one.</summary>
    int MaxPlayerNameByte { get; }

    List<string> GetBlackListStringList();

    /// <summary>For each forbidden word the harmless ones that contain it.</summary>
    Dictionary<string, List<string>> GetWhiteListStringDictionary();
}

public sealed class InputPlayerNameRepository(GameSettingFactory gameSettingFactory, InputPlayerNameFactory wordFactory) : IInputPlayerNameRepository
{
    int? maxPlayerNameByte;

    public int MaxPlayerNameByte => maxPlayerNameByte ??= gameSettingFactory.GetInt(GameSettingConstant.PlayerNameMaxByteKey, 0);
    public List<string> GetBlackListStringList() => wordFactory.GetBlackListStringList();
    public Dictionary<string, List<string>> GetWhiteListStringDictionary() => wordFactory.GetWhiteListStringDictionary();
}
