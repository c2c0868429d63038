using System.Globalization;

namespace Hidamari.Client.Core.LocalSaveData;

/// <summary>The time that the developer pages sent to the server.</summary>
public sealed class DebugSettingLocalSaveData() : LocalSaveData<DebugSettingLocalSaveData.JsonData>("DebugSettingLocalSaveData")
{
    public sealed class JsonData
    {
        public bool IsUseCustomTime;
        public string? CustomTime, LastSentCustomTimeTimestamp;
    }

    public bool IsUseCustomTime() => Data.IsUseCustomTime;
    public DateTime GetCustomTime() => Read(Data.CustomTime);
    public DateTime GetLastSentCustomTimeTimestamp() => Read(Data.LastSentCustomTimeTimestamp);

    public void SaveDebugSetting(bool isUseCustomTime, DateTime customTime, DateTime sentTime) => Change(d =>
        (d.IsUseCustomTime, d.CustomTime, d.LastSentCustomTimeTimestamp) = (isUseCustomTime, Write(customTime), Write(sentTime)));

    /// <summary>Alike in every country: a day may not change with the language of the system.</summary>
    static string Write(DateTime time) => time.ToString(CultureInfo.InvariantCulture);
    static DateTime Read(string? text) => DateTime.TryParse(text, CultureInfo.InvariantCulture, out var time) ? time : default;
}
