namespace Hidamari.Game.Debugging;

/// <summary>A clock that somebody set for a trial. It runs on from there as fast as any other, also while the game is closed.</summary>
public interface IDebugSettingRepository
{
    bool IsUseCustomTime { get; }
    DateTime CustomTime { get; }

    /// <param name="sentTime">When it was set, in Japan.</param>
    void SaveDebugSetting(bool isUseCustomTime, DateTime customTime, DateTime sentTime);
}

public sealed class DebugSettingRepository(DebugSettingLocalSaveData saveData) : IDebugSettingRepository
{
    public bool IsUseCustomTime => saveData.IsUseCustomTime();
    public DateTime CustomTime => saveData.GetCustomTime() + (DateTimeUtility.JstNow - saveData.GetLastSentCustomTimeTimestamp());

    public void SaveDebugSetting(bool isUseCustomTime, DateTime customTime, DateTime sentTime) => saveData.SaveDebugSetting(isUseCustomTime, customTime, sentTime);
}
