using Hidamari.Client.Core.LocalSaveData;
using Hidamari.Engine.Logging;
using Hidamari.Engine.Rendering;

namespace Hidamari.Client.Core.Platforms;

/// <summary>Shares of the largest picture that the game draws; the last one takes every pixel of the device.</summary>
public enum ScreenSizeSetting { Low3 = -10, Low2 = 0, Low = 10, Medium = 20, High = 30, Native = 40 }

public enum GameFps { Fps15 = 15, Fps20 = 20, Fps30 = 30, Fps60 = 60 }

/// <summary>
/// Fits the number of drawn pixels and frames to a device, in finer steps than the player's choice between two, and remembers them. The
/// picture keeps its place in the window.
/// </summary>
public sealed class ScreenController(ScreenLocalSaveData saveData)
{
    (int Width, int Height) original, largest;

    public bool IsInitialize { get; private set; }
    public GameFps InGameFps { get; private set; } = GameFps.Fps60;

    public ScreenSizeSetting CurrentScreenSizeSetting => StoredSize ?? ScreenSizeSetting.High;
    public GameFps CurrentInGameFpsSetting => saveData.InGameFps is { } stored && Enum.IsDefined((GameFps)stored) ? (GameFps)stored : GameFps.Fps60;

    ScreenSizeSetting? StoredSize => saveData.ScreenSize is { } stored && Enum.IsDefined((ScreenSizeSetting)stored) ? (ScreenSizeSetting)stored : null;

    static Stage Stage => Stage.Of(World.Current);

    /// <summary>Once; later calls change nothing.</summary>
    /// <param name="width">No more than this is drawn on a screen that is taller than this shape, and no more than the height on a wider one.</param>
    public void InitializeScreenSize(bool isSetScreenSize, bool isSetFps, int width = 1600, int height = 900, int fps = 60)
    {
        if (IsInitialize) return;
        IsInitialize = true;
        original = ((int)Stage.WindowSize.X, (int)Stage.WindowSize.Y);
        largest = LargestFor(width, height);
        if (isSetScreenSize)
        {
            if (StoredSize == null) saveData.ScreenSize = (int)ScreenSizeSetting.High;
            ApplyScreenSizeSetting(CurrentScreenSizeSetting, updatePlayerPrefs: false);
        }
        if (isSetFps) SetFps(fps);
        InGameFps = CurrentInGameFpsSetting;
    }

    (int Width, int Height) LargestFor(int width, int height)
    {
        var (w, h) = original;
        if ((long)h * width > (long)height * w)
        {
            var most = ToFours(Math.Min(w, width));
            return (most, Round((double)h * most / w));
        }
        var tallest = Math.Min(h, height);
        return (ToFours(Round((double)tallest * w / h)), tallest);
    }

    public (int Width, int Height) GetSettingScreenSize(ScreenSizeSetting setting) => setting switch
    {
        ScreenSizeSetting.Low3 => Share(.6),
        ScreenSizeSetting.Low2 => Share(.7),
        ScreenSizeSetting.Low => Share(.8),
        ScreenSizeSetting.Medium => Share(.9),
        ScreenSizeSetting.High => Share(1),
        _ => original,
    };

    (int Width, int Height) Share(double part) => (ToFours(Round(part * largest.Width)), Round(part * largest.Height));

    /// <summary>Graphics cards like rows of whole blocks.</summary>
    static int ToFours(int pixels) => pixels / 4 * 4;
    static int Round(double pixels) => (int)(pixels + .5);

    public void ApplyScreenSizeSetting(ScreenSizeSetting setting, bool updatePlayerPrefs)
    {
        if (!IsKnown(setting)) return;
        if (updatePlayerPrefs) saveData.ScreenSize = (int)setting;
        var (width, height) = GetSettingScreenSize(setting);
        SetResolution(width, height);
    }

    void SetResolution(int width, int height)
    {
        Log.Info($"{nameof(ScreenController)}: Applying resolution {width}x{height}");
        Stage.Detail = Math.Min(1, (float)width / original.Width);
    }

    /// <summary>Remembers the choice; <see cref="SetFps"/> follows it.</summary>
    public void ApplyInGameFpsSetting(GameFps fps, bool updatePlayerPrefs)
    {
        if (!IsKnown(fps)) return;
        if (updatePlayerPrefs) saveData.InGameFps = (int)fps;
        InGameFps = fps;
    }

    /// <returns>What it was before.</returns>
    public int SetFps(int fps)
    {
        ArgumentOutOfRangeException.ThrowIfLessThan(fps, 1);
        var before = Stage.FrameRate;
        Stage.FrameRate = fps;
        return before;
    }

    static bool IsKnown<T>(T setting) where T : struct, Enum
    {
        if (Enum.IsDefined(setting)) return true;
        Log.Error($"Invalid setting: {setting}");
        return false;
    }
}
