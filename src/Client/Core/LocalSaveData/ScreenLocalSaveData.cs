namespace Hidamari.Client.Core.LocalSaveData;

/// <summary>How finely and how often this device draws, by number; none until it was chosen.</summary>
public sealed class ScreenLocalSaveData() : LocalSaveData<ScreenLocalSaveData.JsonData>("ScreenLocalSaveData")
{
    public sealed class JsonData
    {
        public int? ScreenSize, InGameFps;
    }

    public int? ScreenSize { get => Data.ScreenSize; set => Change(d => d.ScreenSize = value); }
    public int? InGameFps { get => Data.InGameFps; set => Change(d => d.InGameFps = value); }
}
