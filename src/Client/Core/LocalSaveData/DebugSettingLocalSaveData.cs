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

    static string Write(DateTime time) => time.ToString(CultureInfo.CurrentCulture);
    static DateTime Read(string? text) => DateTime.TryParse(text, CultureInfo.CurrentCulture, out var time) ? time : default;
}
